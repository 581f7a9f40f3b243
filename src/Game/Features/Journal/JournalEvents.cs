using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.JournalPhotoTaken"/>
public sealed record JournalPhotoTaken(int Journal, int Kind, int Index) : IEventContent;

/// <inheritdoc cref="EventID.JournalCompleted"/>
public sealed record JournalCompleted(int Journal) : IEventContent;

/// <inheritdoc cref="EventID.JournalUnlock"/>
public sealed record JournalUnlock(int Journal) : IEventContent;
