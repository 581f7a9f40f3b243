using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.IslandRushStarted"/>
public sealed record IslandRushStarted(string Run, int Levels) : IEventContent;

/// <inheritdoc cref="EventID.IslandRushProgressUpdated"/>
public sealed record IslandRushProgressUpdated(int Done, int Levels) : IEventContent;

/// <inheritdoc cref="EventID.IslandRushCompleted"/>
public sealed record IslandRushCompleted(bool IsWon, int? Done = null, int? Rivals = null) : IEventContent;

/// <inheritdoc cref="EventID.IslandRushRewardClaimed"/>
public sealed record IslandRushRewardClaimed(int Coins) : IEventContent;
