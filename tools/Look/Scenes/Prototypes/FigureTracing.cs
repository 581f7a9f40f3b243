using Cardwise.Host;
using Cardwise.Prototypes;

namespace Cardwise.Look;

/// <summary>A pointer that follows the lines of the one-stroke figure. A route is their ids, negative for a line that is walked backwards.</summary>
public static class FigureTracing
{
    public static readonly int[] WholeFigure = [10, 1, -5, 9, -8, 7, -4, -3, -2, -6, 7];

    /// <summary>Round the upper loop and into it again.</summary>
    public static readonly int[] RoundInCircles = [-8, 7, -4, -3, -2, -6, 7];

    /// <summary>Leaves the pointer down at the route's end.</summary>
    public static void Trace(this HeadlessHost host, LineDraw draw, int[] route)
    {
        var points = route.SelectMany(id =>
        {
            var nodes = draw.Figure.GetLineById(Math.Abs(id)).nodes;
            return (id < 0 ? nodes.Reverse() : nodes).Select(node => draw.Node.ToWorldPoint(node.pos));
        }).ToList();
        host.Press(points[0]);
        foreach (var point in points)
        {
            host.Engine.Pointer.MoveTo(point);
            host.Step();
        }
    }
}
