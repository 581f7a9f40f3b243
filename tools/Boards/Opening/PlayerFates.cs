using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// How players of one habit fare on small boards of plain cards without a pile. All their plays are followed: what they choose from some
/// letters is found out once, as many boards have the same ones. A set of cards is one bit for each.
/// </summary>
internal sealed class PlayerFates(WordPool pool, Habit habit)
{
    /// <summary>So often the player is asked which word he takes.</summary>
    private const int Questions = 200;

    private readonly Vocabulary vocabulary = habit.WordsOf(pool);
    private readonly Dictionary<LetterCount, (byte[] Word, double Share)[]> choices = [];

    public string Name => habit.Name;

    /// <summary>The simulated players, and a careless one.</summary>
    public static PlayerFates[] OfAll(WordPool pool) => Array.ConvertAll((Habit[])[.. Habit.All, Habit.Careless], habit => new PlayerFates(pool, habit));

    /// <summary>Those who are lost on the board of a first level, from where its lesson leaves them alone.</summary>
    public double Lost(Wish wish) => Lost(BoardFiles.Read(wish.Name), OpeningDesigner.LedWords(wish).Length);

    /// <summary>The share of plays that come to letters in which nobody sees an everyday word.</summary>
    /// <param name="led">So many layers a lesson has led him through.</param>
    public double Lost(GridData deal, int led)
    {
        var letters = deal.data.ToDictionary(card => new Spot(card.layer, (int)card.posX, (int)card.posY), card => LetterCount.KindOf(card.word));
        var shape = new Shape("", "", Run.Level, letters.Keys);
        var cards = Array.ConvertAll(shape.Spots, spot => letters[spot]);
        var above = Array.ConvertAll(shape.Above, over => over.Sum(card => 1 << card));
        var known = new Dictionary<int, double> { [0] = 0 };
        return From(Enumerable.Range(0, cards.Length).Where(card => shape.Spots[card].Layer <= shape.Layers - led).Sum(card => 1 << card));

        double From(int left)
        {
            if (known.TryGetValue(left, out var lost))
                return lost;
            var open = Enumerable.Range(0, cards.Length).Where(card => (left & (1 << card)) != 0 && (above[card] & left) == 0).ToArray();
            var words = Choose(open.Select(card => cards[card]));
            return known[left] = words.Length == 0 ? 1 : words.Sum(word => word.Share * From(left & ~Take(word.Word, open)));
        }

        // Those first that most others lie under.
        int Take(byte[] word, int[] open) => word.CountBy(letter => letter)
            .Sum(letter => open.Where(card => cards[card] == letter.Key).OrderByDescending(card => shape.Depths[card]).Take(letter.Value).Sum(card => 1 << card));
    }

    /// <returns>Nothing where no everyday word is left.</returns>
    private (byte[] Word, double Share)[] Choose(IEnumerable<int> letters)
    {
        Span<int> counts = stackalloc int[LetterCount.Kinds];
        var kinds = 0u;
        foreach (var letter in letters)
        {
            counts[letter]++;
            kinds |= 1u << letter;
        }

        var hand = LetterCount.Of(counts);
        if (!choices.TryGetValue(hand, out var chosen))
            choices[hand] = chosen = pool.EverydayWords.Find(hand, kinds, 0).Count == 0 ? [] : Ask(vocabulary.Find(hand, kinds, 0));
        return chosen;
    }

    private (byte[], double)[] Ask(List<int> words)
    {
        var random = new Random(1);
        return words.Count == 0 ? [] : [.. Enumerable.Range(0, Questions)
            .Select(_ => habit.Prefer([.. words], vocabulary, true, random).Take(habit.Compares).MaxBy(word => vocabulary.CardsOf(word).Length))
            .CountBy(word => word).Select(word => (vocabulary.CardsOf(word.Key), word.Value / (double)Questions))];
    }
}
