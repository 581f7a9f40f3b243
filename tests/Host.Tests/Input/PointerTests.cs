/*
 * Checks which nodes lie under the pointer and what presses, clicks and drags do to buttons, lists
 * and toggles. Each test starts with two surfaces at the same place, the upper one drawn later,
 * changes something about them and moves the pointer through the host or the engine. Listeners
 * write into the shared list of calls, whose order is then compared, so a click that falls through
 * to the wrong node shows up as well. Time matters in many cases: clicks are judged by their
 * distance in seconds and in space.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Node lower;
    private readonly Node upper;
    private readonly List<string> calls = [];

    public PointerTests()
    {
        // Siblings are drawn in the order they were added, so the second one covers the first.
        lower = Surface("lower", host.Root);
        upper = Surface("upper", host.Root);
    }

    public void Dispose() => host.Dispose();

    /// <summary>What lies under the middle of two nodes of one place, after something was done to them.</summary>
    [Theory]
    [InlineData("", "upper lower")]
    [InlineData("move to back", "lower upper")]
    [InlineData("lift lower", "lower upper")]
    [InlineData("lift lower without taps", "upper")]
    [InlineData("inactive", "lower")]
    [InlineData("scale 0", "lower")]
    [InlineData("alpha 0", "upper lower")]
    [InlineData("alpha 0 not blocking", "lower")]
    [InlineData("decoration", "lower")]
    [InlineData("unseen layer", "upper lower")]
    [InlineData("mask elsewhere", "lower")]
    [InlineData("destroyed", "lower")]
    public void Taps_follow_what_is_seen(string change, string expected)
    {
        // Has the draw order worked out before the change. A case then passes only if the change
        // also reaches an order that was already there.
        _ = host.Engine.DrawOrder.Items;
        switch (change)
        {
            case "move to back": upper.MoveToBack(); break;
            case "lift lower": Lift(lower, takesTaps: true); break;
            case "lift lower without taps": Lift(lower, takesTaps: false); break;
            case "inactive": upper.Active = false; break;
            case "scale 0": upper.Scale = Vector2.Zero; break;
            // Being invisible does not let taps through. A group does that only when BlocksTaps is
            // off, as the next case shows.
            case "alpha 0": upper.Add<Group>().Alpha = 0; break;
            case "alpha 0 not blocking": upper.Add(new Group { Alpha = 0, BlocksTaps = false }); break;
            case "decoration": upper.Get<Shape>()!.TakesTaps = false; break;
            case "unseen layer": upper.Layer = Node.UnseenLayer; break;
            case "mask elsewhere":
                // The mask lies 300 to the right of the tapped point, so what it clips cannot be
                // hit there.
                var mask = new Node("mask", host.Root) { LocalPosition = new(300, 0) };
                mask.Add<ClipMask>();
                upper.SetParent(mask);
                break;
            case "destroyed": upper.Destroy(); break;
        }
        Assert.Equal(expected, string.Join(' ', host.Engine.Pointer.HitsAt(Vector2.Zero).Select(node => node.Name)));
    }

    /// <summary>
    /// Hits are listed from front to back. The card at 210 passes the dim surface at 201 although
    /// its parent, at 200, stays below it: an order counts against the whole tree, not just within
    /// the parent. The letter has no canvas of its own and goes with its card.
    /// </summary>
    [Fact]
    public void Lifts_go_with_all_below_them_and_count_through_the_whole_tree()
    {
        var card = Surface("card", lower);
        Surface("letter", card);
        Lift(lower, takesTaps: true, order: 200);
        Lift(Surface("dim", host.Root), takesTaps: true, order: 201);
        Lift(card, takesTaps: true, order: 210);
        Assert.Equal("letter card dim lower upper", string.Join(' ', host.Engine.Pointer.HitsAt(Vector2.Zero).Select(node => node.Name)));
    }

    /// <summary>
    /// The first listener destroys the node and the second throws, yet the last one has to run.
    /// Neither a tap at the empty place nor a direct Click on the destroyed button may add a call
    /// after that.
    /// </summary>
    [Fact]
    public void A_listener_may_close_its_panel_and_the_later_ones_still_run()
    {
        var button = upper.Add<Button>();
        button.PressAction = () => calls.Add("press");
        button.Clicked += () =>
        {
            calls.Add("first");
            upper.Destroy();
        };
        button.Clicked += () => throw new InvalidOperationException("expected by the test");
        button.Clicked += () => calls.Add("last");
        host.Tap(upper);
        host.Tap(Vector2.Zero);
        host.Engine.Pointer.Click(upper);
        Assert.Equal(["press", "first", "last"], calls);
    }

    /// <summary>
    /// The press action runs on the way down and the click on the way up. A click needs both: a
    /// press that was heard, and a release that still belongs to the same button. The lower button
    /// listens too, so a release that reached it would appear in the result.
    /// </summary>
    [Theory]
    [InlineData("", "press click")]
    [InlineData("moved off", "press")]
    [InlineData("trembling", "press click")]
    [InlineData("slipped over the edge", "press click")]
    [InlineData("slipped over the edge and covered", "press")]
    [InlineData("shrunk away from the pointer", "press click")]
    [InlineData("not interactable", "")]
    [InlineData("group off", "")]
    [InlineData("not heard", "")]
    [InlineData("hidden while down", "press")]
    [InlineData("cancelled", "press")]
    public void A_click_is_down_and_up_on_the_same_button(string change, string expected)
    {
        var button = upper.Add<Button>();
        button.PressAction = () => calls.Add("press");
        button.Clicked += () => calls.Add("click");
        lower.Add<Button>().Clicked += () => calls.Add("lower");
        if (change == "not interactable") button.Interactable = false;
        if (change == "group off") upper.Add<Group>().Interactable = false;
        if (change == "not heard") upper.Add<Group>().AsksSince = host.Engine.Pointer.Time;
        // 49 is just inside the edge, so a small slip or a slight shrinking leaves the pointer
        // outside.
        host.Press(new(change.Contains("edge") || change.Contains("shrunk") ? 49 : 10, 0));
        if (change == "moved off") host.Engine.Pointer.MoveTo(new(400, 0));
        if (change == "trembling") host.Engine.Pointer.MoveTo(new(14, 5));
        // 88 is beyond the edge but near enough to count as the same button, unless another
        // surface now lies there.
        if (change.Contains("edge")) host.Engine.Pointer.MoveTo(new(88, 5));
        if (change.Contains("covered")) Surface("cover", host.Root);
        if (change.Contains("shrunk")) upper.Scale = new(0.95f);
        if (change == "hidden while down") upper.Active = false;
        // From here on the button would hear again, but the press came while it did not, so the
        // release makes no click.
        if (change == "not heard") upper.Get<Group>()!.AsksSince = 0;
        if (change == "cancelled") host.Engine.Pointer.Cancel();
        host.Release();
        Assert.Equal(expected, string.Join(' ', calls));
        // However the press ended, the button has to be back in its place half a second later.
        host.Run(0.5f);
        Assert.Equal(Vector2.Zero, upper.Shift);
    }

    /// <summary>Two buttons at one place. A click on the upper one may take it away, or bring up the lower one, which asks something.</summary>
    /// <param name="stall">Seconds that a frame after each click takes.</param>
    /// <param name="tremor">How far every other click lands from the one before.</param>
    [Theory]
    [InlineData("goes", 2, 0.1f, 0, "upper")]
    [InlineData("goes", 2, 0.45f, 0, "upper")]
    [InlineData("goes", 2, 0.7f, 0, "upper lower")]
    [InlineData("goes", 2, 0.2f, 1, "upper")]
    [InlineData("goes", 3, 0.2f, 0, "upper lower")]
    [InlineData("moves on", 2, 0.2f, 0, "upper upper")]
    [InlineData("stays", 2, 0.45f, 0, "upper")]
    [InlineData("stays", 4, 0.2f, 0, "upper upper upper")]
    [InlineData("stays", 4, 0.7f, 0, "upper upper upper upper")]
    [InlineData("stays after a click elsewhere", 2, 0.2f, 0, "upper upper")]
    [InlineData("does not hear", 2, 0.2f, 0, "lower")]
    [InlineData("asks", 2, 0.45f, 0, "upper")]
    [InlineData("asks", 2, 0.7f, 0, "upper lower")]
    [InlineData("asks", 5, 0.25f, 0, "upper")]
    [InlineData("asks", 5, 0.25f, 1, "upper")]
    [InlineData("asks", 7, 0.27f, 0, "upper lower")]
    [InlineData("asks, but has a cross there", 3, 0.25f, 0, "upper lower")]
    [InlineData("asks, but has a cross there", 3, 0.15f, 0, "upper")]
    [InlineData("asks", 2, 0.45f, 0, "upper", 80)]
    [InlineData("asks", 5, 0.25f, 0, "upper", 80)]
    [InlineData("asks", 2, 0.45f, 0, "upper lower", 90)]
    [InlineData("asks, but has a cross there", 2, 0.45f, 0, "upper lower", 80)]
    [InlineData("goes", 2, 0.1f, 0, "upper lower", 30)]
    [InlineData("stays", 4, 0.1f, 0, "upper upper upper upper", 30)]
    public void A_double_click_counts_once_and_what_newly_asks_hears_no_clicks_that_go_on(
        string what, int clicks, float pause, float stall, string expected, float tremor = 0)
    {
        // The second click of a quick run is dropped, later ones count: four at 0.2 seconds give
        // three calls. At 0.7 seconds, or 30 units apart, nothing is dropped. What has just begun
        // to ask is stricter: it ignores a run that goes on, so the fifth click, 1.0 seconds after
        // the first, is still unheard, while one has come through by the seventh, at 1.62. It also
        // bears more tremor, 80 units but not 90. A way out listens sooner, at 0.5 seconds but not
        // at 0.3.
        var pointer = host.Engine.Pointer;
        var (above, below) = (upper.Add<Button>(), lower.Add<Button>());
        if (what == "does not hear") upper.Add<Group>().AsksSince = pointer.Time;
        if (what.Contains("cross")) lower.Add<Group>().IsWayOut = true;
        below.Clicked += () => calls.Add("lower");
        above.Clicked += () =>
        {
            calls.Add("upper");
            if (what == "goes" || what.StartsWith("asks")) upper.Active = false;
            // Set on the root, the time applies to the lower button as well, which is what the
            // next click would meet.
            if (what.StartsWith("asks")) host.Root.GetOrAdd<Group>().AsksSince = pointer.Time;
            if (what == "moves on") upper.LocalPosition = new(200, 0);
        };
        if (what.Contains("elsewhere"))
        {
            host.Tap(new Vector2(300, 0));
            host.Run(pause);
        }
        // The offset changes sides with each click, so neighbouring clicks land exactly one tremor
        // apart. The two frames stepped here are taken off the pause below, which keeps the clicks
        // one pause apart.
        for (; clicks > 0; clicks--)
        {
            // A touchpad's click begins and ends within one frame.
            pointer.MoveTo(upper.Position + new Vector2(clicks % 2 == 0 ? -tremor / 2 : tremor / 2, 0));
            pointer.Press();
            pointer.Release();
            host.Step(2);
            // The first click was not heard, so it must not make the second one, now on the lower
            // button, look like a double click.
            if (what == "does not hear") upper.Active = false;
            // One slow frame must not use up the time in which a second click is dropped.
            if (stall > 0) host.Frame(stall);
            host.Run(pause - 2 * HeadlessHost.FrameSeconds);
        }
        Assert.Equal(expected, string.Join(' ', calls));
    }

    [Fact]
    public void Dragging_a_list_presses_none_of_its_buttons_and_the_list_glides_on_to_its_end()
    {
        var view = upper.Add<ScrollView>();
        view.Content = Surface("content", upper);
        (view.Content.AnchorMin, view.Content.AnchorMax, view.Content.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        (view.Content.AnchoredPosition, view.Content.Size) = (new(20, 0), new(60, 500));
        // The content hangs from its upper left corner, 20 from the left, and is 500 high in a
        // view of 100. A vertical position of 1 is the top and 0 the bottom.
        var button = Surface("button", view.Content).Add<Button>();
        button.Clicked += () => calls.Add("click");
        button.Node.LocalPosition = new(50, -50);
        host.Step();
        Assert.Equal(1, view.VerticalPosition);

        // What was still a click may not make the list jump when it begins to follow.
        host.Press(new(0, -40));
        host.Engine.Pointer.MoveTo(new(0, -10));
        host.Step();
        Assert.Equal((true, 1), (view.IsDragged, view.VerticalPosition));
        host.Release();
        // Pulling up by 100 in a tenth of a second leaves the list with speed. At 0.85 it has
        // moved 0.15 of its 400 units, which is 60, and it must go on after the release.
        host.Drag(new(0, -40), new(0, 60), 0.1f);
        Assert.Empty(calls);
        var letGo = view.VerticalPosition;
        host.Run(0.1f);
        Assert.True(view.VerticalPosition < letGo && letGo < 0.85f, $"{letGo} {view.VerticalPosition}");
        // A press that stops it means none of them either.
        button.Node.Position = Vector2.Zero;
        // The list still glides here, and the button was put under the pointer by hand so that
        // only the glide can keep the tap from clicking.
        host.Tap(Vector2.Zero);
        button.Node.LocalPosition = new(50, -50);
        Assert.Empty(calls);
        // Pulled the other way, the list has to come to rest at its top and not beyond it.
        host.Drag(new(0, 40), new(0, -49), 0.1f);
        host.Run(2);
        Assert.Equal(1, view.VerticalPosition, 0.01f);
        // A hand that trembles still clicks.
        host.Drag(Vector2.Zero, new(15, 20), 0.1f);
        Assert.Equal(["click"], calls);
        // At the bottom the content stands 500 - 100 = 400 higher. Its 20 to the side must
        // survive, as this list scrolls only up and down.
        view.VerticalPosition = 0;
        Assert.Equal((20, 400), (view.Content.AnchoredPosition.X, MathF.Round(view.Content.AnchoredPosition.Y)));
    }

    /// <summary>What a pull does that begins on a button in a list.</summary>
    [Theory]
    [InlineData("", 0, 30, "drag")]
    [InlineData("", 20, 20, "drag")]
    [InlineData("", 40, 5, "click")]
    [InlineData("", 60, 5, "drag")]
    [InlineData("sideways", 30, 0, "drag")]
    [InlineData("sideways", 5, 40, "click")]
    [InlineData("just clicked", 0, 0, "click")]
    [InlineData("just clicked", 0, 30, "click drag")]
    [InlineData("just opened", 0, 0, "")]
    [InlineData("just opened", 0, 30, "drag")]
    public void A_list_is_dragged_its_own_ways_from_wherever_the_pointer_goes_down(string list, float x, float y, string expected)
    {
        // Movement along the list's own way weighs more than movement across it: 30 along is a
        // drag, 40 across with 5 along is still a click, and 60 across is a drag again.
        var view = upper.Add<ScrollView>();
        (view.ScrollsHorizontally, view.ScrollsVertically) = (list == "sideways", list != "sideways");
        view.Content = Surface("content", upper);
        view.Content.Size = new(500, 500);
        view.Content.Add<Button>().Clicked += () => calls.Add("click");
        host.Step();
        // The press that follows is the second of a double click. It makes no click of its own but
        // may still drag.
        if (list == "just clicked") host.Tap(Vector2.Zero);
        // Too new to hear clicks, the list can be dragged all the same.
        if (list == "just opened") upper.Add<Group>().AsksSince = host.Engine.Pointer.Time;
        host.Press(Vector2.Zero);
        host.Engine.Pointer.MoveTo(new(x, y));
        host.Step();
        // Noted before the release, so a click made by the release would stand behind it.
        if (view.IsDragged) calls.Add("drag");
        host.Release();
        Assert.Equal(expected, string.Join(' ', calls));
    }

    /// <summary>
    /// A cancelled press has to leave nothing behind: the list no longer follows the pointer, and
    /// the tap after it is not taken for the second half of a double click.
    /// </summary>
    [Fact]
    public void After_a_press_that_was_cancelled_nothing_is_dragged_and_the_next_click_counts()
    {
        var view = upper.Add<ScrollView>();
        view.Content = Surface("content", upper);
        view.Content.Size = new(100, 500);
        // The content covers the button and has none of its own, so the click has to find its way
        // from the content up to the parent.
        upper.Add<Button>().Clicked += () => calls.Add("click");
        host.Press(new(0, 40));
        host.Engine.Pointer.MoveTo(Vector2.Zero);
        host.Step();
        Assert.True(view.IsDragged);
        host.Engine.Pointer.Cancel();
        host.Engine.Pointer.MoveTo(new(0, -40));
        host.Step();
        Assert.False(view.IsDragged || host.Engine.Pointer.IsDown);
        host.Tap(Vector2.Zero);
        Assert.Equal(["click"], calls);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        host.Root.Add<ToggleGroup>();
        var (first, second) = (lower.Add<Toggle>(), upper.Add<Toggle>());
        // Switched on before anyone listens, so this change is not among the calls.
        first.IsOn = true;
        first.Changed += on => calls.Add($"first {on}");
        second.Changed += on => calls.Add($"second {on}");
        // The first tap switches the other toggle off before it reports this one as on. The second
        // tap may add no call, so one toggle stays on.
        host.Tap(upper);
        host.Tap(upper);
        Assert.Equal(["first False", "second True"], calls);
    }

    /// <summary>
    /// The shape is what makes the node a target for the pointer; a bare node would not be hit.
    /// </summary>
    private static Node Surface(string name, Node parent)
    {
        var node = new Node(name, parent);
        node.Add<Shape>();
        return node;
    }

    /// <summary>
    /// Any order above that of the unlifted nodes will do for a single lift; tests with several
    /// lifts give their own.
    /// </summary>
    private static void Lift(Node node, bool takesTaps, int order = 5) =>
        node.Add(new Canvas { OverridesOrder = true, Order = order, TakesTaps = takesTaps });
}
