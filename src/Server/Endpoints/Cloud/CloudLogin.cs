namespace Cardwise.Server;

/// <summary>Trades an account's access token for the bearer token that opens its copy. The player's id is public and opens nothing.</summary>
internal sealed class CloudLogin() : Endpoint(HttpMethod.Post, "/api/user/login/facebook/")
{
    private const string Scheme = "Bearer ";

    private static readonly Passes Bearers = new("bearer", TimeSpan.FromDays(1));

    public override object Answer(ServerRequest request)
    {
        request.Query.GetPlayer("userid");
        request.CheckAgreement("userid");
        var (account, accessToken) = (request.Body.GetText("fbid"), request.Body.GetText("access_token"));
        if (Accounts.AccessTokens.FindOwner(request.Server, accessToken) != account) throw new Refusal(Refusal.BadToken, "the token is not this account's");
        // Only who stays away for long has to log in again.
        Accounts.AccessTokens.Prolong(request.Server, accessToken);
        return new { loginid = account, token = Bearers.Issue(request.Server, account).Pass };
    }

    /// <summary>The account whose bearer token the request shows.</summary>
    public static string GetAccount(ServerRequest request) =>
        request.GetHeader("AUTHORIZATION") is { } header && header.StartsWith(Scheme, StringComparison.Ordinal)
        && Bearers.FindOwner(request.Server, header[Scheme.Length..]) is { } account
            ? account
            : throw new Refusal(Refusal.BadToken, "nobody is logged in with this token");
}
