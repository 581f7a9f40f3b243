namespace Cardwise.Boards;

/// <summary>
/// Designs a board of the first levels, where neither pile nor booster helps out of a dead end: words that a child finds, each in a row
/// that lies on the next. It grows from the lowest row, so that what a row leaves is known to be good when the row comes on top.
/// </summary>
/// <param name="met">Words that should not come again.</param>
internal sealed class OpeningDesigner(Wish wish, WordPool pool, Prospects[] players, IReadOnlySet<string> met, Random random)
{
    private const int LastLevel = 4;
    private const int MostRows = 5;

    /// <summary>So many heaps of rows get another one on top, each with so many words.</summary>
    private const int Best = 40;

    /// <summary>In so many orders the letters of a row are tried below another one.</summary>
    private const int Orders = 12;

    private const int Gap = 140;
    private const int RowStep = 100;
    private const int Middle = 50;

    /// <summary>A board grows with its level, even where fewer words would earn the stars.</summary>
    private readonly int leastCards = 7 + wish.FirstLevel;

    public static bool IsWished(Wish wish) => wish.FirstLevel <= LastLevel;

    /// <summary>Those that a lesson leads the player through. Each lies in a layer of its own, from the top.</summary>
    public static string[] LedWords(Wish wish) => wish.FirstLevel == 1 ? wish.Words : Lesson.LettersOnTop(wish) == null ? [] : wish.Words[..1];

    /// <returns>The best boards of each size.</returns>
    public List<OpeningDesign> Design()
    {
        var led = Array.ConvertAll(LedWords(wish), word => new Row(pool.Make(word)));
        // "QU" on one card is for later. Of words with the same letters one is enough.
        var words = pool.FirstWords.Where(word => word.Length == word.Text.Length && !met.Contains(word.Text))
            .DistinctBy(word => string.Concat(word.Text.Order())).Select(word => new Row(word)).OrderBy(row => Lost([row])).Take(Best).ToList();
        List<(Row[] Rows, double Lost)> heaps = [([], 0)];
        var designs = new List<OpeningDesign>();
        for (var rows = led.Length; rows < MostRows; rows++)
        {
            heaps = [.. heaps.SelectMany(heap => words.Where(row => !heap.Rows.Any(other => other.Word == row.Word)), (heap, row) => Cover(heap.Rows, row))
                .OrderBy(heap => heap.Lost).ThenBy(_ => random.Next())
                .DistinctBy(heap => string.Join(' ', heap.Rows.Select(row => row.Word.Text).Order())).Take(Best)];
            designs.AddRange(heaps.Select(heap => new OpeningDesign(Lay([.. led, .. heap.Rows]), heap.Lost))
                .Where(design => design.Board.Score >= wish.Target && design.Board.Cards.Length >= leastCards));
        }

        return designs;
    }

    private double Lost(Row[] rows) => players.Sum(player => player.Lost(Lay(rows).ToDeal()));

    /// <summary>A row on top can be read at once. One that was there before gets the best of some other orders.</summary>
    private (Row[] Rows, double Lost) Cover(Row[] heap, Row top)
    {
        (Row[] Rows, double Lost) best = ([], double.MaxValue);
        for (var order = 0; order < Orders && best.Lost > 0; order++)
        {
            Row[] rows = [top, .. heap.Take(1).Select(row => row.Shuffle(random)), .. heap.Skip(1)];
            if (Lost(rows) is var lost && lost < best.Lost)
                best = (rows, lost);
        }

        return best;
    }

    private Board Lay(Row[] rows)
    {
        var spots = rows.Select((row, index) => Array.ConvertAll(row.Places, place => FindSpot(row, place, rows.Length - index, rows.Length))).ToArray();
        var board = new Board(wish.Name, new Shape("first words", "", Run.Level, spots.SelectMany(row => row)), null);
        board.Solution.AddRange(rows.Zip(spots, (row, places) =>
            new Play(row.Word, Array.ConvertAll(places, spot => new Tap(Array.IndexOf(board.Shape.Spots, spot), false)))));
        board.Finish();
        return board;
    }

    /// <summary>Like bricks: nearly every card lies under two of the next row, so that few come free while a word is spelled.</summary>
    private static Spot FindSpot(Row row, int place, int layer, int layers)
    {
        var indent = (row.Places.Length + layer) % 2 == 0 ? -Gap / 4 : Gap / 4;
        return new Spot(layer, (2 * place - row.Places.Length + 1) * Gap / 2 + indent, Middle + (2 * layer - layers - 1) * RowStep / 2);
    }

    /// <param name="Places">Where in the row each letter lies.</param>
    private sealed record Row(Word Word, int[] Places)
    {
        public Row(Word word) : this(word, [.. Enumerable.Range(0, word.Length)])
        {
        }

        public Row Shuffle(Random random)
        {
            var places = Places.ToArray();
            random.Shuffle(places);
            return this with { Places = places };
        }
    }
}
