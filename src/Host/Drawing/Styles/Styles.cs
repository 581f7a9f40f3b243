namespace Cardwise.Host;

/// <summary>The look shared by all screens, by name. It ships as <c>content/styles.json</c>.</summary>
public static class Styles
{
    private static readonly Dictionary<string, ShapeStyle> Shapes = [];
    private static readonly Dictionary<string, TextStyle> Texts = [];
    private static StyleSheet? sheet;

    private static StyleSheet Sheet => sheet ??= StyleSheet.Load(PackageFolder.Combine("styles.json"));

    /// <summary>A shape's style by its kind, followed by a colour where the kind comes in several: "sheet", "button green".</summary>
    public static ShapeStyle Shape(string name)
    {
        if (Shapes.TryGetValue(name, out var style)) return style;
        return Shapes[name] = Sheet.Shape(name);
    }

    /// <summary>What surrounds the letters of texts of that kind: "on-land", "button green".</summary>
    public static TextStyle Text(string name)
    {
        if (Texts.TryGetValue(name, out var style)) return style;
        return Texts[name] = Sheet.Text(name);
    }

    /// <summary>A colour by name ("ink") or as "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Color(string name) => Sheet.Color(name);
}
