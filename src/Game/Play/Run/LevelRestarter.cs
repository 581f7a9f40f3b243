using ZendaFramework;

namespace MainGame;

/// <summary>Gives a run up and begins its level anew on the same screen.</summary>
internal sealed class LevelRestarter(GamePanel panel)
{
    private const int RestartScene = 3;
    private const int RestartsWithoutFilm = 2;

    /// <summary>The new start that is decided and waits for its deal to be shown.</summary>
    private RestartTerms? decided;

    public void OnGameRestart(GameRestart restart)
    {
        var terms = decided ?? Decide(restart);
        decided = null;
        if (!panel.Run.IsDailyChallenge && terms.Kind == RestartTerms.ForCoins) CountForFilm();
        panel.GameStart(panel.config, panel.Run.Entry, terms);
        // The new deal is what was paid for.
        panel.SaveIfKept();
    }

    /// <summary>
    /// For a new start that has to wait for another screen: ends the run and keeps the new deal at once, so that the player has
    /// it even if the program ends in between.
    /// </summary>
    public void Prepare(GameRestart restart)
    {
        decided = Decide(restart);
        panel.Run.TryEnd();
        if (panel.Run.CanSave) LevelStarter.KeepNewDeal(panel.config, decided);
    }

    private RestartTerms Decide(GameRestart restart)
    {
        var run = panel.Run;
        var terms = new RestartTerms(restart.Kind, restart.GivesWildCard);
        // Multipliers go with the win streak, which only a level of the road gives up. One that was bought is the player's again.
        var keepsProps = !run.IsOnRoad || run.IsLesson && terms.Kind != RestartTerms.FreeRetry;
        if (!run.IsOver && !keepsProps) run.GiveBackBoosters();
        else if (!run.IsOver) run.Board.Grid.UnselectAll();
        if (run.IsDailyChallenge) PlayReports.Report(GameReportEvents.daily_challenge_retry, [("Points", run.score)]);
        else GiveUp(run, terms);
        RunStore.Clear(run);
        return keepsProps ? terms with { KeptProps = run.Progress.activeProps, KeptGrade = run.Progress.joinScoutGiftGrade } : terms;
    }

    private static void GiveUp(LevelRun run, RestartTerms terms)
    {
        PlayerArchitecture.S.GetModel<ShopModel>().TryUnlockTodayTour();
        if (terms.Kind != RestartTerms.FreeRetry) GiveUpStreak(run);
        if (run.IsOnRoad) SaveDataMgr.S.GetGameData().SetIsUseMagicGift(false);
        var outcome = terms.Kind == RestartTerms.FreeRetry ? LevelOutcome.FreeRetry : (LevelOutcome)terms.Kind;
        run.Reports.ReportEvent_GameOver(outcome, run.Stars, run.IsGoalReached(gameover: false), run.level == GamePanel.Levels.GetCurLevel());
        if (terms.Kind == RestartTerms.ForAd) run.Reports.ReportRewardAd(terms.GivesWildCard ? 5 : 4);
        GamePanel.Levels.AddRemaketimes(run.level);
    }

    private static void GiveUpStreak(LevelRun run)
    {
        // One may be begun anew as often as it takes, and the game itself does so when no word is left.
        if (run.IsLesson) return;
        run.retryInfo = default;
        if (!run.IsOnRoad) return;
        SaveDataMgr.S.GetGameData().SetRecoverScoutGiftGradeLevel(run.GameNumber);
        WinStreak.End();
    }

    /// <summary>Where films between levels are on, every third new start shows one.</summary>
    private void CountForFilm()
    {
        var levels = GamePanel.Levels;
        if (!SaveDataMgr.S.GetGameData().showInter) return;
        levels.AddFreeRemakeTimes(1);
        if (levels.freeRemakeTimes <= RestartsWithoutFilm) return;
        levels.AddShowRemakeInterTimes();
        levels.ClearFreeRemakeTime();
        panel.Reports.ReportRestartFilm(GameReportEvents.free_restart_ad_trigger, ("total_times", levels.showInterTimes));
        GamePanelHelper.ShowFilmAfterRun(
            RestartScene, levels.GetCurLevel(), () => panel.Reports.ReportRestartFilm(GameReportEvents.free_restart_ad_show, ("total_times", levels.showInterTimes)));
    }
}
