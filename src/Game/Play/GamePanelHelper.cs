using ZendaFramework;

namespace MainGame;

/// <summary>What new players of the first levels do not see yet.</summary>
public static class GamePanelHelper
{
    private const int BoosterLevel = 6;

    private static int ScoreLevel => Switches.IsNewGuide ? 10 : 3;

    private static int PileLevel => Switches.IsNewGuide ? 4 : 5;

    private static int Current => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    /// <summary>From this level of the player on there are boosters.</summary>
    public static int GetPropDisplayLevel() => BoosterLevel;

    /// <summary>From this level of the player on cards show their points.</summary>
    public static int GetScoreDisPlayLevel() => ScoreLevel;

    /// <summary>From this level of the player on the strip above the board has its full length.</summary>
    public static int GetReaminImgLongLevel() => ScoreLevel;

    public static bool ShowTopCoin() => Current > 3;

    /// <summary>The submit button says no points.</summary>
    public static bool ShowSubmitTxt() => !ShowsPoints;

    /// <summary>The level in which stars are explained, until they have been.</summary>
    public static bool IsStarLesson(int level) => level == ScoreLevel && !KnowsStars;

    /// <summary>The same for the extra pile.</summary>
    public static bool IsPileLesson(int level) => level == PileLevel && !GamePanel.Guides.IsComplete("Bguide_start5");

    /// <summary>A film was watched for its reward.</summary>
    /// <param name="adType">What the reward was.</param>
    /// <param name="progress">The share of the board that is cleared.</param>
    public static void ReportEventADByGamePanel(int level, AllLanguage language, int adType, float progress, bool dc) => PlayReports.Report(
        GameReportEvents.ingame_reward_ad,
        [("Level_Num", level), ("Language", language.ToString()), ("ad_type", adType), ("progress", progress), ("dc", dc ? 1 : 0)]);

    /// <summary>
    /// The player has had the lesson about them, in whichever language, or has won its level without: a quick player may have made it
    /// give up. He no longer has to be led.
    /// </summary>
    internal static bool KnowsStars =>
        GamePanel.Guides.IsComplete("Bguide_start3") || GamePanel.Levels.lanCurLevel.Values.Any(level => level > ScoreLevel);

    /// <summary>Cards and the submit button say points, from the first level on to whoever has met them in another language.</summary>
    internal static bool ShowsPoints => Current >= ScoreLevel || KnowsStars;

    internal static bool ShowsBoosters => Current >= BoosterLevel;

    internal static bool ShowsExtraPile => Current >= PileLevel;

    /// <summary>No star lights before its lesson.</summary>
    internal static bool LightsStars(int level) => level > ScoreLevel || KnowsStars;

    internal static string GetRestartLabel(GamePlayType playType) =>
        I18NMgr.GetCurStr(playType == GamePlayType.DailyChallenage ? LanguageDefine.btn_retry : LanguageDefine.Game_Restart_AdFreeRestart);

    /// <summary>The film between two runs. It is counted whether or not one comes.</summary>
    internal static void ShowFilmAfterRun(int scene, int level, Action? shown = null)
    {
        GameAdMgr.S.ShowInter(scene, level, shown);
        SaveDataMgr.S.GetGameData().AddWatchInterGameOver();
    }

    internal static bool HasExtraPile(GamePlayType playType) => ShowsExtraPile || playType == GamePlayType.Demo;
}
