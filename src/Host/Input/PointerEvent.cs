using System.Numerics;

namespace Cardwise.Host;

/// <summary>What a handler is told. Places are those of the world; the object is used again, so copy what must last.</summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The way since the last event of a drag.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Notches of the wheel; upwards is positive.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>The topmost node under the pointer, which may lie below the one that is told.</summary>
    public Node? Hit { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>1 for each axis along which a drag moves something.</summary>
    public Vector2 Ways { get; internal set; }
}
