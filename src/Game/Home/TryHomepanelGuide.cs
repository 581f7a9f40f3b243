using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TryHomepanelGuide"/>
public sealed record TryHomepanelGuide(bool IsFirst = false) : IEventContent
{
    public static EventID Event => EventID.TryHomepanelGuide;
}
