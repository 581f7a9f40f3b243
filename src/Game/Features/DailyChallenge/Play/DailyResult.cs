using Cardwise.Host;

namespace MainGame;

/// <summary>Writes the score of a daily challenge into the player's records and sends it to the ranking.</summary>
internal static class DailyResult
{
    private const string GoalNumber = "40";
    private const float LongestPost = ChallengeRequests.PushSeconds + 1;

    private static DailyChallengeData Days => SaveDataMgr.S.GetData<DailyChallengeData>();

    /// <returns>What the result screen shows; its new rank comes with <see cref="Post"/>.</returns>
    public static SettlePanelData Record(LevelRun run)
    {
        run.Reports.ReportWordLength();
        run.Reports.ReportEvent_GameOver(LevelOutcome.Won, stars: 0, isGoalWon: false, wasCurrent: false);
        PlayerArchitecture.S.GetSystem<BookShelfSystem>().SetWordList(run.Progress.findLostWords);
        PlayerArchitecture.S.GetSystem<DailyTaskSystem>().CountLostWords(run.Progress.findLostWords.Count);

        var day = run.gridData.name ?? "";
        var best = Days.TryGetDateMaxScore(day);
        Days.SetScore(day, run.score);
        // It is sent after the celebration, which the player may not stay for.
        Days.AddFailCommitSocre(day, run.score);
        var ranking = new DailyChallenageSettleData(day)
        {
            score = run.score, oldHistoryScore = best, newHistoryScore = Days.TryGetDateMaxScore(day),
            oldRank = PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().todayRankingData?.OwnRank ?? DailyChallenageSettleData.NoRank,
        };
        Days.SetLastChallengeDate(day);
        Days.AddChallengeCount(day);
        RunStore.Clear(run);
        run.Reports.ReportEvent_DCFinish(ranking, Days.GetChallengeCount(day));
        LevelResult.CountForTopTask(run);
        PlayerArchitecture.S.GetSystem<NotificationSystem>().TrySettingOpenPushPanel(1);
        return new SettlePanelData(
            run.level, run.score, oldStar: 0, star: 0, bonus: false, bonusValue: run.config.bonusType == 0 ? 0 : GlobalVar.BonusReward,
            run.config.bonusType, GoalNumber, run.Progress.joinScoutGiftGrade, run.retryInfo.isRetry, joinIslandRush: false,
            run.Progress.findLostWords, run.Progress.findWords, ranking);
    }

    /// <summary>Sends the score. Without an answer in time the result is shown without a rank.</summary>
    public static async Task Post(DailyChallenageSettleData ranking, Node owner)
    {
        var isAnswered = false;
        PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().TrySetScore(
            ScoreEntry.Own(ranking.gridName, ranking.score), rank => (ranking.newRank, isAnswered) = (rank, true), () => isAnswered = true);
        await Wait.Until(() => isAnswered, LongestPost, owner);
    }
}
