namespace Cardwise.Landscapes;

/// <summary>
/// The one source of chance behind a landscape (mulberry32). The order of its draws is part of every picture:
/// a draw more or less gives all lands another shape.
/// </summary>
public sealed class LandRandom(uint seed)
{
    private uint state = seed;

    /// <summary>The seed of a name: 32-bit FNV-1a over its characters.</summary>
    public static uint SeedOf(string name)
    {
        var hash = 2166136261u;
        foreach (var character in name) hash = (hash ^ character) * 16777619u;
        return hash;
    }

    /// <summary>The next number from 0 up to, not including, 1.</summary>
    public double Next()
    {
        state += 0x6D2B79F5u;
        var t = (state ^ (state >> 15)) * (1 | state);
        t = (t + (t ^ (t >> 7)) * (61 | t)) ^ t;
        return (t ^ (t >> 14)) / 4294967296.0;
    }

    /// <summary>A whole number from 0 up to, not including, <paramref name="count"/>.</summary>
    public int Next(int count) => (int)(Next() * count);

    /// <summary>One entry of a list.</summary>
    public T Pick<T>(IReadOnlyList<T> from) => from[Next(from.Count)];

    /// <summary>A smooth noise of its own.</summary>
    internal Noise NextNoise() => new((uint)(Next() * 1e9));
}
