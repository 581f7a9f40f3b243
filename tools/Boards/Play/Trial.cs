using MainGame;

namespace Cardwise.Boards;

/// <summary>The games that players of one habit have played on a board at a level. More may follow.</summary>
internal sealed class Trial(GridData deal, Stage stage, Lexicon lexicon, Habit habit, int seed)
{
    private readonly IEnumerator<GameResult> games = Play(deal, lexicon, habit, stage.Pile, seed).GetEnumerator();
    private int played;
    private int won;
    private int tripled;
    private int lucky;

    /// <summary>The share of games that got stuck.</summary>
    public double Stuck => 1 - won / (double)played;

    /// <summary>The share of the won games that earned all three stars.</summary>
    public double Tripled => tripled / (double)Math.Max(1, won);

    /// <summary>The share of games in which a single word brought all three stars.</summary>
    public double Lucky => lucky / (double)played;

    /// <summary>Goes on until so many games are played in all.</summary>
    public Trial PlayUpTo(int count)
    {
        for (; played < count && games.MoveNext(); played++)
        {
            lucky += games.Current.BestWord >= stage.Target ? 1 : 0;
            if (!games.Current.Won)
                continue;
            won++;
            tripled += games.Current.Score >= stage.Target ? 1 : 0;
        }

        return this;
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
        var services = new BoardServices(lexicon.PlayWith(random), () => ++uid, random);
        var level = new LevelBoard(dealt, services, pile);
        if (pile.Level == Lesson.ExtraPile)
            Lesson.FollowToPile(level);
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
