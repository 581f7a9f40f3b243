namespace Cardwise.Host;

/// <summary>
/// A component that sizes or places nodes. It works again only when something it depends on has changed, so that code can
/// move children about in between.
/// </summary>
public abstract class Arranger : Component
{
    private int arrangedState;
    private bool isArranged;

    /// <summary>Sizes and places along one axis (0 across, 1 upwards). What lies across is settled first, as texts grow in height when they are narrow.</summary>
    internal abstract void Arrange(int axis);

    /// <summary>Room that this component wants for its node; nothing when it has no opinion.</summary>
    internal virtual AxisSize? Measure(int axis) => null;

    /// <summary>A number that differs when anything changed on which the arrangement depends.</summary>
    private protected abstract int State { get; }

    internal bool IsOutdated => !isArranged || State != arrangedState;

    internal void MarkArranged()
    {
        arrangedState = State;
        isArranged = true;
    }

    protected internal override void OnEnable()
    {
        isArranged = false;
        Engine.Current.Arrangers.Add(this);
    }

    protected internal override void OnDisable() => Engine.Current.Arrangers.Remove(this);
}
