using System.Numerics;

namespace ZendaFramework;

/// <summary>
/// Calls back whenever a moving position has passed a mark on one axis (0, 1 or 2). The callback says how far ahead the
/// next mark is, which must be a positive distance.
/// </summary>
public sealed class PositionTrigger(Vector3 trigger, Func<Vector3> positionGetter, Func<float> onTriggerActive, int axis)
{
    private float mark = trigger[axis];

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        for (var position = positionGetter(); IsPassTrigger(position);) AddTriggerOffset(onTriggerActive());
    }

    public bool IsPassTrigger(Vector3 targetPosition) => targetPosition[axis] >= mark;

    public void AddTriggerOffset(float value) => mark += value;
}
