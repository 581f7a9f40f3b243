/*
 * Builds the reports sent when a run or a level ends, from the run's progress, its board and the
 * saved level records. ReportEvent_GameOver sends the general one and, depending on the outcome,
 * adds streak, goal, progress and record. ReportSuccess tells the first win of the current level
 * from later wins and marks the first as reported. The remaining methods cover word length and the
 * daily challenge. Apart from that mark they only read state, so the values are those at the
 * moment of the call.
 */
using ZendaFramework;
using static MainGame.GameReportEvents;

namespace MainGame;

internal sealed partial class PlayReports
{
    /// <summary>
    /// Stands for the shortest word length when no word was submitted, so that it cannot be
    /// mistaken for a real length.
    /// </summary>
    private const int NoWord = 999;

    private static readonly (string, object?)[] Nothing = [];

    /// <summary>Cards played for each word of the level.</summary>
    public void ReportWordLength()
    {
        var cards = run.gridData.data;
        // A card counts once, except an enchanted or sorcery card whose extra text is a number,
        // which counts that often. With 20 cards, one of them marked "3", the sum is 22; 8 extra
        // cards and 10 words then give an average of 3.
        var plays = cards.Sum(card => card.cardType is CardType.Enchanted or CardType.Sorcery && int.TryParse(card.typeExtra, out var times) ? times : 1);
        var words = Progress.submitWordList.Count;
        Report(Word_Avg_Length, [("Avg_Length", words == 0 ? 0 : (float)(plays + run.Board.Grid.extraAllNum) / words)]);
    }

    /// <summary>The end of a run, however it came.</summary>
    public void ReportEvent_GameOver(LevelOutcome outcome, int stars, bool isGoalWon, bool wasCurrent)
    {
        var board = run.Board;
        // A won run reports no open cards, whatever the grid still holds.
        var open = outcome == LevelOutcome.Won ? 0 : board.Grid.GetCurUnClearedCardCount();
        var all = board.Grid.GetAllItems().Count;
        // Zero means the goal was reached and 1 that it was missed. && binds before ||, so a won
        // daily challenge counts as reached even without isGoalWon.
        var goal = isGoalWon || outcome == LevelOutcome.Won && run.IsDailyChallenge ? 0 : 1;
        Report(Game_Finish, [
            ("Level_Num", LevelNumber), ("First_Time", wasCurrent ? 1 : 0), ("Coins", Coins), ("Time", Progress.time),
            ("Cost_Coin", Progress.costCoinNum), ("Language", Language), ("Bonus_Goal", goal), ("Stars", stars), ("State", (int)outcome),
            ("Hammer", Progress.costHammerNum), ("Wild", Progress.costWildNum), ("Fresh", Progress.shuffleNum),
            ("MagicWand", Progress.showBestNum), ("Multiple", Progress.multipleNum), ("Orange_Buy", Progress.buyExtraNum),
            ("Orange_Use", Progress.costExtraNum), ("Recall", Progress.recallExtraNum), ("Blue_Card", open), ("Orange_Card", board.Extra.leftCardStack.Count),
            ("Orange_Flip", board.Extra.maxShowCardTime), ("Points", run.score), ("cost_value", run.BoosterWorth), ("dc", Dc),
            ("submit_words", Progress.submitWordList.Count),
        ]);
        if (outcome == LevelOutcome.Won) ReportStreak(stars);
        if (outcome == LevelOutcome.Won) ReportGoal(goal);
        // The share of cleared cards: 40 cards with 10 open give 0.75. The cast keeps the division
        // from being cut to an integer, and an empty grid gives 0.
        if (outcome != LevelOutcome.Idle)
            Report(game_progress, [("Level_Num", run.level), ("Language", Language), ("Level_Progress", all == 0 ? 0 : (all - open) / (float)all)]);
        if (outcome != LevelOutcome.Won) return;
        // A daily challenge has no level record to look up here, so it reports 0.
        var record = run.IsDailyChallenge ? 0 : GamePanel.Levels.GetLevelData(run.level).maxScore;
        Report(score_record, [("Level_Num", LevelNumber), ("Language", Language), ("Record", record), ("dc", Dc)]);
    }

