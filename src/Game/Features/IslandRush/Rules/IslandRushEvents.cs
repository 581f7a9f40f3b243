using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.IslandRushStarted"/>
public sealed record IslandRushStarted(string Run, int Levels) : IEventContent
{
    public static EventID Event => EventID.IslandRushStarted;
}

/// <inheritdoc cref="EventID.IslandRushProgressUpdated"/>
public sealed record IslandRushProgressUpdated(int Done, int Levels) : IEventContent
{
    public static EventID Event => EventID.IslandRushProgressUpdated;
}

/// <inheritdoc cref="EventID.IslandRushCompleted"/>
public sealed record IslandRushCompleted(bool IsWon, int? Done = null, int? Rivals = null) : IEventContent
{
    public static EventID Event => EventID.IslandRushCompleted;
}

/// <inheritdoc cref="EventID.IslandRushRewardClaimed"/>
public sealed record IslandRushRewardClaimed(int Coins) : IEventContent
{
    public static EventID Event => EventID.IslandRushRewardClaimed;
}
