using Cardwise.Host;
using UI.Tessel;

namespace Cardwise.Look;

/// <summary>A pointer that picks words in the word grid.</summary>
public static class WordDragging
{
    private static readonly (int Row, int Col)[] Ways = [(0, 1), (0, -1), (1, 0), (-1, 0)];

    /// <summary>Finds the word in the grid and leaves the pointer down on its last letter.</summary>
    public static void DragOver(this HeadlessHost host, GridHandler grid, string word)
    {
        var cells = grid.GetGrid();
        var (start, step) = cells.SelectMany(row => row).SelectMany(cell => Ways.Select(way => (cell, way))).First(run => word.Index().All(letter =>
            cells.ElementAtOrDefault(run.cell.row + run.way.Row * letter.Index)?.ElementAtOrDefault(run.cell.col + run.way.Col * letter.Index)?.letter == letter.Item));
        host.DragOver(grid, start.row, start.col, start.row + step.Row * (word.Length - 1), start.col + step.Col * (word.Length - 1));
    }

    public static void DragOver(this HeadlessHost host, GridHandler grid, int row, int col, int toRow, int toCol)
    {
        host.Press(grid.gridContainer.ToWorldPoint(grid.GetCellPosition(row, col)));
        host.Engine.Pointer.MoveTo(grid.gridContainer.ToWorldPoint(grid.GetCellPosition(toRow, toCol)));
        host.Step();
    }
}
