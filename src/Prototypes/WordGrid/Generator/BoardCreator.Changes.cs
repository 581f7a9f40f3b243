/*
 * Writes one word into the board, first making room by moving columns sideways or letters up, and
 * can take it back. The caller adds an empty map to board.undos before PlaceWordAt; letter and
 * flag changes go through ChangeCellLetter and ChangePlacedVertical, which save the old value
 * there, and UndoChanges restores and drops that map. Words therefore have to be undone newest
 * first.
 */
using Model.Tessel;

namespace TesselUtility;

/// <remarks>Every change is noted in the board's newest undo map. Only the board's growth stays.</remarks>
public static partial class BoardCreator
{
    /// <summary>Writes the word forwards or backwards, as chance has it.</summary>
    public static void PlaceWordAt(Board board, string wordToPlace, Placement placement)
    {
        var (x, y, length) = (placement.cell.x, placement.cell.y, wordToPlace.Length);
        switch (placement.type)
        {
            case Placement.Type.ShiftRight: ShiftColumnsRight(board, x); break;
            case Placement.Type.ShiftLeft: ShiftColumnsLeft(board, x); break;
            case Placement.Type.Vertical: PushLettersUp(board, x, y, length); break;
        }
        var isHorizontal = placement.type == Placement.Type.Horizontal;
        var isBackwards = board.rand.Next(0, 2) == 0;
        for (var i = 0; i < length; i++)
        {
            var cell = isHorizontal ? GetCell(board, x + i, y) : GetCell(board, x, y + i);
            if (isHorizontal) PushLettersUp(board, x + i, y, 1);
            ChangeCellLetter(board, cell, wordToPlace[isBackwards ? length - 1 - i : i]);
        }
        if (!isHorizontal) ChangePlacedVertical(board, x, true);
    }

    /// <summary>Lifts the letters from a cell upwards. The cells they leave keep them until the caller writes there.</summary>
    public static void PushLettersUp(Board board, int x, int y, int numSpaces)
    {
        var cell = GetCell(board, x, y);
        if (!cell.HasLetter) return;
        // Moves the higher letters first, so that none is overwritten. With A and B at heights 0
        // and 1 and numSpaces 3, B goes to 4, then A to 3.
        PushLettersUp(board, x, y + 1, numSpaces);
        ChangeCellLetter(board, GetCell(board, x, y + numSpaces), cell.letter);
    }

    public static void ShiftColumnsRight(Board board, int colX)
    {
        // Goes from right to left so that a column is read before it is overwritten. With 5
        // columns and colX 2, column 3 goes to 4, then 2 to 3, and 2 is emptied. The last column
        // is written over, so it has to be empty beforehand.
        for (var col = board.xCells - 2; col >= colX; col--) CopyColumn(board, col, col + 1, empties: col == colX);
    }

    public static void ShiftColumnsLeft(Board board, int colX)
    {
        // Left to right for the same reason; here column 0 is the one written over.
        for (var col = 1; col <= colX; col++) CopyColumn(board, col, col - 1, empties: col == colX);
    }

    /// <summary>The board grows to reach a cell above its top.</summary>
    public static Cell GetCell(Board board, int x, int y)
    {
        GrowTo(board, y + 1);
        return board.grid[x][y];
    }

    public static void ChangeCellLetter(Board board, Cell cell, char toLetter)
    {
        SetUndoForCell(board, cell);
        cell.letter = toLetter;
    }

    public static void ChangePlacedVertical(Board board, int index, bool toValue)
    {
        SetUndoForPV(board, index);
        board.placedVerticals[index] = toValue;
    }

    /// <summary>
    /// TryAdd keeps the first letter noted, so a cell that a shift empties and the word then fills
    /// goes back to what it held before both.
    /// </summary>
    public static void SetUndoForCell(Board board, Cell cell) => board.undos[^1].TryAdd($"{cell.x}_{cell.y}", new CellUndo(cell, cell.letter));

    public static void SetUndoForPV(Board board, int index) => board.undos[^1].TryAdd($"{index}", new PVUndo(index, board.placedVerticals[index]));

    /// <summary>Takes the newest word back.</summary>
    public static void UndoChanges(Board board)
    {
        foreach (var undo in board.undos[^1].Values) undo.Restore(board);
        board.undos.RemoveAt(board.undos.Count - 1);
    }

    private static void CopyColumn(Board board, int from, int to, bool empties)
    {
        foreach (var cell in board.grid[from])
        {
            ChangeCellLetter(board, board.grid[to][cell.y], cell.letter);
            if (empties) ChangeCellLetter(board, cell, BoardData.Empty);
        }
        ChangePlacedVertical(board, to, board.placedVerticals[from]);
    }

    private static void GrowTo(Board board, int rows)
    {
        // The columns get their new cell before yCells rises, which keeps the grid rectangular and
        // a cell's y equal to its index.
        for (; board.yCells < rows; board.yCells++)
            for (var x = 0; x < board.xCells; x++) board.grid[x].Add(new() { x = x, y = board.yCells });
    }
}
