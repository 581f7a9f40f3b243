using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.LevelPass"/>
public sealed record LevelPass(int Level, SettlePanelData? Result = null) : IEventContent;
