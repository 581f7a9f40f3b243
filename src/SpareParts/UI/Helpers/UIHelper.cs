using Cardwise.Host;

namespace ZendaFramework;

public static class UIHelper
{
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Gives a node another parent while its own place values stay as they are.</summary>
    public static void AttachUI(Node? node, Node parent) => node?.SetParent(parent, keepPlace: false);

    /// <summary>Tints all pictures and shapes of a tree; the screens' texts keep their colour.</summary>
    public static void SetUINodeColor(Node? node, Color color)
    {
        foreach (var graphic in node?.AllBelow<Graphic>(includeInactive: true) ?? [])
            if (graphic is not MyMeshText) graphic.Tint = color;
    }

    public static void SetUINodeGrey(Node? node) => SetUINodeColor(node, Grey);

    public static void SetUINodeNormal(Node? node) => SetUINodeColor(node, Color.White);

    /// <inheritdoc cref="IsPointOverUIMobile"/>
    public static bool IsPointOverUI() => IsPointOverUIMobile();

    /// <summary>The pointer is down on something that takes taps.</summary>
    public static bool IsPointOverUIMobile()
    {
        var pointer = Engine.Current.Pointer;
        return pointer.IsDown && pointer.TopmostAt(pointer.Position) != null;
    }
}
