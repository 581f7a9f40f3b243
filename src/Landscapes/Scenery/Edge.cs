using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The upper edge of a piece of ground, from left to right.</summary>
internal sealed class Edge(IReadOnlyList<Spot> points)
{
    public IReadOnlyList<Spot> Points { get; } = points;

    /// <summary>The edge through points at even distances across the picture and a little beyond it.</summary>
    public static Edge Across(double width, double step, Func<double, double> height)
    {
        var points = new List<Spot>();
        for (double x = -20; x <= width + 20; x += step) points.Add((x, height(x)));
        return new(points);
    }

    /// <summary>Where the ground is under a place.</summary>
    public double At(double x)
    {
        for (var i = 1; i < Points.Count; i++)
        {
            if (Points[i].X < x) continue;
            Spot from = Points[i - 1], to = Points[i];
            var distance = to.X - from.X;
            return from.Y + (to.Y - from.Y) * (x - from.X) / (distance == 0 ? 1 : distance);
        }
        return Points[^1].Y;
    }

    public Edge Lowered(double by) => new([.. Points.Select(point => new Spot(point.X, point.Y + by))]);

    /// <summary>Fills the ground down to a floor: its full colour on top, another one at the foot.</summary>
    public void Fill(Sketch sketch, double floor, Tone top, Tone bottom, double middle = .55)
    {
        var ink = Gradient.Down(
            Points.Min(point => point.Y), floor, new(0, top), new(middle, Mix(top, bottom, .45)), new(1, bottom));
        sketch.Fill(Outline.Through([(-30, floor), .. Points, (sketch.Width + 30, floor)]), ink);
    }
}
