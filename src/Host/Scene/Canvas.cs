namespace Cardwise.Host;

/// <summary>
/// Gives a node and all below it an order of its own. Drawing and taps follow the same key: first the order, then the place
/// in the tree. Lessons lift cards and buttons above a dim sheet this way. While it is not enabled, nothing of its part is drawn.
/// </summary>
public sealed class Canvas : Component
{
    private bool overridesOrder;
    private int order;

    /// <summary>Off: the node is drawn in the order of the canvas above it.</summary>
    public bool OverridesOrder { get => overridesOrder; set => Change(ref overridesOrder, value); }

    public int Order { get => order; set => Change(ref order, value); }

    /// <summary>
    /// Off: the node and all below it are dead to taps, although they are seen; taps fall through. A canvas further down decides
    /// anew for its part.
    /// </summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>Something has lifted this part out of its screen: its order is not the screen's to change.</summary>
    public bool IsLifted { get; set; }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        if (IsRunning) Engine.Current.DrawOrder.MarkChanged();
    }
}
