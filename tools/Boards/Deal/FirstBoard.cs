namespace Cardwise.Boards;

/// <summary>
/// The board on which the game explains itself: one word over another. A third lies beside them where the first two earn
/// less than the level asks for.
/// </summary>
static class FirstBoard
{
    const int Gap = 140;
    const int TopY = 100;
    const int BottomY = 0;
    const int AsideY = -200;

    public static bool IsWished(Wish wish) => wish is { FirstLevel: 1, Words.Length: 2 };

    public static Board Design(Wish wish, WordPool pool, Random random)
    {
        var words = wish.Words.Select(w => pool.Make(w)).ToList();
        var earned = words.Sum(w => w.Value);
        var aside = earned < wish.Target;
        if (aside)
        {
            var known = pool.All.FindAll(w => w.Length == Course.MinCards && w.Value >= wish.Score - earned && !wish.Words.Contains(w.Text));
            words.Add(known[random.Next(known.Count)]);
        }

        var spots = Row(words[0], TopY, aside ? 3 : 2).Concat(Row(words[1], BottomY, 1)).Concat(aside ? Row(words[2], AsideY, 2) : []);
        var shape = new Shape("first words", "", Run.Level, spots);
        var rows = shape.Spots.Index().GroupBy(s => s.Item.Y).OrderByDescending(r => r.Key).Select(r => r.Select(s => s.Index).ToArray());
        var board = new Board(wish.Name, shape, null);
        foreach (var (word, row) in words.Zip(rows))
            board.Solution.Add(new Play(word, [.. row.Select(card => new Tap(card, false))]));
        board.Finish();
        return board;
    }

    static IEnumerable<Spot> Row(Word word, int y, int layer) =>
        Enumerable.Range(0, word.Length).Select(i => new Spot(layer, (2 * i - word.Length + 1) * Gap / 2, y));
}
