/*
 * Keeps a small cast of bots whose faces the map and the winners' screen show. InitializeSession
 * makes them ready when a run starts. A counted level then moves a few from Active to Eliminating,
 * and CompleteEliminationAnimations moves those on to Eliminated once the map has shown them
 * leaving. The bots and their states live in the saved record, which the other parts of the system
 * share, while the number of players left is drawn separately in the model.
 */
using ZendaFramework;
using static MainGame.IslandRushBotStatus;

namespace MainGame;

/// <remarks>The faces that stand for the field. How many players are left does not depend on them.</remarks>
public sealed partial class IslandRushSystem
{
    public const int DISPLAY_BOT_COUNT = 30;
    public const int MAX_ISLAND_DISPLAY = 10;
    public const int MIN_ELIMINATION_PER_LEVEL = 2;
    /// <summary>
    /// Three faces at each of the usual eight levels take 24 of the 30, so at least 6 remain for
    /// the winners' screen.
    /// </summary>
    public const int MAX_ELIMINATION_PER_LEVEL = 3;

    public void InitializeSession(int playerCount)
    {
        if (Record.sessionSeed == 0) Record.sessionSeed = Model.Luck.Next(1000, 999999);
        Record.initialBotCount = playerCount;
        // Must come before the reset of the states, because it may replace the whole list.
        InitializeBots();
        Record.bots.ForEach(bot => bot.status = Active);
        Record.SetDataDirty();
    }

    /// <summary>Chooses those who leave with this level. The last one never does.</summary>
    public void EliminateBotsForLevel()
    {
        // A lost level has to call this before the model records the loss; afterwards the run is
        // no longer on and nobody would leave.
        if (!IsParticipating()) return;
        var candidates = GetActiveBots().ToArray();
        // The upper bound of Next is exclusive, hence the + 1. With 30 active bots 2 or 3 leave,
        // with 2 only one, with 1 none; with no bots the count is -1, and Take then yields
        // nothing.
        var count = Math.Min(Model.Luck.Next(MIN_ELIMINATION_PER_LEVEL, MAX_ELIMINATION_PER_LEVEL + 1), candidates.Length - 1);
        Model.Luck.Shuffle(candidates);
        foreach (var bot in candidates.Take(count)) bot.status = Eliminating;
    }

    /// <summary>Their leaving has been shown.</summary>
    public void CompleteEliminationAnimations()
    {
        // FindAll gives a new list, so changing the states does not disturb the loop.
        foreach (var bot in GetEliminatingBots())
        {
            bot.status = Eliminated;
            Record.SetDataDirty();
        }
    }

    public IslandRushBotData GetUserAvatarInfo()
    {
        var player = SaveDataMgr.S.GetGameData();
        // Made anew for display and not added to the record's bots, so the player is neither
        // counted nor drawn among those who leave.
        return new() { headId = player.headId, frameId = player.headFrameId, displayName = "You" };
    }

    public List<IslandRushBotData> GetBotsByStatus(IslandRushBotStatus status) => Record.bots.FindAll(bot => bot.status == status);

    public List<IslandRushBotData> GetActiveBots() => GetBotsByStatus(Active);

    public List<IslandRushBotData> GetEliminatingBots() => GetBotsByStatus(Eliminating);

    /// <summary>As many as an island has room for; those who leave come first, so that they are seen to.</summary>
    public List<IslandRushBotData> GetDisplayBots(bool includeEliminating) =>
        [.. (includeEliminating ? GetEliminatingBots() : []).Concat(GetActiveBots()).Take(MAX_ISLAND_DISPLAY)];

    public List<IslandRushBotData> GetAllActiveBotAvatarInfos() => GetActiveBots();

    public List<IslandRushBotData> GetDisplayBotAvatarInfos(bool includeEliminating) => GetDisplayBots(includeEliminating);

    public int GetActiveBotCount() => GetActiveBots().Count;

    public int GetEliminatedBotCount() => GetBotsByStatus(Eliminated).Count;

    /// <summary>For developers.</summary>
    public void LogBots() => Log.log($"Island Rush: {string.Join(", ", Record.bots.Select(bot => $"{bot.displayName} {bot.status}"))}");

    /// <summary>The same faces serve every run.</summary>
    private void InitializeBots()
    {
        if (Record.displayBotSeed == 0) Record.displayBotSeed = Model.Luck.Next(10000, 99999);
        if (Record.bots.Count == DISPLAY_BOT_COUNT) return;
        var looks = this.GetSystem<HeadSystem>();
        var (heads, frames) = (looks.GetHeadIds(), looks.GetHeadFrameIds());
        Record.bots = [.. Enumerable.Range(0, DISPLAY_BOT_COUNT).Select(id =>
        {
            // Each bot has a seed of its own: with a display seed of 12345, bot 3 gets 12645. A
            // list that has to be rebuilt thus gets the same faces again, as long as the heads and
            // frames on offer stay the same.
            var seed = id * 100 + Record.displayBotSeed;
            var own = new Random(seed);
            return new IslandRushBotData
            {
                botId = id, seed = seed, displayName = $"Player_{id + 1}", headId = heads[own.Next(heads.Count)], frameId = frames[own.Next(frames.Count)],
            };
        })];
    }
}
