namespace Cardwise.Server;

/// <summary>
/// The one place where tables are made and changed. A new database goes through all steps, an older one through those that it lacks:
/// it carries the number of the last. So a step that players have stays as it is, and every change is one more at the end.
/// </summary>
internal static class TableSteps
{
    /// <summary>Databases from before the steps were counted have some of these already.</summary>
    private const string First = $"""
        CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, device TEXT NOT NULL UNIQUE);
        CREATE TABLE IF NOT EXISTS profiles (player TEXT PRIMARY KEY, card TEXT NOT NULL, words TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value BLOB NOT NULL);
        CREATE TABLE IF NOT EXISTS passes (hash BLOB PRIMARY KEY, kind TEXT NOT NULL, owner TEXT NOT NULL, until INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS passes_by_end ON passes (until);
        CREATE TABLE IF NOT EXISTS accounts (
            id TEXT PRIMARY KEY, key TEXT NOT NULL UNIQUE, name TEXT NOT NULL, salt BLOB NOT NULL, rounds INTEGER NOT NULL, hash BLOB NOT NULL);

        CREATE TABLE IF NOT EXISTS daily_scores (
            player TEXT NOT NULL, score INTEGER NOT NULL, reached INTEGER NOT NULL, name TEXT NOT NULL, avatar INTEGER NOT NULL,
            avatar_url TEXT NOT NULL, frame INTEGER NOT NULL, background INTEGER NOT NULL, day TEXT NOT NULL, PRIMARY KEY (player, day));
        CREATE TABLE IF NOT EXISTS daily_fields (day TEXT PRIMARY KEY, weak INTEGER NOT NULL, middling INTEGER NOT NULL, best INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS daily_order ON daily_scores (day, score DESC, reached);
        CREATE TABLE IF NOT EXISTS {Ranking.Counts} (day TEXT, score INTEGER, players INTEGER NOT NULL, PRIMARY KEY (day, score)) WITHOUT ROWID;
        INSERT INTO {Ranking.Counts} SELECT day, score, count(*) FROM daily_scores WHERE NOT EXISTS (SELECT 1 FROM {Ranking.Counts}) GROUP BY day, score;
        CREATE TRIGGER IF NOT EXISTS daily_enter AFTER INSERT ON daily_scores BEGIN
            INSERT INTO {Ranking.Counts} VALUES (new.day, new.score, 1) ON CONFLICT DO UPDATE SET players = players + 1;
        END;
        CREATE TRIGGER IF NOT EXISTS daily_leave AFTER DELETE ON daily_scores BEGIN
            UPDATE {Ranking.Counts} SET players = players - 1 WHERE (day, score) = (old.day, old.score);
        END;
        CREATE TRIGGER IF NOT EXISTS daily_rise AFTER UPDATE OF score ON daily_scores BEGIN
            UPDATE {Ranking.Counts} SET players = players - 1 WHERE (day, score) = (old.day, old.score);
            INSERT INTO {Ranking.Counts} VALUES (new.day, new.score, 1) ON CONFLICT DO UPDATE SET players = players + 1;
        END
        """;

    private static readonly string[] All =
    [
        First,
        """
        CREATE TABLE account_places (account TEXT PRIMARY KEY, sender INTEGER NOT NULL, place INTEGER NOT NULL);
        CREATE INDEX account_places_by_sender ON account_places (sender, place)
        """,
        // Version 1.0.0 marked its databases with a 1 of another meaning, so they have not been through the first step.
        First,
    ];

    public static void Go(Sql sql)
    {
        var gone = sql.One<int>("PRAGMA user_version");
        if (gone >= All.Length) return;
        foreach (var step in All.Skip(gone)) sql.Run(step);
        sql.Run($"PRAGMA user_version = {All.Length}");
    }
}
