using System.Numerics;

namespace ZendaFramework;

/// <summary>One row or one column of cells that differ in length.</summary>
public sealed class USimpleDiffSizeListView : IUListView
{
    /// <summary>The length of each item along the list; without it all are as long as the template.</summary>
    public Func<int, float>? LengthOf { get; set; }

    protected override int GetStartIndex()
    {
        var end = 0f;
        for (var i = 0; i < DataCount; i++)
            if ((end += Step(i)) - Along(spacing) > Offset) return i;
        return 0;
    }

    protected override int GetMaxShowItemNum()
    {
        var start = GetStartIndex();
        var (count, length) = (0, 0f);
        while (start + count < DataCount && length < Along(ViewSize)) length += Step(start + count++);
        return count + 1;
    }

    protected override Vector2 GetContentSize()
    {
        var length = Enumerable.Range(0, DataCount).Sum(Step);
        return IsVertical ? new(ViewSize.X, length) : new(length, ViewSize.Y);
    }

    protected override Vector2 GetItemPos(int index)
    {
        var middle = Enumerable.Range(0, index).Sum(Step) + Length(index) / 2;
        return IsVertical ? new(ViewSize.X / 2, middle) : new(middle, ViewSize.Y / 2);
    }

    private float Length(int index) => LengthOf?.Invoke(index) ?? Along(ItemSize);

    private float Step(int index) => Length(index) + Along(spacing);
}
