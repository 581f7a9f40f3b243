/*
 * Turns the scores into OGG files and a README that lists them. Build works inside
 * SourceTree.Rebuild, so the old folder is replaced only once everything here has succeeded. All
 * effects are played onto one tape and cut apart again, while each song is rendered by itself;
 * both then pass through Level and Encode. The steps share one work folder whose files are
 * overwritten by each call, so they have to run one after another.
 */
using System.Globalization;
using System.Text;

namespace Cardwise.Art;

/// <summary>Renders, levels and encodes all sounds and music.</summary>
public static class SoundBuilder
{
    /// <summary>
    /// Room for one effect on the tape that all of them are played to at once. The sound font's player renders 64 frames at a time:
    /// with a whole number of these, a new effect leaves nearly all others as they are.
    /// </summary>
    private const double Slot = 7.04;

    /// <summary>
    /// Decibels relative to a full scale of 1: -17 is about .141, -26 about .050 and -1.5 about
    /// .841.
    /// </summary>
    private const double EffectLevel = -17, MusicLevel = -26, HighestPeak = -1.5;

    public static void Build(SourceTree tree)
    {
        Command.LookForAll(("fluidsynth", "fluidsynth"), (SoundFont.File, "musescore-general-soundfont-small"), ("oggenc", "vorbis-tools"));
        tree.Rebuild("sounds", target =>
        {
            var work = Directory.CreateTempSubdirectory("cardwise-sounds").FullName;
            var table = new StringBuilder(Introduction);
            BuildEffects(work, target, table);
            BuildMusic(work, target, table);
            File.WriteAllText(Path.Combine(target, "README.md"), table.ToString());
            const string licence = "musescore-general-license.txt";
            // Rebuild starts from an empty folder, so the licence has to be copied in each time.
            File.Copy(Path.Combine(tree.Sources, "Sounds", licence), Path.Combine(target, licence));
            Directory.Delete(work, recursive: true);
        });
    }

    private static void BuildEffects(string work, string target, StringBuilder table)
    {
        var effects = Effects.All;
        var notes = effects.SelectMany((effect, i) => effect.Layers.Notes.Select(note => note with { At = note.At + i * Slot }));
        var tape = SoundFont.Play(work, notes);
        for (var i = 0; i < effects.Length; i++)
        {
            var effect = effects[i];
            // Part copies and fills up with silence, so each effect gets a full slot of its own,
            // with room for the noises and the echo.
            var wave = tape.Part(Wave.FramesOf(i * Slot), Wave.FramesOf(Slot));
            // The noises come before the room so that they echo too, and trimming comes after it
            // so that the echo's tail is kept. Levelling is last, as the steps before it change
            // loudness and peak.
            effect.Layers.AddNoises(wave);
            Room.Add(wave, effect.Echo, size: .76);
            wave.Trim(silence: .004, fade: .04);
            Level(wave, EffectLevel + effect.Level, .12);
            Encode(wave, work, Path.Combine(target, "effects", effect.Name + ".ogg"), quality: 4);
            table.Append(CultureInfo.InvariantCulture, $"| `{effect.Name}` | {wave.Frames / (double)Wave.Rate:F2} | {effect.Meaning} |\n");
        }
    }

    private static void BuildMusic(string work, string target, StringBuilder table)
    {
        foreach (var song in Songs.All)
        {
            var wave = song.Render(work);
            Level(wave, MusicLevel, 3);
            Encode(wave, work, Path.Combine(target, "music", song.Name + ".ogg"), quality: 3);
            table.Append(CultureInfo.InvariantCulture, $"| `{song.Name}` | {wave.Frames / (double)Wave.Rate:F2} | {song.Meaning} |\n");
        }
    }

    /// <summary>Brings the loudest stretch of the given length to a level, as far as the peaks allow.</summary>
    private static void Level(Wave wave, double decibels, double stretch)
    {
        // The smaller factor wins. For a target of .063, a loudness of .1 asks for .63; with a
        // peak of 2 only .841 / 2 = .42 is allowed, and the sound stays quieter than asked.
        var factor = Math.Min(Factor(decibels) / wave.Loudness(stretch), Factor(HighestPeak) / wave.Peak());
        wave.Scale(factor);

        static double Factor(double decibels) => Math.Pow(10, decibels / 20);
    }

    private static void Encode(Wave wave, string work, string path, int quality)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        wave.Write(Path.Combine(work, "sound.wav"));
        // The fixed serial number replaces a random one, so that the same sound gives the same
        // file. The path has to be absolute, as the encoder runs in the work folder.
        Command.Run("oggenc", work, "-Q", "-s", "1", "-q", quality.ToString(CultureInfo.InvariantCulture), "-o", path, "sound.wav");
    }

    /// <summary>
    /// The empty last line ends the text with a line break; without it the first row would stick to
    /// the table's rule.
    /// </summary>
    private const string Introduction =
        """
        # sounds
        Made by `dotnet run --project tools/Art -- sounds` from the scores in `tools/Art/Sounds`; change those, not the files here.
        A sound is named by its file alone, whatever its folder. Music loops without a seam.

        | sound | seconds | heard when |
        |---|---|---|

        """;
}
