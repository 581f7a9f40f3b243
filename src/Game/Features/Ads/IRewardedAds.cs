namespace MainGame;

/// <summary>Short films that the player may watch for a reward.</summary>
public interface IRewardedAds
{
    bool HasRewardAd();

    /// <summary>Shows one and tells in the end whether the reward was earned; false when none could be started, and then nobody is told.</summary>
    bool ShowReward(Action<bool>? callback);
}
