namespace Cardwise.Art;

/// <summary>Notes of each chord held for the whole bar.</summary>
/// <param name="Instrument">Who plays.</param>
/// <param name="Voices">Places in the chord.</param>
/// <param name="Strength">How strongly.</param>
public sealed record Held(Instrument Instrument, string Voices, double Strength) : Part(Instrument, Strength)
{
    public override IEnumerable<Note> Notes(Song song, IReadOnlyList<int[]> bars) =>
        from bar in Enumerable.Range(0, bars.Count)
        from voice in Voices.Split(' ')
        select Played(bars[bar][int.Parse(voice)], bar * song.Beats * song.Beat, song.Beats * song.Beat * 1.02);
}
