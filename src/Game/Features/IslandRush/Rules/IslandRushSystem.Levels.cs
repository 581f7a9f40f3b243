using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>All that a level has to do with the race. The rules decide here; the map only shows the change.</remarks>
public sealed partial class IslandRushSystem
{
    /// <summary>Kept in place of any fewer.</summary>
    private const int TooFewStars = -1;

    /// <summary>Asked once, when a level opens: the player's next level counts, or its free retry; a replay or a daily challenge never does.</summary>
    public bool Counts(LevelConfig level, GamePlayType playType) =>
        playType == GamePlayType.Normal && IsParticipating() && (Levels.IsNext(level) || FreeRetry.Find(level.id).isRetry);

    /// <param name="joinIslandRush">The level in play counts for the run.</param>
    public bool IsParticipating(bool joinIslandRush) => joinIslandRush && IsParticipating();

    /// <summary>The level in play can lose the race. None can once the treasure is reached or the time is over.</summary>
    public bool IsAtStake(bool joinIslandRush) => IsParticipating(joinIslandRush) && !Model.HasCompletedButNotClaimed() && !Model.IsActivityExpired();

    /// <summary>
    /// Keeps the result of a level that counts, and has no free retry, until the player goes on from it. If the game ends before
    /// that, the next start counts it. One that comes too late is not kept.
    /// </summary>
    public void KeepResult(SettlePanelData result)
    {
        if (IsAtStake(result.joinIslandRush)) Record.SetUnsettledStars(result.star == LevelStars.All ? LevelStars.All : TooFewStars);
    }

    /// <summary>The player plays the level again instead. What he has won counts now, and the map shows it after the next level that counts.</summary>
    public void SettleReplay()
    {
        if (Record.unsettledStars == LevelStars.All) CountLevel(LevelStars.All);
        else DropResult();
    }

    /// <summary>Counts a finished level and opens the map for it. A share that waits is brought up after any level.</summary>
    public void SettleLevel(bool joinIslandRush, int stars)
    {
        if (!IsParticipating(joinIslandRush) && GetRewardCoins() < 1) return;
        var before = GetActivityStatusInfo();
        CountLevel(stars);
        var settlement = !IsParticipating() ? SettlementType.Failed
            : before.isSuccess ? SettlementType.None
            : Model.IsTreasureHuntSuccess() ? SettlementType.Success
            : SettlementType.LevelUp;
        IslandRushPanel.Open(IslandRushOpenType.Result, settlement, before);
    }

    /// <summary>The player gives up a level that counts: he loses the run, sees that on the map, and then the callback goes on.</summary>
    public void DofaildWithRestart(IslandRushOpenType openType, Action? callback)
    {
        if (!IsAtStake(joinIslandRush: true))
        {
            callback?.Invoke();
            return;
        }
        var before = GetActivityStatusInfo();
        DoLevelFail();
        IslandRushPanel.Open(openType, SettlementType.Failed, before, GoOn);
        GoOnWithoutMap().Forget();

        void GoOn() => Interlocked.Exchange(ref callback, null)?.Invoke();

        // A map that cannot be loaded, or is torn down, does not call back.
        async Task GoOnWithoutMap()
        {
            await Wait.Until(() => !UIMgr.S.IsOpenOrLoading<IslandRushPanel>());
            GoOn();
        }
    }

    private void CountLevel(int stars)
    {
        var cameInTime = Record.unsettledStars != null;
        DropResult();
        // However long the player has looked at it, or stayed away.
        if (!cameInTime && !TakesResult()) return;
        if (stars == LevelStars.All) PassLevel();
        else FailLevel();
    }

    private void DropResult() => Record.SetUnsettledStars(null);
}
