using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TopTaskCollectionsChange"/>
public sealed record TopTaskCollectionsChange(int Before, int Now, float Multiple) : IEventContent;
