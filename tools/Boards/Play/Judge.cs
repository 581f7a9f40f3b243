namespace Cardwise.Boards;

/// <summary>Says how a board should play at its level, and how far it is from that.</summary>
static class Judge
{
    /// <summary>The games that decide over a board. The report prints the same ones.</summary>
    public const int Games = 20;

    const int FirstGames = 6;
    const int FirstLevels = 100;
    const int LastLevel = 620;

    /// <summary>A few games tell bad boards from fair ones.</summary>
    public static double FirstLook(Board board, Wish wish, WordPool pool) => Distance(Trial.Of(board, wish, pool, FirstGames, 2), wish);

    public static Trial Play(Board board, Wish wish, WordPool pool) => Trial.Of(board, wish, pool, Games, 1);

    /// <summary>Whether enough middling players win.</summary>
    /// <param name="patience">How much better than just fair the board should be.</param>
    public static bool IsFair(Trial trial, Wish wish, double patience) =>
        trial.Wins >= (wish.FirstLevel <= FirstLevels ? 0.6 : 0.3) + patience;

    /// <summary>Easy levels are won and full of stars; later ones less, and hard ones still less.</summary>
    static double Distance(Trial trial, Wish wish)
    {
        var progress = Math.Min(1, wish.FirstLevel / (double)LastLevel);
        var wins = 0.95 - 0.25 * progress - 0.05 * wish.Grade;
        var stars = 2.95 - 0.5 * progress - 0.3 * wish.Grade;
        return 2 * Math.Max(0, wins - trial.Wins) + Math.Abs(stars - trial.Stars);
    }
}
