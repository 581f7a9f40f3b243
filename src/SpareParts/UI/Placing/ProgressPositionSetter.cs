using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Moves something along a line as a progress grows.</summary>
public sealed class ProgressPositionSetter : Component
{
    private float shown;

    public Node? Target { get; set; }

    public Vector2 StartLocalPosition { get; set; }

    public Vector2 EndLocalPosition { get; set; }

    /// <summary>0 at the start, 1 at the end; it may go beyond both.</summary>
    public float progress
    {
        get => shown;
        set
        {
            shown = value;
            if (Target != null) Target.LocalPosition = StartLocalPosition + (EndLocalPosition - StartLocalPosition) * value;
        }
    }
}
