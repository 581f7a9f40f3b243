using ZendaFramework;
using static MainGame.GameReportEvents;

namespace MainGame;

/// <summary>What analytics hear of a run: its start, its words, its end and what the player does on the way.</summary>
internal sealed partial class PlayReports(LevelRun run)
{
    private const int FirstLengthReportLevel = 6;

    private LevelSaveData Progress => run.Progress;

    private static string Language => WordHelper.GetConfigLanguage().ToString();

    private static int Coins => PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum();

    private static bool HasStreak => PlayerArchitecture.S.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift);

    private int Dc => run.IsDailyChallenge ? 1 : 0;

    /// <summary>A daily challenge is known by its day.</summary>
    private int LevelNumber => run.IsDailyChallenge ? run.gridData.intName : run.level;

    /// <summary>An event of the run with its level, its language and whether it is a daily challenge.</summary>
    public void Send(string name, params (string Key, object? Value)[] more) => Send(name, LevelNumber, "Level_Language", more);

    /// <summary>The same for the older events, which call the language by its short name.</summary>
    public void SendShort(string name, params (string Key, object? Value)[] more) => Send(name, LevelNumber, "Language", more);

    /// <summary>A card goes into the tray. Those of the pile are counted when a word uses them.</summary>
    public void ReportSelect(BaseCard card)
    {
        if (!card.isExtra) Report(Game_Click_Blue, [("Level_Num", run.level), ("Level_Language", Language)]);
    }

    public void ReportTakeBack() => Report(Game_Click_Return, [("Level_Num", run.level), ("Level_Language", Language)]);

    public static void ReportPileTurned() => Report(Orange_Flip, []);

    public void ReportTakeBackHint() => Report(Game_ReturnCard_Guide, [("Level_Num", run.level), ("Level_Language", Language)]);

    public void ReportRulesClick() => ReportTap(play_guide_click, ("Level_Num", run.level), ("Level_Language", Language));

    /// <summary>The cards of a word that did not come from the board.</summary>
    public void ReportHelpers(int wildCards, int pileCards)
    {
        var label = ("Cloud_Label", run.config.label ?? "");
        for (var i = 0; i < wildCards; i++) Send(Prop_Cost_Wild, label);
        for (var i = 0; i < pileCards; i++) Report(Orange_Use, []);
        if (pileCards > 0) Report(game_orange_use, [("Level_Orange_Num", pileCards), ("Level_Num", LevelNumber), ("Level_Language", Language), label, ("dc", Dc)]);
    }

    /// <summary>Every word, and the long ones once more.</summary>
    public void ReportWord(WordSubmit submit)
    {
        var isWild = submit.Tray.HasLetter(CardData.Wild) ? 1 : 0;
        if (submit.IsNewLostWord)
        {
            Report(lost_word_submit, [
                ("If_Wild", isWild), ("Level_Num", LevelNumber), ("Level_Language", Language), ("Word", submit.LostWord!.ToLowerInvariant()), ("dc", Dc),
            ]);
        }
        Report(Game_Click_Submit, [("Level_Num", run.level), ("Level_Language", Language)]);
        Report(Game_Submit, [
            ("Level_Num", LevelNumber), ("Level_Language", Language), ("Word", submit.Word.ToLowerInvariant()), ("Length", submit.Word.Length),
            ("Score", submit.Points), ("If_Wild", isWild), ("dc", Dc),
        ]);
        if (run.level < FirstLengthReportLevel) return;
        for (var length = 7; length >= 5; length--)
            if (submit.Word.Length >= length) Report($"Word_Submit_Plus_{length}", []);
    }

    public static void Report(string name, (string Key, object? Value)[] values) =>
        EventReportMgr.S.ReportEventByConfig(name, values.ToDictionary(value => value.Key, value => value.Value));

    /// <summary>Small things that go to one service only, whatever the table of events says.</summary>
    public static void ReportTap(string name, params (string Key, object? Value)[] values) =>
        EventReportMgr.S.ReportEvent(name, values.ToDictionary(value => value.Key, value => value.Value), EventPlatform.Firebase, single: false);

    private void Send(string name, int level, string languageKey, (string, object?)[] more) =>
        Report(name, [("Level_Num", level), (languageKey, Language), .. more, ("dc", Dc)]);
}
