using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// How large an account's copy may be. Each further account that comes from one network address gets less, so whoever makes them in
/// numbers never fills more than half of the room. An account keeps what it has, however many come after it from the same school.
/// </summary>
internal static class AccountPlaces
{
    /// <summary>Of all room: what the first account of a sender gets. The second gets half of that, the third a third.</summary>
    private const double FirstShare = 1 / 16.0;

    public static void Assign(Sql sql, string account, string sender) => sql.Run(
        "INSERT INTO account_places SELECT ?1, ?2, 1 + coalesce(max(place), 0) FROM account_places WHERE sender = ?2", account, MarkOf(sender));

    public static void Forget(Sql sql, string account) => sql.Run("DELETE FROM account_places WHERE account = ?1", account);

    /// <summary>Also for an account from before places were given, and for who has none: his copy makes room when others need it.</summary>
    public static bool Allow(GameServer server, string owner, long length) =>
        server.Database.Read(sql => sql.One<int?>("SELECT place FROM account_places WHERE account = ?1", owner)) is not { } place
        || BoundedFolder.SizeOf(length) <= server.Settings.CopyMegabytes * 1024 * 1024 * FirstShare / place;

    /// <summary>Enough to count by, and too little to find the address again.</summary>
    private static int MarkOf(string sender) => BitConverter.ToUInt16(SHA256.HashData(Encoding.UTF8.GetBytes(sender)));
}
