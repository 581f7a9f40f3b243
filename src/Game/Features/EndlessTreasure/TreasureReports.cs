/*
 * Sends the treasure's analytics events: its screen opening, a press on buy, a claimed box and a
 * granted starfish box. Each method adds its own fields to the shared Level and Language pairs and
 * hands them to PlayReports.
 */
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What the endless treasure reports. A location is the place that its screen was opened from.</summary>
internal static class TreasureReports
{
    /// <summary>The treasure's number among the offers.</summary>
    private const int PopType = 4;

    /// <summary>
    /// Computed at each read, so a report carries the level at the moment it is sent.
    /// </summary>
    private static (string, object?) Level => ("Level_Num", SaveDataMgr.S.GetData<LevelsData>().GetCurLevel());

    private static (string, object?) Language => ("Level_Language", I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()));

    public static void ReportOpening(int location) =>
        PlayReports.Report(GameReportEvents.bundle_pop, [Level, Language, ("pop_type", PopType), ("location", location)]);

    /// <summary>
    /// One press sends two events; the second repeats the first one's fields and adds the box id
    /// and boughtBefore, which goes out unchanged as buy_times.
    /// </summary>
    public static void ReportBuyPress(EndlessBoxConfigClass box, int location, int boughtBefore)
    {
        (string, object?)[] press = [Level, Language, ("pack_id", GameIAPMgr.S.GetStoreKeyById(box.shopId)), ("location", location)];
        PlayReports.Report(GameReportEvents.bundle_icon_purchase, press);
        PlayReports.Report(GameReportEvents.Endless_treasure_purchase, [.. press, ("item_number", box.id), ("buy_times", boughtBefore)]);
    }

    public static void ReportClaim(EndlessBoxConfigClass box, int location) =>
        PlayReports.ReportTap(GameReportEvents.Endless_treasure_reward, Language, Level, ("location", location), ("item_number", box.id));

    public static void ReportStarfishBox(int id) => PlayReports.ReportTap(GameReportEvents.Endless_treasure_star_reward, Language, Level, ("item_number", id));
}
