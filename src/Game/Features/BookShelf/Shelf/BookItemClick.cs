using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.BookItemClick"/>
public sealed record BookItemClick(int Book) : IEventContent;
