using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>One cell of a list, used again and again for other data.</summary>
internal sealed class CellHandler(Node root)
{
    public const int Free = -1;

    public Node Root { get; } = root;

    public int DataIndex { get; set; } = Free;

    /// <summary>Puts the cell's middle at a place measured from the content's upper left corner, y downwards.</summary>
    public void UpdatePosition(Vector2 position)
    {
        Root.AnchorMin = Root.AnchorMax = new(0, 1);
        Root.Pivot = new(0.5f);
        Root.Scale = Vector2.One;
        Root.AnchoredPosition = new(position.X, -position.Y);
    }

    public void UpdateActivityState() => Root.Active = DataIndex >= 0;
}
