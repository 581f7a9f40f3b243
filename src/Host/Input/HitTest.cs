using System.Numerics;

namespace Cardwise.Host;

/// <summary>Finds what lies under a point, in the reverse of the drawing order.</summary>
internal static class HitTest
{
    /// <summary>All nodes whose graphic catches a tap at a place of the world, the topmost first.</summary>
    public static void Collect(DrawOrder order, Vector2 world, List<Node> hits)
    {
        var items = order.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            var node = items[i].Graphic.Node;
            if (IsHit(items[i], world) && (hits.Count == 0 || hits[^1] != node)) hits.Add(node);
        }
    }

    public static Node? Topmost(DrawOrder order, Vector2 world)
    {
        var items = order.Items;
        for (var i = items.Length - 1; i >= 0; i--)
            if (IsHit(items[i], world)) return items[i].Graphic.Node;
        return null;
    }

    private static bool IsHit(in DrawItem item, Vector2 world) =>
        item.Graphic.TakesTaps
        && item.Scope.TakesTaps
        && Matrix3x2.Invert(item.Graphic.Node.ToWorld, out var toLocal)
        && item.Graphic.Catches(Vector2.Transform(world, toLocal))
        && item.Scope.Shows(world);
}
