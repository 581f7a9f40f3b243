using Cardwise.Host;
using Cardwise.Server;

namespace MainGame;

/// <summary>
/// Removes what this computer holds of the player, with his account if that is here too. A server on another machine keeps what it
/// has, and an account there its copy.
/// </summary>
public static class ProgressEraser
{
    /// <summary>
    /// An account's copy and the login go first, or the next start would restore the copy. The records go last: they hold the id by
    /// which the rest is found if this has to be tried again.
    /// </summary>
    public static void EraseAll()
    {
        var ownAccount = MirthNetHelper.remoteUrl == "" ? AccountFile.Read()?.AccountId : null;
        (OutsideServices.Server as BuiltInServer)?.Forget(SaveDataMgr.S.GetGameData().uid, ownAccount);
        OutsideServices.Login.LogOut();
        AccountFile.Delete();
        // Where older versions kept it.
        var feedback = PrivateFolder.Combine("feedback");
        if (Directory.Exists(feedback)) Directory.Delete(feedback, recursive: true);
        EventFile.S.Delete();
        SaveDataMgr.S.DeleteAll();
        Preferences.Remove(FreeStore.KnownKey);
        Device.ForgetId();
    }
}
