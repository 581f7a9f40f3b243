/*
 * Loads a JSON style file and builds shape styles, text styles and colours from it on request.
 * Load resolves the named colours at once but keeps shapes and texts as raw JSON, since their
 * "$part" colours depend on the palette in the requested name. Shape and Text go through Read,
 * which finds the palette, gathers the values along the "like" chain and passes them to ReadShape
 * or ReadText. Unknown names and unreadable numbers are logged through Report, and drawing goes on
 * with a glaring colour or a zero. Nothing is cached here: each request builds a new style.
 */
using System.Globalization;
using System.Text.Json;

namespace Cardwise.Host;

/// <summary>
/// Reads the style file. Colours are written as a name, "#RRGGBB" or "$part" of the palette that the style is asked for,
/// with an alpha after a slash: "ink/0.5". A style "like" another one starts from that one's values.
/// </summary>
internal sealed class StyleSheet
{
    /// <summary>Stands for what is missing: it must be seen by whoever looks at the screen.</summary>
    private static readonly Color Wrong = new(1, 0, 0.8f);

    private static readonly JsonDocumentOptions Readable = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    /// <summary>
    /// Shared by all lookups without a palette, so it must stay empty. Any "$part" looked up in it
    /// is reported.
    /// </summary>
    private static readonly Dictionary<string, string> NoPalette = [];

    private readonly string path;
    private readonly Dictionary<string, Color> colors = [];
    /// <summary>
    /// Palette name to part name to colour text. The text is resolved only when a style uses the
    /// part.
    /// </summary>
    private readonly Dictionary<string, Dictionary<string, string>> palettes = [];
    private readonly Dictionary<string, JsonElement> shapes = [];
    private readonly Dictionary<string, JsonElement> texts = [];

    private StyleSheet(string path) => this.path = path;

    /// <summary>
    /// The exceptions named below are logged, not passed on, and the sheet keeps what was read
    /// until then. Sections are read in the order colors, palettes, shapes, texts, so a missing
    /// "palettes" leaves the last three empty.
    /// </summary>
    public static StyleSheet Load(string path)
    {
        var sheet = new StyleSheet(path);
        try
        {
            // The document is not disposed, because the elements kept in shapes and texts read
            // from it later.
            var root = JsonDocument.Parse(File.ReadAllText(path), Readable).RootElement;
            // A colour that cannot be parsed is stored as the glaring one, so the name is still
            // found later and the problem is logged only here.
            foreach (var color in root.GetProperty("colors").EnumerateObject())
                sheet.colors[color.Name] = Host.Color.Parse(color.Value.GetString()) ?? sheet.Report($"'{color.Value}' is no colour");
            foreach (var palette in root.GetProperty("palettes").EnumerateObject())
                sheet.palettes[palette.Name] = palette.Value.EnumerateObject().ToDictionary(part => part.Name, part => part.Value.GetString()!);
            foreach (var shape in root.GetProperty("shapes").EnumerateObject()) sheet.shapes[shape.Name] = shape.Value;
            foreach (var text in root.GetProperty("texts").EnumerateObject()) sheet.texts[text.Name] = text.Value;
        }
        catch (Exception exception) when (exception is IOException or JsonException or KeyNotFoundException or InvalidOperationException)
        {
            HostLog.Error($"{path}: {exception.Message}");
        }
        return sheet;
    }

    public ShapeStyle Shape(string name) =>
        Read(shapes, name, ReadShape) ?? new() { Fill = Gradient.Plain(Report($"there is no shape '{name}'")) };

    public TextStyle Text(string name) =>
        Read(texts, name, ReadText) ?? new() { Fill = Gradient.Plain(Report($"there is no text style '{name}'")) };

    /// <summary>
    /// Has no palette to offer, so a text with "$" is reported.
    /// </summary>
    public Color Color(string text) => Color(text, NoPalette);

    /// <summary>
    /// Returns null when the name, its palette or a style in the "like" chain is unknown; the
    /// callers turn that into a report.
    /// </summary>
    private T? Read<T>(Dictionary<string, JsonElement> all, string name, Func<Dictionary<string, JsonElement>, Dictionary<string, string>, T> read) where T : class
    {
        var palette = NoPalette;
        // A full name goes first. Otherwise the last word is taken as the palette: "button green"
        // becomes the style "button" with the palette "green", which then holds for the whole
        // chain.
        if (!all.ContainsKey(name))
        {
            var split = name.LastIndexOf(' ');
            if (split < 0 || !palettes.TryGetValue(name[(split + 1)..], out palette!)) return null;
            name = name[..split];
        }

        // The nearest value wins, so what a style is like only fills the gaps.
        var values = new Dictionary<string, JsonElement>();
        // Walks from the style to what it is like; TryAdd keeps the value found first. The limit
        // ends a chain that runs in a circle: after ten styles without an end, null is returned.
        for (var depth = 0; depth < 10 && all.TryGetValue(name, out var own); depth++)
        {
            foreach (var value in own.EnumerateObject()) values.TryAdd(value.Name, value.Value);
            if (!own.TryGetProperty("like", out var other)) return read(values, palette);
            name = other.GetString()!;
        }
        return null;
    }

