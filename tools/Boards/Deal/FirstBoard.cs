/*
 * Builds a board straight from the level's two words, without searching for a course. `Design`
 * relies on the two words that `IsWished` checks for, lays each out as a row, and pairs words with
 * rows by height to form the solution.
 */
namespace Cardwise.Boards;

/// <summary>
/// The board on which the game explains itself: one word over another. A third lies beside them where the first two earn
/// less than the level asks for.
/// </summary>
internal static class FirstBoard
{
    private const int Gap = 140;
    private const int TopY = 100;
    private const int BottomY = 0;
    private const int AsideY = -200;

    public static bool IsWished(Wish wish) => wish is { FirstLevel: 1, Words.Length: 2 };

    public static Board Design(Wish wish, WordPool pool, Random random)
    {
        var words = wish.Words.Select(w => pool.Make(w)).ToList();
        var earned = words.Sum(w => w.Value);
        var spots = Row(words[1], BottomY, 1);
        if (earned < wish.Target)
        {
            var known = pool.All.FindAll(w => w.Length == Course.MinCards && w.Value >= wish.Score - earned);
            known.RemoveAll(w => wish.Words.Contains(w.Text));
            words.Add(known[random.Next(known.Count)]);
            spots = spots.Concat(Row(words[2], AsideY, 2));
        }

        var shape = new Shape("first words", "", Run.Level, spots.Concat(Row(words[0], TopY, words.Count)));
        // Zip pairs by position alone, so the rows must come in the order of the words: Y 100, 0,
        // then -200.
        var rows = shape.Spots.Index().GroupBy(s => s.Item.Y, s => s.Index).OrderByDescending(row => row.Key);
        // Without a course, `LetterSpread.Improve` cannot run on this board: it reads
        // `Course.Seen`.
        var board = new Board(wish.Name, shape, null);
        foreach (var (word, row) in words.Zip(rows))
            board.Solution.Add(new Play(word, [.. row.Select(card => new Tap(card, false))]));
        board.Finish();
        return board;
    }

    /// <summary>
    /// Centres the row on X = 0: three letters lie at -140, 0, 140, four at -210, -70, 70, 210.
    /// </summary>
    private static IEnumerable<Spot> Row(Word word, int y, int layer) =>
        Enumerable.Range(0, word.Length).Select(i => new Spot(layer, (2 * i - word.Length + 1) * Gap / 2, y));
}
