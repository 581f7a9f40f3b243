using MainGame;

namespace Cardwise.Boards;

/// <summary>How a middling player fares on a board.</summary>
/// <param name="Wins">The share of games that were won.</param>
/// <param name="Stars">The average stars of the games that were won.</param>
/// <param name="Length">The average length of the words.</param>
internal sealed record Trial(double Wins, double Stars, double Length)
{
    /// <summary>So many of the commonest words are known to everybody; the rarer others are, the fewer know them.</summary>
    private const int SureWords = 2500;
    private const int KnownWords = 9000;

    public static Trial Of(GridData deal, Wish wish, WordPool pool, int games, int seed)
    {
        var results = Games(deal, pool, new ExtraTerms(wish.PileCards, wish.FirstLevel, wish.FirstLevel), seed).Take(games).ToList();
        var won = results.FindAll(r => r.Won);
        return new Trial(
            won.Count / (double)games,
            won.Count == 0 ? 0 : won.Average(r => StarsFor(r.Score, wish)),
            results.Sum(r => r.Letters) / (double)results.Sum(r => r.Words));
    }

    /// <summary>One game after the other, each by another player, for as long as they are asked for.</summary>
    public static IEnumerable<GameResult> Games(GridData deal, WordPool pool, ExtraTerms pile, int seed, QuestPlan? quests = null)
    {
        var depths = DepthsOf(deal);
        return Enumerable.InfiniteSequence(seed * 1000, 1).Select(dice => Play(deal, depths, pile, quests, pool, new Random(dice)));
    }

    private static GameResult Play(
        GridData deal, Dictionary<int, int> depths, ExtraTerms pile, QuestPlan? quests, WordPool pool, Random random)
    {
        var vocabulary = pool.Vocabulary.FindAll(w => w.Word.Rank < SureWords || random.Next(KnownWords) > w.Word.Rank);
        var uid = 0L;
        var dealt = deal.Clone(() => ++uid);
        foreach (var card in dealt.data.Where(c => c.rule == LetterRule.Random))
            card.word = DrawnLetters.Next(random);
        var services = new BoardServices(new BoardWords(pool, random), () => ++uid, random);
        var level = new LevelBoard(dealt, services, pile);
        return new Player(vocabulary, pool.IsWord, card => depths.GetValueOrDefault(card.data.cardId), random)
        {
            Quests = quests == null ? null : new QuestRun(quests),
        }.Play(level);
    }

    /// <summary>How many cards lie on each other under each card, by its number.</summary>
    private static Dictionary<int, int> DepthsOf(GridData deal)
    {
        var spots = deal.data.ToDictionary(c => new Spot(c.layer, (int)c.posX, (int)c.posY), c => c.cardId);
        var shape = new Shape("", "", Run.Level, spots.Keys);
        return shape.Spots.Zip(shape.Depths).ToDictionary(s => spots[s.First], s => s.Second);
    }

    /// <summary>One, two and three stars at 40, 70 and 100 percent of the target.</summary>
    private static int StarsFor(int score, Wish wish) =>
        (score / (double)wish.FirstTarget) switch { >= 1 => 3, >= 0.7 => 2, >= 0.4 => 1, _ => 0 };
}
