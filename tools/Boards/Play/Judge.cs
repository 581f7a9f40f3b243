using MainGame;

namespace Cardwise.Boards;

/// <summary>Says how a board should play at its level, and how far it is from that.</summary>
internal sealed class Judge(Wish wish, Lexicon lexicon)
{
    private const int LastLevel = 600;
    private const int FirstGames = 10;
    private const int SecondGames = 20;
    private const int LastGames = 60;
    private const int FlawGames = 80;
    private const double StuckMoreAgain = 0.1;
    private const double MostGoodStuck = 0.16;

    /// <summary>A board that fewer lose, and the others win with three stars, is dull.</summary>
    private const double LeastStuck = 0.03;
    private const double Dull = 0.1;

    /// <summary>From here on boards come round again.</summary>
    private const int FirstLevelAgain = 1001;

    /// <summary>The share of casual players who should get stuck. It rises gently, and the level after a hard one is a rest.</summary>
    public double Stuck { get; } = StuckAt(wish.First, wish.Grade);

    /// <summary>The stars that a casual player should win.</summary>
    private double Stars => 2.9 - 0.35 * wish.Grade;

    /// <summary>A quick look: whether so few get stuck that the board is worth another.</summary>
    /// <param name="leniency">How many more may get stuck.</param>
    public bool IsPromising(GridData deal, int leniency)
    {
        var allowed = Math.Max(1, (int)Math.Round(FirstGames * (Stuck + 0.05))) + leniency;
        return Trial.Play(deal, lexicon, Habit.Casual, wish.First.Pile, seed: 1).Take(FirstGames).Where(game => !game.Won).Take(allowed + 1).Count() <= allowed;
    }

    /// <summary>
    /// How far the board seems to be from what its level wants for those who meet it again with a smaller pile. Most designs are too
    /// hard, so an ordinary one that looks just right after a few games has mostly been lucky, and there fewer are better.
    /// </summary>
    public double SecondLook(GridData deal)
    {
        var stuck = Trial.Of(deal, wish.First.Again, lexicon, Habit.Casual, SecondGames, seed: 2).Stuck;
        return wish.Grade == 0 ? stuck : Math.Abs(stuck - Stuck - StuckMoreAgain);
    }

    /// <summary>How far the board is from what its level wants, after many games by all kinds of players.</summary>
    public double LastLook(GridData deal)
    {
        var casual = Trial.Of(deal, wish.First, lexicon, Habit.Casual, LastGames, seed: 3);
        var again = Trial.Of(deal, wish.First.Again, lexicon, Habit.Casual, LastGames, seed: 4);
        var good = Trial.Of(deal, wish.First, lexicon, Habit.Good, LastGames / 5, seed: 5);
        var beginner = Trial.Of(deal, wish.First, lexicon, Habit.Beginner, LastGames / 2, seed: 6);
        return 2 * Math.Abs(casual.Stuck - Stuck) + 0.15 * Math.Abs(casual.Stars - Stars)
            + Math.Max(0, again.Stuck - Stuck - StuckMoreAgain) + Math.Max(0, good.Stuck - Math.Max(0.05, Stuck / 2))
            + 0.3 * Math.Max(0, beginner.Stuck - 2 * Stuck - 0.15);
    }

    /// <summary>
    /// What is wrong with a board that seemed good, by still more games. The measure is what ordinary boards have come to, which is
    /// more than was wished for: a hard one has to stand out among its real neighbours.
    /// </summary>
    public double Flaws(GridData deal)
    {
        var ordinary = 0.04 + 0.17 * Math.Min(1, wish.FirstLevel / (double)LastLevel);
        var casual = Trial.Of(deal, wish.First, lexicon, Habit.Casual, FlawGames, seed: 7);
        var good = Trial.Of(deal, wish.First, lexicon, Habit.Good, FlawGames, seed: 8);
        var flaws = Math.Max(0, good.Stuck - MostGoodStuck);
        if (wish.Grade > 0)
            flaws += Math.Max(0, ordinary + 0.1 - casual.Stuck) + Math.Max(0, casual.Stuck - ordinary - 0.2);
        else
            flaws += Math.Max(0, casual.Stuck - ordinary - 0.06) + (casual.Stuck < LeastStuck && casual.Stars > 2.95 ? Dull : 0);
        if (wish.First.Again.Level >= FirstLevelAgain)
            flaws += Math.Max(0, Trial.Of(deal, wish.First.Again, lexicon, Habit.Casual, FlawGames, seed: 9).Stuck - (wish.Grade > 0 ? 0.42 : 0.3));
        return flaws;
    }

    private static double StuckAt(Stage level, int grade)
    {
        var ordinary = 0.04 + 0.09 * Math.Min(1, level.Level / (double)LastLevel);
        if (grade > 0)
            return ordinary + 0.1 + 0.04 * grade;
        return level.Kind == LevelKind.Rest ? 0.6 * ordinary : ordinary;
    }
}
