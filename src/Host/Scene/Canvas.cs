namespace Cardwise.Host;

/// <summary>
/// Gives a node and all below it an order of its own. Drawing and taps follow the same key: first the order, then the place
/// in the tree. Lessons lift cards and buttons above a dim sheet this way.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Off: the node is drawn in the order of the canvas above it.</summary>
    public bool OverridesOrder { get; set; }

    public int Order { get; set; }

    /// <summary>Off: the node and all below it are dead to taps, although they are seen.</summary>
    public bool TakesTaps { get; set; } = true;
}
