/*
 * Lays children out in equal cells, filling rows from the upper left. Measure reports the room
 * wanted and Arrange places along one axis; both collect the children first, because the column
 * and row counts rest on that list. With Columns at 0 the row count follows from the node's width,
 * so the width has to be settled before the height.
 */
using System.Numerics;

namespace Cardwise.Host;

/// <summary>Children in cells of one size, row after row from the upper left.</summary>
public sealed class GridGroup : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 takes as many as fit into the width.</summary>
    public int Columns { get; set; }

    internal override AxisSize? Measure(int axis)
    {
        Collect();
        // The present width must not decide the wanted width, so a free grid asks for all children
        // in one row.
        var columns = axis == 0 && Columns == 0 ? Items.Count : ColumnCount;
        var count = axis == 0 ? Math.Min(columns, Items.Count) : RowCount;
        var (before, after) = PaddingOf(axis);
        var size = Needed(axis, count) + before + after;
        // Without a number of columns the grid can become as narrow as one cell.
        return new(axis == 0 && Columns == 0 ? Math.Min(size, CellSize.X + before + after) : size, size, 0);
    }

    internal override void Arrange(int axis)
    {
        Collect();
        var (before, after) = PaddingOf(axis);
        var needed = Needed(axis, axis == 0 ? Math.Min(ColumnCount, Items.Count) : RowCount);
        // Spare room is shared out by alignment: width 400, needed 320, no padding and a middle
        // alignment start at 40.
        var start = before + (Node.Size[axis] - before - after - needed) * AlignShare(axis);
        for (var i = 0; i < Items.Count; i++)
        {
            // With 3 columns, item 5 lands in column 2 of row 1, both counted from 0.
            var cell = axis == 0 ? i % ColumnCount : i / ColumnCount;
            Place(Items[i], axis, start + cell * (CellSize[axis] + Spacing[axis]), CellSize[axis]);
        }
    }

    private protected override void AddState(ref HashCode state)
    {
        state.Add(CellSize);
        state.Add(Spacing);
        state.Add(Columns);
    }

    private protected override AxisSize RoomFor(Node item, int axis) => AxisSize.Fixed(CellSize[axis]);

    private int ColumnCount
    {
        get
        {
            if (Columns > 0) return Columns;
            var step = CellSize.X + Spacing.X;
            // The last cell has no gap after it, so one spacing is added: width 320, cells of 100
            // and gaps of 10 give 330 / 110, 3 columns. The small extra absorbs rounding.
            return step <= 0 ? 1 : Math.Max(1, (int)((Node.Width - Padding.Left - Padding.Right + Spacing.X + 0.001f) / step));
        }
    }

    /// <summary>
    /// Rounds up, so 7 children in 3 columns take 3 rows.
    /// </summary>
    private int RowCount => (Items.Count + ColumnCount - 1) / ColumnCount;

    private float Needed(int axis, int count) => count * CellSize[axis] + Math.Max(0, count - 1) * Spacing[axis];
}
