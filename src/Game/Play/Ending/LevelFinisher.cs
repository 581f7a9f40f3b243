using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Ends a level whose last countable card has left the board: records the result, celebrates it and hands it over.</summary>
internal sealed class LevelFinisher(GamePanel panel)
{
    private const int ResultScene = 0;
    private const int AbovePopups = 200;
    private const float CountSeconds = 0.4f;

    private SettlePanelData? result;
    private LiftedPart? liftedScore;

    public void GameOver()
    {
        var run = panel.Run;
        if (run.IsOver) return;
        // The hammer can take the last card while a booster waits for its word, which the player then has back.
        run.GiveBackBoosters();
        run.TryEnd();
        End(run).Forget();
    }

    /// <summary>The free retry is no longer on offer.</summary>
    public void PutScoreBack()
    {
        liftedScore?.PutBack();
        liftedScore = null;
    }

    /// <summary>The player takes the result as it is, in place of a free retry.</summary>
    public void TakeResult()
    {
        FreeRetry.GiveUp();
        panel.Run.retryInfo = default;
        panel.GetSystem<IslandRushSystem>().KeepResult(result!);
        SettleGame();
    }

    /// <summary>Opens the result screen.</summary>
    private void SettleGame()
    {
        PutScoreBack();
        Log.i($"Level {result!.level} is won with {result.score} points and {result.star} stars.");
        SettlePanel.Open(result, screen =>
        {
            // Its dictionary explains the words of the challenge.
            if (result.dcData != null) screen.RegisterCloseAction(PlayedLanguage.S.UseEnglish().Dispose);
            panel.CloseWhenCovered();
        });
        ShowFilm(result);
        panel.GetSystem<ProfileSystem>().TryPushProfileData();
    }

    /// <summary>Where films between levels are on, one follows each level from the third on, but only one a day a daily challenge.</summary>
    private static void ShowFilm(SettlePanelData won)
    {
        var days = SaveDataMgr.S.GetData<DailyChallengeData>();
        if (won.dcData is { gridName: var day })
        {
            if (days.GetDatePlayedSettleAd(day)) return;
            days.SetDatePlayedSettleAd(day);
        }
        else if (won.level <= LevelRun.LastChainedLevel || !CheckGameOverInterstitial(won.level)) return;
        GamePanelHelper.ShowFilmAfterRun(ResultScene, GamePanel.Levels.GetCurLevel() - 1);
    }

    /// <summary>Where films are delayed, they begin gently: after every second level only.</summary>
    private static bool CheckGameOverInterstitial(int level)
    {
        if (!Switches.IsInterDelay || level is < 26 or > 60) return true;
        if (GamePanel.Levels.AddPlayTimesFromLastShowingInterstial() < 2) return false;
        GamePanel.Levels.ResetPlayTimesFromLastShowingInterstial();
        return true;
    }

    /// <summary>Whatever goes wrong on the way, the player is not left in a level that takes no taps.</summary>
    private async Task End(LevelRun run)
    {
        result = null;
        try
        {
            var leftPoints = run.IsLesson ? 0 : LevelResult.LeftCardPoints * run.Board.Extra.leftCardStack.Count;
            run.AddPointsUnseen(leftPoints);
            Record(run);
            await Hurry.AtClick(panel, Celebrate(run, leftPoints, panel.Board.Cards));
            if (result?.dcData is { } ranking) await DailyResult.Post(ranking, panel.Node);
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            HostLog.Error($"The end of level {run.level} failed.", problem);
        }
        if (run.gamePlayType == GamePlayType.Demo) return;
        if (result == null) panel.CloseSelfPanel();
        else HandOver(run);
    }

