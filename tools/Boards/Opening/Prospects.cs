using MainGame;

namespace Cardwise.Boards;

/// <summary>How players fare on small boards of plain cards without a pile. A set of cards is one bit for each.</summary>
internal abstract class Prospects(WordPool pool)
{
    private int[] above = [];

    /// <summary>Who plays.</summary>
    public abstract string Name { get; }

    protected int[] Letters { get; private set; } = [];

    /// <summary>How many lie on each other under each card.</summary>
    protected int[] Depths { get; private set; } = [];

    /// <summary>The simulated players, and a careless one.</summary>
    public static Prospects[] OfAll(WordPool pool) => [new CarelessProspects(pool), .. Habit.All.Select(habit => new HabitProspects(pool, habit))];

    /// <summary>The share of players who are lost on the board of a first level, from where its lesson leaves them alone.</summary>
    public double Lost(Wish wish) => Lost(BoardFiles.Read(wish.Name), OpeningDesigner.LedWords(wish).Length);

    /// <summary>The share of players who come to cards that spell no everyday word.</summary>
    /// <param name="led">So many layers a lesson has led them through.</param>
    public double Lost(GridData deal, int led = 0)
    {
        var letters = deal.data.ToDictionary(card => new Spot(card.layer, (int)card.posX, (int)card.posY), card => LetterCount.KindOf(card.word));
        var shape = new Shape("", "", Run.Level, letters.Keys);
        Letters = Array.ConvertAll(shape.Spots, spot => letters[spot]);
        Depths = shape.Depths;
        above = Array.ConvertAll(shape.Above, cards => cards.Sum(card => 1 << card));
        var known = new Dictionary<int, double> { [0] = 0 };
        return From(Enumerable.Range(0, Letters.Length).Where(card => shape.Spots[card].Layer <= shape.Layers - led).Sum(card => 1 << card));

        double From(int left)
        {
            if (known.TryGetValue(left, out var lost))
                return lost;
            var (hand, kinds) = HandOf(left);
            var plays = pool.EverydayWords.Find(hand, kinds, 0).Count == 0 ? [] : Plays(left, hand, kinds);
            return known[left] = plays.Count == 0 ? 1 : plays.Sum(play => play.Share * From(left & ~play.Cards));
        }
    }

    /// <summary>What is played from the cards that are left, and how often.</summary>
    /// <param name="hand">The letters that lie open.</param>
    /// <param name="kinds">The same, one bit for each.</param>
    protected abstract List<(int Cards, double Share)> Plays(int left, LetterCount hand, uint kinds);

    protected bool IsOpen(int card, int left) => (left & (1 << card)) != 0 && (above[card] & left) == 0;

    private (LetterCount Hand, uint Kinds) HandOf(int left)
    {
        Span<int> counts = stackalloc int[LetterCount.Kinds];
        var kinds = 0u;
        for (var card = 0; card < Letters.Length; card++)
        {
            if (!IsOpen(card, left))
                continue;
            counts[Letters[card]]++;
            kinds |= 1u << Letters[card];
        }

        return (LetterCount.Of(counts), kinds);
    }
}
