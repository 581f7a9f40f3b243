using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.JournalPhotoTaken"/>
public sealed record JournalPhotoTaken(int Journal, int Kind, int Index) : IEventContent
{
    public static EventID Event => EventID.JournalPhotoTaken;
}

/// <inheritdoc cref="EventID.JournalCompleted"/>
public sealed record JournalCompleted(int Journal) : IEventContent
{
    public static EventID Event => EventID.JournalCompleted;
}

/// <inheritdoc cref="EventID.JournalUnlock"/>
public sealed record JournalUnlock(int Journal) : IEventContent
{
    public static EventID Event => EventID.JournalUnlock;
}
