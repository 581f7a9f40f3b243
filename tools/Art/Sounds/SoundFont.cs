/*
 * Writes the notes to a MIDI file, lets fluidsynth render it to raw floats in the same folder, and
 * reads these back as a Wave.
 */
using System.Globalization;

namespace Cardwise.Art;

/// <summary>Plays notes with the sampled instruments of a free sound font.</summary>
public static class SoundFont
{
    public const string File = "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3";

    public static Wave Play(string folder, IEnumerable<Note> notes)
    {
        MidiFile.Write(Path.Combine(folder, "notes.mid"), notes);
        // Reverb and chorus are off, as Room adds the echo later. Rate and sample format must
        // match what Wave.Read expects.
        Command.Run(
            "fluidsynth", folder, "-q", "-n", "-i", "-R", "0", "-C", "0", "-g", "2.5",
            "-r", Wave.Rate.ToString(CultureInfo.InvariantCulture), "-T", "raw", "-O", "float", "-F", "notes.raw", File, "notes.mid");
        return Wave.Read(Path.Combine(folder, "notes.raw"));
    }
}
