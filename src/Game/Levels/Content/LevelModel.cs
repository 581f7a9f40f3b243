namespace MainGame;

/// <summary>What the level flow remembers between screens.</summary>
public sealed class LevelModel : IModel
{
    /// <summary>What a restart popup has to know about the run that it may end.</summary>
    /// <param name="lostWords">The lost words found in this run, which a restart gives up.</param>
    /// <param name="fullStarGrade">The grade of the win streak, which a restart gives up.</param>
    /// <param name="isRetry">The run already is a free retry.</param>
    /// <param name="joinIslandRush">The level counts for a running island race.</param>
    public sealed record LevelRestartInfo(
        int level, List<string> lostWords, int restartCost, GamePlayType gamePlayType, int fullStarGrade, bool isRetry,
        bool joinIslandRush)
    {
        public static LevelRestartInfo Nothing { get; } = new(0, [], 0, GamePlayType.Normal, 0, false, false);
    }
}
