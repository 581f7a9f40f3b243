/*
 * NotifyWordFound empties the found cells and starts RepositionTiles, which works in two layers:
 * MoveLetter changes boardData at once, and MoveTile later moves tiles and grid cells. Drops are
 * worked out before a pause and played after it; then the columns close up, first in the data and,
 * once the drops have landed, with the tiles. After each wait that precedes a move, arrangement is
 * compared with its value at the start, so an abandoned fall touches nothing more.
 */
using Model.Tessel;

namespace UI.Tessel;

/// <remarks>A found word shrinks away, the tiles above it drop, and the columns close up. The board's data is always ahead of the tiles.</remarks>
public sealed partial class GridHandler
{
    private const float PauseBeforeDrop = 0.4f;

    /// <summary>
    /// Carries the planned drops across the pause, when the data has moved but the grid cells have
    /// not.
    /// </summary>
    private readonly List<(GridCell From, GridCell To)> m_DropCells = [];
    /// <summary>
    /// Raised for each tile that is to move and lowered by the callback when its move ends.
    /// </summary>
    private int m_NumTilesMoving, m_ShiftMoving;
    private bool m_WaitingEffect;

    /// <summary>Counts the boards shown, so that a fall which waits does not go on in the next one.</summary>
    private int arrangement;

    /// <summary>Ends when the last tiles have set out; <see cref="ready"/> tells when they have arrived.</summary>
    public async Task NotifyWordFound(List<int[]> gridCellPositions)
    {
        // Blank cells are left out, so a word whose cells are already empty changes nothing.
        var found = GetGridCellsAtPositions(gridCellPositions).FindAll(cell => !cell.isBlank);
        if (found.Count == 0) return;
        foreach (var cell in found)
        {
            cell.letterTile?.Remove(node => RecycleTile(node.Get<GridLetterTile>()!));
            cell.SetBlank();
            boardData.board[cell.row][cell.col] = BoardData.Empty;
        }
        // The fall is worked out from the box around the found cells: a word in row 2 over columns
        // 1 to 3 gives columns 1 to 3 and rows 2 to 2.
        await RepositionTiles(found.Min(cell => cell.col), found.Max(cell => cell.col), found.Min(cell => cell.row), found.Max(cell => cell.row));
    }

    /// <summary>
    /// Leaves arrangement alone, so a waiting fall still goes on; AbandonFall is what ends it.
    /// </summary>
    public void ResetState() => (m_WaitingEffect, m_NumTilesMoving, m_ShiftMoving) = (false, 0, 0);

    private void AbandonFall()
    {
        arrangement++;
        ResetState();
    }

    private async Task RepositionTiles(int startCol, int endCol, int startRow, int endRow)
    {
        var begunIn = arrangement;
        m_DropCells.Clear();
        // The drop is the height of the box. A vertical word in rows 1 to 3 takes the stack from
        // row 4 on and lowers it by 3, so row 4 lands in row 1.
        for (var col = startCol; col <= endCol; col++) CalcDropTiles(col, endRow + 1, endRow - startRow + 1);
        m_WaitingEffect = true;
        await Wait.Seconds(PauseBeforeDrop, Node);
        if (begunIn != arrangement) return;

        m_WaitingEffect = false;
        foreach (var (from, to) in m_DropCells)
        {
            Log.i($"drop from={from.row},{from.col},to={to.row},{to.col}");
            MoveTile(from, to, _ => m_NumTilesMoving--);
        }
        m_DropCells.Clear();
        // Only a word that reached the bottom row can empty a column. The check must follow the
        // loop above, because it reads grid cells that MoveTile has just updated.
        if (startRow == 0 && IsShiftNeeded(out var first, out var last))
        {
            ShiftTiles(first, last, setBoardData: true);
            await WaitForDropThenShiftTiles(first, last, begunIn);
        }
        await Wait.NextFrame(Node);
    }

    private void CalcDropTiles(int col, int startRow, int dropAmount)
    {
        // Runs from the bottom up, so each target has been vacated before a letter is written to
        // it: with a drop of 1, row 3 goes to 2 before row 4 goes to 3.
        foreach (var from in StackAt(col, startRow))
        {
            var to = grid[from.row - dropAmount][col];
            // Counted before the pause, not when the tile sets out.
            m_NumTilesMoving++;
            m_DropCells.Add((from, to));
            MoveLetter(from, to);
            Log.i($"add drop data from={from.row},{from.col},to={to.row},{to.col}");
        }
    }

