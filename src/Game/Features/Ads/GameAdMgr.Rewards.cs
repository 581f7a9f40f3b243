using ZendaFramework;

namespace MainGame;

/// <remarks>Ads that the player asks for. They stay when he has bought that no others come.</remarks>
public sealed partial class GameAdMgr
{
    public bool HasRewardAd() => !adshow && AdsMgr.S.IsAdReady(AdType.Reward, Define.reward0, 0);

    /// <summary>Shows an ad for a reward. When none is ready the player waits a few seconds for one, or offline is told so.</summary>
    /// <param name="callback">Called once, with true, when the reward is earned; otherwise never.</param>
    /// <returns>Whether an ad is showing for it now.</returns>
    public bool ShowReward(Action<bool>? callback)
    {
        // A second tap must not wait behind the first one's ad, or both would be paid.
        if (adshow) return false;
        WakeUnits(AdType.Reward, Define.reward0);
        if (TryShowReward(callback)) return true;
        if (CustomExtensions.GetInternetState()) AdWaitingPanel.Open(callback);
        else TellOfPoorNet();
        return false;
    }

    internal static void TellOfPoorNet() => new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Game_Ad_PoorNet, 1)).Send();

    /// <summary>Every rewarded ad starts here.</summary>
    internal bool TryShowReward(Action<bool>? callback)
    {
        if (!AdsMgr.S.ShowReward(Define.reward0, callback, Level, retry: false)) return false;
        BeginFullScreenAd();
        EnumEventSystem.S.Send(EventID.GameLevelSave);
        return true;
    }
}
