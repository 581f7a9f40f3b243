using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Colours that belong together.</summary>
public sealed class ColorConfig
{
    public List<Color> colors { get; } = [];
}
