/*
 * Builds a database from the embedded script of the last version, with more SQL appended where a
 * test wants a different state, and checks that the server goes on with it. Begin first disposes
 * the running server so that the file can be replaced, and the next request through the asker
 * opens the new one. One test plays an old player's requests and compares the tables with those of
 * a fresh database. The other saves a database file into a newer one whose table has other
 * columns.
 */
using MainGame;
using Xunit;

namespace Cardwise.Server.Tests;

/// <summary>A server that goes on with what an older version has left.</summary>
public sealed class OldDatabaseTests : IDisposable
{
    private const string LastVersion = "1.1.0.sql";

    /// <summary>What it had less. Its 1 was no number of a step.</summary>
    private const string VersionBefore = "DROP TABLE daily_fields; PRAGMA user_version = 1";

    /// <summary>The same after a server that took it for one.</summary>
    private const string OpenedSince = """
        DROP TABLE daily_fields; PRAGMA user_version = 2; CREATE TABLE account_places (account TEXT PRIMARY KEY, sender INTEGER NOT NULL, place INTEGER NOT NULL)
        """;

    private readonly Asker asker = new();

    private string DatabaseFile => Path.Combine(asker.Folder, "server.db");

    public void Dispose() => asker.Dispose();

    [Theory]
    [InlineData("")]
    [InlineData(VersionBefore)]
    [InlineData(OpenedSince)]
    public void An_older_version_s_players_go_on_and_its_tables_are_like_new_ones(string change)
    {
        // Has to come before Begin, which deletes the file that these columns are read from.
        var fresh = ReadColumns();
        Begin(DatabaseFile, change);

        // The apostrophe is a JSON escape because the bodies here put their strings in single
        // quotes. The id that comes back has to be the one that the old database holds for this
        // device.
        asker.Ask(new("POST /api/user/account/deviceid/", "{'deviceId':'Zoe\\u0027s device','platform':1}"));
        Assert.Equal("617497332", asker.Fill("$userId"));
        Asker.Player.SetServerToken(asker.Fill("$token"));
        Assert.Equal(200, asker.Ask(Cases.PushScore(5000, player: "617497332")).Code);
        Assert.Contains("Zoe", asker.Ask(new("GET /api/user/userinfo_v2/?userid=617497332&func=push")).Text);
        Assert.Equal(200, asker.Ask(new("POST /api/user/account/password/", "{'name':'Ana','password':'open sesame','isNew':0}")).Code);
        Assert.Equal(fresh, ReadColumns());
    }

    [Fact]
    public void What_a_wreck_of_the_last_version_held_finds_its_columns()
    {
        var wreck = Path.Combine(asker.Folder, "wreck.db");
        Begin(wreck);
        using var next = new Sql(Path.Combine(asker.Folder, "next.db"));
        // The target has its columns in another order, one with a default and one table more. The
        // 7 read below is that default, while player and card have to arrive under their own
        // names.
        next.Run("CREATE TABLE profiles (since INTEGER NOT NULL DEFAULT 7, words TEXT, player TEXT PRIMARY KEY, card TEXT); CREATE TABLE later (a TEXT)");
        Wreck.Save(wreck, next);
        Assert.Equal("7 617497332 {\"name\":\"Zoe\"}", next.One<string>("SELECT since || ' ' || player || ' ' || card FROM profiles"));
    }

    private void Begin(string database, string change = "")
    {
        OutsideServices.Server.Dispose();
        File.Delete(database);
        using var content = new StreamReader(typeof(OldDatabaseTests).Assembly.GetManifestResourceStream(LastVersion)!);
        using var sql = new Sql(database);
        // The change is glued to the script's text, so the script has to end with a finished
        // statement.
        sql.Run(content.ReadToEnd() + change);
    }

    private List<string> ReadColumns()
    {
        using var sql = new Sql(DatabaseFile);
        // Gives one "table.column" for each column, sorted, so neither the order of columns nor
        // their types count in the comparison.
        return sql.Rows(row => row.GetString(0), "SELECT t.name || '.' || c.name FROM sqlite_master t, pragma_table_info(t.name) c WHERE t.type = 'table' ORDER BY 1");
    }
}
