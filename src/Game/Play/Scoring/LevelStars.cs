namespace MainGame;

/// <summary>How many stars a score is worth, and where their marks stand on the score bar.</summary>
public static class LevelStars
{
    public const int All = 3;

    private const int FirstScoredLevel = 3;

    /// <summary>The shares of the target that earn one, two and three stars. The level that explains stars gives the first early.</summary>
    public static float[] GetShares(int level) => [level == FirstScoredLevel ? 0.3f : 0.4f, 0.7f, 1];

    public static int Count(int level, int score, int scoreSum)
    {
        var share = (float)score / scoreSum;
        return GetShares(level).Count(needed => share >= needed);
    }
}
