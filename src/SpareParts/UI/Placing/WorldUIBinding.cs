using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Puts a piece of interface over a node, or over a place of the world.</summary>
public sealed class WorldUIBinding
{
    private Node? targetUI;
    private Node? targetObject;
    private Vector2 targetPosition;

    /// <summary>Null when the next placing is due wherever the target is.</summary>
    private Vector2? oldPos;

    /// <summary>Added to the place in the world.</summary>
    public Vector2 worldOffset { get; set; }

    /// <summary>Added in the space of the piece's parent.</summary>
    public Vector2 uiOffset
    {
        get;
        set
        {
            field = value;
            SetDirty();
        }
    }

    /// <summary>Puts a piece of interface over a place of the world; the offset counts in the space of the piece's parent.</summary>
    public static void ScenePosition2UIPosition(Vector2 position, Node ui, Vector2 offset = default)
    {
        CustomExtensions.ScenePosition2UIPosition(position, ui);
        ui.LocalPosition += offset;
    }

    public void Set(Node? ui, Node? worldObject, Vector2 uiOffset, Vector2 worldOffset)
    {
        Set(worldObject == null ? null : ui, Vector2.Zero, uiOffset, worldOffset);
        targetObject = worldObject;
    }

    public void Set(Node? ui, Vector2 position, Vector2 uiOffset, Vector2 worldOffset) =>
        (targetUI, targetObject, targetPosition, this.uiOffset, this.worldOffset) = (ui, null, position, uiOffset, worldOffset);

    public void SetDirty() => oldPos = null;

    public void ApplyBinding()
    {
        if (targetUI is not { IsAlive: true } || targetObject is { IsAlive: false }) return;
        var place = (targetObject?.Position ?? targetPosition) + worldOffset;
        if (place == oldPos) return;
        oldPos = place;
        ScenePosition2UIPosition(place, targetUI, uiOffset);
    }
}
