using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record DesktopOptions
{
    public const string Help = """
        Cardwise, a word card game.
          --data folder        keep the player's progress there
          --size 540x960       size of the window
          --no-gpu             draw without the graphics card
          --frames 120         close after that many frames
          --screenshot a.png   keep the last of them as a picture
        """;

    public WindowOptions Window { get; init; } = new() { Title = "Cardwise", Icon = "cardwise-icon" };

    /// <summary>Empty for the usual place.</summary>
    public string DataFolder { get; init; } = "";

    /// <summary>Null when the line asks for something that does not exist.</summary>
    public static DesktopOptions? Parse(string[] arguments)
    {
        var options = new DesktopOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] == "--no-gpu")
            {
                options = options with { Window = options.Window with { UsesGraphicsCard = false } };
                continue;
            }

            var value = i + 1 < arguments.Length ? arguments[i + 1] : "";
            var next = value.Length == 0 ? null : arguments[i++] switch
            {
                "--data" => options with { DataFolder = value },
                "--size" when ParseSize(value) is { } size => options with { Window = options.Window with { Size = size } },
                "--frames" when int.TryParse(value, out var frames) && frames > 0 => options with { Window = options.Window with { Frames = frames } },
                "--screenshot" => options with { Window = options.Window with { Screenshot = value } },
                _ => null,
            };
            if (next == null) return null;
            options = next;
        }
        return options;
    }

    private static SKSizeI? ParseSize(string text)
    {
        var parts = text.Split('x');
        return parts.Length == 2 && int.TryParse(parts[0], out var width) && int.TryParse(parts[1], out var height) && width > 0 && height > 0
            ? new SKSizeI(width, height)
            : null;
    }
}
