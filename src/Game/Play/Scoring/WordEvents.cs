using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.CardEvent_WordSubmitSuccess"/>
public sealed record CardEvent_WordSubmitSuccess(SelectWordData Tray, string Word, int Points) : IEventContent;

/// <inheritdoc cref="EventID.LeftScoreRefresh"/>
public sealed record LeftScoreRefresh(int Remaining) : IEventContent;
