using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Fits its node between opposite corners.</summary>
public sealed class RectTransformModify : Component
{
    /// <param name="corners">Four, one after another, seen from the parent.</param>
    public void SetLocatingPoints(IReadOnlyList<Vector2> corners, Vector2 sizeOffset = default, Vector2 positionOffset = default)
    {
        if (corners.Count < 4) return;
        Node.LocalPosition = positionOffset + (corners[0] + corners[2]) / 2;
        Node.SizeDelta = Vector2.Abs(corners[2] - corners[0]) + sizeOffset;
    }
}
