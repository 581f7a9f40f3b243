using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The layout files that ship with the game, with the components of all layers that they may name.</summary>
public static class Layouts
{
    private static LayoutLibrary? library;

    /// <summary>Component classes for layouts; a higher layer adds its own assembly before its first screen opens.</summary>
    public static LayoutTypes Types { get; } = new(typeof(Node).Assembly, typeof(Layouts).Assembly);

    public static LayoutLibrary Library => library ??= ReadShared();

    /// <summary>Reads the shared files anew at the next use.</summary>
    public static void Forget() => library = null;

    private static LayoutLibrary ReadShared()
    {
        var made = new LayoutLibrary(Types);
        var folder = PackageFolder.Combine("layouts/shared");
        if (!Directory.Exists(folder)) return made;
        foreach (var file in Directory.GetFiles(folder, "*.layout").Order(StringComparer.Ordinal))
            made.AddShared(Path.GetFileName(file), File.ReadAllText(file));
        return made;
    }
}
