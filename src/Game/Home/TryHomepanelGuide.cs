using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TryHomepanelGuide"/>
public sealed record TryHomepanelGuide(bool IsFirst = false) : IEventContent;
