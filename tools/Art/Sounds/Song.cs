namespace Cardwise.Art;

/// <summary>A piece of music that can be played round and round.</summary>
/// <param name="Name">The name the game plays it by.</param>
/// <param name="Meaning">When it is heard.</param>
/// <param name="Tempo">Beats a minute.</param>
/// <param name="Beats">Beats a bar.</param>
public sealed record Song(string Name, string Meaning, double Tempo, int Beats)
{
    /// <summary>The notes of each chord, the bass first.</summary>
    public required Dictionary<string, string> Voicings { get; init; }

    public required Verse[] Verses { get; init; }

    public double Beat => 60 / Tempo;

    /// <summary>One round, cut out of the middle of three so that it begins with the echo of its own end.</summary>
    public Wave Render(string folder)
    {
        var notes = new List<Note>();
        var round = 0.0;
        foreach (var verse in Verses)
        {
            var (begin, bars) = (round, BarsOf(verse));
            notes.AddRange(verse.Parts.SelectMany(part => part.Notes(this, bars)).Select(note => note with { At = note.At + begin }));
            round += bars.Length * Beats * Beat;
        }
        var all = Enumerable.Range(0, 3).SelectMany(turn => notes.Select(note => note with { At = note.At + turn * round }));
        var wave = SoundFont.Play(folder, all);
        wave.HoldBack(decibels: 5);
        Room.Add(wave, amount: .9, size: .84);

        var frames = Wave.FramesOf(round);
        var loop = wave.Part(frames, frames);
        Join(loop, wave.Part(0, frames), Wave.FramesOf(.04));
        return loop;
    }

    private int[][] BarsOf(Verse verse) =>
        [.. verse.Chords.Split(' ').Select(chord => Voicings[chord].Split(' ').Select(Note.PitchOf).ToArray())];

    /// <summary>Lets the last moments run into what came before the first one, so that nothing clicks where the round closes.</summary>
    private static void Join(Wave loop, Wave before, int frames)
    {
        var length = loop.Samples.Length;
        for (var i = 0; i < frames * 2; i++)
        {
            var part = (float)(i / 2) / frames;
            var at = length - frames * 2 + i;
            loop.Samples[at] += (before.Samples[at] - loop.Samples[at]) * part;
        }
    }
}
