using Cardwise.Host;
using Cardwise.Server;

namespace MainGame;

/// <summary>Removes what this computer holds of the player. A server on another machine keeps what it has.</summary>
public static class ProgressEraser
{
    /// <summary>The records go last: they hold the id by which the rest is found if this has to be tried again.</summary>
    public static void EraseAll()
    {
        var feedback = PrivateFolder.Combine("feedback");
        if (Directory.Exists(feedback)) Directory.Delete(feedback, recursive: true);
        (OutsideServices.Server as BuiltInServer)?.Forget(SaveDataMgr.S.GetGameData().uid);
        SaveDataMgr.S.DeleteAll();
    }
}
