using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Finds, builds, places and clears nodes.</summary>
public static class GameObjectHelper
{
    /// <summary>
    /// The node at a path whose first name is looked up among all active nodes of the scene.
    /// With <paramref name="build"/> missing nodes are created.
    /// </summary>
    public static Node? FindGameObject(string? path, bool build)
    {
        if (string.IsNullOrEmpty(path)) return null;
        Node? node = null;
        foreach (var name in path.Split('/'))
        {
            var next = node == null ? Engine.Current.Root.FindBelow(name, activeOnly: true) : node.Find(name);
            if (next == null && build) next = new Node(name, node ?? Engine.Current.Root);
            if (next == null) return null;
            node = next;
        }
        return node;
    }

    /// <summary>Hangs the node under a parent, at the parent's origin and in its own size; its turn stays as seen on the screen.</summary>
    public static void SetParent(Node root, Node parent)
    {
        root.SetParent(parent);
        root.LocalPosition = Vector2.Zero;
        root.Scale = Vector2.One;
    }

    /// <summary>Copies a template under a parent.</summary>
    public static Node Instantiate(Node root, Node parent) => Instantiate(root, parent, Vector2.Zero);

    public static Node Instantiate(Node root, Node parent, Vector2 localPosition)
    {
        var copy = root.Copy();
        SetParent(copy, parent);
        copy.LocalPosition = localPosition;
        return copy;
    }

    public static void DestroyChilds(Node root) => root.DestroyChildren();

    public static Vector2 LocalPostion(Node root) => root.LocalPosition;

    /// <summary>Degrees around the one axis that a flat scene has.</summary>
    public static float LocalEulerAngles(Node root) => root.Rotation;

    public static Vector2 LocalScale(Node root) => root.Scale;
}
