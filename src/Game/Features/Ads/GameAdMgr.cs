using ZendaFramework;

namespace MainGame;

/// <summary>The films of the game: those that earn a reward, and those between two levels.</summary>
public sealed class GameAdMgr : TSingleton<GameAdMgr>
{
    public bool HasRewardAd() => AdsMgr.S.Rewarded.HasRewardAd();

    /// <summary>What the ads of a first day earn among the best so many percent of the player's country; -1 when it is not known.</summary>
    public double GetAdRevenueThreshold(int percent)
    {
        var country = LocationMgr.S.GetCountryCode().ToUpperInvariant();
        if (country == "US") country += AndroidNativeHelper.S.GetLanguageFromResources();
        var key = $"NewUserAdLTVTOP{percent}_{country}";
        var value = FirebaseRCMgr.S.GetDouble(key);
        Log.i($"one day ad {percent} threshold:{key},{value}");
        return value;
    }

    public void ShowBanner() => AdsMgr.S.ShowBanner();

    public void HideBanner() => AdsMgr.S.HideBanner();

    /// <summary>Shows a film for a reward. When none is ready the player waits a few seconds for one.</summary>
    /// <param name="callback">Hears whether the reward is earned; not at all when no film came.</param>
    /// <returns>Whether a film is showing now.</returns>
    public bool ShowReward(Action<bool> callback)
    {
        if (HasRewardAd() && AdsMgr.S.Rewarded.ShowReward(callback))
        {
            AdsMgr.S.onAdShow?.Invoke(AdType.Reward);
            EnumEventSystem.S.Send(EventID.GameLevelSave);
            return true;
        }
        UIMgr.S.OpenTopPanel<AdWaitingPanel>(null, callback);
        return false;
    }

    /// <summary>Shows a film between levels, if the player may be interrupted. No films are set up, so nobody is.</summary>
    /// <param name="callback">Called only when one showed.</param>
    public bool ShowInter(int scene, int level, Action? callback = null) => false;
}
