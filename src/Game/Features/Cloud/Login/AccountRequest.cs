/*
 * Turns a name and a password into an account, or into the text that tells the player why there is
 * none. Two checks come before anything is sent, and a refusal by either ends the attempt there.
 */
using System.Net;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows name and password to the server.</summary>
internal static class AccountRequest
{
    private const float Patience = 15;

    /// <summary>The account, or else what to tell the player.</summary>
    public static async Task<(Account? Account, LanguageDefine Problem)> Send(string name, string password, bool isNew)
    {
        if (!AccountRules.Allow(name, password)) return (null, LanguageDefine.login_incomplete);
        var url = MirthNetHelper.GetRequestUrl("/api/user/account/password/", null);
        if (!HTTPRequest.IsPrivateWay(url)) return (null, LanguageDefine.login_not_secure);
        var request = MirthNetHelper.CreatPostRequest(url, new() { ["name"] = name, ["password"] = password, ["isNew"] = isNew ? 1 : 0 });
        var response = await request.WithSecret().GetResponse(Patience);
        var reply = response is { IsSuccess: true } ? response.Read<Account>() : null;
        // HTTP success alone is not enough: the reply's own code must say so too, and a token must
        // be there.
        if (reply is { code: MirthNetHelper.Success, result: { AccessToken: not null } account })
        {
            // What follows the login needs it, and the server answers now.
            if (!ApplicationMgr.HasServerId) await PlayerIdentity.S.Ask();
            // Problem is now just the enum's default, so callers test Account first.
            return (account, default);
        }
        // The code in the reply goes before the HTTP status: 200 with a code of 409 inside gives
        // login_taken. With no response at all the value is null and ends in poor_network_toast.
        return (null, ((HttpStatusCode?)reply?.code ?? response?.StatusCode) switch
        {
            HttpStatusCode.Unauthorized => LanguageDefine.login_wrong,
            HttpStatusCode.Conflict => LanguageDefine.login_taken,
            HttpStatusCode.TooManyRequests => LanguageDefine.login_too_many,
            _ => LanguageDefine.poor_network_toast,
        });
    }
}