    /// <summary>
    /// Each value replaces one property of a fresh style, so whatever the chain leaves out keeps
    /// the default of ShapeStyle.
    /// </summary>
    private ShapeStyle ReadShape(Dictionary<string, JsonElement> values, Dictionary<string, string> palette)
    {
        var style = new ShapeStyle();
        foreach (var (name, value) in values)
        {
            // "like" is let through because Read has already followed it. A radius written as any
            // string means round ends, whatever the string says.
            style = name switch
            {
                "like" => style,
                "form" => style with { Form = Enum.Parse<ShapeForm>(value.GetString()!, ignoreCase: true) },
                "radius" => style with { Radius = value.ValueKind == JsonValueKind.String ? ShapeStyle.Pill : value.GetSingle() },
                "notch" => style with { NotchRadius = value.GetSingle() },
                "fill" => style with { Fill = ReadGradient(value.GetString()!, palette) },
                "behind" => style with { Behind = ReadShades(value, palette) },
                "inside" => style with { Inside = ReadShades(value, palette) },
                "sheen" => style with { Sheen = value.GetSingle() },
                "stroke" => style with { StrokeColor = Color(value.GetString()!, palette) },
                "stroke-width" => style with { StrokeWidth = value.GetSingle() },
                "stroke-dash" => style with { StrokeDash = value.GetSingle() },
                "dots" => style with { DotColor = Color(value.GetString()!, palette) },
                "tails" => style with { TailColor = Color(value.GetString()!, palette) },
                "folds" => style with { FoldColor = Color(value.GetString()!, palette) },
                _ => style with { Fill = Gradient.Plain(Report($"shapes have no '{name}'")) },
            };
        }
        return style;
    }

    /// <summary>
    /// Works as ReadShape does, with the smaller set of names that texts know.
    /// </summary>
    private TextStyle ReadText(Dictionary<string, JsonElement> values, Dictionary<string, string> palette)
    {
        var style = new TextStyle();
        foreach (var (name, value) in values)
        {
            style = name switch
            {
                "like" => style,
                "fill" => style with { Fill = ReadGradient(value.GetString()!, palette) },
                "outline" => style with { OutlineColor = Color(value.GetString()!, palette) },
                "outline-width" => style with { OutlineWidth = value.GetSingle() },
                "behind" => style with { Behind = ReadShades(value, palette) },
                _ => style with { Fill = Gradient.Plain(Report($"texts have no '{name}'")) },
            };
        }
        return style;
    }

    /// <summary>
    /// "#FFFFFF, #000000 88%": without a share, the first colour stands at the start and the last one at the end. With "radial"
    /// in front the start is the middle.
    /// </summary>
    private Gradient ReadGradient(string text, Dictionary<string, string> palette)
    {
        const string radial = "radial ";
        // Cuts off the prefix, reads the rest as an ordinary list and only then marks the result
        // as radial.
        if (text.StartsWith(radial, StringComparison.Ordinal)) return ReadGradient(text[radial.Length..], palette) with { IsRadial = true };
        var parts = text.Split(',', StringSplitOptions.TrimEntries);
        var stops = new ColorStop[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var words = parts[i].Split(' ');
            // Three colours without shares stand at 0, 0.5 and 1, while "88%" gives 0.88. A single
            // colour gets 0, as the division would otherwise be by zero.
            var at = words.Length > 1 ? Number(words[1].TrimEnd('%')) / 100 : parts.Length == 1 ? 0 : (float)i / (parts.Length - 1);
            stops[i] = new(at, Color(words[0], palette));
        }
        return new(stops);
    }

    private Shade[] ReadShades(JsonElement list, Dictionary<string, string> palette) =>
        [.. list.EnumerateArray().Select(text => ReadShade(text.GetString()!, palette))];

    /// <summary>"#081C30/0.38 down 20 blur 22 grow -2".</summary>
    private Shade ReadShade(string text, Dictionary<string, string> palette)
    {
        var words = text.Split(' ');
        var shade = new Shade(Color(words[0], palette), 0);
        // After the colour come pairs of a key and a number, in any order. In the example above, i
        // stands on "down", "blur" and "grow" in turn. A key that is left out keeps its zero.
        for (var i = 1; i + 1 < words.Length; i += 2)
        {
            var number = Number(words[i + 1]);
            shade = words[i] switch
            {
                "down" => shade with { Down = number },
                "right" => shade with { Right = number },
                "blur" => shade with { Blur = number },
                "grow" => shade with { Grow = number },
                _ => shade with { Color = Report($"shades have no '{words[i]}'") },
            };
        }
        return shade;
    }

    /// <summary>
    /// Resolves in a fixed order: alpha, palette part, named colour, then a written-out code. A
    /// name in the file therefore wins over what Color.Parse would make of the same text.
    /// </summary>
    private Color Color(string text, Dictionary<string, string> palette)
    {
        var slash = text.IndexOf('/');
        // Splits at the first slash before anything else, so an alpha also works on a palette
        // part: "$top/0.5" looks up "$top" and then fades it.
        if (slash >= 0) return Color(text[..slash], palette).Fade(Number(text[(slash + 1)..]));
        // The part's own text is resolved without a palette, so it may be a name or a code. A part
        // that refers to another part is reported, which also rules out endless recursion.
        if (text.StartsWith('$'))
            return palette.TryGetValue(text[1..], out var part) ? Color(part, NoPalette) : Report($"'{text}' needs a palette that has it");
        return colors.TryGetValue(text, out var named) ? named : Host.Color.Parse(text) ?? Report($"there is no colour '{text}'");
    }

    /// <summary>
    /// Reads with the invariant culture, so "0.5" means the same under any regional setting. Text
    /// that is no number is logged and counts as 0.
    /// </summary>
    private float Number(string text)
    {
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var number)) return number;
        Report($"'{text}' is no number");
        return 0;
    }

    /// <summary>
    /// Returns the glaring colour so that a call can stand wherever a colour is expected, as after
    /// ?? or in a switch arm. Number uses it for the log alone.
    /// </summary>
    private Color Report(string problem)
    {
        HostLog.Error($"{path}: {problem}.");
        return Wrong;
    }
}