    private void Record(LevelRun run)
    {
        if (run.IsDailyChallenge)
        {
            result = DailyResult.Record(run);
            return;
        }
        GamePanel.Levels.SetLastWinLevel(run.level);
        GamePanel.Levels.AddPassNum();
        if (run.level == LevelResult.FirstFullLevel) GamePanel.Guides.Complete("Bguide_start5");
        if (run.level is 2 or 4) PlayReports.Report(GameReportEvents.new_guide, [("step", run.level == 2 ? "2-1" : "4-2")]);
        if (run.gamePlayType == GamePlayType.Demo) return;
        if (run.level == GamePanelHelper.GetScoreDisPlayLevel() && VersionMgr.S.isNewUser) GameAdMgr.S.InitAds(panel.GetModel<ShopModel>().BuyedNoAds());
        result = LevelResult.Record(run);
        if (!run.IsChained && !FreeRetry.Find(run.level).isRetry) panel.GetSystem<IslandRushSystem>().KeepResult(result);
        LevelResult.Announce(result);
    }

    private async Task Celebrate(LevelRun run, int leftPoints, Node owner)
    {
        await panel.Quest.Celebration;
        if (!run.IsLesson)
        {
            await ClearLeftCardStack(run, leftPoints, owner);
            if (run.Goal != null && !panel.Bonus.finish)
            {
                panel.Bonus.PlayBonusAnim(run.IsGoalReached(gameover: true));
                await Wait.Seconds(0.8f, owner);
            }
        }
        if (run.gamePlayType == GamePlayType.Demo) return;
        if (run.IsChained) Praise(run.level);
        // The last word is still on its way to the counter.
        await Wait.Seconds(run.IsLesson || run.IsChained ? 1 : 0.3f, owner);
        panel.Remain.SetRemainFinish(true);
        await Wait.Seconds(1.5f, owner);
    }

    /// <summary>A level without a result screen has its applause on the board.</summary>
    private static void Praise(int level)
    {
        var bracket = level % 2 == 1 ? 3 : 4;
        new WordsOfEncouragement(WordPraise.GetComboType(bracket), 1, null).Send();
        AudioHelper.PlaySound(WordPraise.GetSound(bracket));
    }

    private void HandOver(LevelRun run)
    {
        if (run.IsChained)
        {
            panel.GameStart(panel.GetSystem<LevelSystem>().GetLevelConfig(run.level + 1), run.Entry, restart: null);
            return;
        }
        if (!run.IsDailyChallenge && FreeRetry.Find(run.level).isRetry) OfferRetry(run);
        else SettleGame();
    }

    private void OfferRetry(LevelRun run)
    {
        // The score that was not enough stays in sight above the offer.
        liftedScore = new LiftedPart(panel.Info.Node, AbovePopups, takesTaps: false);
        FreeRetryPanel.Open(run.level, run.Stars, run.StreakAtStake);
        run.Reports.ReportEvent_Retry();
    }

    /// <summary>The cards left in the stock fly to the score, the golden and silver ones on the board burst.</summary>
    private async Task ClearLeftCardStack(LevelRun run, int leftPoints, Node owner)
    {
        run.ShowPoints(leftPoints);
        if (leftPoints > 0) panel.Score.CountTo(run.score - leftPoints, run.score, CountSeconds, panel.RefreshScore);
        foreach (var card in run.Board.Grid.GetCurUnClearedCard()) panel.Board.Burst(card);
        // There is no score yet for the cards to fly to.
        if (GamePanel.Levels.GetCurLevel() < GamePanelHelper.GetScoreDisPlayLevel()) return;
        var points = 0;
        var left = Enumerable.Reverse(run.Board.Extra.leftCardStack).ToArray();
        foreach (var (place, card) in left.Index())
        {
            panel.Board.FlyAway(card, panel.Score.ScoreTxt.Position, () =>
            {
                CardSounds.Count(place);
                panel.Score.ShowExtra(points += LevelResult.LeftCardPoints);
                if (points < left.Length * LevelResult.LeftCardPoints) return;
                panel.Score.HideExtra();
                Flourish.Sparkle(panel.Score.ScoreTxt);
            });
            await Wait.Seconds(0.1f, owner);
        }
    }
}
