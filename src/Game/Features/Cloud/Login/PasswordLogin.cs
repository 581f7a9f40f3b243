using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>An account on the game's own server, by name and password.</summary>
public sealed class PasswordLogin : IPlayerLogin
{
    private Account? account;
    private bool isRead;

    public bool IsReady => true;

    public Account? Account
    {
        get
        {
            if (!isRead) (account, isRead) = (AccountFile.Read(), true);
            return account is { AccessToken: "" } ? null : account;
        }
    }

    public async Task<string?> LogIn(string? nonce = null)
    {
        LoginPanel? dialog = null;
        UIMgr.S.OpenPanel<LoginPanel>(panel => dialog = (LoginPanel)panel);
        await Wait.Until(() => dialog?.Account != null || !UIMgr.S.IsOpenOrLoading<LoginPanel>());
        if (dialog?.Account is not { } given) return "cancelled";
        (account, isRead) = (given, true);
        AccountFile.Write(given);
        return null;
    }

    /// <summary>Whose account it was stays known: it goes with the progress if the player deletes that.</summary>
    public void LogOut()
    {
        if (Account is not { } last) return;
        account = last with { AccessToken = "" };
        AccountFile.Write(account);
    }
}
