/*
 * Answers false to every request and never invokes the callback.
 */
namespace MainGame;

/// <summary>Nothing to watch.</summary>
public sealed class NoRewardedAds : IRewardedAds
{
    public bool HasRewardAd() => false;

    public bool ShowReward(Action<bool>? callback) => false;
}
