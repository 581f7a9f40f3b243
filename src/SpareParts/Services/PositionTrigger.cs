using System.Numerics;

namespace ZendaFramework;

/// <summary>Calls back whenever a moving position has passed a mark on one axis.</summary>
public sealed class PositionTrigger
{
    private Func<Vector3>? getPosition;
    private Func<float> onTriggerActive = null!;
    private int axis;
    private float mark;

    public enum DirMode
    {
        X = 0,
        Y = 1,
        Z = 2,
    }

    /// <param name="callBack">Says how far ahead the next mark is, which must be a positive distance.</param>
    public void Init(Vector3 initTriggerPos, Func<Vector3>? positionGetter, Func<float> callBack, DirMode dirMode)
    {
        axis = (int)dirMode;
        mark = initTriggerPos[axis];
        getPosition = positionGetter;
        onTriggerActive = callBack;
    }

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        if (getPosition == null) return;
        for (var position = getPosition(); IsPassTrigger(position);)
        {
            var passed = mark;
            AddTriggerOffset(onTriggerActive());
            if (mark <= passed) throw new InvalidOperationException("The next mark must lie ahead of the one that was passed.");
        }
    }

    public bool IsPassTrigger(Vector3 targetPosition) => targetPosition[axis] >= mark;

    public void AddTriggerOffset(float value) => mark += value;
}
