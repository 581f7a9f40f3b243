using System.Globalization;

namespace Cardwise.Art;

/// <summary>Plays notes with the sampled instruments of a free sound font.</summary>
public static class SoundFont
{
    private const string Path = "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3";

    public static Wave Play(string folder, IEnumerable<Note> notes)
    {
        if (!File.Exists(Path)) throw new FileNotFoundException("Install the Debian package musescore-general-soundfont-small.", Path);
        MidiFile.Write(System.IO.Path.Combine(folder, "notes.mid"), notes);
        Command.Run(
            "fluidsynth", folder, "-q", "-n", "-i", "-R", "0", "-C", "0", "-g", "2.5",
            "-r", Wave.Rate.ToString(CultureInfo.InvariantCulture), "-T", "raw", "-O", "float", "-F", "notes.raw", Path, "notes.mid");
        return Wave.Read(System.IO.Path.Combine(folder, "notes.raw"));
    }
}
