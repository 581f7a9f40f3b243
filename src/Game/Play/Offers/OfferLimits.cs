/*
 * Limits the offers of a level by a count for each kind and a pause after the last one ended, both
 * kept in the run's progress.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>How often a level may make offers. What was offered is saved with the level.</summary>
internal sealed class OfferLimits(LevelRun run)
{
    private const double SecondsBetween = 45;

    public int Total => run.Progress.triggeredDic.Values.Sum();

    /// <summary>
    /// Duration drops the sign, so a clock set back by an hour counts as an hour passed instead of
    /// blocking the kind.
    /// </summary>
    public bool Allows(OfferKind kind) => run.Progress.triggeredDic.GetValueOrDefault((int)kind) < MostOf(kind)
        && (!run.Progress.lastTriggerTime.TryGetValue((int)kind, out var last) || (DateHelper.GetNow() - last).Duration().TotalSeconds >= SecondsBetween);

    public void Count(OfferKind kind) => run.Progress.triggeredDic[(int)kind] = run.Progress.triggeredDic.GetValueOrDefault((int)kind) + 1;

    /// <summary>
    /// The pause runs from the end of an offer, not from its appearance.
    /// </summary>
    public void CountEnd(OfferKind kind) => run.Progress.lastTriggerTime[(int)kind] = DateHelper.GetNow();

    private int MostOf(OfferKind kind) => (run.IsDailyChallenge, kind) switch
    {
        (true, OfferKind.WildCard) => 2,
        (true, OfferKind.Coins) => 3,
        _ => 1,
    };
}
