namespace Cardwise.Landscapes;

/// <summary>Smooth noise along a line: random values at whole numbers, eased between them.</summary>
internal sealed class Noise
{
    private readonly double[] values = new double[256];

    public Noise(uint seed)
    {
        var random = new LandRandom(seed);
        for (var i = 0; i < values.Length; i++) values[i] = random.Next();
    }

    /// <summary>The noise at a place, from 0 to 1.</summary>
    public double At(double x)
    {
        var whole = (int)Math.Floor(x);
        var part = x - whole;
        var ease = part * part * (3 - 2 * part);
        double from = values[whole & 255], to = values[(whole + 1) & 255];
        return from + (to - from) * ease;
    }
}
