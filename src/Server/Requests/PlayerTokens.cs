using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// Ids are public and the key of the sign ships with the game, so neither says who asks. A token does: only this server can make it,
/// and it gives it only to the player's device.
/// </summary>
internal static class PlayerTokens
{
    private const int SecretBytes = 32;

    public static void MakeSecret(Sql sql) =>
        sql.Run("INSERT OR IGNORE INTO secrets VALUES ('tokens', ?1)", RandomNumberGenerator.GetBytes(SecretBytes));

    public static string Of(Database database, string player)
    {
        var secret = database.Read(sql => sql.One<byte[]>("SELECT value FROM secrets WHERE name = 'tokens'"))!;
        return Convert.ToHexStringLower(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(player)));
    }

    public static void Check(ServerRequest request, string player)
    {
        if (!ServerRequest.IsSame(request.GetHeader(ServerAccess.TokenHeader), Of(request.Database, player)))
            throw new Refusal(Refusal.BadToken, "the token is not this player's");
    }
}
