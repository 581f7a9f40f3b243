using System.Globalization;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>What the command line asks for. Level and language that it leaves open are drawn for each game.</summary>
internal sealed record MonkeyOptions(int Taps = 20_000, int Seed = 1, int? Level = null, AllLanguage? Language = null)
{
    public const string Usage = """
        monkey [--taps 20000] [--seed 1] [--level N] [--language English|Spanish|Portuguese] [--switch Name=on]... [--all-switches]
        Plays one game after the other, each with the next seed and at most 2000 taps, and ends with 1 if any of them failed.
        Processes side by side need seeds that lie far enough apart.
        """;

    /// <summary>The same options without taps and seed, for playing one game again.</summary>
    public string Conditions { get; private init; } = "";

    /// <summary>Reads the options and turns the switches that they name.</summary>
    public static MonkeyOptions Apply(string[] args)
    {
        var options = new MonkeyOptions();
        var rest = new Queue<string>(args);
        while (rest.TryDequeue(out var name))
        {
            var value = name == "--all-switches" ? "" : rest.TryDequeue(out var next) ? next : throw new FormatException($"{name} needs a value.");
            switch (name)
            {
                case "--taps": options = options with { Taps = Number(value) }; continue;
                case "--seed": options = options with { Seed = Number(value) }; continue;
                case "--level": options = options with { Level = Number(value) }; break;
                case "--language": options = options with { Language = Enum.Parse<AllLanguage>(value, ignoreCase: true) }; break;
                case "--switch": Switches.Turn(value); break;
                case "--all-switches": Switches.TurnAllOn(); break;
                default: throw new FormatException($"There is no option {name}.");
            }
            options = options with { Conditions = $"{options.Conditions} {name} {value}".TrimEnd() };
        }
        return options;
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
