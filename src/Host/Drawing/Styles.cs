namespace Cardwise.Host;

/// <summary>The look shared by all screens, by name. It ships as <c>content/styles.json</c>.</summary>
public static class Styles
{
    /// <summary>A shape's style: its kind and, where the kind has several, its colour ("button green", "sheet").</summary>
    public static ShapeStyle Shape(string name) => new() { Fill = Gradient.Plain(Host.Color.White) };

    public static TextStyle Text(string name) => TextStyle.Plain;

    /// <summary>A colour by name ("ink") or as "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Color(string name) => Host.Color.Parse(name) ?? Host.Color.Black;
}
