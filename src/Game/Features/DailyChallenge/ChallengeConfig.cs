namespace MainGame;

/// <summary>The challenge of one day.</summary>
/// <param name="date">The day, as in "20250806".</param>
public sealed record ChallengeConfig(string date)
{
    /// <summary>The kinds of card that the board features.</summary>
    public List<int> specialCards { get; init; } = [];

    /// <summary>The quests of the day, in their order.</summary>
    public List<int> task { get; init; } = [];

    /// <summary>The quests that follow them, over and over.</summary>
    public List<int> taskCycle { get; init; } = [];
}
