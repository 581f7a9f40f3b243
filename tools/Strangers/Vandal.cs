using Cardwise.Server;

namespace Cardwise.Strangers;

/// <summary>Damages one page of the server's database at a time and then wants the names of the accounts, which must still be their owners'.</summary>
public sealed class Vandal : Stranger
{
    private const int Page = 4096;
    private const int Accounts = 5;
    private const int MostPages = 12;

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        // As a folder is made that nobody has thought about.
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(folder, (UnixFileMode)0b111_101_101);
        var database = Path.Combine(folder, "server.db");
        using (var server = new ServerProcess(terms.Program, folder))
        {
            using var client = new PlainClient(server.Address);
            for (var i = 0; i < Accounts; i++) await client.Enter($"Ana {i}", "open sesame", isNew: true);
        }

        EmptyJournal(database);
        var lost = 0;
        var pages = (int)(new FileInfo(database).Length / Page);
        var damaged = Math.Min(pages, terms.IsShort ? 3 : MostPages);
        for (var page = 0; page < pages; page += (pages + damaged - 1) / damaged)
        {
            EmptyJournal(database);
            using (var file = File.OpenWrite(database))
            {
                file.Position = page * Page;
                var noise = new byte[Page];
                new Random(page).NextBytes(noise);
                file.Write(noise);
            }
            using var server = new ServerProcess(terms.Program, folder);
            using var client = new PlainClient(server.Address);
            for (var i = 0; i < Accounts; i++) lost += await CanEnter(client, $"Ana {i}") ? 0 : 1;
        }

        var others = OperatingSystem.IsWindows() ? 0 : (int)File.GetUnixFileMode(folder) & 0b111_111;
        return
        [
            new($"{Name}: logins refused after damaged pages", lost, 0),
            new($"{Name}: rights of others in the server's folder", others, 0),
        ];
    }

    /// <summary>A killed server leaves its last pages there, and they would take the place of damaged ones.</summary>
    private static void EmptyJournal(string database)
    {
        using var sql = new Sql(database);
        sql.Run("PRAGMA wal_checkpoint(TRUNCATE)");
    }

    private static async Task<bool> CanEnter(PlainClient client, string name)
    {
        try
        {
            await client.Enter(name, "open sesame");
            return true;
        }
        catch (HttpRequestException)
        {
            return false;
        }
    }
}
