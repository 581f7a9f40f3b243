using ZendaFramework;

namespace MainGame;

/// <summary>Gives a run up and begins its level anew on the same screen.</summary>
internal sealed class LevelRestarter(GamePanel panel)
{
    private const int RestartScene = 3;
    private const int RestartsWithoutFilm = 2;

    /// <summary>Arguments: how the new start was earned, and what it brings.</summary>
    public void OnGameRestart(int key, object?[] args)
    {
        var run = panel.Run;
        var terms = new RestartTerms(ListHelper.TryGet(args, 0, RestartTerms.ForCoins), GivesWildCard: ListHelper.TryGet<string>(args, 1) == "Wild");
        if (!run.IsOver) run.Board.Grid.UnselectAll();
        if (run.gamePlayType == GamePlayType.Normal) GiveUp(run, terms);
        else if (run.IsDailyChallenge) PlayReports.Report("daily_challenge_retry", [("Points", run.score)]);
        RunStore.Clear(run);
        panel.GameStart(run.config, terms);
    }

    private void GiveUp(LevelRun run, RestartTerms terms)
    {
        PlayerArchitecture.S.GetModel<ShopModel>().TryUnlockTodayTour();
        if (panel.IsAtStake) SaveDataMgr.S.GetGameData().SetIsUseMagicGift(false);
        if (terms.Kind != RestartTerms.FreeRetry) GiveUpStreak(run);
        if (terms.Kind == RestartTerms.ForCoins) CountForFilm(run);
        var outcome = terms.Kind == RestartTerms.FreeRetry ? LevelOutcome.FreeRetry : (LevelOutcome)terms.Kind;
        panel.Reports.ReportFinish(outcome, LevelResult.GetStar(run), panel.Bonus.IsWon(gameover: false), run.level == GamePanel.Levels.GetCurLevel());
        if (terms.Kind == RestartTerms.ForAd) panel.Reports.ReportRewardAd(terms.GivesWildCard ? 5 : 4);
        GamePanel.Levels.AddRemaketimes(run.level);
    }

    private void GiveUpStreak(LevelRun run)
    {
        panel.RetryInfo = default;
        if (run.level != GamePanel.Levels.GetCurLevel()) return;
        SaveDataMgr.S.GetGameData().SetRecoverScoutGiftGradeLevel(run.level);
        PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().ResetFullStarLevels();
    }

    /// <summary>Where films between levels are on, every third new start shows one.</summary>
    private void CountForFilm(LevelRun run)
    {
        var levels = GamePanel.Levels;
        if (!SaveDataMgr.S.GetGameData().showInter) return;
        levels.AddFreeRemakeTimes(1);
        if (levels.freeRemakeTimes <= RestartsWithoutFilm) return;
        levels.AddShowRemakeInterTimes();
        levels.ClearFreeRemakeTime();
        panel.Reports.ReportRestartFilm("free_restart_ad_trigger", levels.showInterTimes);
        GameAdMgr.S.ShowInter(RestartScene, levels.GetCurLevel(), () => panel.Reports.ReportRestartFilm("free_restart_ad_show", levels.showInterTimes));
        SaveDataMgr.S.GetGameData().AddWatchInterGameOver();
    }
}
