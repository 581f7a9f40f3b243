namespace Cardwise.Server;

/// <summary>Makes an account or checks its password, and gives the access token that stands for the password from then on.</summary>
internal sealed class Accounts() : Endpoint(HttpMethod.Post, "/api/user/account/password/")
{
    public static readonly Passes AccessTokens = new("access", TimeSpan.FromDays(60));

    private readonly WrongTries wrongTries = new();

    public override string Tables => Account.Table;

    /// <summary>A hash is slow on purpose, and writers are not to wait for it.</summary>
    public override bool Writes => false;

    public override bool IsSlow => true;

    public override object Answer(ServerRequest request)
    {
        var (name, password) = (request.Body.GetText("name").Trim(), request.Body.GetText("password"));
        if (!AccountRules.Allow(name, password)) throw new Refusal(Refusal.BadRequest, "name or password has a wrong length");
        var account = request.Body.GetNumber("isNew") == 1 ? Add(request, name, password) : Check(request, name, password);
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
            var removed = sql.Run("DELETE FROM accounts WHERE id = ?1", id);
            AccountList.Renew(server.Folder, sql);
            return removed;
        });
    }

    private static Account Add(ServerRequest request, string name, string password)
    {
        var taken = new Refusal(Refusal.Taken, "the name is taken");
        if (request.Database.Read(sql => Account.Find(sql, name)) != null) throw taken;
        request.CountNewPlayer();
        var account = Account.Create(name, password);
        return request.Database.Write(sql =>
        {
            if (!account.Store(sql)) throw taken;
            AccountList.Add(request.Server.Folder, account);
            return account;
        });
    }

    private Account Check(ServerRequest request, string name, string password)
    {
        // That a name is free is no secret: whoever asks for a new account learns it.
        var wrong = new Refusal(Refusal.BadToken, "name or password is wrong");
        var account = request.Database.Read(sql => Account.Find(sql, name)) ?? throw wrong;
        var attempt = new WrongTries.Try(account.Id, request.Sender, request.Server.Now);
        wrongTries.Count(attempt);
        if (!account.HasPassword(password)) throw wrong;
        wrongTries.TakeBack(attempt);
        return account;
    }
}