    /// <summary>The first win of a level, or a later one.</summary>
    public void ReportSuccess(int stars, bool isGoalWon)
    {
        var record = GamePanel.Levels.GetLevelData(run.level);
        var isCurrent = run.level == GamePanel.Levels.GetCurLevel();
        // Only the current level is held to a single report; a win of another level is reported
        // each time.
        if (isCurrent && record.ReportNewSuccess) return;
        // This is clock time since the saved start of the level, including breaks, unlike the time
        // in the progress.
        var seconds = Math.Round((DateHelper.GetNow() - record.startTime).TotalSeconds, 2);
        // Coins, time and label are spread in only for the current level; for the others Nothing
        // adds no entry, so the keys are absent rather than empty.
        Report(isCurrent ? Game_New_Succeed : Game_Old_Succeed, [
            ("Level_Num", run.level), ("Level_Language", Language), ("Level_Stars", stars), ("Level_Bonus", $"{isGoalWon}"),
            .. isCurrent ? [("Level_Coins", Coins)] : Nothing, ("Level_Points", run.score),
            .. isCurrent ? [("Level_Time", seconds), ("Cloud_Label", run.config.label ?? "")] : Nothing,
            ("level_Words", string.Join(',', Progress.findWords)),
        ]);
        // Set after sending; the check at the top relies on it to skip a second report.
        if (isCurrent) GamePanel.Levels.SetReportNewSuccess(run.level);
    }

    /// <summary>
    /// The days passed in exclude this one: with 4 others, start_times is 4 and time is 5.
    /// </summary>
    public void ReportEvent_DCFinish(DailyChallenageSettleData result, int otherDays) => Report(daily_challenge_finished, [
        ("rank", result.oldRank), ("Points", result.score), ("rank_now", 0), ("start_times", otherDays), ("cost_value", run.BoosterWorth),
        ("time", otherDays + 1), ("level_num", result.intName),
    ]);

    /// <summary>
    /// A positive grade stored in the retry info wins; otherwise the current one is asked from the
    /// system.
    /// </summary>
    private int GetStreak() => run.retryInfo.joinScoutGiftGrade is > 0 and var grade
        ? grade
        : PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().GetCurFullStarGrade();

    private void ReportStreak(int stars)
    {
        // The streak survives only with all stars or in a daily challenge; any other win reports 0
        // afterwards.
        var after = stars == LevelStars.All || run.IsDailyChallenge ? WinStreak.Grade : 0;
        Report(Game_Finish_WinStreak, [
            ("Level_Num", LevelNumber), ("win_streak", HasStreak ? Progress.scoutGiftGrade : 0), ("win_streak_after", after),
            ("win_streak_time", SaveDataMgr.S.GetGameData().scoutGiftPassLevelNum), ("scoutretry", run.Entry.Method == RestartTerms.FreeRetry ? 1 : 0),
            ("cost_value", run.BoosterWorth), ("stars", stars), ("Cost_Coin", Progress.costCoinNum),
        ]);
    }

    /// <summary>
    /// DefaultIfEmpty keeps Max and Min from throwing on empty lists: the card maxima become 0 and
    /// the shortest word NoWord. Length is counted in the pieces SplitString returns, not in
    /// characters.
    /// </summary>
    private void ReportGoal(int goal) => Report(Game_Bonus, [
        ("Level_Num", LevelNumber), ("Points", run.score), ("Time", Progress.time), ("Bonus_Condition", $"{run.config.bonusType},{run.config.bonusNum}"),
        ("Bonus_Goal", goal), ("sumbit_words", Progress.submitWordList.Count),
        ("golden_card_used", Progress.usedGoldenList.Sum()), ("golden_card_single_word", Progress.usedGoldenList.DefaultIfEmpty().Max()),
        ("silver_card_used", Progress.usedSilverList.Sum()), ("silver_card_single_word", Progress.usedSilverList.DefaultIfEmpty().Max()),
        ("shortest_word_length", Progress.submitWordList.Select(word => GameHelper.SplitString(word).Count).DefaultIfEmpty(NoWord).Min()),
        ("head_card_words", string.Join(',', Progress.useHeadWordList)),
    ]);
}
