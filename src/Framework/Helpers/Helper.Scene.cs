using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class Helper
{
    public static void SetLocalPosition(Node tran, float x, float y) => tran.LocalPosition = new Vector2(x, y);

    /// <summary>Hangs the node under a parent (at the top of the scene without one), by default reset to the parent's origin.</summary>
    public static void SetParent(Node? objTrans, Node? parent, bool resetPosition = true)
    {
        objTrans?.SetParent(parent ?? Engine.Current.Root);
        if (resetPosition) objTrans?.ResetTrans();
    }

    public static void DestroyChildren(Node? parent) => parent?.DestroyChildren();

    /// <summary>Whether the child is somewhere below the parent; a node is not its own child.</summary>
    public static bool IsMyChild(Node? parent, Node? child) => parent != null && child?.Parent != null && child.Parent.IsBelow(parent);

    /// <summary>The first node of that name below the parent, depth first.</summary>
    public static Node? FindChildRecursively(Node? parent, string name) => parent?.FindBelow(name);

    /// <summary>Every node of that name, the parent included.</summary>
    public static List<Node> FindChildrenRecursively(Node? parent, string name)
    {
        if (parent == null) return [];
        var below = parent.Children.SelectMany(child => FindChildrenRecursively(child, name));
        return parent.Name == name ? [parent, .. below] : [.. below];
    }

    public static T? FindChildComponent<T>(Node? parent, string childName) where T : class => parent?.Find<T>(childName);

    public static void SetLayerRecursively(Node? parent, int layer) => parent?.SetAllLayer(layer);

    /// <summary>Moves the nodes of one layer to another; nothing changes when the parent itself is on a third.</summary>
    public static void SwitchLayerRecursively(Node? parent, int newLayer, int originalLayer)
    {
        if (parent?.Layer != originalLayer) return;
        parent.IterateGameObject(node => node.Layer = node.Layer == originalLayer ? newLayer : node.Layer);
    }
}
