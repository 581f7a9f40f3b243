/*
 * Keeps the counters that pace free restarts and ads within the levels record. Unlike levels and
 * results, which are kept for each word language, these are single values that the languages
 * share.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Free restarts, and how often ads come between levels.</summary>
public sealed partial class LevelsData
{
    public int freeRemakeTimes { get; set; }

    /// <summary>When free restarts were last given or taken away.</summary>
    public DateTime lastAddFreeTime { get; set; }

    /// <summary>Ads shown at restarts.</summary>
    public int showInterTimes { get; set; }

    /// <summary>
    /// Starts at 2, so a new record counts as if two plays had passed since an ad, while a reset
    /// goes to 0.
    /// </summary>
    public int playTimesFromLastShowingInterstial { get; set; } = 2;

    public void AddFreeRemakeTimes(int times)
    {
        freeRemakeTimes = Counts.Add(freeRemakeTimes, times);
        lastAddFreeTime = Changed(DateHelper.GetNow());
    }

    /// <summary>
    /// Takes the free restarts away and sets the time to now, not to an empty date.
    /// </summary>
    public void ClearLastAddFreeTime()
    {
        freeRemakeTimes = 0;
        lastAddFreeTime = Changed(DateHelper.GetNow());
    }

    /// <summary>
    /// Leaves lastAddFreeTime as it was, unlike ClearLastAddFreeTime.
    /// </summary>
    public void ClearFreeRemakeTime() => freeRemakeTimes = Changed(0);

    public void AddShowRemakeInterTimes() => showInterTimes = Changed(Counts.Add(showInterTimes, 1));

    public int AddPlayTimesFromLastShowingInterstial() =>
        playTimesFromLastShowingInterstial = Changed(Counts.Add(playTimesFromLastShowingInterstial, 1));

    public void ResetPlayTimesFromLastShowingInterstial() => playTimesFromLastShowingInterstial = Changed(0);
}
