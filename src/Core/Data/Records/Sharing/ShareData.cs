namespace MainGame;

/// <summary>Which rewards for sharing a daily challenge were claimed.</summary>
public sealed class ShareData : IDataClass
{
    public Dictionary<string, bool> dcShareRewardClaimed { get; set; } = [];

    public void SetDCShareRewardClaimed(SharePlatform platform) => dcShareRewardClaimed[platform.ToString()] = Changed(true);

    public bool IsDCShareRewardClaimed(SharePlatform platform) => dcShareRewardClaimed.GetValueOrDefault(platform.ToString());

    public bool CanClaimShareReward(SharePlatform platform) => !IsDCShareRewardClaimed(platform);

    public bool HasNeverSharedOnDC() => dcShareRewardClaimed.Count == 0;
}
