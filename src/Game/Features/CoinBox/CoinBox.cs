using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Free coins every hour, and coins for a film. The shop and the coin box hand out the same ones and share the hour.</summary>
public static class CoinBox
{
    public static int FreeCoins => GetCoins("dailyReward_free");

    public static int AdCoins => GetCoins("dailyReward_ads");

    public static DailyRewardData Data => SaveDataMgr.S.GetData<DailyRewardData>();

    /// <summary>How long the next free coins take, in words.</summary>
    public static string TimeLeft =>
        DateHelper.FormatLeftTimeMinutesSeconds((int)(Data.lastReviewFreeTime.AddHours(1) - GameClock.S.DailyRewardTime).TotalSeconds);

    /// <summary>False while the hour runs.</summary>
    /// <param name="whenTaken">Runs when the player has closed the popup that shows them.</param>
    public static bool TryTakeFreeCoins(Action? whenTaken = null)
    {
        if (!Data.HasFreeCoins()) return false;
        Data.SetLastReviewFreeTime(GameClock.S.DailyRewardTime);
        Give(FreeCoins, ItemReason.FreeCoins, whenTaken);
        return true;
    }

    public static void PayForFilm()
    {
        SaveDataMgr.S.GetGameData().AddWatchRewardAdGold();
        Give(AdCoins, ItemReason.CoinsForAd, null);
    }

    private static int GetCoins(string name) => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt(name);

    private static void Give(int coins, int reason, Action? whenTaken)
    {
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.Coin, coins, reason);
        RewardPanel.Open([(ItemId.Coin, coins)], whenTaken);
    }
}
