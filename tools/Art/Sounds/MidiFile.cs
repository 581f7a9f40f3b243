/*
 * Turns notes into timed channel messages, sorts them and writes them as the single track of a
 * MIDI file. The track is built in memory first, because its size stands before its data.
 */
namespace Cardwise.Art;

/// <summary>Writes notes as a MIDI file whose ticks are milliseconds.</summary>
public static class MidiFile
{
    private const int DrumChannel = 9;

    public static void Write(string path, IEnumerable<Note> notes)
    {
        // At the same time the Order puts ends (0) before instrument changes (1) and starts (2).
        var events = new List<(int Time, int Order, byte[] Message)>();
        var playing = new Dictionary<int, Instrument>();
        var sounding = new Dictionary<(int Channel, int Pitch), int>();
        foreach (var note in notes.OrderBy(note => note.At))
        {
            var start = (int)Math.Round(note.At * 1000);
            var channel = ChannelOf(note.Instrument);
            // Piano is number 0, so the default must be -1 or its first change would be left out.
            if (playing.GetValueOrDefault(channel, (Instrument)(-1)) != note.Instrument)
            {
                playing[channel] = note.Instrument;
                events.Add((start, 1, [(byte)(0xC0 | channel), (byte)note.Instrument]));
            }
            // A pitch that is struck again ends first: its old end would silence the new note.
            if (sounding.TryGetValue((channel, note.Pitch), out var earlier) && events[earlier].Time > start)
                events[earlier] = events[earlier] with { Time = start };
            // Remembers the index of the end that is added next, so a repeated pitch can shorten
            // it.
            sounding[(channel, note.Pitch)] = events.Count;
            events.Add((start + (int)(note.Length * 1000), 0, [(byte)(0x80 | channel), (byte)note.Pitch, 0]));
            // At least 1, because a start with velocity 0 means an end in MIDI.
            events.Add((start, 2, [(byte)(0x90 | channel), (byte)note.Pitch, (byte)Math.Clamp(note.Strength * 127, 1, 127)]));
        }

        using var track = new MemoryStream();
        track.Write([0, 0xFF, 0x51, 3, 0x07, 0xA1, 0x20]); // half a second a beat
        var time = 0;
        foreach (var (at, _, message) in events.OrderBy(item => item.Time).ThenBy(item => item.Order))
        {
            WriteLength(track, at - time);
            track.Write(message);
            time = at;
        }
        track.Write([0, 0xFF, 0x2F, 0]);

        using var file = File.Create(path);
        file.Write("MThd"u8);
        file.Write([0, 0, 0, 6, 0, 0, 0, 1, 500 >> 8, 500 & 0xFF]); // 500 ticks a beat
        file.Write("MTrk"u8);
        var size = (int)track.Length;
        file.Write([(byte)(size >> 24), (byte)(size >> 16), (byte)(size >> 8), (byte)size]);
        track.WriteTo(file);
    }

    /// <summary>There are fewer channels than instruments; those used together must not share one.</summary>
    private static int ChannelOf(Instrument instrument)
    {
        // The sixteenth instrument, Kalimba, wraps round to channel 0, which is Piano's; from the
        // tenth on, indices move up one past the drums.
        var index = Array.IndexOf(Enum.GetValues<Instrument>(), instrument) % 15;
        return index >= DrumChannel ? index + 1 : index;
    }

    private static void WriteLength(Stream stream, int value)
    {
        // Seven bits a byte, the high bit set on all but the last: 200 becomes 0x81 0x48.
        for (var shift = 21; shift > 0; shift -= 7)
            if (value >> shift > 0) stream.WriteByte((byte)(0x80 | (value >> shift & 0x7F)));
        stream.WriteByte((byte)(value & 0x7F));
    }
}
