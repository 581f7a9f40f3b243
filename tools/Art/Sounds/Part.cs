using System.Globalization;

namespace Cardwise.Art;

/// <summary>What one instrument plays in a verse.</summary>
public abstract record Part(Instrument Instrument, double Strength)
{
    /// <param name="song">Whose beat it keeps.</param>
    /// <param name="bars">The notes of each bar's chord, the bass first.</param>
    public abstract IEnumerable<Note> Notes(Song song, IReadOnlyList<int[]> bars);

    /// <summary>A little unevenness, the same in every build: no player is a clock.</summary>
    protected Note Played(int pitch, double at, double length, double accent = 1)
    {
        var chance = Math.Sin(at * 78.233 + pitch * 12.9898) * 43758.5453;
        chance -= Math.Floor(chance);
        return new(Instrument, pitch, at + .012 * chance, length, Strength * accent * (.9 + .2 * chance));
    }

    protected static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
