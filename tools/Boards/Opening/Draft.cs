namespace Cardwise.Boards;

/// <summary>A first board while it is being improved: the words of its solution on the cards of a shape.</summary>
internal sealed record Draft(Shape Shape, Play[] Plays)
{
    private const int Gap = 140;
    private const int RowStep = 100;
    private const int Middle = 50;

    /// <summary>Every word in a row of its own that lies on the next.</summary>
    public static Draft InRows(List<Word> words)
    {
        var rows = words.Select((word, row) => Enumerable.Range(0, word.Length)
            .Select(i => new Spot(words.Count - row, (2 * i - word.Length + 1) * Gap / 2, Middle + (words.Count - 1 - 2 * row) * RowStep / 2))
            .ToList()).ToList();
        var shape = new Shape("first words", "", Run.Level, rows.SelectMany(row => row));
        return On(shape, words, rows.Select(row => row.Select(spot => Array.IndexOf(shape.Spots, spot))));
    }

    /// <param name="steps">For each word the cards that spell it.</param>
    public static Draft On(Shape shape, List<Word> words, IEnumerable<IEnumerable<int>> steps) =>
        new(shape, [.. words.Zip(steps, (word, cards) => new Play(word, [.. cards.Select(card => new Tap(card, false))]))]);

    public string[] Letters()
    {
        var letters = new string[Shape.Spots.Length];
        foreach (var (letter, tap) in Plays.SelectMany(play => play.Word.Cards.Zip(play.Taps)))
            letters[tap.Card] = letter;
        return letters;
    }

    public Draft With(int step, Play play) => this with { Plays = [.. Plays[..step], play, .. Plays[(step + 1)..]] };

    /// <summary>The letters of two cards change places, in one word or in two.</summary>
    /// <returns>Null when a word would then need a card that is still covered.</returns>
    public Draft? Swap(int one, int two)
    {
        var plays = Array.ConvertAll(Plays, play => play with
        {
            Taps = Array.ConvertAll(play.Taps, tap => tap with { Card = tap.Card == one ? two : tap.Card == two ? one : tap.Card }),
        });
        var gone = new HashSet<int>();
        foreach (var play in plays)
        {
            if (!play.Taps.All(tap => Shape.Above[tap.Card].All(gone.Contains)))
                return null;
            gone.UnionWith(play.Taps.Select(tap => tap.Card));
        }

        return this with { Plays = plays };
    }

    public Board ToBoard(string name)
    {
        var board = new Board(name, Shape, null);
        board.Solution.AddRange(Plays);
        board.Finish();
        return board;
    }
}
