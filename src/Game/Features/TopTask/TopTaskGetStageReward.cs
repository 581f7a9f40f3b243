using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.TopTaskGetStageReward"/>
public sealed record TopTaskGetStageReward(TopTaskRewardConfigClass Row) : IEventContent;
