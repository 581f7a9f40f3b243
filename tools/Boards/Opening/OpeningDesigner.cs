namespace Cardwise.Boards;

/// <summary>
/// Designs a board of the first levels, where neither pile nor booster helps out of a dead end: words that a child finds, each in a row
/// that lies on the next. It grows from the lowest row, so that what a row leaves is known to be good when the row comes on top.
/// </summary>
/// <param name="met">Words that should not come again.</param>
internal sealed class OpeningDesigner(Wish wish, WordPool pool, PlayerFates[] players, IReadOnlySet<string> met, Random random)
{
    private const int LastLevel = 4;
    private const int MostRows = 5;

    /// <summary>So many heaps of rows get another one on top, each with so many words.</summary>
    private const int Best = 60;

    private const int Gap = 140;
    private const int RowStep = 100;
    private const int Middle = 50;

    /// <summary>A board grows with its level, even where fewer words would earn the stars.</summary>
    private readonly int leastCards = 7 + wish.FirstLevel;

    private readonly Word[] led = Array.ConvertAll(LedWords(wish), word => pool.Make(word));

    public static bool IsWished(Wish wish) => wish.FirstLevel <= LastLevel;

    /// <summary>Those that a lesson leads the player through. Each lies in a layer of its own, from the top.</summary>
    public static string[] LedWords(Wish wish) => wish.FirstLevel == 1 ? wish.Words : Lesson.LettersOnTop(wish) == null ? [] : wish.Words[..1];

    /// <returns>The board that fewest players get lost on, and of those the smallest, so that other levels have words left.</returns>
    public Board Design()
    {
        // "QU" on one card is for later. Of words with the same letters one is enough.
        var words = pool.FirstWords.Where(word => word.Length == word.Text.Length && !met.Contains(word.Text))
            .DistinctBy(word => string.Concat(word.Text.Order())).OrderBy(word => Lost(Lay(word))).Take(Best).ToList();
        List<Word[]> heaps = [[]];
        var boards = new List<Board>();
        for (var rows = led.Length; rows < MostRows; rows++)
        {
            heaps = [.. heaps.SelectMany(heap => words.Except(heap), (heap, word) => (Word[])[word, .. heap])
                .OrderBy(heap => Lost(Lay(heap))).ThenBy(_ => random.Next()).Take(Best)];
            boards.AddRange(heaps.Select(heap => Lay([.. led, .. heap])).Where(board => board.Score >= wish.Target && board.Cards.Length >= leastCards));
        }

        return boards.MinBy(board => (Lost(board, led.Length), board.Solution.Count, board.Score))!;
    }

    private double Lost(Board board, int led = 0) => players.Sum(player => player.Lost(board.ToDeal(), led));

    /// <summary>The first word can be read at once. The letters of the others lie in any order.</summary>
    private Board Lay(params Word[] words)
    {
        var rows = words.Select((word, row) => Enumerable.Range(0, word.Length).Select(card => new Spot(
            words.Length - row, (2 * card - word.Length + 1) * Gap / 2, Middle + (words.Length - 1 - 2 * row) * RowStep / 2)).ToArray()).ToArray();
        var board = new Board(wish.Name, new Shape("first words", "", Run.Level, rows.SelectMany(row => row)), null);
        foreach (var (word, row) in words.Zip(rows))
        {
            if (row != rows[0])
                random.Shuffle(row);
            board.Solution.Add(new Play(word, Array.ConvertAll(row, spot => new Tap(Array.IndexOf(board.Shape.Spots, spot), false))));
        }

        board.Finish();
        return board;
    }
}
