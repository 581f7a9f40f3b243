/*
 * Turns the command line into an immutable record that Program, Gallery and the scenes read. Parse
 * starts from the defaults and replaces one property for each argument, so a later option wins
 * over an earlier one; only the switches add up. Whether a scene, a state or a switch exists is
 * not checked here but where it is used.
 */
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>What the command line asks for.</summary>
public sealed record LookOptions
{
    public const string Usage = """
        look SCENE [--state NAME] [--language English] [--size 1080x1920] [--at SECONDS] [--switch Name=on]... [--texts] [--out FILE.png]
        Takes a picture of a scene without a display. --at plays on for so long before it, --switch turns what the build keeps switched
        off, and --texts fails when a text in the picture is hard to read, and names it.

        look [SCENE] --all FOLDER [--language, --size, --switch and --texts as above]
        Draws every state of a scene, or of all scenes, and fails when one of them logs an error.

        look --list
        Names the scenes and their states.
        """;

    /// <summary>
    /// When empty, and no folder for all pictures is given, Program lists the scenes instead of
    /// drawing.
    /// </summary>
    public string Scene { get; init; } = "";

    /// <summary>
    /// In pixels, width first.
    /// </summary>
    public SKSizeI Size { get; init; } = new(1080, 1920);

    public AllLanguage Language { get; init; } = AllLanguage.English;

    /// <summary>
    /// Empty leaves the choice to the scene; a PlayedScene then takes the first of its table.
    /// </summary>
    public string State { get; init; } = "";

    /// <summary>Game time before the picture; null leaves it to the scene.</summary>
    public float? Seconds { get; init; }

    /// <summary>
    /// When empty, Program names the file after the scene.
    /// </summary>
    public string Out { get; init; } = "";

    /// <summary>Build switches to turn, each such as "IsTopTask2=on".</summary>
    public IReadOnlyList<string> Switches { get; init; } = [];

    /// <summary>The folder for pictures of all states, of the named scene or of all.</summary>
    public string All { get; init; } = "";

    public bool Lists { get; init; }

    /// <summary>Whether the picture fails when a text in it is hard to read.</summary>
    public bool ReadsTexts { get; init; }

    /// <summary>Throws <see cref="FormatException"/> with a sentence for the user.</summary>
    public static LookOptions Parse(string[] arguments)
    {
        var options = new LookOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            // A bare word is the scene, wherever it stands among the options. Values never get
            // here, as their option has already consumed them.
            if (!name.StartsWith("--"))
            {
                options = options with { Scene = name };
                continue;
            }
            // These two take no value, so they must be handled before the step that consumes one.
            if (name is "--list" or "--texts")
            {
                options = name == "--list" ? options with { Lists = true } : options with { ReadsTexts = true };
                continue;
            }
            // Moves on to the value and checks that there is one. Whatever follows is taken as it
            // is: "--state --list" asks for a state named "--list".
            if (++i == arguments.Length) throw new FormatException($"{name} needs a value.\n{Usage}");
            options = name switch
            {
                "--size" => options with { Size = ParseSize(arguments[i]) },
                "--language" => options with { Language = ParseLanguage(arguments[i]) },
                "--state" => options with { State = arguments[i] },
                "--switch" => options with { Switches = [.. options.Switches, arguments[i]] },
                "--at" => options with { Seconds = float.Parse(arguments[i]) },
                "--all" => options with { All = arguments[i] },
                "--out" => options with { Out = arguments[i] },
                _ => throw new FormatException($"There is no option {name}.\n{Usage}"),
            };
        }
        return options;
    }

    /// <summary>
    /// Case doesn't matter, so "english" will do. Unknown is a member of the enum but no language
    /// to draw in, so it is refused like a misspelt name.
    /// </summary>
    private static AllLanguage ParseLanguage(string text) =>
        Enum.TryParse<AllLanguage>(text, ignoreCase: true, out var language) && language != AllLanguage.Unknown
            ? language
            : throw new FormatException($"'{text}' is none of the languages: {string.Join(", ", Enum.GetNames<AllLanguage>())}.");

    private static SKSizeI ParseSize(string text)
    {
        var parts = text.Split('x');
        // "1080x1920" splits into two positive numbers. "1080", "1x2x3" and "0x5" all end in the
        // exception below.
        if (parts.Length == 2 && int.TryParse(parts[0], out var width) && int.TryParse(parts[1], out var height) && width > 0 && height > 0)
            return new(width, height);
        throw new FormatException($"'{text}' is no size such as 1080x1920.");
    }
}
