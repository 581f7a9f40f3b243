namespace Cardwise.Art;

/// <summary>The lowest note of each chord at given beats of the bar.</summary>
/// <param name="Instrument">Who plays.</param>
/// <param name="At">The beats, counted from 0.</param>
/// <param name="Strength">How strongly.</param>
public sealed record Bass(Instrument Instrument, string At, double Strength) : Part(Instrument, Strength)
{
    public override IEnumerable<Note> Notes(Song song, IReadOnlyList<int[]> bars)
    {
        double[] beats = [.. At.Split(' ').Select(Number), song.Beats];
        for (var bar = 0; bar < bars.Count; bar++)
        {
            for (var i = 0; i < beats.Length - 1; i++)
            {
                var at = (bar * song.Beats + beats[i]) * song.Beat;
                yield return Played(bars[bar][0], at, (beats[i + 1] - beats[i]) * song.Beat * .9, i == 0 ? 1 : .75);
            }
        }
    }
}
