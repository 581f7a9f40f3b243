using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>Shows the node in its full size or shrinks it to nothing. It keeps running and keeps its place in a layout.</summary>
    public static void SetActive_Ex(this Node go, bool active) => go.Scale = active ? Vector2.One : Vector2.Zero;

    /// <summary>At the parent's origin, upright, in one scale.</summary>
    public static void ResetTrans(this Node trans, float scaleRate = 1)
    {
        trans.LocalPosition = Vector2.Zero;
        trans.Rotation = 0;
        trans.Scale = new Vector2(scaleRate);
    }

    public static void ResetTrs(this Node go) => go.ResetTrans();

    public static void ResetLocalAngle(this Node go) => go.Rotation = 0;

    public static void ResetLocalPos(this Node go) => go.LocalPosition = Vector2.Zero;

    public static void SetLocalPos(this Node obj, Vector2 pos) => obj.LocalPosition = pos;

    public static void SetPos(this Node obj, Vector2 pos) => obj.Position = pos;

    public static void SetAngle(this Node obj, float angle) => obj.Rotation = angle;

    public static void SetX(this Node trans, float x) => trans.Position = trans.Position with { X = x };

    public static void SetY(this Node trans, float y) => trans.Position = trans.Position with { Y = y };

    public static void SetLocalX(this Node trans, float x) => trans.LocalPosition = trans.LocalPosition with { X = x };

    public static void SetLocalY(this Node trans, float y) => trans.LocalPosition = trans.LocalPosition with { Y = y };

    /// <summary>Visits the node and everything below it, active or not, level by level.</summary>
    public static void IterateGameObject(this Node go, Action<Node> handle)
    {
        var waiting = new Queue<Node>([go]);
        while (waiting.TryDequeue(out var node))
        {
            foreach (var child in node.Children) waiting.Enqueue(child);
            handle(node);
        }
    }

    public static void SetAllLayer(this Node go, int layer) => go.IterateGameObject(node => node.Layer = layer);

    public static List<Node> GetChildTrsList(this Node trsRoot) => [.. trsRoot.Children];

    /// <summary>
    /// The node at a name or path below this one: a direct child wins over anything deeper, and among deeper ones the first
    /// child's subtree comes first.
    /// </summary>
    public static Node? FindFunc(this Node transform, string name)
    {
        if (transform.Find(name) is { } direct) return direct;
        foreach (var child in transform.Children)
            if (child.FindFunc(name) is { } found) return found;
        return null;
    }

    public static T? FindWithSubString<T>(this Node transform, string name) where T : class => transform.FindFunc(name)?.Get<T>();

    public static T AddMissingComponent<T>(this Node go) where T : Component, new() => go.GetOrAdd<T>();
}
