using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.BoxOpen"/>
public sealed record BoxOpen(int Box) : IEventContent;
