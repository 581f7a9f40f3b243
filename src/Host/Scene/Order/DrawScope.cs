using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// What a part of the tree has in common: the groups, masks and canvases above it. Graphics with the same scope can be drawn
/// without changing anything in between.
/// </summary>
public sealed class DrawScope
{
    private Canvas? canvas;

    public DrawScope? Parent { get; private set; }

    /// <summary>The group that this scope adds.</summary>
    public Group? Group { get; private set; }

    /// <summary>The mask that this scope adds.</summary>
    public ClipMask? Mask { get; private set; }

    /// <summary>The nearest scope with a mask, this one included. Scopes with the same one are cut alike.</summary>
    public DrawScope? Clip => Mask != null ? this : Parent?.Clip;

    /// <summary>The product of all groups that count.</summary>
    public float Alpha => Group == null ? Parent?.Alpha ?? 1 : Group.Alpha * (Group.IgnoresParentGroups ? 1 : Parent?.Alpha ?? 1);

    /// <summary>Whether taps can meet anything here; where they cannot, they fall through.</summary>
    public bool TakesTaps => (canvas?.TakesTaps ?? true) && BlocksTaps;

    private bool BlocksTaps => (Group?.BlocksTaps ?? true) && (Group is { IgnoresParentGroups: true } || (Parent?.BlocksTaps ?? true));

    /// <summary>Whether a point of the world lies inside all masks.</summary>
    public bool Shows(Vector2 world)
    {
        for (var scope = Clip; scope != null; scope = scope.Parent?.Clip)
            if (!scope.Mask!.Contains(scope.Mask.Node.ToLocal(world))) return false;
        return true;
    }

    /// <summary>Whether this is the other one or lies somewhere below it.</summary>
    internal bool IsInside(DrawScope other)
    {
        for (var scope = this; scope != null; scope = scope.Parent)
            if (scope == other) return true;
        return false;
    }

    internal void Set(DrawScope? parent, Group? ownGroup, ClipMask? mask, Canvas? ownCanvas)
    {
        Parent = parent;
        Group = ownGroup;
        Mask = mask;
        // The nearest canvas decides about taps, so that a lifted part can be live inside a dead one.
        canvas = ownCanvas ?? parent?.canvas;
    }
}
