using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TaskProgressUpdated"/>
public sealed record TaskProgressUpdated(int Mission) : IEventContent;

/// <inheritdoc cref="EventID.TaskCompleted"/>
public sealed record TaskCompleted(int Mission) : IEventContent;

/// <inheritdoc cref="EventID.TaskRewardClaimed"/>
public sealed record TaskRewardClaimed(int Mission) : IEventContent;
