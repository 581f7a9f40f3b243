using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TriggerHomePanel_dc"/>
public sealed record TriggerHomePanel_dc(int Popup = DailyChallengePanel.NoPop) : IEventContent;
