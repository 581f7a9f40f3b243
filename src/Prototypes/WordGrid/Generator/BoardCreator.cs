using System.Diagnostics;
using Model.Tessel;

namespace TesselUtility;

/// <summary>
/// Makes a word grid by pushing one word after the other in between the letters that are there. So the last word can be read at
/// once, and each earlier one when those after it have gone.
/// </summary>
public static partial class BoardCreator
{
    private const int MostAttempts = 1000;

    private static readonly Random r = new(99);

    /// <summary>
    /// Null when the words fit no grid. The search can take very long: call it off the frame's thread. The same seed need not give
    /// the same grid.
    /// </summary>
    /// <param name="shuffle">Makes no difference.</param>
    /// <param name="seed">0 goes on with the generator that all such calls share.</param>
    public static BoardData? Create(bool shuffle, List<string> words, int preferredRows, int preferredCols, int seed)
    {
        var start = Stopwatch.GetTimestamp();
        var rand = seed == 0 ? r : new Random(seed);
        for (var attempt = 0; attempt < MostAttempts; attempt++)
        {
            var (rows, cols) = (preferredRows + attempt, preferredCols + attempt);
            if (attempt > 0)
                Log.ErrorLog_Game($"[BoardCreator] Could not create valid board with rows:{rows - 1} cols:{cols - 1}... Trying again with rows:{rows} cols{cols}");
            // Spares making up to a million cells only to see that.
            if (words.Count > 0 && words[0].Length > Math.Max(rows, cols)) continue;

            var board = CreateBoard(cols, rows);
            board.rand = rand;
            lock (rand)
                if (!PlaceWords(board, words, 0)) continue;
            Log.Log_Game(FormattableString.Invariant($"board create finish:{Stopwatch.GetElapsedTime(start).TotalSeconds},rows={rows},cols={cols}"));
            return CreateBoardData(board);
        }
        Log.ErrorLog_Game($"[BoardCreator] Failed creating a board with the given input row={preferredRows} col={preferredCols}");
        return null;
    }

    public static Board CreateBoard(int xCells, int yCells)
    {
        var board = new Board { xCells = xCells };
        for (var x = 0; x < xCells; x++)
        {
            board.grid.Add([]);
            board.placedVerticals.Add(false);
        }
        GrowTo(board, yCells);
        return board;
    }

    /// <summary>Places the words from one on, going back on a choice that leaves no room for the rest.</summary>
    public static bool PlaceWords(Board board, List<string> words, int nextWordIndex)
    {
        if (nextWordIndex >= words.Count) return true;
        var word = words[nextWordIndex];
        var placements = GetPossibleStartingPlacements(board, word.Length, nextWordIndex == 0, out var horizontal);
        for (var i = 0; i < placements.Count; i++)
        {
            // The toss is not the board's, and not the game's either, whose generator belongs to the frame's thread.
            var chosen = horizontal == 0 ? board.rand.Next(i, placements.Count)
                : Random.Shared.Next(100) % 2 == 0 ? board.rand.Next(placements.Count - horizontal--, placements.Count)
                : board.rand.Next(0, horizontal);
            (placements[i], placements[chosen]) = (placements[chosen], placements[i]);
            board.undos.Add([]);
            PlaceWordAt(board, word, placements[i]);
            if (PlaceWords(board, words, nextWordIndex + 1)) return true;
            UndoChanges(board);
        }
        return false;
    }

    /// <summary>The upright placements, then the horizontal ones.</summary>
    public static List<Placement> GetPossibleStartingPlacements(Board board, int len, bool firstWord, out int numHorizontal)
    {
        const int never = -1;
        List<Placement> upright = [], horizontal = [];
        var free = new int[board.grid.Count];
        bool HasLetter(int x, int y) => x >= 0 && x < board.xCells && board.grid[x][y].HasLetter;

        for (var y = board.yCells - 1; y >= 0; y--)
        {
            var empty = board.grid.Count(column => !column[y].HasLetter);
            // From a cell to the right: how far there is room on firm ground, and how far it is to a letter.
            var (run, need, emptyOnRight) = (0, y == 0 ? never : 1, 0);
            for (var x = board.xCells - 1; x >= 0; x--)
            {
                var cell = board.grid[x][y];
                if (!cell.HasLetter)
                {
                    free[x]++;
                    emptyOnRight++;
                }
                else if (y == 0 && len <= board.yCells)
                {
                    if (emptyOnRight > 0 && HasLetter(x - 1, 0)) upright.Add(new(cell, Placement.Type.ShiftRight));
                    if (empty > emptyOnRight && HasLetter(x + 1, 0)) upright.Add(new(cell, Placement.Type.ShiftLeft));
                }
                run = free[x] > 0 && (y == 0 || HasLetter(x, y - 1)) ? run + 1 : 0;
                need = cell.HasLetter || firstWord ? 1 : need == never ? never : need + 1;
                if (need != never && need <= len && len <= run) horizontal.Add(new(cell, Placement.Type.Horizontal));
                if (!board.placedVerticals[x] && free[x] >= len && (cell.HasLetter || y == 0 && firstWord)) upright.Add(new(cell, Placement.Type.Vertical));
            }
        }
        numHorizontal = horizontal.Count;
        upright.Reverse();
        return [.. upright, .. horizontal];
    }

    public static BoardData CreateBoardData(Board board)
    {
        var boardData = new BoardData { rows = board.yCells, cols = board.xCells };
        for (var y = 0; y < board.yCells; y++) boardData.board.Add(board.grid.ConvertAll(column => column[y].letter));
        TrimBoardData(boardData);
        return boardData;
    }

    /// <summary>Takes away the empty columns, and the empty rows on top.</summary>
    public static void TrimBoardData(BoardData boardData)
    {
        var rows = boardData.board;
        for (var col = boardData.cols - 1; col >= 0; col--)
        {
            if (rows.Count > 0 && rows[0][col] != BoardData.Empty) continue;
            foreach (var row in rows) row.RemoveAt(col);
            boardData.cols--;
        }
        while (boardData.rows > 0 && rows[^1].TrueForAll(letter => letter == BoardData.Empty)) rows.RemoveAt(--boardData.rows);
    }
}
