using Model.Tessel;

namespace UI.Tessel;

/// <remarks>The owner brings the same letters in another order with <see cref="ShuffleGrid"/>, then has the tiles fly there.</remarks>
public sealed partial class GridHandler
{
    /// <summary>Takes the board. Where its size differs, the cells are dealt out anew by their letters; no tile moves yet.</summary>
    public void ShuffleGrid(BoardData boardData)
    {
        this.boardData = boardData;
        if ((boardData.rows, boardData.cols) == (gridRow, gridCol)) return;
        var oldCells = Cells.ToList();
        Log.i("grid item scale:" + activeTileScale);
        BuildCells((row, col, letter) =>
        {
            var cell = oldCells.Find(old => old.letter == letter) ?? new(row, col, BoardData.Empty);
            oldCells.Remove(cell);
            (cell.row, cell.col) = (row, col);
            return cell;
        });
        Log.i($"shuffle grid:col {gridCol},row {gridRow}");
    }

    public void PlayShuffleAnim(bool force)
    {
        if (!ready && !force) return;
        StopAllGridCellAnim();
        // The moves that were just stopped will never report their end.
        AbandonFall();
        ResetClickState();
        StopTipAnim();
        ShuffleBoard();
    }

    /// <summary>Sends every tile to a place of the board that has its letter; equal letters keep their order.</summary>
    public void ShuffleBoard()
    {
        var tiles = Cells.Where(cell => !cell.isBlank).GroupBy(cell => cell.letter)
            .ToDictionary(cells => cells.Key, cells => new Queue<GridLetterTile>(TilesOf(cells).Where(tile => tile.IsAlive)));
        foreach (var cell in Cells) cell.SetBlank();
        for (var row = 0; row < boardData.rows; row++)
            for (var col = 0; col < boardData.cols; col++)
                if (tiles.GetValueOrDefault(boardData.board[row][col]) is { Count: > 0 } waiting) SendTile(waiting, row, col);
    }

    public void OnShuffleMovingFinish()
    {
        UpdateCellHierarchy();
        ResetTileScale();
    }

    private void SendTile(Queue<GridLetterTile> waiting, int row, int col)
    {
        if (grid.ElementAtOrDefault(row)?.ElementAtOrDefault(col) is not { } cell)
        {
            Report(
                $"shuffle anim error:grid row={gridRow},col={gridCol},r={row},c={col},grid:{grid.Count}-{grid.FirstOrDefault()?.Count}",
                new InvalidOperationException("The board is larger than the grid."));
            return;
        }
        var tile = waiting.Dequeue();
        (cell.letterTile, cell.letter) = (tile, boardData.board[row][col]);
        tile.Setup(cell.letter, new(activeTileScale));
        m_NumTilesMoving++;
        tile.Move(GetCellPosition(row, col), _ =>
        {
            m_NumTilesMoving--;
            if (ready) OnShuffleMovingFinish();
        });
    }
}
