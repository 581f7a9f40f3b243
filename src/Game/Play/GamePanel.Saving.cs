using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Keeps the level in progress, so that the player can go on with it at any time.</remarks>
public sealed partial class GamePanel
{
    private const int LastUnsavedLevel = 5;
    private const float TimedSaveSeconds = 300;
    private const float IdleReportSeconds = 1800;

    /// <summary>The time in the level counts as play. Off while the player reads a popup.</summary>
    public bool addUseTime { get; private set; } = true;

    /// <summary>Whether a level is kept when it is left: the first lessons and levels won before are not.</summary>
    public bool CanSave => Run.gamePlayType switch
    {
        GamePlayType.Normal when Switches.IsNewGuide && Run.level <= 10 => Run.level is not (1 or 4 or 10),
        GamePlayType.Normal => Run.level > LastUnsavedLevel && Run.level >= Levels.GetCurLevel(),
        _ => true,
    };

    /// <summary>Saves the level whatever <see cref="CanSave"/> says, so that nothing is lost that the player has paid for.</summary>
    internal void ImmediateSave()
    {
        if (!Run.IsOver) RunStore.Save(Run);
    }

    internal void SaveIfKept()
    {
        if (CanSave) ImmediateSave();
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
        Reports.ReportEvent_GameOver(LevelOutcome.Idle, GetStar(), Bonus.GetBonusCompleteData(gameover: false).isWin, Run.level == Levels.GetCurLevel());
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

    /// <summary>A level that is not kept gives back the boosters in its tray.</summary>
    private void PutAway()
    {
        if (CanSave) ImmediateSave();
        else if (!Run.IsOver) Run.Board.Grid.UnselectAll();
    }

    private void OnSaveEvent(int key, object?[] args)
    {
        if (CanTouch()) SaveIfKept();
    }
}
