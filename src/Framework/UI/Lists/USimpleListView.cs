/*
 * Lays out equal cells along one axis and tells the base list which are in view. Start index,
 * content length and cell position all count in the same step, so a change to one must be matched
 * in the others.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>One row or one column of equal cells.</summary>
public sealed class USimpleListView : IUListView
{
    /// <summary>Where the cells stand across the list.</summary>
    public Alignment alignment { get; set; } = Alignment.Mid;

    /// <summary>Cells that the layout brings.</summary>
    public List<Node> lstItems { get; } = [];

    private float Step => Along(ItemSize + spacing);

    public void ForceRefreshListView() => ForceRefreshView();

    public override void HideNonUsableItems()
    {
        foreach (var item in lstItems.Skip(GetCurrentShowItemNum())) item.Active = false;
    }

    protected override void AdjustViewportSize(Vector2 size)
    {
        // Only a centred list shrinks its viewport to its content, so that a short list sits in
        // the middle of the view.
        if (viewPort == null || alignment != Alignment.Mid) return;
        viewPort.AnchorMin = viewPort.AnchorMax = viewPort.Pivot = new(0.5f);
        viewPort.Size = Vector2.Min(size, ViewSize);
        viewPort.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>
    /// The extra cell covers a partly scrolled start: a view of 500 with a step of 100 gives 6.
    /// </summary>
    protected override int GetMaxShowItemNum() => (int)MathF.Ceiling(Along(ViewSize) / Step) + 1;

    protected override int GetStartIndex() => Math.Max(0, (int)((Offset - (IsVertical ? padding.Top : padding.Left)) / Step));

    protected override Vector2 GetContentSize()
    {
        // The last cell has no gap after it: three cells of 100 spaced by 10 take 320.
        var length = GetDataCount() * Step - (GetDataCount() > 0 ? Along(spacing) : 0);
        return IsVertical ? new(ViewSize.X, padding.Top + padding.Bottom + length) : new(padding.Left + padding.Right + length, ViewSize.Y);
    }

    protected override Vector2 GetItemAnchorPos(int index)
    {
        var first = ItemSize / 2 + new Vector2(padding.Left, padding.Top);
        var free = ViewSize - ItemSize;
        var share = alignment switch { Alignment.Left or Alignment.Top => 0, Alignment.Right or Alignment.Bottom => 1, _ => 0.5f };
        return IsVertical ? first + new Vector2(free.X * share, index * Step) : first + new Vector2(index * Step, free.Y * share);
    }
}
