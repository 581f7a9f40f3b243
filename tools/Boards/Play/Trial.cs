using MainGame;

namespace Cardwise.Boards;

/// <summary>How players of one habit fare on a board.</summary>
/// <param name="Stars">The average stars of the games that were won.</param>
/// <param name="Length">The average length of the words.</param>
internal sealed record Trial(int Games, int Wins, double Stars, double Length)
{
    /// <summary>The share of games that got stuck.</summary>
    public double Stuck => 1 - Wins / (double)Games;

    public static Trial Of(GridData deal, Stage stage, Lexicon lexicon, Habit habit, int games, int seed)
    {
        var results = Play(deal, lexicon, habit, stage.Pile, seed).Take(games).ToList();
        var won = results.FindAll(r => r.Won);
        return new Trial(
            games,
            won.Count,
            won.Count == 0 ? 0 : won.Average(r => stage.StarsFor(r.Score)),
            results.Sum(r => r.Letters) / (double)results.Sum(r => r.Words));
    }

    /// <summary>One game after the other, for as long as they are asked for.</summary>
    public static IEnumerable<GameResult> Play(
        GridData deal, Lexicon lexicon, Habit habit, ExtraTerms pile, int seed, QuestPlan? quests = null)
    {
        var depths = DepthsOf(deal);
        return Enumerable.InfiniteSequence(seed * 100_000, 1).Select(dice => Play(deal, depths, pile, quests, lexicon, habit, new Random(dice)));
    }

    private static GameResult Play(
        GridData deal, Dictionary<int, int> depths, ExtraTerms pile, QuestPlan? quests, Lexicon lexicon, Habit habit, Random random)
    {
        var uid = 0L;
        var dealt = deal.Clone(() => ++uid);
        var services = new BoardServices(new BoardWords(lexicon, random), () => ++uid, random);
        var level = new LevelBoard(dealt, services, pile);
        return new Player(habit, lexicon, card => depths.GetValueOrDefault(card.data.cardId), random)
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
}
