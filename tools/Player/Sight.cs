using System.Numerics;
using Cardwise.Host;

namespace MainGame.Playing;

/// <summary>What a person in front of the window can see, and where his pointer gets through to it.</summary>
public static class Sight
{
    private const float Faint = 0.5f;

    /// <summary>Shares of a node's size, its middle first: a part of it may be covered.</summary>
    private static readonly Vector2[] Aims = [new(0.5f, 0.5f), new(0.5f, 0.2f), new(0.5f, 0.8f), new(0.2f, 0.5f), new(0.8f, 0.5f)];

    /// <summary>The active nodes at a path of names. It may leave out any steps, and the marks "+" and "#".</summary>
    public static IEnumerable<Node> Find(Node root, string path) =>
        path.Split('/').Aggregate<string, IEnumerable<Node>>([root], (found, name) => found.SelectMany(Below).Where(node => Bare(node.Name) == Bare(name)));

    /// <summary>It is switched on, not faded out and within the window. Something else may lie over it.</summary>
    public static bool IsShown(Node node)
    {
        if (!node.ActiveInHierarchy) return false;
        var alpha = 1f;
        for (var above = node; above != null; above = above.Parent)
        {
            alpha *= above.Get<Group>()?.Alpha ?? 1;
            if (alpha < Faint || above.Scale.X == 0 || above.Scale.Y == 0) return false;
        }
        return GetAims(node).Any();
    }

    /// <summary>A place in the world where a tap reaches the node; null when there is none.</summary>
    public static Vector2? FindAim(Node node)
    {
        if (!IsShown(node) || !Group.AllowsInput(node)) return null;
        var button = node.GetAbove<Button>();
        if (button is { Interactable: false }) return null;
        foreach (var aim in GetAims(node).Where(aim => !Engine.Current.Pointer.IsDeafAt(aim)))
            for (var hit = Engine.Current.Pointer.TopmostAt(aim); hit != null; hit = hit.Parent)
                if (hit == node || hit == button?.Node) return aim;
        return null;
    }

    private static IEnumerable<Vector2> GetAims(Node node)
    {
        var half = Engine.Current.Root.Rect.Size / 2;
        return Aims.Select(share => node.ToWorldPoint(node.Rect.Min + node.Rect.Size * share))
            .Where(aim => MathF.Abs(aim.X) < half.X && MathF.Abs(aim.Y) < half.Y);
    }

    private static IEnumerable<Node> Below(Node node) =>
        node.Children.Where(child => child.ActiveInHierarchy).SelectMany(child => Below(child).Prepend(child));

    private static string Bare(string name) => name.Trim('+', '#');
}
