using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.GameRestart"/>
public sealed record GameRestart(int Kind, bool GivesWildCard = false) : IEventContent;

/// <inheritdoc cref="EventID.GameQuit"/>
public sealed record GameQuit(bool ToDailyChallenge = false) : IEventContent;

/// <inheritdoc cref="EventID.GamePanel_AddUseTime"/>
public sealed record GamePanel_AddUseTime(bool Counts) : IEventContent;
