namespace ZendaFramework;

/// <summary>
/// The game's own generator: one 32-bit sequence for the whole process, which can be repeated from its seed.
/// Every draw advances it. Main thread only.
/// </summary>
public static class RandomHelper
{
    private const float PrecisionFactor = 1f / 65535;

    /// <summary>The generator's state. It starts from the device's time.</summary>
    public static int seed { get; set; } = unchecked((int)DateTime.Now.Ticks);

    /// <summary>A value from <paramref name="min"/> to below <paramref name="max"/>; min when there is none between.</summary>
    public static int Range(int min, int max)
    {
        var value = NextPositive();
        return max <= min ? min : unchecked(min + value % (max - min));
    }

    /// <summary>A value from <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public static float Range(float min, float max)
    {
        Advance();
        return max > min ? min + (max - min) * (PrecisionFactor * (seed >>> 16)) : min;
    }

    /// <summary>Like the draw of an int; only the lowest 2^31 values of a wider range can come up.</summary>
    public static long Range(long min, long max)
    {
        var value = NextPositive();
        return min >= max ? min : unchecked(min + value % (max - min));
    }

    /// <summary>A draw that depends on its arguments only and leaves the common sequence alone.</summary>
    public static int Range(int min, int max, int newSeed) => From(newSeed, () => Range(min, max));

    /// <inheritdoc cref="Range(int,int,int)"/>
    public static float Range(float min, float max, int newSeed) => From(newSeed, () => Range(min, max));

    /// <summary>One step of the generator from a given state.</summary>
    public static int CalSeed(int inputSeed) => unchecked(inputSeed * 214013 + 2531011);

    private static void Advance() => seed = CalSeed(seed);

    private static int NextPositive()
    {
        Advance();
        return seed ^ (seed >> 15);
    }

    private static T From<T>(int newSeed, Func<T> draw)
    {
        var saved = seed;
        seed = newSeed;
        var result = draw();
        seed = saved;
        return result;
    }
}
