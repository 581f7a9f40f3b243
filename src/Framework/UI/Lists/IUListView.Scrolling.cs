using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public abstract partial class IUListView
{
    private bool wasDragged;

    /// <summary>A list that is let go stands still at once, or comes back when it was pulled beyond an end.</summary>
    public bool autoAdjustPosition { get; set; }

    /// <summary>One cell's share of the whole way.</summary>
    public float cellPrecent { get; set; }

    public Vector2 normalizedPosition => scroll.NormalisedPosition;

    /// <summary>Scrolls at once so that an item stands in the middle, as far as the list's ends allow.</summary>
    public void Jump2Index(int index)
    {
        if (!isInitialized) return;
        if (IsVertical) scroll.VerticalPosition = PositionOf(index);
        else scroll.HorizontalPosition = PositionOf(index);
        RefreshListView();
    }

    /// <summary>Scrolls smoothly to an item.</summary>
    public void MoveByIndex(int index)
    {
        if (isInitialized) MoveToTarget(PositionOf(Math.Clamp(index, 0, GetDataCount())));
    }

    /// <summary>Scrolls smoothly to a share of the whole way; a vertical list begins at 1.</summary>
    public Tween MoveToTarget(float fraction)
    {
        fraction = Math.Clamp(fraction, 0, 1);
        return IsVertical ? TweenHelper.DoScrollVertical(scroll, fraction, moveTime) : TweenHelper.DoScrollHorizontal(scroll, fraction, moveTime);
    }

    public Tween Move2Next() => MoveToTarget(Along(normalizedPosition) + cellPrecent);

    public Tween Move2Pre() => MoveToTarget(Along(normalizedPosition) - cellPrecent);

    /// <summary>The data that cells show now.</summary>
    public List<int> GetRenderedIndices() => [.. cells.Select(cell => cell.DataIndex).Where(index => index >= 0)];

    public HashSet<int> GetRenderedIndicesHash(int offset) => [.. GetRenderedIndices().Select(index => index + offset)];

    /// <summary>The cell that shows an item, or null while it is out of view.</summary>
    public Node? GetCellRootByIndex(int index) => GetItemHandler(index)?.Root;

    protected override void OnFrame()
    {
        if (!autoAdjustPosition || !isInitialized || wasDragged == scroll.IsDragged) return;
        wasDragged = scroll.IsDragged;
        if (wasDragged) return;
        scroll.Stop();
        MoveToTarget(Along(normalizedPosition));
    }

    private CellHandler? GetItemHandler(int index) => cells.Find(cell => cell.DataIndex == index);

    private float PositionOf(int index)
    {
        var hidden = Along(scroll.Content!.Size) - Along(ViewSize);
        if (hidden <= 0) return IsVertical ? 1 : 0;
        var share = Math.Clamp((Along(GetItemAnchorPos(index)) - Along(ViewSize) / 2) / hidden, 0, 1);
        return IsVertical ? 1 - share : share;
    }
}