    /// <summary>Whether an empty column stands between two others.</summary>
    private bool IsShiftNeeded(out int firstNonBlankCol, out int lastNonBlankCol)
    {
        var bottom = grid[0];
        (firstNonBlankCol, lastNonBlankCol) = (bottom.FindIndex(cell => !cell.isBlank), bottom.FindLastIndex(cell => !cell.isBlank));
        // Without any letters the first index is -1 and the range is not taken. The range leaves
        // out the last column, which is known to be filled.
        return firstNonBlankCol >= 0 && bottom[firstNonBlankCol..lastNonBlankCol].Exists(cell => cell.isBlank);
    }

    private async Task WaitForDropThenShiftTiles(int firstNonBlankCol, int lastNonBlankCol, int begunIn)
    {
        while (!ready && begunIn == arrangement) await Wait.EndOfFrame(Node);
        if (begunIn == arrangement) ShiftTiles(firstNonBlankCol, lastNonBlankCol, setBoardData: false);
    }

    /// <summary>Closes the gaps towards the side that has more free columns, in the board's data or else with the tiles.</summary>
    private void ShiftTiles(int firstNonBlankCol, int lastNonBlankCol, bool setBoardData)
    {
        // With 6 columns filled from 0 to 3 and a gap at 1, 1 < 3 holds and the move is to the
        // right: columns 3 and 2 stay, and column 0 moves to 1. On a tie the move is to the left.
        var movesRight = firstNonBlankCol + 1 < boardData.cols - lastNonBlankCol;
        var (startCol, endCol) = movesRight ? (lastNonBlankCol, firstNonBlankCol) : (firstNonBlankCol, lastNonBlankCol);
        try
        {
            var gaps = 0;
            // Starts at the side the columns move towards, so a target is free when its column
            // arrives. The data pass leaves the grid cells as they are, so the tile pass finds the
            // same gaps.
            foreach (var col in Steps(startCol, endCol))
            {
                if (grid[0][col].isBlank) gaps++;
                else if (gaps > 0) ShiftColumn(col, movesRight ? gaps : -gaps, setBoardData);
            }
        }
        catch (ArgumentOutOfRangeException exception)
        {
            // An index outside the grid is reported, not thrown on; columns shifted before it stay
            // shifted.
            Report($"grid shift err:startCol={startCol},endCol={endCol},grid={grid.Count},{grid.FirstOrDefault()?.Count}", exception);
        }
    }

    private void ShiftColumn(int col, int shiftAmount, bool setBoardData)
    {
        foreach (var from in StackAt(col, 0))
        {
            var to = grid[from.row][col + shiftAmount];
            if (setBoardData)
            {
                MoveLetter(from, to);
                continue;
            }
            m_ShiftMoving++;
            Log.i($"shift tile=from {from.col},{from.row},to {to.col},{to.row}");
            MoveTile(from, to, _ => Log.i("shift tile move finish:" + --m_ShiftMoving));
        }
    }

    /// <summary>The cells of a column from a row up to the first empty one.</summary>
    private IEnumerable<GridCell> StackAt(int col, int startRow) => grid.Skip(startRow).Select(row => row[col]).TakeWhile(cell => !cell.isBlank);

    private void MoveLetter(GridCell from, GridCell to)
    {
        var board = boardData.board;
        (board[to.row][to.col], board[from.row][from.col]) = (board[from.row][from.col], BoardData.Empty);
    }

    /// <summary>
    /// The target cell takes over tile and letter at once, while the tile is still on its way, so
    /// isBlank already describes the board after the move. boardData is left to MoveLetter.
    /// </summary>
    private void MoveTile(GridCell fromCell, GridCell toCell, Action<Node> animFinished)
    {
        (toCell.letterTile, toCell.letter) = (fromCell.letterTile, fromCell.letter);
        toCell.letterTile?.Move(GetCellPosition(toCell.row, toCell.col), animFinished);
        fromCell.SetBlank();
    }
}
