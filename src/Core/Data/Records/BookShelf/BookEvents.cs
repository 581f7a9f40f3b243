using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.BookUnlock"/>
public sealed record BookUnlock(int Book) : IEventContent
{
    public static EventID Event => EventID.BookUnlock;
}

/// <inheritdoc cref="EventID.BookFindWord"/>
public sealed record BookFindWord(int Book, string Word) : IEventContent
{
    public static EventID Event => EventID.BookFindWord;
}

/// <inheritdoc cref="EventID.BookFirstOpen"/>
public sealed record BookFirstOpen(int Book) : IEventContent
{
    public static EventID Event => EventID.BookFirstOpen;
}

/// <inheritdoc cref="EventID.BookRewardReceive"/>
public sealed record BookRewardReceive(int Book) : IEventContent
{
    public static EventID Event => EventID.BookRewardReceive;
}
