namespace Cardwise.Art;

/// <summary>The notes of each chord one after the other, in a given order.</summary>
/// <param name="Instrument">Who plays.</param>
/// <param name="Order">Places in the chord, 0 the bass.</param>
/// <param name="Step">Beats from note to note.</param>
/// <param name="Strength">How strongly.</param>
public sealed record Broken(Instrument Instrument, string Order, double Step, double Strength) : Part(Instrument, Strength)
{
    public override IEnumerable<Note> Notes(Song song, IReadOnlyList<int[]> bars)
    {
        int[] order = [.. Order.Split(' ').Select(int.Parse)];
        for (var bar = 0; bar < bars.Count; bar++)
        {
            for (var i = 0; i < order.Length; i++)
            {
                var at = (bar * song.Beats + i * Step) * song.Beat;
                // Strings ring on until the chord changes.
                var length = (song.Beats - i * Step) * song.Beat;
                yield return Played(bars[bar][order[i]], at, length, i == 0 ? 1.15 : i % 2 == 0 ? .95 : .8);
            }
        }
    }
}
