/*
 * Checks how tweens, sequences, delays and paths change a node over time. The tests set up a
 * motion, let the host run for some seconds, and compare values in the middle of the motion and
 * after its end. Where the order of callbacks matters, they write words into a shared list that is
 * compared as one text. Times are chosen a little past an end, or well inside a part, so that the
 * length of a frame does not decide the result.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Node node;
    /// <summary>
    /// xUnit makes a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<string> calls = [];

    public TweenTests()
    {
        node = new Node("card", host.Root);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Linear motion to 100 in one second makes the numbers easy to follow. After 1.25 seconds
    /// Restart is a quarter into its second loop, at 25, while Yoyo is a quarter of the way back,
    /// at 75. Incremental adds the whole distance per loop, so 2.25 seconds give 200 + 25 = 225. An
    /// even number of Yoyo loops ends at the start, an odd one at the target.
    /// </summary>
    [Theory]
    [InlineData(1, LoopKind.Restart, 0.75f, 75, 100)]
    [InlineData(2, LoopKind.Restart, 1.25f, 25, 100)]
    [InlineData(2, LoopKind.Yoyo, 1.25f, 75, 0)]
    [InlineData(3, LoopKind.Yoyo, 2.25f, 25, 100)]
    [InlineData(3, LoopKind.Incremental, 2.25f, 225, 300)]
    public void Loops_repeat_return_or_go_on(int loops, LoopKind kind, float seconds, float expected, float atEnd)
    {
        var tween = node.MoveLocalTo(new(100, 0), 1).SetEase(Ease.Linear).SetLoops(loops, kind);
        host.Run(seconds);
        Assert.Equal(expected, node.LocalPosition.X, 1f);
        host.Run(loops - seconds + 0.02f);
        Assert.Equal(atEnd, node.LocalPosition.X, 0.01f);
        Assert.False(tween.IsActive);
    }

    [Fact]
    public void The_start_is_read_at_the_first_step_after_the_delay()
    {
        // The node is put at 50 during the delay. At 1.5 seconds half of the way from 50 to 100 is
        // done, which is 75. A start read when the tween was made would give 50.
        node.MoveLocalTo(new(100, 0), 1).SetEase(Ease.Linear).SetDelay(1);
        host.Run(0.5f);
        node.LocalPosition = new(50, 0);
        host.Run(1);
        Assert.Equal(75, node.LocalPosition.X, 1f);
    }

    [Fact]
    public void A_sequence_runs_its_parts_in_time_and_again_in_every_loop()
    {
        // One loop lasts 0.5 seconds: the move takes 0 to 0.2 with the scaling joined at its
        // beginning, the interval lasts until 0.3, and the way back ends at 0.5. InsertCall uses a
        // time from the start of the loop, so "pause" falls into the interval.
        var sequence = new Sequence()
            .AppendCall(() => calls.Add("begin"))
            .Append(node.MoveLocalXTo(10, 0.2f).OnComplete(() => calls.Add("there")))
            .Join(node.ScaleTo(2, 0.1f))
            .AppendInterval(0.1f)
            .Append(node.MoveLocalXTo(0, 0.2f))
            .InsertCall(0.25f, () => calls.Add("pause"))
            .SetLoops(2)
            .OnStep(() => calls.Add("round"))
            .OnComplete(() => calls.Add("end"));
        host.Run(0.25f);
        Assert.Equal(new(10, 0), node.LocalPosition);
        Assert.Equal(new(2), node.Scale);
        // About 0.01 seconds into the second loop, the scale must be below 2 again, so a new loop
        // also sets back parts that had long ended.
        host.Run(0.26f);
        Assert.True(node.LocalPosition.X is > 0 and < 10);
        Assert.True(node.Scale.X < 2);
        host.Run(1);
        Assert.Equal("begin there pause round begin there pause round end", string.Join(' ', calls));
        Assert.False(sequence.IsActive);
        Assert.Equal(Vector2.Zero, node.LocalPosition);
    }

    [Fact]
    public void A_yoyo_sequence_comes_back_the_way_it_went()
    {
        // The way back plays the parts in reverse order. From 1 to 1.5 seconds only the scale
        // shrinks, so at 1.25 the position is still exactly 10.
        new Sequence().Append(node.MoveLocalXTo(10, 0.5f)).Append(node.ScaleTo(2, 0.5f)).SetLoops(2, LoopKind.Yoyo);
        host.Run(1.25f);
        Assert.Equal(10, node.LocalPosition.X);
        Assert.True(node.Scale.X is > 1 and < 2);
        host.Run(0.8f);
        Assert.Equal((Vector2.Zero, Vector2.One), (node.LocalPosition, node.Scale));
    }

    /// <summary>
    /// A plain kill leaves the node at 50 and reports only the kill. With completion the node jumps
    /// to 100, and step and complete are reported before the kill.
    /// </summary>
    [Theory]
    [InlineData(false, 50, "killed")]
    [InlineData(true, 100, "step complete killed")]
    public void Killing_stops_where_it_is_or_completes(bool complete, float expected, string reported)
    {
        var tween = node.MoveLocalTo(new(100, 0), 1).SetEase(Ease.Linear)
            .OnStep(() => calls.Add("step")).OnComplete(() => calls.Add("complete")).OnKill(() => calls.Add("killed"));
        // Taken while the tween still runs. Both kinds of kill let a waiting caller go on
        // normally, unlike the destruction of the node, which cancels the task.
        var done = tween.Done;
        host.Run(0.5f);
        node.KillTweens(complete);
        host.Run(1);
        Assert.Equal(expected, node.LocalPosition.X, 0.1f);
        Assert.Equal(reported, string.Join(' ', calls));
        Assert.True(done.IsCompletedSuccessfully);
    }

    [Fact]
    public void Killing_a_nodes_tweens_reaches_into_sequences_whose_calls_still_come()
    {
        // The kill takes only the move out of this sequence. Its time still runs on, so the call
        // at 0.5 seconds comes.
        new Sequence().Append(node.MoveLocalXTo(10, 0.5f)).AppendCall(() => calls.Add("after"));
        // It would repeat without end, so it can only become inactive because its single part was
        // killed.
        var endless = new Sequence().Append(node.ScaleTo(2, 0.5f)).SetLoops(-1);
        host.Run(0.25f);
        var position = node.LocalPosition;
        node.KillTweens();
        host.Run(1);
        Assert.Equal(position, node.LocalPosition);
        Assert.Equal(["after"], calls);
        Assert.False(endless.IsActive);
    }

    [Fact]
    public void Tweens_end_silently_with_their_node()
    {
        // The first tween belongs to the node by its target, the second by BindTo, the third not
        // at all. Only the third may still report after the node is destroyed at half time.
        var moving = node.MoveTo(new(100, 0), 1).OnComplete(() => calls.Add("moved"));
        var bound = Tween.Delay(1, () => calls.Add("delayed")).BindTo(node);
        var free = Tween.Delay(1, () => calls.Add("free"));
        var waits = moving.Done;
        host.Run(0.5f);
        node.Destroy();
        host.Run(1);
        Assert.Equal(["free"], calls);
        Assert.True(waits.IsCanceled);
        Assert.False(bound.IsActive || free.IsActive);
    }

    [Fact]
    public void Only_unscaled_tweens_run_while_time_stands()
    {
        host.Engine.Clock.Scale = 0;
        node.MoveLocalTo(new(100, 0), 0.5f);
        node.ScaleTo(2, 0.5f).SetUnscaled();
        host.Run(1);
        Assert.Equal((Vector2.Zero, new Vector2(2)), (node.LocalPosition, node.Scale));
    }

    [Fact]
    public void A_tween_ends_in_the_same_frame_as_a_wait_of_its_length()
    {
        // Both begin in the same frame. The run stops as soon as either has ended, and then both
        // must have ended, so a difference of one frame fails.
        var tween = Tween.Delay(0.3f);
        var wait = Wait.Seconds(0.3f);
        host.RunUntil(() => wait.IsCompleted || !tween.IsActive);
        Assert.True(wait.IsCompleted && !tween.IsActive);
    }

    [Fact]
    public void Every_ease_starts_at_the_start_and_ends_at_the_end()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            EaseCurve curve = ease;
            Assert.Equal((0f, 1f), (curve.At(0), curve.At(1)));
            // Just inside both ends the curve must still be within 0.05 of its end values, which
            // rules out a jump there. Hold is exempt from this, but not from the exact values at 0
            // and 1.
            Assert.True(ease == Ease.Hold || MathF.Abs(curve.At(0.001f)) < 0.05f && MathF.Abs(curve.At(0.999f) - 1) < 0.05f, ease.ToString());
        }
    }

    [Theory]
    [InlineData(PathKind.CatmullRom, 50, 0)]
    [InlineData(PathKind.CubicBezier, 50, 75)]
    public void Paths_are_walked_evenly_and_end_at_their_last_point(PathKind kind, float x, float y)
    {
        // The node starts at zero, which is the first point of the path. For the Bezier curve the
        // end comes first and the two control points follow: half way, 3/8 of each control point
        // and 1/8 of the end give (50, 75). The Catmull-Rom points are unevenly spaced, so 50 at
        // half time shows that length counts and not the number of points.
        Vector2[] points = kind == PathKind.CatmullRom ? [new(20, 0), new(100, 0)] : [new(100, 0), new(0, 100), new(100, 100)];
        node.FollowPath(points, 1, kind).SetEase(Ease.Linear);
        host.Run(0.5f);
        Assert.True(Vector2.Distance(new(x, y), node.Position) < 1.5f, node.Position.ToString());
        host.Run(0.6f);
        Assert.Equal(new(100, 0), node.Position);
    }

    [Fact]
    public void Shocks_disturb_and_leave_no_trace()
    {
        node.LocalPosition = new(5, 5);
        node.PunchScale(new(0.3f), 0.4f);
        node.ShakePosition(new(20, 0), 0.4f);
        host.Run(0.1f);
        Assert.NotEqual((new Vector2(5, 5), Vector2.One), (node.LocalPosition, node.Scale));
        host.Run(0.5f);
        // Compared without tolerance, so no rest of the shaking may remain once 0.4 seconds are
        // over.
        Assert.Equal((new Vector2(5, 5), Vector2.One), (node.LocalPosition, node.Scale));
    }
}
