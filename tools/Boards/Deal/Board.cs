using MainGame;

namespace Cardwise.Boards;

/// <summary>A board with its letters, its special cards and the solution it was built from.</summary>
internal sealed class Board(string name, Shape shape, Course? course)
{
    public string Name { get; } = name;
    public Shape Shape { get; } = shape;
    public Course? Course { get; } = course;
    public Card[] Cards { get; } = [.. shape.Spots.Select(s => new Card(s))];
    public List<Play> Solution { get; } = [];

    /// <summary>The letters that the extra pile gives first.</summary>
    public List<string> PileLetters { get; } = [];

    /// <summary>The card that the hammer lesson breaks.</summary>
    public int? SpareLock { get; set; }

    public int LetterRule { get; init; } = MainGame.LetterRule.Fixed;

    public int Score => Solution.Sum(Value);

    public int Value(Play play)
    {
        var factor = play.Taps.Where(t => Cards[t.Card].Kind == CardType.Multiplier).Sum(t => int.Parse(Cards[t.Card].Extra));
        return play.Word.Value * Math.Max(1, factor);
    }

    /// <summary>The letters of the solution that plain cards of their own give.</summary>
    public IEnumerable<SolvedCard> PlainCards() =>
        from step in Enumerable.Range(0, Solution.Count)
        from place in Enumerable.Range(0, Solution[step].Taps.Length)
        let tap = Solution[step].Taps[place]
        where !tap.Copy && Cards[tap.Card].IsPlain
        select new SolvedCard(step, place, tap.Card);

    public void Turn(int card, CardType kind, string extra = "")
    {
        Cards[card].Kind = kind;
        Cards[card].Extra = extra;
    }

    public bool AreMirrored(int one, int two) =>
        Shape.Spots[one].X == -Shape.Spots[two].X && Shape.Spots[one].Y == Shape.Spots[two].Y;

    /// <summary>
    /// Writes the letters onto the cards and numbers them in the order in which the solution clears them.
    /// </summary>
    public void Finish()
    {
        foreach (var (letter, tap) in Solution.SelectMany(p => p.Word.Cards.Zip(p.Taps)))
            Cards[tap.Card].Letter = letter;
        var cleared = Solution.SelectMany(p => p.Taps).Where(t => !t.Copy).Select(t => t.Card);
        foreach (var (index, card) in cleared.Concat(Enumerable.Range(0, Cards.Length)).Distinct().Index())
            Cards[card].Id = index + 1;
        if (SpareLock is { } spare)
            Cards[spare].Id = Boards.SpareLock.Id;
    }

    public GridData ToDeal() => new()
    {
        uid = Name,
        name = Name,
        data = [.. Cards.Select(c => new CardData(c.Spot.Layer, c.Spot.X, c.Spot.Y, c.Letter, c.Kind, c.Extra, c.Id, LetterRule))],
        wordExtraDatas = PileLetters,
    };
}
