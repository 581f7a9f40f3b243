using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class Helper
{
    public static void SetLocalPosition(Node tran, float x, float y) => tran.LocalPosition = new Vector2(x, y);

    public static void SetLocalPosition(Node tran, Vector2 position) => tran.LocalPosition = position;

    /// <summary>Hangs the node under a parent (at the top of the scene without one), by default reset to the parent's origin.</summary>
    public static void SetParent(Node? objTrans, Node? parent, bool resetPosition = true)
    {
        if (objTrans == null) return;
        objTrans.SetParent(parent ?? Engine.Current.Root);
        if (resetPosition) ResetTransform(objTrans);
    }

    public static void ResetTransform(Node objTrans) => objTrans.ResetTrans();

    /// <summary>The node's component of that type, which is added if it has none.</summary>
    public static T AddComponent<T>(Node go) where T : Component, new() => go.GetOrAdd<T>();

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

    /// <summary>The components of every node of that name; nodes without one are skipped.</summary>
    public static List<T> FindChildrenRecursively<T>(Node? parent, string name) where T : class =>
        [.. FindChildrenRecursively(parent, name).Select(node => node.Get<T>()).OfType<T>()];

    public static T? FindChildComponent<T>(Node? parent, string childName) where T : class => parent?.Find<T>(childName);

    public static void SetLayerRecursively(Node? parent, int layer) => parent?.SetAllLayer(layer);

    /// <summary>Puts a node and all below it on the template's layer.</summary>
    public static void PassLayer(Node? template, Node? go)
    {
        if (template != null) SetLayerRecursively(go, template.Layer);
    }

    /// <summary>Moves the nodes of one layer to another; nothing changes when the parent itself is on a third.</summary>
    public static void SwitchLayerRecursively(Node? parent, int newLayer, int originalLayer)
    {
        if (parent?.Layer != originalLayer) return;
        parent.IterateGameObject(node => node.Layer = node.Layer == originalLayer ? newLayer : node.Layer);
    }
}
