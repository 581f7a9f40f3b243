/*
 * Offers the choices of a halted level: a new start for coins or for a film, the rules, or the way
 * home. Opening the panel reads the run's restart info and builds from it the LevelRestart, and
 * the button handlers depend on both. A new start first passes Warns, which may hand over to a
 * confirming panel; only then does it go to LevelRestart or to the GamePanel's own question. The
 * panel leaves the screen when the GameRestart event arrives, not when a restart button is tapped.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Stops the level for a moment: sounds, a new start, the rules, the way home.</summary>
[UIInfoConfig(nameof(GameSettingPanel), isNeedRefreshHome: true)]
public sealed class GameSettingPanel : AbstractPanel
{
    /// <summary>
    /// Tells the reports which restart button was tapped, and goes along to RestartScoutPanel when
    /// that has to ask.
    /// </summary>
    private const int FilmPosition = 1;
    private const int CoinPosition = 2;
    private const int RestartScene = 3;

    [Bound] private readonly MyButton reStartWildBtn = null!, reStartBtn = null!, returnBtn = null!, howBtn = null!, close = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Label")] private readonly MyText restartTxt = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Price/Amount")] private readonly MyText restartTitle = null!;

    private LevelModel.LevelRestartInfo info = null!;
    private LevelRestart restart = null!;

    private static PlayReports? Reports => UIMgr.S.FindPanel<GamePanel>()?.Reports;

    private bool IsDailyChallenge => info.gamePlayType == GamePlayType.DailyChallenage;

    /// <param name="run">What a new start of the run would cost and give up.</param>
    public static void Open(LevelModel.LevelRestartInfo run) => UIMgr.S.OpenPanel<GameSettingPanel>(run);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Opened without a run, the panel works on Nothing, so later reads of info need no null
        // check.
        info = ListHelper.TryGet<LevelModel.LevelRestartInfo>(args, 0) ?? LevelModel.LevelRestartInfo.Nothing;
        restart = new LevelRestart(this, info);
        restartTitle.Value = "−" + Figures.Write(restart.Cost);
        // Hides the whole price tag when the new start costs nothing, so "−0" is not seen.
        restartTitle.Node.Parent!.Active = restart.Cost > 0;
        reStartWildBtn.Node.Active = restart.OffersWildCard;
        restartTxt.Value = GamePanelHelper.GetRestartLabel(info.gamePlayType);
        // OnClose sends the opposite, so the two must stay a pair.
        new GamePanel_AddUseTime(false).Send();
        PlayReports.ReportTap(GameReportEvents.settings_icon_click, ("type", 1));
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnChoice(reStartBtn, OnReStartBtn);
        OnChoice(reStartWildBtn, OnReStartWildBtn);
        OnChoice(returnBtn, OnBackBtn);
        OnChoice(howBtn, OnHowToPlayBtn);
        OnChoice(close, () => CloseSelfPanel("Close", 0));
        RegisterEvent(EventID.GameRestart, (_, _) => OnGameRestart());
    }

    protected override void OnFrame() => restart.Paint(reStartBtn);

    protected override void OnClose()
    {
        base.OnClose();
        new GamePanel_AddUseTime(true).Send();
    }

    /// <summary>No button answers once a new start is decided.</summary>
    private void OnChoice(MyButton button, Action call) => OnClick(button, () =>
    {
        // Read at each tap, so buttons bound once fall silent as soon as a restart begins. The
        // GameRestart event does not pass here and can still close the panel.
        if (!restart.IsUnderWay) call();
    });

    private void OnReStartBtn()
    {
        // When WarnsIfLate answers true it has taken over, and its callback comes back with
        // isAsked set, which spares the player a second question.
        if (IsDailyChallenge && this.GetSystem<DailyChallengeSystem>().GetLeftTime() >= 0 && DailyGuides.WarnsIfLate(() => RestartGame(isAsked: true))) return;
        RestartGame(isAsked: false);
    }

    /// <param name="isAsked">The player has just been asked whether he wants it.</param>
    private void RestartGame(bool isAsked)
    {
        if (Warns(RestartScoutPanel.ForCoins, CoinPosition)) return;
        Reports?.ReportRestartClick(CoinPosition);
        // Without an open GamePanel the unasked way does nothing.
        if (isAsked) restart.ForCoins(reStartBtn).Forget();
        else UIMgr.S.FindPanel<GamePanel>()?.AskForRestart();
    }

    /// <summary>Where films between levels are on, one comes with each new start of a challenge that was finished before.</summary>
    private void OnGameRestart()
    {
        CloseSelfPanel();
        // Needs both a challenge for today and its date marked in the saved data; other restarts
        // only close the panel.
        if (IsDailyChallenge && this.GetSystem<DailyChallengeSystem>().todayChallengeConfig is { } today
            && SaveDataMgr.S.GetData<DailyChallengeData>().GetDatePlayedSettleAd(today.date))
        {
            GamePanelHelper.ShowFilmAfterRun(RestartScene, GamePanel.Levels.GetCurLevel());
        }
    }

    private void OnReStartWildBtn()
    {
        if (Warns(RestartScoutPanel.ForFilm, FilmPosition)) return;
        Reports?.ReportRestartClick(FilmPosition);
        restart.ForFilm();
    }

    /// <summary>Asks first when something would be lost, and then does the rest.</summary>
    private bool Warns(int openType, int position)
    {
        // False lets the caller go on; after true it must stop, because the confirming panel now
        // holds the decision.
        if (!restart.LosesSomething) return false;
        Reports?.RePortRestartConfirmPop(position);
        RestartScoutPanel.Open(openType, position, info);
        return true;
    }

    private void OnBackBtn()
    {
        // A free retry with a streak or race at stake asks before leaving: this panel stays open
        // and GameQuit is not sent from here.
        if (info.isRetry && UIMgr.S.FindPanel<GamePanel>()?.Run is { CanEndStreakOrRace: true } retry)
        {
            RetryQuitPanel.Open(retry.StreakAtStake, retry.joinIslandRush);
            return;
        }
        CloseSelfPanel();
        new GameQuit(IsDailyChallenge).Send();
    }

    private void OnHowToPlayBtn()
    {
        // Cards shown for the daily challenge replace the rules, and then no rules click is
        // reported.
        if (IsDailyChallenge && DailyGuides.ShowCards()) return;
        GamePanel.ShowRules(IsDailyChallenge);
        Reports?.ReportRulesClick();
    }
}
