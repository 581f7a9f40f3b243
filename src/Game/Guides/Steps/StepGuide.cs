using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A lesson in steps over a dimmed screen. Each step says what of that screen stands above the dim, what is hidden and which
/// buttons it listens to. All of that is undone before the next step, and whenever the lesson closes, however that comes about.
/// </summary>
/// <remarks>
/// The layout has a Mask and, in SafeArea, a node for the words of each step: Guide1, Guide2 ... SafeArea is drawn above what is
/// lifted.
/// </remarks>
public abstract class StepGuide : AbstractPanel
{
    [Bound] private readonly Node mask = null!;
    [Bound("SafeArea/Hand", Optional = true)] private readonly PointingHand? hand = null;

    private readonly List<LiftedPart> lifted = [];
    private readonly List<Action> undo = [];
    private readonly HashSet<string> reported = [];

    /// <summary>The step on the screen.</summary>
    protected int curGuide { get; private set; }

    protected virtual int FirstGuide => 1;

    protected abstract int maxGuide { get; }

    protected static GuideData Guides => SaveDataMgr.S.GetData<GuideData>();

    protected bool IsDimmed { set => mask.Active = value; }

    private int LiftedOrder => sortingOrder + 1;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        curGuide = FirstGuide - 1;
        NextGuide();
    }

    protected abstract void ShowGuide(int step);

    /// <summary>The player has been through all steps; the lesson is about to close.</summary>
    protected virtual void OnCompleted()
    {
    }

    protected void NextGuide()
    {
        if (!hasOpen) return;
        if (curGuide < maxGuide)
        {
            curGuide++;
            RefreshAll();
            return;
        }
        OnCompleted();
        CloseSelfPanel();
    }

    /// <summary>Shows the present step anew, after something on the screen has changed.</summary>
    protected void RefreshAll()
    {
        GiveBack();
        for (var step = FirstGuide; step <= maxGuide; step++)
            if (Node.Find($"SafeArea/Guide{step}") is { } words) words.Active = step == curGuide;
        try
        {
            ShowGuide(curGuide);
        }
        catch (Exception problem)
        {
            // Better no lesson than one that keeps the player from playing.
            HostLog.Error($"{GetType().Name}, step {curGuide}", problem);
            CloseSelfPanel();
        }
    }

    /// <summary>Shows a part of the screen below above the dim.</summary>
    protected void Lift(Node part, bool takesTaps = false) => lifted.Add(new LiftedPart(part, LiftedOrder, takesTaps));

    protected void PointAt(Node? target)
    {
        if (hand != null) hand.Target = target;
    }

    protected void Hide(Node part)
    {
        if (!part.Active) return;
        part.Active = false;
        OnGiveBack(() => part.Active = true);
    }

    protected void Disable(Button button)
    {
        if (!button.Interactable) return;
        button.Interactable = false;
        OnGiveBack(() => button.Interactable = true);
    }

    /// <summary>Undoes something when the step is over, or shown anew.</summary>
    protected void OnGiveBack(Action call) => undo.Add(call);

    /// <summary>Hears of a click after the button's own screen has.</summary>
    protected void Listen(Button button, Action call)
    {
        button.Clicked += call;
        OnGiveBack(() => button.Clicked -= call);
    }

    /// <summary>Reports that a step was seen, once each time the lesson is shown.</summary>
    protected void Report(string step)
    {
        if (reported.Add(step)) EventReportMgr.S.ReportEventByConfig("new_guide", new() { ["step"] = step });
    }

    protected override void OnSortingLayerUpdate() => lifted.ForEach(part => part.Order = LiftedOrder);

    protected override void OnClose()
    {
        GiveBack();
        base.OnClose();
    }

    private void GiveBack()
    {
        PointAt(null);
        lifted.ForEach(part => part.PutBack());
        lifted.Clear();
        undo.ForEach(call => call());
        undo.Clear();
    }
}
