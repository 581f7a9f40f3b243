using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>What explains the level: the rules, the words, bubbles on the numbers.</remarks>
public sealed partial class GamePanel
{
    private void OnHowToPlayBtn()
    {
        if (!CanTouch()) return;
        ShowRules(Run.IsDailyChallenge);
        Reports.ReportRulesClick();
    }

    /// <summary>A daily challenge has neither bar nor stars, but rules of its own.</summary>
    internal static void ShowRules(bool isDailyChallenge)
    {
        if (isDailyChallenge) UIMgr.S.OpenPanel<DailyChallengeHowToPlayPanel>();
        else UIMgr.S.OpenPanel<HowToPlayPanel>();
    }

    private void OnLevelTipBtn()
    {
        if (!CanTouch()) return;
        AudioHelper.PlaySound(1);
        PlayTips.Show(Remain.Node, I18NMgr.GetCurStr(LanguageDefine.Game_Target_Tip));
    }

    private void OnScoreTipBtn()
    {
        if (!CanTouch() || Run.IsDailyChallenge) return;
        AudioHelper.PlaySound(1);
        PlayTips.Show(Score.Node, I18NMgr.GetCurStr(LanguageDefine.Game_Star_Tip, Figures.Write(Run.scoreSum)));
    }

    /// <summary>Looks up the word in the tray, or else those found so far.</summary>
    private void OnDicBtn()
    {
        if (!CanTouch()) return;
        List<string> words = Submit.IsReady ? [submitter.GetWord(Run.Board.Grid.GetSelectWord().word)] : Run.Progress.findWords;
        if (words.Count > 0) DictionaryPanel.Open(words);
    }

    /// <summary>Green when there is a word in the tray to look up, grey when there is none at all.</summary>
    private void RefreshDicBtn(bool isWord)
    {
        dicBtn.Node.Find<Image>("Glyph")!.Tint = Styles.Color(isWord ? "green" : "ink");
        SetOff(dicBtn, !isWord && Run.Progress.findWords.Count == 0);
    }

    private static void SetOff(MyButton button, bool isOff)
    {
        button.Get<Shape>()!.StyleName = isOff ? "round-off" : "round";
        button.Node.Find<Image>("Glyph")!.Alpha = isOff ? 0.45f : 1;
    }
}
