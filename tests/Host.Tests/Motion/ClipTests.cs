/*
 * Tests the ways in which nodes are animated: an animator playing states, a timeline calling marks
 * and a rig with skins and a queue. All work on a panel with a sheet below it, and time passes
 * only through the host, so values can be checked at known moments.
 */
namespace Cardwise.Host.Tests;

public sealed class ClipTests : IDisposable
{
    /// <summary>
    /// Shared by the tests and only read. An empty path means the animator's own node, and "gone"
    /// names a node that does not exist, which must not disturb the other tracks.
    /// </summary>
    private static readonly Clip Open = new("Open", 0.5f)
    {
        Tracks =
        [
            new("", ClipProperty.Alpha, [new(0, 0, Ease.Linear), new(0.25f, 1, Ease.Linear)]),
            new("sheet", ClipProperty.Scale, [new(0.1f, 0.5f, Ease.Hold), new(0.5f, 1, Ease.Linear)]),
            new("gone", ClipProperty.X, [new(0, 1, Ease.Linear)]),
        ],
    };

    private readonly HeadlessHost host = new();
    private readonly Node panel;
    private readonly Node sheet;
    private readonly List<string> calls = [];

    public ClipTests()
    {
        panel = new Node("panel", host.Root);
        sheet = new Node("sheet", panel);
        panel.Add<Group>().Alpha = 0;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_animator_plays_its_start_state_and_is_done_with_unknown_ones_at_once()
    {
        var animator = new Animator { States = [Open, new Clip("Idle", 1) { Loops = true }], StartState = "Open" };
        panel.Add(animator);
        // A quarter of the clip: the alpha is halfway to its key at 0.25, while the scale holds
        // 0.5 until its last key at 0.5.
        host.Run(0.125f);
        Assert.Equal((0.5f, 0.5f), (panel.Get<Group>()!.Alpha, sheet.Scale.X), new Near());
        Assert.Equal((0.25f, 0.5f), (animator.NormalisedTime, animator.CurrentLength), new Near());
        Assert.True(host.RunUntil(() => animator.NormalisedTime >= 1, atMost: 0.4f));
        Assert.Equal((1f, 1f), (panel.Get<Group>()!.Alpha, sheet.Scale.X));

        animator.Play("Idle");
        host.Run(2.5f);
        // The time of a looping state counts on through its rounds instead of starting again at 0.
        Assert.Equal(2.5f, animator.NormalisedTime, 0.02f);
        // An unknown state counts as finished, so code that waits for a time of 1 does not wait
        // forever.
        animator.Play("Nowhere");
        Assert.Equal((1f, 0f), (animator.NormalisedTime, animator.CurrentLength));
        // Both calls set the sheet without a frame in between: the first starts at the end, the
        // second at the beginning.
        animator.Play("Open", 1);
        Assert.Equal(1, sheet.Scale.X);
        animator.Play("Open");
        Assert.Equal(0.5f, sheet.Scale.X);
    }

    [Fact]
    public void A_timeline_calls_every_mark_once_and_reports_its_end()
    {
        // The marks are methods on the panel while the timeline sits on the sheet, so they have to
        // be found further up the tree.
        panel.Add(new Marks(calls));
        var timeline = new Timeline { Script = new("Fly", 0.5f) { Marks = [new(0, "Begin"), new(0.3f, "Throw"), new(0.5f, "Land")] } };
        sheet.Add(timeline);
        timeline.Ended += () => calls.Add("end");
        timeline.Play();
        host.Run(0.2f);
        Assert.Equal(["Begin"], calls);
        // One long frame leaps over the remaining marks. Each must still be called, in order,
        // although Throw fails, and the end comes last.
        host.Engine.Frame(3);
        Assert.Equal(["Begin", "Throw", "Land", "end"], calls);
        Assert.False(timeline.IsPlaying);
        host.Run(1);
        Assert.Equal(4, calls.Count);
    }

    [Fact]
    public void A_rig_wears_a_skin_and_plays_what_was_queued()
    {
        var rig = new Rig
        {
            Animations = [new("start", 0.3f), new("loop", 0.2f), new("end", 0.1f)],
            Skins = [new("red", ["sheet"]), new("blue", ["other"])],
        };
        panel.Add(rig);
        rig.Ended += calls.Add;
        // The sheet belongs to the red skin only, so wearing the blue one hides it.
        rig.SetSkin("blue");
        Assert.False(sheet.Active);
        rig.Play("start");
        rig.Queue("loop", loops: true);
        // "start" lasts until 0.3 and the first round of "loop" until 0.5, so 0.65 lies in its
        // second round. It is still reported just once, when "end" has taken over.
        host.Run(0.65f);
        Assert.Equal("loop", rig.CurrentAnimation);
        rig.Queue("end");
        host.Run(0.3f);
        Assert.Equal(["start", "loop", "end"], calls);
    }

    private sealed class Marks(List<string> calls) : Component
    {
        private void Begin() => calls.Add("Begin");

        private void Throw()
        {
            calls.Add("Throw");
            throw new InvalidOperationException("expected by the test");
        }

        private void Land() => calls.Add("Land");
    }

    private sealed class Near : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) one, (float, float) other) =>
            MathF.Abs(one.Item1 - other.Item1) < 0.05f && MathF.Abs(one.Item2 - other.Item2) < 0.05f;

        /// <summary>
        /// Pairs that count as equal must share a hash, and with a tolerance only a constant can
        /// promise that.
        /// </summary>
        public int GetHashCode((float, float) pair) => 0;
    }
}
