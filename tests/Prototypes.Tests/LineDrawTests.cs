/*
 * Drives a LineDraw with traced strokes and checks its progress, its log and the points it shows.
 * Two tests go through the host's pointer and look at the renderer; the last feeds points straight
 * into Trace, so that the exact way over the figure is known. Complaints, filled by the base
 * class, tells which rule stopped a stroke.
 */
using Cardwise.Look;

namespace Cardwise.Prototypes.Tests;

public sealed class LineDrawTests : PrototypeTest
{
    private readonly LineDraw draw;

    public LineDrawTests()
    {
        draw = AddNode(0, 0).Add<LineDraw>();
        Host.Step();
    }

    private IReadOnlyList<Vector2> Shown => draw.lineRenderer!.Positions;

    [Fact]
    public void The_whole_figure_stays_traced_until_the_button_clears_it()
    {
        Host.Trace(draw, FigureTracing.WholeFigure);
        Host.Release();
        Assert.True(draw.Trace.oneLineDrawFinish, string.Join('\n', Complaints));
        Assert.All(draw.Figure.m_Positions, line => Assert.Contains(line[line.Count / 2], Shown));

        // Shown reads the renderer anew on each access, so the finished state has to be copied
        // before the next stroke.
        var finished = Shown.ToList();
        Host.Trace(draw, [1]);
        Host.Release();
        Assert.Equal(finished, Shown);

        Host.Tap(Host.Root.Find("Clear")!);
        Assert.False(draw.Trace.oneLineDrawFinish);
        Assert.Empty(Shown);
    }

    [Fact]
    public void Coming_back_too_early_fails_and_the_next_press_starts_afresh()
    {
        Host.Trace(draw, FigureTracing.RoundInCircles);
        Assert.True(draw.Trace.drawFail);
        Assert.Contains("can not draw one line", Complaints);
        Host.Release();
        Assert.Empty(Shown);

        Host.Trace(draw, [-8]);
        Assert.False(draw.Trace.drawFail);
        Assert.Contains(draw.Figure.m_Positions[7][10], Shown);
    }

    [Theory]
    [InlineData(new[] { 280f, 218, 302, 240 }, 5, 1, "not same direction line")]
    [InlineData(new[] { 60f, 218, 140, 218, 155, 190, 155, 180, 120, 218 }, 8, 2, "can not back")]
    [InlineData(new[] { 60f, 218, 140, 218, 155, 190, 155, 180, 180, 192 }, 9, 2, "rm line:8")]
    public void Lines_are_changed_only_forwards_and_at_their_ends(float[] way, int lastLine, int entered, string complaint)
    {
        var points = way.Chunk(2).Select(pair => new Vector2(pair[0], -pair[1])).ToList();
        // The first point starts the progress and is then replayed as the first update.
        draw.Trace.SetStartDrawProgress(points[0]);
        points.ForEach(draw.Trace.UpdateDrawPath);
        var progress = draw.Trace.m_LineProgress;
        Assert.Equal((lastLine, entered), (progress.curDrawLine!.curLine.lineId, progress.drawLineCount));
        Assert.Equal([complaint], Complaints);
    }
}
