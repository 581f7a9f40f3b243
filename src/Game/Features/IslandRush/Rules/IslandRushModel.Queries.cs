/*
 * Answers what screens and rules ask about the run, its rest and the player's totals, out of the
 * saved record and the model's constants. Whatever depends on the status goes through
 * GetActivityStatus, which first ends a rest that is over, so such a question can itself change
 * the record. The plain getters read the record as it stands and do not trigger that.
 */
using static MainGame.IslandRushActivityStatus;

namespace MainGame;

/// <remarks>What there is to know about this run and the earlier ones.</remarks>
public sealed partial class IslandRushModel
{
    /// <summary>
    /// The status must stay first: arguments are evaluated from left to right, so a rest that is
    /// over is reset before the other values are read.
    /// </summary>
    public IslandRushStatusInfo GetStatusInfo() => new(
        GetActivityStatus(), GetCurrentProgress(), GetTotalRequiredLevels(), GetRemainingBots(), IsTreasureHuntSuccess(), AreRewardsClaimed(),
        GetRemainingCooldownSeconds(), GetRemainingActivitySeconds());

    public bool CanParticipate() => GetActivityStatus() == Available;

    public bool IsParticipating() => GetActivityStatus() == Participating;

    /// <summary>
    /// A won run still has the status Participating while its share waits, so the status alone does
    /// not tell it from a run that goes on.
    /// </summary>
    public bool HasCompletedButNotClaimed() => IsParticipating() && IsTreasureHuntSuccess() && !AreRewardsClaimed();

    public bool IsInCooldown() => GetActivityStatus() is SuccessCooldown or FailureCooldown;

    public bool IsInSuccessCooldown() => GetActivityStatus() == SuccessCooldown;

    public bool IsInFailureCooldown() => GetActivityStatus() == FailureCooldown;

    /// <summary>The last run was lost because its day was over.</summary>
    public bool WasTooSlow() => IsInFailureCooldown() && Record.wasTooSlow;

    public int GetCurrentProgress() => Record.currentProgress;

    public int GetTotalRequiredLevels() => Record.totalRequiredLevels;

    public int GetRemainingBots() => Record.remainingBots;

    public bool IsTreasureHuntSuccess() => Record.treasureHuntSuccess;

    public bool AreRewardsClaimed() => Record.rewardsClaimed;

    public string GetCurrentActivityId() => Record.currentActivityId;

    public float GetProgressPercentage() => GetStatusInfo().progressPercentage;

    public float GetBotEliminationPercentage() => GetStatusInfo().botEliminationPercentage;

    public int GetTotalParticipations() => Record.totalParticipations;

    public int GetTotalSuccesses() => Record.totalSuccesses;

    public int GetTotalCoinsEarned() => Record.totalCoinsEarned;

    /// <summary>
    /// The cast comes before the division, so 3 wins in 4 runs give 0.75 and not 0.
    /// </summary>
    public float GetSuccessRate() => GetTotalParticipations() == 0 ? 0 : (float)GetTotalSuccesses() / GetTotalParticipations();

    public IReadOnlyDictionary<string, IslandRushParticipationData> GetParticipationHistory() => Record.participationHistory;

    public int GetInitialBotCount() => INITIAL_BOT_COUNT;

    public int GetDefaultRequiredLevels() => DEFAULT_REQUIRED_LEVELS;

    public int GetFailureCooldownMinutes() => FAILURE_COOLDOWN_MINUTES;

    public int GetActivityDurationHours() => ACTIVITY_DURATION_HOURS;
}
