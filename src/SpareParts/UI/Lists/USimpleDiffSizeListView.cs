/*
 * Works out which cells are in view, where they lie and how long the content is, by adding up cell
 * lengths along the scroll direction. Each cell takes a step, its length plus the spacing, and
 * these sums start anew from the data on each call.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>One row or one column of cells that differ in length: the template's <see cref="IUListItemView"/> tells each one's.</summary>
public sealed class USimpleDiffSizeListView : IUListView
{
    /// <summary>Cells that the layout brings.</summary>
    public List<Node> lstItems { get; } = [];

    public override void HideNonUsableItems()
    {
        foreach (var item in lstItems.Skip(GetDataCount())) item.Active = false;
    }

    protected override int GetStartIndex()
    {
        var end = 0f;
        // Finds the first cell whose end, without its spacing, lies beyond the offset. Lengths 100
        // and 50 with spacing 10 end at 100 and 160, so offset 105 gives index 1.
        for (var i = 0; i < GetDataCount(); i++)
            if ((end += Step(i)) - Along(spacing) > Offset) return i;
        return 0;
    }

    protected override int GetMaxShowItemNum()
    {
        var start = GetStartIndex();
        var (count, length) = (0, 0f);
        while (start + count < GetDataCount() && length < Along(ViewSize)) length += Step(start + count++);
        // One more, because the first cell may be partly scrolled out; near the end this can
        // exceed the cells left.
        return count + 1;
    }

    protected override Vector2 GetContentSize()
    {
        var length = Enumerable.Range(0, GetDataCount()).Sum(Step);
        return IsVertical ? new(ViewSize.X, length) : new(length, ViewSize.Y);
    }

    protected override Vector2 GetItemAnchorPos(int index)
    {
        var middle = Enumerable.Range(0, index).Sum(Step) + Length(index) / 2;
        return IsVertical ? new(ViewSize.X / 2, middle) : new(middle, ViewSize.Y / 2);
    }

    private float Length(int index) => Along(itemView?.GetItemSize(index) ?? ItemSize);

    private float Step(int index) => Length(index) + Along(spacing);
}
