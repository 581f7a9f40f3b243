using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public static class UIRectHelper
{
    /// <summary>The middle of the node's left edge, for a node whose pivot is its centre.</summary>
    public static Vector2 GetLeftEdge(Node rect) => rect.Position - new Vector2(rect.SizeDelta.X / 2, 0);

    /// <summary>The middle of the node's right edge, for a node whose pivot is its centre.</summary>
    public static Vector2 GetRightEdge(Node rect) => rect.Position + new Vector2(rect.SizeDelta.X / 2, 0);
}
