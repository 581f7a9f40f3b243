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
}
