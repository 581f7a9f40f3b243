using System.Security.Cryptography;

namespace Cardwise.Server;

/// <summary>Makes an account or checks its password, and gives the access token that stands for the password from then on.</summary>
internal sealed class Accounts() : Endpoint(HttpMethod.Post, "/api/user/account/password/")
{
    private const int Rounds = 210_000;
    private const int SaltBytes = 16;
    private const int HashBytes = 64;
    private const int IdBytes = 16;

    public static readonly Passes AccessTokens = new("access", TimeSpan.FromDays(60));

    private readonly WrongTries wrongTries = new();

    public override string Tables => """
        CREATE TABLE IF NOT EXISTS accounts (
            id TEXT PRIMARY KEY, key TEXT NOT NULL UNIQUE, name TEXT NOT NULL, salt BLOB NOT NULL, rounds INTEGER NOT NULL, hash BLOB NOT NULL)
        """;

    /// <summary>A hash is slow on purpose, and other writers are not to wait for it.</summary>
    public override bool Writes => false;

    public override object Answer(ServerRequest request)
    {
        var (name, password) = (request.Body.GetText("name").Trim(), request.Body.GetText("password"));
        if (!AccountRules.Allow(name, password)) throw new Refusal(Refusal.BadRequest, "name or password has a wrong length");
        var account = request.Body.GetNumber("isNew") == 1 ? Add(request, name, password) : Check(request, name, password);
        var (accessToken, expires) = AccessTokens.Issue(request.Server, account.Id);
        return new { accountId = account.Id, name = account.Name, accessToken, expires };
    }

    private static Row Add(ServerRequest request, string name, string password)
    {
        var taken = new Refusal(Refusal.Taken, "the name is taken");
        if (Find(request, name) != null) throw taken;
        request.CountNewPlayer();
        var salt = RandomNumberGenerator.GetBytes(SaltBytes);
        var row = new Row(Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(IdBytes)), name, salt, Rounds, Hash(password, salt, Rounds));
        var added = request.Database.Write(sql => sql.Run(
            "INSERT OR IGNORE INTO accounts VALUES (?1, ?2, ?3, ?4, ?5, ?6)", row.Id, KeyOf(name), name, salt, row.Rounds, row.Hash));
        return added > 0 ? row : throw taken;
    }

    private Row Check(ServerRequest request, string name, string password)
    {
        // That a name is free is no secret: whoever asks for a new account learns it.
        var wrong = new Refusal(Refusal.BadToken, "name or password is wrong");
        var row = Find(request, name) ?? throw wrong;
        var now = request.Server.Now;
        wrongTries.Count(row.Id, now);
        if (!CryptographicOperations.FixedTimeEquals(Hash(password, row.Salt, row.Rounds), row.Hash)) throw wrong;
        wrongTries.TakeBack(row.Id, now);
        return row;
    }

    private static Row? Find(ServerRequest request, string name) => request.Database.Read(sql => sql.Rows(
        row => new Row(row.GetString(0), row.GetString(1), (byte[])row[2], row.GetInt32(3), (byte[])row[4]),
        "SELECT id, name, salt, rounds, hash FROM accounts WHERE key = ?1", KeyOf(name))).FirstOrDefault();

    private static string KeyOf(string name) => name.ToUpperInvariant();

    private static byte[] Hash(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA512, HashBytes);

    private sealed record Row(string Id, string Name, byte[] Salt, int Rounds, byte[] Hash);
}
