namespace Cardwise.Landscapes;

/// <summary>The piece of a road on one piece of ground, with half its width at both ends.</summary>
internal sealed record RoadBend(Spot Far, Spot Near, double FarHalf, double NearHalf)
{
    private const int Steps = 40;

    public Outline Outline => Outline.Through(
        Enumerable.Range(0, Steps + 1).Select(i => At(i, -1)).Concat(Enumerable.Range(0, Steps + 1).Select(i => At(Steps - i, 1))));

    /// <summary>Where the road goes behind the edge of nearer ground, and half its width there.</summary>
    public (double X, double Half) Meet(Edge edge)
    {
        var step = 0;
        while (step < Steps && At(step, 0).Y < edge.At(At(step, 0).X)) step++;
        return (At(step, 0).X, HalfAt(step));
    }

    private double HalfAt(int step) => FarHalf + (NearHalf - FarHalf) * step / Steps;

    private Spot At(int step, int side)
    {
        var part = step / (double)Steps;
        var bend = part * part * (3 - 2 * part);
        return (Far.X + (Near.X - Far.X) * bend + side * HalfAt(step), Far.Y + (Near.Y - Far.Y) * part);
    }
}
