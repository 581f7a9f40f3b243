using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Keeps the level in progress, so that the player can go on with it at any time.</remarks>
public sealed partial class GamePanel
{
    private const float TimedSaveSeconds = 300;
    private const float IdleReportSeconds = 1800;

    /// <summary>The time in the level counts as play. Off while the player reads a popup.</summary>
    public bool addUseTime { get; private set; } = true;

    /// <inheritdoc cref="RunStore.Save"/>
    internal void ImmediateSave() => RunStore.Save(Run);

    internal void SaveIfKept()
    {
        if (Run.CanSave || RunStore.IsBegun(Run)) ImmediateSave();
    }

    protected override void OnFrame()
    {
        if (Run is not { IsOver: false }) return;
        var seconds = Engine.Current.Clock.DeltaTime;
        var progress = Run.Progress;
        progress.time += seconds;
        if (Run.Touch.IsOpen && addUseTime)
        {
            progress.useTime += seconds;
            takeBackHint.Tick(seconds);
            AdHelp.Tick(seconds);
            adMagicRoot.Tick(seconds);
        }
        if (progress.time >= TimedSaveSeconds && !progress.autoSaved)
        {
            progress.autoSaved = true;
            SendEvent(EventID.GameLevelSave);
        }
        if (progress.time < IdleReportSeconds || progress.afkReported) return;
        progress.afkReported = true;
        Reports.ReportEvent_GameOver(LevelOutcome.Idle, Run.Stars, Run.IsGoalReached(gameover: false), Run.level == Levels.GetCurLevel());
    }

    private void OnPause(bool isPaused)
    {
        if (isPaused) SaveIfKept();
    }

    private void OnQuit()
    {
        Hammer.PutBack();
        PutAway();
    }

    /// <summary>Only the player's next level keeps the boosters that wait in it: nobody knows when he comes back to another.</summary>
    private void PutAway()
    {
        if (!Run.CanSave && !Run.IsOver) Run.GiveBackBoosters();
        SaveIfKept();
    }

    private void OnSaveEvent(int key, object?[] args)
    {
        if (CanTouch()) SaveIfKept();
    }
}
