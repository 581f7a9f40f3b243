using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TaskProgressUpdated"/>
public sealed record TaskProgressUpdated(int Mission) : IEventContent
{
    public static EventID Event => EventID.TaskProgressUpdated;
}

/// <inheritdoc cref="EventID.TaskCompleted"/>
public sealed record TaskCompleted(int Mission) : IEventContent
{
    public static EventID Event => EventID.TaskCompleted;
}

/// <inheritdoc cref="EventID.TaskRewardClaimed"/>
public sealed record TaskRewardClaimed(int Mission) : IEventContent
{
    public static EventID Event => EventID.TaskRewardClaimed;
}
