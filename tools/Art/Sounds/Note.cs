namespace Cardwise.Art;

/// <summary>One note; times are in seconds, strength goes from 0 to 1.</summary>
public readonly record struct Note(Instrument Instrument, int Pitch, double At, double Length, double Strength)
{
    private const string Names = "C D EF G A B";

    /// <summary>The pitches, from C, that all short sounds keep to.</summary>
    private static readonly int[] Scale = [0, 2, 4, 7, 9];

    /// <summary>Of the scale's notes the nearest to a frequency, as a frequency.</summary>
    public static double InScale(double frequency)
    {
        const double c0 = 16.3516;
        var steps = 12 * Math.Log2(frequency / c0);
        var nearest = Enumerable.Range(0, 120).Where(step => Scale.Contains(step % 12)).MinBy(step => Math.Abs(step - steps));
        return c0 * Math.Pow(2, nearest / 12.0);
    }

    /// <summary>The number of a pitch like "C5", "F#4" or "Bb3"; C4 is 60.</summary>
    public static int PitchOf(string name)
    {
        var step = Names.IndexOf(name[0], StringComparison.Ordinal);
        var sign = name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (step < 0 || !int.TryParse(name.AsSpan(sign == 0 ? 1 : 2), out var octave))
            throw new FormatException($"'{name}' is no pitch like C5, F#4 or Bb3.");
        return 12 * (octave + 1) + step + sign;
    }
}
