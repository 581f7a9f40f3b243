using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>A screen as its layout file describes it, without the code that fills it.</summary>
public sealed class LayoutScene(string path) : Scene
{
    public override string Name => Path.GetFileNameWithoutExtension(path).ToLowerInvariant();

    public override string About => $"the layout {Path.GetFileName(path)}";

    /// <summary>Long enough for a panel to come in.</summary>
    public override float Seconds => 1;

    /// <summary>One scene for each screen that has a layout.</summary>
    public static IEnumerable<LayoutScene> FindAll()
    {
        var folder = PackageFolder.Combine("layouts");
        return Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.layout", SearchOption.AllDirectories).Where(IsScreen).Select(path => new LayoutScene(path)) : [];
    }

    private static bool IsScreen(string path) => Path.GetFileName(Path.GetDirectoryName(path)) != "shared";

    public override void Build(Node root, LookOptions options)
    {
        // Some of these screens are spare parts.
        Layouts.Types.AddAround(typeof(FloatMessagePanel));
        var panel = Layouts.Library.Create(Path.GetFileName(path), File.ReadAllText(path));
        panel.SetParent(root, keepPlace: false);
        // From the first frame on they would look for the panel that begins them.
        foreach (var part in panel.AllBelow<MyBehaviour>(includeInactive: true)) part.Enabled = false;
    }
}
