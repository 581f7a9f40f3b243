namespace Cardwise.Art;

/// <summary>A piece of music that can be played round and round.</summary>
/// <param name="Name">The name the game plays it by.</param>
/// <param name="Meaning">When it is heard.</param>
/// <param name="Tempo">Beats a minute.</param>
/// <param name="Beats">Beats a bar.</param>
public sealed record Song(string Name, string Meaning, double Tempo, int Beats)
{
    /// <summary>One chord a bar.</summary>
    public required string Chords { get; init; }

    /// <summary>The notes of each chord, the bass first.</summary>
    public required Dictionary<string, string> Voicings { get; init; }

    public required Part[] Parts { get; init; }

    public double Beat => 60 / Tempo;

    public IReadOnlyList<int[]> Bars => field ??=
        [.. Chords.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(chord => Voicings[chord].Split(' ').Select(Note.PitchOf).ToArray())];

    /// <summary>One round, cut out of the middle of three so that it begins with the echo of its own end.</summary>
    public Wave Render(string folder)
    {
        var round = Bars.Count * Beats * Beat;
        Note[] notes = [.. Parts.SelectMany(part => part.Notes(this))];
        var all = Enumerable.Range(0, 3).SelectMany(turn => notes.Select(note => note with { At = note.At + turn * round }));
        var wave = SoundFont.Play(folder, all);
        Room.Add(wave, amount: .9, size: .84);

        var frames = Wave.FramesOf(round);
        var loop = wave.Part(frames, frames);
        Join(loop, wave.Part(0, frames), Wave.FramesOf(.04));
        return loop;
    }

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
