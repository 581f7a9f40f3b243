using Cardwise.Host;
using Cardwise.Server;

namespace MainGame;

/// <summary>Removes what this computer holds of the player. A server on another machine keeps what it has, and an account its copy.</summary>
public static class ProgressEraser
{
    /// <summary>
    /// The login goes first, or the next start would restore the copy. The records go last: they hold the id by which the rest is
    /// found if this has to be tried again.
    /// </summary>
    public static void EraseAll()
    {
        OutsideServices.Login.LogOut();
        // Where older versions kept it.
        var feedback = PrivateFolder.Combine("feedback");
        if (Directory.Exists(feedback)) Directory.Delete(feedback, recursive: true);
        (OutsideServices.Server as BuiltInServer)?.Forget(SaveDataMgr.S.GetGameData().uid);
        SaveDataMgr.S.DeleteAll();
    }
}
