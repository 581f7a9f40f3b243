namespace Cardwise.Host;

/// <summary>What a clip can change on a node.</summary>
public enum ClipProperty
{
    /// <summary>Anchored position.</summary>
    X, Y,

    /// <summary>Both scales at once.</summary>
    Scale, ScaleX, ScaleY,

    Rotation, Width, Height,

    /// <summary>Of the node's group or, where it has none, of its graphic.</summary>
    Alpha,

    /// <summary>The graphic's tint.</summary>
    Red, Green, Blue,

    /// <summary>Active from one half on.</summary>
    Active,
}
