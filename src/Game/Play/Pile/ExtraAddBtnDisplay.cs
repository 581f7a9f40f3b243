using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.ExtraAddBtnDisplay"/>
public sealed record ExtraAddBtnDisplay(bool IsShown) : IEventContent;
