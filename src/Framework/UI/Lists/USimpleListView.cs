using System.Numerics;

namespace ZendaFramework;

/// <summary>One row or one column of equal cells.</summary>
public sealed class USimpleListView : IUListView
{
    /// <summary>Where the cells stand across the list.</summary>
    public Alignment alignment { get; set; } = Alignment.Mid;

    private float Step => Along(ItemSize + spacing);

    protected override int GetMaxShowItemNum() => (int)MathF.Ceiling(Along(ViewSize) / Step) + 1;

    protected override int GetStartIndex() => Math.Max(0, (int)((Offset - (IsVertical ? padding.Top : padding.Left)) / Step));

    protected override Vector2 GetContentSize()
    {
        var length = DataCount * Step - (DataCount > 0 ? Along(spacing) : 0);
        return IsVertical ? new(ViewSize.X, padding.Top + padding.Bottom + length) : new(padding.Left + padding.Right + length, ViewSize.Y);
    }

    protected override Vector2 GetItemPos(int index)
    {
        var first = ItemSize / 2 + new Vector2(padding.Left, padding.Top);
        var free = ViewSize - ItemSize;
        var share = alignment switch { Alignment.Left or Alignment.Top => 0, Alignment.Right or Alignment.Bottom => 1, _ => 0.5f };
        return IsVertical ? first + new Vector2(free.X * share, index * Step) : first + new Vector2(index * Step, free.Y * share);
    }
}
