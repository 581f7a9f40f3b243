/*
 * Restores first places and completed days to the players listed in the settings. Both methods
 * look the player up by id and write into the record passed in; each has its own recover flag, set
 * last, so a later call restores nothing again.
 */
using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>Gives players back what an old version lost of their daily challenges, once each.</summary>
internal static class ChallengeRepairs
{
    private static readonly DateTime LastLostDay = new(2025, 6, 19);

    private static ChallengeRepairSettings Lost => Settings.Section<ChallengeRepairSettings>("challengeRepairs");

    public static void TryAll1StDC(string player, DailyChallengeData record)
    {
        if (Lost.firstPlaces.TryGetValue(player, out var days) && !record.recover_dc1stMap)
        {
            days.ForEach(record.SetDc1stMap);
            record.SetRecoverdc1stMap();
        }
        // Looks at the whole record, so a first place that was never lost makes the best rank 1
        // too.
        if (record.dc1stMap.Count > 0)
        {
            record.SetBestRankInt(1);
            record.SetBestRank("1");
        }
    }

    public static void TryFixDCCompleteCount(string player, DailyChallengeData record)
    {
        if (!Lost.completedDays.TryGetValue(player, out var count) || record.recover_completeMap) return;
        record.ClearCompleteMapBefore(LastLostDay);
        // Counts back from the last lost day, itself included: a count of 3 marks 20250619,
        // 20250618 and 20250617.
        for (var i = 0; i < count; i++) record.SetCompleteMap(LastLostDay.AddDays(-i).ToString("yyyyMMdd", CultureInfo.InvariantCulture));
        record.SetRecoverCompleteMap();
    }
}
