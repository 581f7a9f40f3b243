using ZendaFramework;

namespace MainGame;

/// <summary>The game's own cards in place of paid films: short, always ready and without a network.</summary>
public sealed class HouseAds : IRewardedAds
{
    private bool isShowing;

    public bool HasRewardAd() => !isShowing;

    public bool ShowReward(Action<bool>? callback)
    {
        if (isShowing) return false;
        isShowing = true;
        UIMgr.S.OpenTopPanel<HouseCardPanel>(new Action<bool>(isSeen =>
        {
            isShowing = false;
            callback?.Invoke(isSeen);
        }));
        return true;
    }
}
