using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The layout files that lie beside the scenes and do not ship with the game.</summary>
public static class EmbeddedLayout
{
    public static Node Create(string name)
    {
        var file = $"{name}.layout";
        using var reader = new StreamReader(typeof(EmbeddedLayout).Assembly.GetManifestResourceStream(file)!);
        return Layouts.Library.Create(file, reader.ReadToEnd());
    }
}
