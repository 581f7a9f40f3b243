using System.Data;

namespace Cardwise.Server;

/// <summary>The ranking of one day as it stands now: the stored players and the made-up ones together.</summary>
internal sealed class Ranking(GameServer server, DateOnly date)
{
    /// <summary>How many players have which score. The database keeps it by itself, so that no rank has to be counted out.</summary>
    public const string Counts = "daily_counts";

    private readonly string day = ChallengeDay.Write(date);
    private readonly ChallengeDay challenge = Recall(server, date);

    private IReadOnlyList<Entry> MadeUp => field ??= server.Settings.MadeUpPlayers ? MadeUpPlayers.On(date, challenge, server.Now) : [];

    public static void Forget(GameServer server, string player) =>
        server.Database.Write(sql => sql.Run("DELETE FROM daily_scores WHERE player = ?1", player));

    /// <summary>For those who have the day's board, and no score yet.</summary>
    public void KeepField()
    {
        if (!server.Database.Read(sql => sql.One<bool>("SELECT EXISTS (SELECT 1 FROM daily_fields WHERE day = ?1)", day))) server.Database.Write(KeepField);
    }

    /// <summary>Keeps a player's better score, and his newer name and looks.</summary>
    public void Enter(Entry entry) => server.Database.Write(sql =>
    {
        KeepField(sql);
        return sql.Run(
            """
            INSERT INTO daily_scores VALUES (?1, ?2, ?3, ?4, ?5, '', ?6, ?7, ?8) ON CONFLICT (player, day) DO UPDATE SET
                score = max(score, ?2), reached = iif(?2 > score, ?3, reached), name = ?4, avatar = ?5, avatar_url = '', frame = ?6, background = ?7
            """,
            entry.Player, entry.Score, entry.ReachedAt, entry.Name, entry.Avatar, entry.Frame, entry.Background, day);
    });

    public int Count(Sql sql) => MadeUp.Count + sql.One<int>($"SELECT sum(players) FROM {Counts} WHERE day = ?1", day);

    /// <summary>The best ones, in their order.</summary>
    public List<Entry> GetTop(Sql sql, int count)
    {
        var stored = sql.Rows(Read, "SELECT * FROM daily_scores WHERE day = ?1 ORDER BY score DESC, reached, player LIMIT ?2", day, count);
        return [.. MadeUp.Take(count).Concat(stored).OrderByDescending(entry => entry.Score).ThenBy(entry => entry.ReachedAt).Take(count)];
    }

    /// <summary>Null for a player without a score.</summary>
    public (int Rank, int Score)? Find(Sql sql, string player)
    {
        if (sql.Rows(Read, "SELECT * FROM daily_scores WHERE day = ?1 AND player = ?2", day, player) is not [var own]) return null;
        var better = sql.One<int>($"SELECT sum(players) FROM {Counts} WHERE day = ?1 AND score > ?2", day, own.Score);
        var earlier = sql.One<int>(
            "SELECT count(*) FROM daily_scores WHERE day = ?1 AND score = ?2 AND (reached, player) < (?3, ?4)", day, own.Score, own.ReachedAt, player);
        var madeUpAhead = MadeUp.Count(other => other.Score > own.Score || (other.Score == own.Score && other.ReachedAt <= own.ReachedAt));
        return (better + earlier + madeUpAhead + 1, own.Score);
    }

    /// <summary>
    /// What could be scored when the day's board was first handed out. An update may bring other boards, and would otherwise change his rank
    /// before he has claimed his reward.
    /// </summary>
    private static ChallengeDay Recall(GameServer server, DateOnly date) => server.Database.Read(sql =>
    {
        var day = ChallengeDay.Write(date);
        var kept = sql.Rows(row => new[] { row.GetInt32(1), row.GetInt32(2), row.GetInt32(3) }, "SELECT * FROM daily_fields WHERE day = ?1", day);
        if (kept is [var scores]) return ChallengeDay.On(date).With(scores);
        return sql.One<bool>("SELECT EXISTS (SELECT 1 FROM daily_scores WHERE day = ?1)", day) ? ChallengeDay.Before(date) : ChallengeDay.On(date);
    });

    private int KeepField(Sql sql) => sql.Run(
        "INSERT OR IGNORE INTO daily_fields VALUES (?1, ?2, ?3, ?4)", day, challenge.WeakScore, challenge.MiddlingScore, challenge.BestScore);

    private static Entry Read(IDataRecord row) => new(
        row.GetString(0), row.GetInt32(1), row.GetInt64(2), row.GetString(3), row.GetInt32(4), row.GetInt32(6), row.GetInt32(7));
}
