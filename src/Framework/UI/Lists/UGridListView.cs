using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Equal cells in rows that follow each other downwards, or in columns that follow each other to the right.</summary>
public sealed class UGridListView : IUListView
{
    /// <summary>Cells in a row of a vertical grid; 0 takes as many as fit.</summary>
    public int MaxRow { get; set; }

    /// <summary>Cells in a column of a horizontal grid; 0 takes as many as fit.</summary>
    public int MaxCol { get; set; }

    /// <summary>Rows stand in the middle of the view.</summary>
    public bool center { get; set; }

    /// <summary>Cells side by side across the direction of scrolling.</summary>
    private int Across
    {
        get
        {
            var wanted = IsVertical ? MaxRow : MaxCol;
            return wanted > 0 ? wanted : Math.Max(1, IsVertical ? (int)(ViewSize.X / Cell.X) : (int)(ViewSize.Y / Cell.Y));
        }
    }

    private Vector2 Cell => ItemSize + spacing;

    private int Lines => (GetDataCount() + Across - 1) / Across;

    protected override void Init()
    {
        base.Init();
        if (ViewSize.X < ItemSize.X || ViewSize.Y < ItemSize.Y)
            HostLog.Error("ScrollRect size is too small to contain even one item");
    }

    protected override int GetMaxShowItemNum() => ((int)(Along(ViewSize) / Along(ItemSize)) + 2) * Across;

    protected override int GetStartIndex() => Math.Max(0, (int)(Offset / Along(Cell))) * Across;

    protected override Vector2 GetContentSize()
    {
        var length = Lines * Along(Cell) - (Lines > 0 ? Along(spacing) : 0);
        return IsVertical ? new(ViewSize.X, padding.Top + padding.Bottom + length) : new(padding.Left + padding.Right + length, ViewSize.Y);
    }

    protected override Vector2 GetItemAnchorPos(int index)
    {
        var (line, place) = (index / Across, index % Across);
        var first = ItemSize / 2 + new Vector2(padding.Left, padding.Top);
        if (!IsVertical) return first + new Vector2(line, place) * Cell;
        if (center) first.X += (ViewSize.X - Across * Cell.X + spacing.X) / 2;
        return first + new Vector2(place, line) * Cell;
    }
}
