using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Switches for whole node trees.</summary>
public static class UITools
{
    public static void SetGameObjectLayer(Node root, int layer)
    {
        root.Layer = layer;
        foreach (var child in root.Children) SetGameObjectLayer(child, layer);
    }

    /// <summary>Lets everything of the tree take taps, or nothing. Single parts that are dead to taps stay so.</summary>
    public static void SetRaycastState(Node root, bool state) => root.GetOrAdd<Group>().BlocksTaps = state;

    /// <summary>What lies below a canvas that is off goes on running, but is neither drawn nor tapped.</summary>
    public static void SetCanvasState(Node root, bool state)
    {
        foreach (var canvas in root.AllBelow<Canvas>(includeInactive: true)) canvas.Enabled = state;
    }

    /// <summary>Lifts the tree out of its panel's order.</summary>
    public static void SetDrawingOrder(Node root, int order)
    {
        var canvas = root.GetOrAdd<Canvas>();
        (canvas.OverridesOrder, canvas.Order, canvas.IsLifted) = (true, order, true);
    }
}
