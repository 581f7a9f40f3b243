using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// One kind of random secret that lets its holder act for somebody, for a while. Only hashes are stored, so the database opens
/// nothing to whoever reads it.
/// </summary>
internal sealed class Passes(string kind, TimeSpan life)
{
    private const int SecretBytes = 32;

    /// <summary>A new pass, and its end in Unix seconds.</summary>
    public (string Pass, long Until) Issue(GameServer server, string owner)
    {
        var pass = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(SecretBytes));
        var until = (server.Now + life).ToUnixTimeSeconds();
        server.Database.Write(sql =>
        {
            sql.Run("DELETE FROM passes WHERE until <= ?1", server.Now.ToUnixTimeSeconds());
            return sql.Run("INSERT INTO passes VALUES (?1, ?2, ?3, ?4)", Hash(pass), kind, owner, until);
        });
        return (pass, until);
    }

    /// <summary>From now on the pass lasts as long as a new one, but never less than before: the clock may have been behind.</summary>
    public void Prolong(GameServer server, string pass) => server.Database.Write(sql => sql.Run(
        "UPDATE passes SET until = max(until, ?1) WHERE hash = ?2 AND kind = ?3", (server.Now + life).ToUnixTimeSeconds(), Hash(pass), kind));

    /// <summary>Null for a pass that is unknown, of another kind or over.</summary>
    public string? FindOwner(GameServer server, string? pass) => server.Database.Read(sql => sql.One<string>(
        "SELECT owner FROM passes WHERE hash = ?1 AND kind = ?2 AND until > ?3", Hash(pass ?? ""), kind, server.Now.ToUnixTimeSeconds()));

    private static byte[] Hash(string pass) => SHA256.HashData(Encoding.UTF8.GetBytes(pass));
}
