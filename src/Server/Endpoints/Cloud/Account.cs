/*
 * Creates accounts, keeps them in the accounts table and checks passwords against them. Create
 * draws a random id and salt and derives the hash; Store writes the result, and Find reads it back
 * by a key made from the name. HasPassword derives the hash anew with the stored salt and rounds
 * and compares.
 */
using System.Data;
using System.Security.Cryptography;

namespace Cardwise.Server;

/// <summary>An account as it is stored. It never changes.</summary>
/// <param name="Hash">Of its password.</param>
internal sealed record Account(string Id, string Name, byte[] Salt, int Rounds, byte[] Hash)
{
    /// <summary>
    /// Read fetches by position, so its indices follow this order.
    /// </summary>
    private const string Columns = "SELECT id, name, salt, rounds, hash FROM accounts";
    /// <summary>
    /// Stored with each account, so a new value here touches only accounts made later.
    /// </summary>
    private const int StandardRounds = 210_000;
    private const int SaltBytes = 16;
    private const int HashBytes = 64;
    private const int IdBytes = 16;

    public static Account Create(string name, string password)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltBytes);
        return new(Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(IdBytes)), name, salt, StandardRounds, HashOf(password, salt, StandardRounds));
    }

    public static Account? Find(Sql sql, string name) => sql.Rows(Read, $"{Columns} WHERE key = ?1", KeyOf(name)).FirstOrDefault();

    public static List<Account> FindAll(Sql sql) => sql.Rows(Read, Columns);

    /// <summary>False when the name is taken.</summary>
    public bool Store(Sql sql) =>
        sql.Run("INSERT OR IGNORE INTO accounts VALUES (?1, ?2, ?3, ?4, ?5, ?6)", Id, KeyOf(Name), Name, Salt, Rounds, Hash) > 0;

    /// <summary>
    /// The time of the comparison does not tell where the hashes differ.
    /// </summary>
    public bool HasPassword(string password) => CryptographicOperations.FixedTimeEquals(HashOf(password, Salt, Rounds), Hash);

    private static Account Read(IDataRecord row) => new(row.GetString(0), row.GetString(1), (byte[])row[2], row.GetInt32(3), (byte[])row[4]);

    /// <summary>
    /// "Anna" and "ANNA" share one key; a different rule would miss keys already stored.
    /// </summary>
    private static string KeyOf(string name) => name.ToUpperInvariant();

    private static byte[] HashOf(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA512, HashBytes);
}
