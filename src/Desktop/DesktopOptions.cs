/*
 * Turns the command line into one immutable record of settings. Parse starts from the defaults and
 * hands each argument to the With overloads, which give back a changed copy, or null for what they
 * do not accept. A single null makes the whole result null, and the program then shows Help and
 * ends with code 2.
 */
using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record DesktopOptions
{
    /// <summary>
    /// Parse does not read this text, so a new option needs a line here as well as a case in one of
    /// the With methods.
    /// </summary>
    public const string Help = """
        Cardwise, a word card game.
          --data folder        keep the player's progress there
          --size 540x960       size of the window
          --no-gpu             draw without the graphics card
          --frames 120         close after that many frames
          --screenshot a.png   keep the last of them as a picture
          --times              log how long the start takes
        """;

    public WindowOptions Window { get; init; } = new() { Title = "Cardwise", Icon = "cardwise-icon" };

    /// <summary>Empty for the usual place.</summary>
    public string DataFolder { get; init; } = "";

    /// <summary>Log how long it takes to get to the first pictures.</summary>
    public bool LogsTimes { get; init; }

    /// <summary>Null when the line asks for something that does not exist.</summary>
    public static DesktopOptions? Parse(string[] arguments)
    {
        var options = new DesktopOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            // A name is tried alone first. Only when that fails is the next argument taken as its
            // value, and ++i keeps the loop from reading that value as a name. A last name that
            // still lacks its value gives null.
            var next = options.With(arguments[i]) ?? (i + 1 < arguments.Length ? options.With(arguments[i], arguments[++i]) : null);
            if (next == null) return null;
            options = next;
        }
        return options;
    }

    private DesktopOptions? With(string name) => name switch
    {
        "--no-gpu" => this with { Window = Window with { UsesGraphicsCard = false } },
        "--times" => this with { LogsTimes = true },
        _ => null,
    };

    private DesktopOptions? With(string name, string value) => name switch
    {
        "--data" when value.Length > 0 => this with { DataFolder = value },
        "--size" when ParseSize(value) is { } size => this with { Window = Window with { Size = size } },
        "--frames" when int.TryParse(value, out var frames) && frames > 0 => this with { Window = Window with { Frames = frames } },
        "--screenshot" when value.Length > 0 => this with { Window = Window with { Screenshot = value } },
        _ => null,
    };

    /// <summary>
    /// "540x960" gives 540 by 960, while "540", "540X960" and "0x960" give null.
    /// </summary>
    private static SKSizeI? ParseSize(string text)
    {
        var parts = text.Split('x');
        return parts.Length == 2 && int.TryParse(parts[0], out var width) && int.TryParse(parts[1], out var height) && width > 0 && height > 0
            ? new SKSizeI(width, height)
            : null;
    }
}
