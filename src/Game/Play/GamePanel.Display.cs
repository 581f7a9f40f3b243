using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class GamePanel
{
    private const float CountSeconds = 0.4f;

    /// <summary>The first two levels show a score only to those who come back to them, or begin again in another language.</summary>
    private bool IsScored => GamePanelHelper.KnowsStars || (Run.IsLesson ? Run.level : 0) switch
    {
        _ when Switches.IsNewGuide => Levels.GetCurLevel() >= GamePanelHelper.GetScoreDisPlayLevel(),
        1 => Guides.IsComplete("Bguide_start1"),
        2 => Levels.GetCurLevel() >= 3,
        _ => true,
    };

    /// <summary>The tray word is in the dictionary, whatever its cards say about each other.</summary>
    public bool SelectWordIsTrue() =>
        Run.Board.Grid.GetSelectWord().word is { Length: > 0 } word && this.GetModel<WordMapModel>().GetTrueWords(word).Count > 0;

    /// <summary>Shows what belongs to the level and to the player's progress.</summary>
    private void RefreshAll()
    {
        remainTitleTxt.Value = GetTitle();
        top_Coin.Active = GamePanelHelper.ShowTopCoin();
        prop.Active = GamePanelHelper.ShowsBoosters;
        clearBtn.Node.Active = Run.level > 1;
        RefreshGuideBtn();
        Remain.SetRemainFinish(false);
        Remain.RefreshRemain(Run.Board.Grid.GetRemainCardCount());
        RefreshScore();
        RefreshTray();
        Bonus.Init(Run);
    }

    private string GetTitle() => Run.gamePlayType switch
    {
        GamePlayType.DailyChallenage => DateHelper.ConvertToMonthDayFormat(Run.gridData.name ?? ""),
        GamePlayType.Demo => Run.gridData.name ?? "",
        _ => I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, Run.level),
    };

    /// <summary>In the first levels the screen shows only what its lessons have explained.</summary>
    private void RefreshGuideBtn()
    {
        var lesson = Run.IsLesson ? Run.level : 0;
        settingBtn.Node.Active = Run.gamePlayType != GamePlayType.Demo && (lesson == 3 ? GamePanelHelper.KnowsStars : IsScored);
        dicBtn.Node.Active = lesson is 0 or > 3;
        if (Switches.IsNewGuide && Run.gamePlayType != GamePlayType.Demo)
            (settingBtn.Node.Active, dicBtn.Node.Active) = (GamePanelHelper.KnowsStars, Levels.GetCurLevel() > GamePanelHelper.GetScoreDisPlayLevel());
        howToPlayBtn.Node.Active = this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.HowToPlay);
        ArrangeInfo();
        Score.Format = Run.IsDailyChallenge ? "{0} pts" : "{0}";
        Score.Init(Run.level, hasStars: !Run.IsDailyChallenge);
    }

    internal void ArrangeInfo() => Info.Arrange(hasGoal: Run.Goal != null, hasQuest: Run.Quests?.Current != null, hasScore: IsScored);

    internal void RefreshScore() => Score.Refresh(Run.level, Run.ShownScore, Run.scoreSum, GamePanelHelper.LightsStars(Run.level));

    /// <summary>Lets the score count up to its new value.</summary>
    internal void PlayAddScoreEffect(int points, float seconds = CountSeconds)
    {
        if (points < 1) return;
        Score.CountTo(Run.ShownScore - points, Run.ShownScore, seconds, RefreshScore);
        Score.ShowExtra(points);
        Score.HideExtra();
    }

    /// <summary>Shows what the word in the tray is worth, and whether it can be submitted.</summary>
    internal void RefreshTray()
    {
        var grid = Run.Board.Grid;
        var isWord = SelectWordIsTrue();
        var isReady = isWord && grid.CanSubmit() == WordRefusal.None;
        LostWords.RefreshBtnShowWord();
        Submit.Stretch(clearBtn.Node.Active, lostWordBtn.Node.Active);
        Submit.Refresh(GetSubmitLabel(isWord), isReady);
        Submit.ShowMultiplier(Run.GetMultiplier(isUsed: false));
        Submit.Hearts.VisAble(isWord, grid.GetSelectedHeartCards().Count);
        Tray.SetMultiple(isWord ? grid.selectCards.Count : 0, grid.GetWordMultiple(), grid.HasHead());
        Tray.SetSelectLightState(false);
        foreach (var button in boosterButtons) button.Refresh();
        PileButtons.Refresh();
        RefreshDicBtn(isReady);
        SetOff(clearBtn, grid.selectCards.Count == 0);
        adMagicRoot.OnSelectGridChange();
        Board.RefreshHearts(isWord);
        Board.RefreshSeals(isWord);
    }

    /// <summary>A multiplier has arrived at the submit button.</summary>
    internal void PlayScoutMulGift()
    {
        AudioHelper.PlaySoundByName("add_theme");
        VibrateHelper.VibrateTest(2);
        SendEvent(EventID.RefreshScoutMulProp);
        Submit.PulseMultiplier();
    }

    private string GetSubmitLabel(bool isWord) => !isWord || GamePanelHelper.ShowSubmitTxt()
        ? I18NMgr.S.GetCurrentLanguageStr(LanguageDefine.Game_Submit)
        : I18NMgr.S.GetCurrentLanguageStr(LanguageDefine.Game_Submit_Points, Figures.Write(submitter.GetWordPoints()));
}
