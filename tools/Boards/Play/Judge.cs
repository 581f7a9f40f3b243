using MainGame;

namespace Cardwise.Boards;

/// <summary>Says how a board should play at its level, and how far it is from that.</summary>
internal static class Judge
{
    private const int Games = 20;
    private const int FirstGames = 6;
    private const int FirstLevels = 100;
    private const int LastLevel = 620;

    /// <summary>The games that decide over a board. The report prints the same ones.</summary>
    public static Trial Play(GridData deal, Wish wish, WordPool pool) => Trial.Of(deal, wish, pool, Games, seed: 1);

    /// <summary>How far the board seems to be from what its level wants, after a few other games.</summary>
    public static double FirstLook(GridData deal, Wish wish, WordPool pool)
    {
        var trial = Trial.Of(deal, wish, pool, FirstGames, seed: 2);
        var progress = Math.Min(1, wish.FirstLevel / (double)LastLevel);
        // Easy levels are won and full of stars; later ones less, and hard ones still less.
        var wins = 0.95 - 0.25 * progress - 0.05 * wish.Grade;
        var stars = 2.95 - 0.5 * progress - 0.3 * wish.Grade;
        return 2 * Math.Max(0, wins - trial.Wins) + Math.Abs(stars - trial.Stars);
    }

    /// <summary>Whether enough middling players win.</summary>
    /// <param name="patience">How much better than just fair the board should be.</param>
    public static bool IsFair(Trial trial, Wish wish, double patience) =>
        trial.Wins >= (wish.FirstLevel <= FirstLevels ? 0.6 : 0.3) + patience;
}
