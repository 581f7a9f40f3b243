namespace Cardwise.Art;

/// <summary>Notes with their beats, "E5:1.5 G5:.5"; a dot is a rest, bar lines are for the eye.</summary>
/// <param name="Instrument">Who plays.</param>
/// <param name="Strength">How strongly.</param>
/// <param name="Line">The notes.</param>
public sealed record Melody(Instrument Instrument, double Strength, string Line) : Part(Instrument, Strength)
{
    public override IEnumerable<Note> Notes(Song song, IReadOnlyList<int[]> bars)
    {
        double beat = 0;
        foreach (var item in Line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (item == "|") continue;
            var colon = item.IndexOf(':');
            var beats = Number(item[(colon + 1)..]);
            if (item[0] != '.')
                yield return Played(Note.PitchOf(item[..colon]), beat * song.Beat, beats * song.Beat, beat % song.Beats == 0 ? 1.1 : 1);
            beat += beats;
        }
        if (Math.Abs(beat - bars.Count * song.Beats) > .001)
            throw new FormatException($"{song.Name}: the {Instrument} plays {beat} beats of {bars.Count * song.Beats}.");
    }
}
