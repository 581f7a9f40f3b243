using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The waits of a step, and the watch that closes a lesson which has lost its subject.</remarks>
public abstract partial class StepGuide
{
    private const float Patience = 5;

    /// <summary>A part may be away this long, as between two animations.</summary>
    private const float GraceSeconds = 1;

    private static readonly HashSet<int> SeeThrough =
        [IdOf<GameTipPanel>(), IdOf<GameTipWithBtnPanel>(), IdOf<RewardTipPanel>(), IdOf<GameFloatingPanel>(), IdOf<TaskPopPanel>(), IdOf<LogoPanel>()];

    /// <summary>The screen that the lesson stands on at present.</summary>
    private AbstractPanel? stage;

    private Func<bool>? isStepDone;
    private int showing;
    private int waits;
    private float lostFor;

    private bool IsLost
    {
        get
        {
            if (stage is not { IsAlive: true, hasOpen: true }) return true;
            if (IsCovered(stage) || !stage.Node.ActiveInHierarchy) return IsDimmed;
            return hand?.Target is { } target && (!target.IsAlive || !target.ActiveInHierarchy || target.Get<Button>() is { Interactable: false }
                || !Node.Rect.Contains(Node.ToLocal(target.ToWorldPoint(target.Rect.Middle))));
        }
    }

    /// <summary>It is open, or on its way.</summary>
    protected static bool IsOpen<T>() where T : AbstractPanel => UIMgr.S.IsOpenOrLoading<T>();

    /// <summary>The step is over as soon as this holds, be it that the player has done it before he was asked.</summary>
    protected void GoOnWhen(Func<bool> isDone) => isStepDone = isDone;

    /// <summary>Closes the lesson unfinished.</summary>
    protected void Postpone()
    {
        if (!hasOpen) return;
        OnPostponed();
        CloseSelfPanel();
    }

    /// <summary>Takes back what would keep the lesson from coming again.</summary>
    protected virtual void OnPostponed()
    {
    }

    /// <summary>Runs a step that has waits in it.</summary>
    protected void Follow(Task step) => Guard(step).Forget();

    protected Task Pause(float seconds) => WithinStep(WaitForSeconds(seconds));

    /// <summary>If it does not come to hold in time, the lesson is postponed.</summary>
    protected async Task WaitUntil(Func<bool> condition, float atMost = Patience)
    {
        var step = showing;
        var wait = Wait.Until(() => step != showing || condition(), atMost, Node);
        await WithinStep(wait);
        if (await wait) return;
        Postpone();
        throw new OperationCanceledException();
    }

    /// <summary>Waits for the screen that the lesson goes on over.</summary>
    protected async Task<T> WaitForScreen<T>(Func<T, bool>? isReady = null, float atMost = Patience) where T : AbstractPanel
    {
        await WaitUntil(() => UIMgr.S.FindPanel<T>() is { hasOpen: true } screen && isReady?.Invoke(screen) != false, atMost);
        var found = UIMgr.S.FindPanel<T>()!;
        stage = found;
        return found;
    }

    /// <summary>Leaves the player all the time he wants with a popup; the dim is away meanwhile, so that he can close it.</summary>
    protected async Task WaitUntilClosed<T>() where T : AbstractPanel
    {
        var wasDimmed = IsDimmed;
        IsDimmed = false;
        await WithinStep(Wait.Until(() => !IsOpen<T>(), Node));
        IsDimmed = wasDimmed;
    }

    protected sealed override void OnLateFrame()
    {
        if (!hasOpen || stage == null) return;
        if (isStepDone?.Invoke() == true)
        {
            NextGuide();
            return;
        }
        lostFor = waits == 0 && IsLost ? lostFor + Engine.Current.Clock.UnscaledDeltaTime : 0;
        if (lostFor > GraceSeconds) Postpone();
    }

    private bool IsCovered(AbstractPanel screen) => IsCovered(screen, below: this);

    /// <summary>Another screen stands, or is about to stand, over that one. Tips, effects and the fading logo do not count.</summary>
    internal static bool IsCovered(AbstractPanel screen, AbstractPanel? below)
    {
        var panels = UIMgr.S.activePanelInfoList;
        var isAbove = false;
        for (var i = 0; i < panels.Count && (below == null || panels[i].abstractPanel != below); i++)
        {
            var id = panels[i].uiID;
            if (isAbove && !UIDataTable.IsPermanentPanel(id) && !SeeThrough.Contains(id)) return true;
            isAbove |= panels[i].abstractPanel == screen;
        }
        return false;
    }

    private static int IdOf<T>() where T : AbstractPanel => UIInfoConfigAttribute.Of(typeof(T))!.hashID;

    private async Task WithinStep(Task wait)
    {
        var step = showing;
        waits++;
        await wait;
        if (step != showing) throw new OperationCanceledException();
        waits--;
    }

    private async Task Guard(Task step)
    {
        try
        {
            await step;
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            Fail(problem);
        }
    }

    /// <summary>Better no lesson than one that keeps the player from playing.</summary>
    private void Fail(Exception problem)
    {
        HostLog.Error($"{GetType().Name}, step {curGuide}", problem);
        if (hasOpen) CloseSelfPanel();
    }

    private void EndWatch()
    {
        showing++;
        (isStepDone, waits, lostFor) = (null, 0, 0);
    }
}
