using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.ShareRewardClaimed"/>
public sealed record ShareRewardClaimed(ShareSystem.SharePlatform Platform) : IEventContent;
