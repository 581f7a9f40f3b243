using ZendaFramework;

namespace MainGame;

/// <summary>Which rewards for sharing a daily challenge were claimed.</summary>
public sealed class ShareData : IDataClass
{
    /// <summary>By the name of the place that was shared to.</summary>
    public Dictionary<string, bool> dcShareRewardClaimed { get; set; } = [];

    public void SetDCShareRewardClaimed(string platform) => dcShareRewardClaimed[platform] = Changed(true);

    public bool IsDCShareRewardClaimed(string platform) => dcShareRewardClaimed.GetValueOrDefault(platform);

    public bool CanClaimShareReward(string platform) => !IsDCShareRewardClaimed(platform);

    public bool HasNeverSharedOnDC() => dcShareRewardClaimed.Count == 0;
}
