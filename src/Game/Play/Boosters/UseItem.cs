using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.UseItem"/>
public sealed record UseItem(int Item, bool IsLesson = false) : IEventContent;
