using ZendaFramework;

namespace MainGame;

/// <remarks>The ways out of a run: the pause, a new start, the way home.</remarks>
public sealed partial class GamePanel
{
    /// <summary>Beginning a lesson anew gives up neither streak nor race.</summary>
    private LevelModel.LevelRestartInfo RestartInfo => new(
        Run.level, Run.Progress.findLostWords, GameHelper.GetRestartCost(Run.level, Run.gamePlayType), Run.gamePlayType,
        fullStarGrade: Run.IsLesson ? 0 : Run.StreakAtStake, isRetry: Run.retryInfo.isRetry, joinIslandRush: Run.joinIslandRush && !Run.IsLesson);

    /// <inheritdoc cref="LevelFinisher.TakeResult"/>
    internal void TakeResult() => finisher.TakeResult();

    private void OnSettingBtn()
    {
        if (!CanTouch()) return;
        GameSettingPanel.Open(RestartInfo);
    }

    /// <summary>The button on the extra pile.</summary>
    private void OnRestartBtn()
    {
        if (!CanTouch()) return;
        AskForRestart();
        Reports.ReportRestartClick(0);
    }

    /// <summary>Asks whether the level shall begin anew.</summary>
    internal void AskForRestart()
    {
        var info = RestartInfo;
        // Only the other popup asks about streak and race.
        if (info.restartCost < 1 && (Run.IsLesson || !Run.CanEndStreakOrRace))
            RestartPanel.Open(info.level, info.lostWords, info.restartCost, info.gamePlayType);
        else RestartGamePanel.Open(info);
    }

    private void OnGameQuit(GameQuit quit)
    {
        if (!CanTouch()) return;
        PutAway();
        if (Run.retryInfo.isRetry) FreeRetry.GiveUp();
        this.GetSystem<NotificationSystem>().RefreshNotification();
        // The challenge's page opens first, so that the home screen waits for it.
        if (quit.ToDailyChallenge) new TriggerHomePanel_dc(1).Send();
        CloseSelfPanel();
    }
}
