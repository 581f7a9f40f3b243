using MainGame;

namespace Cardwise.Boards;

/// <summary>Lets a middling player play a board again and again.</summary>
/// <param name="Wins">The share of games that were won.</param>
/// <param name="Stars">The average stars of the games that were won.</param>
/// <param name="Length">The average length of the words.</param>
sealed record Trial(double Wins, double Stars, double Length)
{
    /// <summary>The commonest words, known to everybody, and those of which everybody knows a part.</summary>
    const int SureWords = 2500;
    const int KnownWords = 9000;

    public static Trial Of(Board board, Wish wish, WordPool pool, int games, int seed)
    {
        var results = Enumerable.Range(0, games).Select(game => Play(board, wish, pool, new Random(seed * 1000 + game))).ToList();
        var won = results.FindAll(r => r.Won);
        return new Trial(
            won.Count / (double)games,
            won.Count == 0 ? 0 : won.Average(r => StarsFor(r.Score, wish)),
            results.Sum(r => r.Letters) / (double)results.Sum(r => r.Words));
    }

    static GameResult Play(Board board, Wish wish, WordPool pool, Random random)
    {
        var words = pool.Vocabulary.FindAll(w => w.Word.Rank < SureWords || random.Next(KnownWords) > w.Word.Rank);
        var deal = board.ToDeal();
        var depths = board.Cards.Index().ToDictionary(c => c.Item.Id, c => board.Shape.Depths[c.Index]);
        var uid = 0L;
        deal.data.ForEach(c => c.UID = ++uid);
        var letters = new BoardWords(pool, random);
        foreach (var card in deal.data.Where(c => c.rule == LetterRule.Random))
            card.word = letters.GetRandomWordByDiff(null);
        var services = new BoardServices(letters, () => ++uid, random);
        return new Player(words, pool.IsWord, card => depths.GetValueOrDefault(card.data.cardId), random).Play(new LevelBoard(deal, services, new ExtraTerms(wish.PileCards, wish.FirstLevel, wish.FirstLevel)));
    }

    /// <summary>One, two and three stars at 40, 70 and 100 percent of the target.</summary>
    static int StarsFor(int score, Wish wish) => (score / (double)wish.FirstTarget) switch { >= 1 => 3, >= 0.7 => 2, >= 0.4 => 1, _ => 0 };
}
