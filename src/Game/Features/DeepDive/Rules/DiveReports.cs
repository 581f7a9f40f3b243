/*
 * Sends the deep dive's analytics, each event built from the arguments and node fields alone, so a
 * caller must report before it changes the state that it reports.
 */
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What the deep dive tells the analytics.</summary>
internal static class DiveReports
{
    public static void ReportStart() => EventReportMgr.S.ReportEventByConfig(GameReportEvents.deep_dive_active);

    /// <summary>
    /// A fall from 30 to 10 is sent as plus_minus 0, change_number 20 and new_amount 10. A null or
    /// unlisted reason becomes type 0.
    /// </summary>
    public static void ReportPearls(int before, int now, int? reason) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.deep_dive_pearl, new()
    {
        ["plus_minus"] = now > before ? 1 : 0,
        ["change_number"] = Math.Abs(now - before),
        ["change_type"] = reason switch
        {
            ItemReason.TopTaskStage => 1,
            ItemReason.StarBox => 2,
            ItemReason.ThirdStreakGift => 3,
            ItemReason.ChallengeRank => 4,
            _ => 0,
        },
        ["new_amount"] = now,
    });

    public static void ReportReward(DDJMainClass node) =>
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.deep_dive_reward, new() { ["free"] = node.IsPaid ? 0 : 1, ["id"] = node.id });

    /// <summary>
    /// The id is -1 when the path has no next node.
    /// </summary>
    public static void ReportFinish(int pearls, DDJMainClass? next) =>
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.deep_dive_finish, new() { ["pearl_number"] = pearls, ["id"] = next?.id ?? -1 });
}
