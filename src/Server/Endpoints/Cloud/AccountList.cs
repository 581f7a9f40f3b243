using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>
/// Every account once more, as it was made: a line of JSON each, beside the database. So no damage to that frees a name or parts an
/// owner from his copy.
/// </summary>
internal static class AccountList
{
    public static void Add(string folder, Account account)
    {
        using var file = new FileStream(PathOf(folder), FileMode.Append);
        // The line feed comes first: a crash may have left half a line.
        file.Write(Encoding.UTF8.GetBytes('\n' + JsonConvert.SerializeObject(account)));
        file.Flush(flushToDisk: true);
    }

    /// <summary>Gives the database the accounts that it has lost, or the list those from before there was one.</summary>
    public static void Complete(string folder, Sql sql)
    {
        var listed = File.Exists(PathOf(folder)) ? File.ReadLines(PathOf(folder)).Select(Read).OfType<Account>().ToList() : [];
        var stored = sql.One<int>("SELECT count(*) FROM accounts");
        if (stored < listed.Count)
        {
            // A name may have been tried before it was taken: the later one is its owner's.
            foreach (var account in listed.AsEnumerable().Reverse()) account.Store(sql);
        }
        else if (stored > listed.Count) Renew(folder, sql);
    }

    /// <summary>Writes the list as the database has it.</summary>
    public static void Renew(string folder, Sql sql)
    {
        var lines = Account.FindAll(sql).Select(account => '\n' + JsonConvert.SerializeObject(account));
        Uploads.Store(PathOf(folder), Encoding.UTF8.GetBytes(string.Concat(lines)));
    }

    private static string PathOf(string folder) => Path.Combine(folder, "accounts.jsonl");

    private static Account? Read(string line)
    {
        try
        {
            return JsonConvert.DeserializeObject<Account>(line);
        }
        catch (JsonException damage)
        {
            HostLog.Error($"A line of the accounts cannot be read: {damage.Message}");
            return null;
        }
    }
}
