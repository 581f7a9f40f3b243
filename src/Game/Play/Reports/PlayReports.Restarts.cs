using static MainGame.GameReportEvents;

namespace MainGame;

/// <remarks>Giving a level up, and what the player is asked before.</remarks>
internal sealed partial class PlayReports
{
    /// <param name="type">Where it was asked for.</param>
    public void ReportRestartClick(int type) => Report(game_restart_click, [("Level_Num", run.level), ("Level_Language", Language), ("type", type)]);

    public void ReportRestartConfirmed(string name)
    {
        var record = GamePanel.Levels.GetLevelData(run.level);
        Report(name, [
            ("Level_Num", run.level), ("Level_Language", Language), ("Level_Stars", record.Star), ("Level_Bonus", $"{record.Bonus}"),
        ]);
    }

    /// <summary>The warning of what a new start gives up opens.</summary>
    public void RePortRestartConfirmPop(int type) => Report(restart_confirm_pop, [
        .. GetState(), ("type", type), ("lost_word", Progress.findLostWords.Count), ("win_streak", Progress.scoutGiftGrade),
        ("island_rush_state", IslandProgress),
    ]);

    /// <param name="button">1 to begin anew, 0 to go on.</param>
    /// <param name="restart_type">What was at stake.</param>
    public void RePortRestartConfirmClick(int type, int button, int restart_type) => Report(restart_confirm_click, [
        .. GetState(), ("type", type), ("lost_word", Progress.findLostWords.Count), ("button", button), ("restart_type", restart_type),
    ]);

    /// <summary>A film was watched for its reward.</summary>
    /// <param name="type">What the reward was.</param>
    public void ReportRewardAd(int type) =>
        GamePanelHelper.ReportEventADByGamePanel(run.level, WordHelper.GetConfigLanguage(), type, run.Board.Grid.GetProgress(), Dc == 1);

    /// <summary>A step on the way through a film that comes with a new start.</summary>
    public void ReportRestartFilm(string name, params (string, object?)[] more) => Report(name, [("Level_Num", run.level), ("Language", Language), .. more]);

    /// <summary>The free retry is offered.</summary>
    public void ReportEvent_Retry() => ReportRetry(win_streak_retry_pop);

    /// <summary>The free retry is taken.</summary>
    public void ReportEvent_RetryConfirm() => ReportRetry(win_streak_retry_confirm);

    private static int IslandProgress => PlayerArchitecture.S.GetSystem<IslandRushSystem>().GetActivityStatusInfo().currentProgress;

    private void ReportRetry(string name) => Report(name, [
        ("Level_Num", run.level), ("Level_Coins", Coins), ("Level_Time", Progress.time), ("Level_Bonus", $"{run.config.bonusType}"),
        ("Level_Language", Language), ("Bonus_Goal", run.IsGoalReached(gameover: false) ? 0 : 1), ("Level_Stars", run.Stars),
        ("Level_Points", run.score), ("win_streak", Progress.scoutGiftGrade), ("island_rush_state", IslandProgress),
    ]);

    private (string, object?)[] GetState() => [
        ("Level_Num", run.level), ("Level_Language", Language), ("Level_Stars", run.Stars),
        ("Level_Bonus", $"{run.IsGoalReached(gameover: true)}"), ("Level_Coins", Coins), ("Level_Points", run.score), ("Level_Time", Progress.time),
    ];
}
