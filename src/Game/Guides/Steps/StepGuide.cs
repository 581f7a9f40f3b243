using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A lesson in steps over a dimmed screen. Each step says what of that screen stands above the dim, what is hidden and which
/// buttons it listens to. All of that is undone before the next step, and whenever the lesson closes, however that comes about.
/// </summary>
/// <remarks>
/// The layout has a Mask and, in SafeArea, a node for the words of each step: Guide1, Guide2 ... SafeArea is drawn above what is
/// lifted. Begin with <see cref="HomeGuide"/> or <see cref="PlayGuide"/>, or name another screen in <see cref="FindScreen"/>.
/// <code>
/// protected override void ShowGuide(int step)
/// {
///     if (step == 1) AskForTap(Home.Race.Btn, isDone: IsOpen&lt;RacePanel&gt;);   // goes on at the tap, or at once if it came early
///     else Follow(ShowPrize());
/// }
///
/// private async Task ShowPrize()
/// {
///     var race = await WaitForScreen&lt;RacePanel&gt;();   // the lesson now stands on that screen
///     await Pause(0.5f);
///     Lift(race.Prize);
/// }
/// </code>
/// A lesson never holds the player. It closes, to come again later, when it opens over a screen that is not its own, when the
/// screen that it stands on closes or gets covered under the dim, when what the hand points at is gone, and when a wait runs out; it
/// also closes when a step throws. For that, a step waits only with <see cref="Pause"/>, <see cref="WaitUntil"/>, <see cref="WaitForScreen"/>
/// and <see cref="WaitUntilClosed"/>, also for the end of an animation; these never return once the step is over. As a lesson
/// may begin twice, what it gives away must be given only once.
/// </remarks>
public abstract partial class StepGuide : AbstractPanel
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

    protected override bool HearsAtOnce => true;

    protected bool IsDimmed { get => mask.Active; set => mask.Active = value; }

    private int LiftedOrder => sortingOrder + 1;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        stage = FindScreen();
        if (stage == null || IsCovered(stage))
        {
            Postpone();
            return;
        }
        Engine.Current.Resized += OnResized;
        OnBegin();
        curGuide = FirstGuide - 1;
        NextGuide();
    }

    /// <summary>The screen that the lesson opens over; null when that is not there, or has nothing to teach with.</summary>
    protected abstract AbstractPanel? FindScreen();

    /// <summary>The lesson has found its screen, and the first step comes next.</summary>
    protected virtual void OnBegin()
    {
    }

    protected abstract void ShowGuide(int step);

    /// <summary>The player has been through all steps; the lesson is about to close.</summary>
    protected virtual void OnCompleted()
    {
    }

    /// <summary>The same, once it has closed.</summary>
    protected virtual void AfterCompleted()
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
        AfterCompleted();
    }

    /// <summary>Shows the present step anew, after something on the screen has changed.</summary>
    protected void RefreshAll()
    {
        if (!hasOpen) return;
        GiveBack();
        for (var step = FirstGuide; step <= maxGuide; step++)
            if (Node.Find($"SafeArea/Guide{step}") is { } words) words.Active = step == curGuide;
        try
        {
            ShowGuide(curGuide);
        }
        catch (Exception problem)
        {
            Fail(problem);
        }
        // A step that gave up halfway may have gone on to lift, hide or disable things.
        if (!hasOpen) GiveBack();
    }

    /// <summary>Shows a part of the screen below above the dim.</summary>
    protected void Lift(Node part, bool takesTaps = false) => lifted.Add(new LiftedPart(part, LiftedOrder, takesTaps));

    protected void PointAt(Node? target)
    {
        if (hand != null) hand.Target = target;
    }

    /// <summary>Lifts a button, points at it and goes on when it is tapped.</summary>
    /// <param name="isDone">What the tap would bring about; see <see cref="GoOnWhen"/>.</param>
    protected void AskForTap(Button button, Func<bool>? isDone = null)
    {
        Lift(button.Node, takesTaps: true);
        PointAt(button.Node);
        Listen(button, NextGuide);
        if (isDone != null) GoOnWhen(isDone);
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
        if (reported.Add(step)) EventReportMgr.S.ReportEventByConfig(GameReportEvents.new_guide, new() { ["step"] = step });
    }

    /// <summary>The window has another size, so what the words stand beside is elsewhere.</summary>
    protected virtual void OnResized()
    {
    }

    protected override void OnSortingLayerUpdate() => lifted.ForEach(part => part.Order = LiftedOrder);

    protected override void OnClose()
    {
        Engine.Current.Resized -= OnResized;
        GiveBack();
        base.OnClose();
    }

    private void GiveBack()
    {
        EndWatch();
        PointAt(null);
        lifted.ForEach(part => part.PutBack());
        lifted.Clear();
        undo.ForEach(call => call());
        undo.Clear();
    }
}
