namespace Cardwise.Server;

/// <summary>Makes an account or checks its password, and gives the access token that stands for the password from then on.</summary>
internal sealed class Accounts() : Endpoint(HttpMethod.Post, "/api/user/account/password/")
{
    public static readonly Passes AccessTokens = new("access", TimeSpan.FromDays(60));

    private readonly WrongTries wrongTries = new();

    /// <summary>A hash is slow on purpose, and writers are not to wait for it.</summary>
    public override bool Writes => false;

    public override bool IsSlow => true;

    public override object Answer(ServerRequest request)
    {
        var (name, password) = (request.Body.GetText("name").Trim(), request.Body.GetText("password"));
        if (!AccountRules.Allow(name, password)) throw new Refusal(Refusal.BadRequest, "name or password has a wrong length");
        var isNew = request.Body.GetNumber("isNew") == 1;
        // A new name that is taken may be the player's own: the answer to his first try was lost.
        var account = (isNew ? Add(request, name, password) : null) ?? Check(request, name, password)
            ?? throw (isNew ? new Refusal(Refusal.Taken, "the name is taken") : new Refusal(Refusal.BadToken, "name or password is wrong"));
        var (accessToken, expires) = AccessTokens.Issue(request.Server, account.Id);
        return new { accountId = account.Id, name = account.Name, accessToken, expires };
    }

    /// <summary>Removes an account with its copy and all that opens either.</summary>
    public static void Remove(GameServer server, string id)
    {
        CopyFile.Delete(server, id);
        server.Database.Write(sql =>
        {
            sql.Run("DELETE FROM passes WHERE owner = ?1", id);
            AccountPlaces.Forget(sql, id);
            var removed = sql.Run("DELETE FROM accounts WHERE id = ?1", id);
            AccountList.Renew(server.Folder, sql);
            return removed;
        });
    }

    /// <summary>Null when the name is taken.</summary>
    private static Account? Add(ServerRequest request, string name, string password)
    {
        if (request.Database.Read(sql => Account.Find(sql, name)) != null) return null;
        request.CountNewPlayer();
        var account = Account.Create(name, password);
        return request.Database.Write(sql =>
        {
            if (!account.Store(sql)) return null;
            AccountPlaces.Assign(sql, account.Id, request.Sender);
            AccountList.Add(request.Server.Folder, account);
            return account;
        });
    }

    /// <summary>Null when name or password is wrong.</summary>
    private Account? Check(ServerRequest request, string name, string password)
    {
        // That a name is free is no secret: whoever asks for a new account learns it.
        if (request.Database.Read(sql => Account.Find(sql, name)) is not { } account) return null;
        var attempt = new WrongTries.Try(account.Id, request.Sender, request.Server.Now);
        wrongTries.Count(attempt);
        if (!account.HasPassword(password)) return null;
        wrongTries.TakeBack(attempt);
        return account;
    }
}
