using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.BookUnlock"/>
public sealed record BookUnlock(int Book) : IEventContent;

/// <inheritdoc cref="EventID.BookFindWord"/>
public sealed record BookFindWord(int Book, string Word) : IEventContent;

/// <inheritdoc cref="EventID.BookFirstOpen"/>
public sealed record BookFirstOpen(int Book) : IEventContent;

/// <inheritdoc cref="EventID.BookRewardReceive"/>
public sealed record BookRewardReceive(int Book) : IEventContent;
