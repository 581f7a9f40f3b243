using System.Text;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The layout files that ship with the game, with the components of all layers that they may name.</summary>
public static class Layouts
{
    private static LayoutLibrary? library;

    /// <summary>Component classes for layouts; a higher layer adds its own before its first screen opens.</summary>
    public static LayoutTypes Types { get; } = new(typeof(Node), typeof(Layouts));

    public static LayoutLibrary Library => library ??= ReadShared();

    /// <summary>Reads the shared files anew at the next use.</summary>
    public static void Forget() => library = null;

    private static LayoutLibrary ReadShared()
    {
        var made = new LayoutLibrary(Types);
        made.Values.Teach(ReadKey);
        using var shared = Bundles.Open("layouts/shared");
        foreach (var file in shared?.Files.OrderBy(file => file.Name, StringComparer.Ordinal) ?? Enumerable.Empty<BundleFile>())
            made.AddShared(file.Name, Encoding.UTF8.GetString(file.Read()));
        return made;
    }

    /// <summary>An empty key is a text that code fills.</summary>
    private static LanguageDefine ReadKey(string text) =>
        text == "" ? LanguageDefine.None : Enum.TryParse<LanguageDefine>(text, out var key) ? key : throw new FormatException($"there is no text '{text}'");
}
