using ZendaFramework;

namespace MainGame;

/// <summary>What the player has spent, and the offers that run.</summary>
public sealed class ShopData : IDataClass
{
    /// <summary>Completed purchases.</summary>
    public int buyCount { get; set; }

    /// <summary>The sum of their prices.</summary>
    public float consumptionAmount { get; set; }

    public bool isShowTodayPopPanel { get; set; }

    public int todayTourGiftBuyCount { get; set; }

    public bool isTodayTourGiftUnlock { get; set; }

    /// <summary>When the time without ads ends, by the local clock; the smallest date without one.</summary>
    public DateTime noAdsEndTime { get; set; }

    /// <summary>When each limited offer ends, by the local clock.</summary>
    public Dictionary<int, DateTime> endTimeMap { get; set; } = [];

    public void AddConsumptionAmount(float amount)
    {
        buyCount = Counts.Add(buyCount, 1);
        consumptionAmount += Changed(amount);
    }

    public void SetShowTodayPopPanel(bool isShown) => isShowTodayPopPanel = Changed(isShown);

    public void SetTodayTourGiftUnlock(bool isUnlocked) => isTodayTourGiftUnlock = Changed(isUnlocked);

    public void AddTodayTourGiftBuyCount()
    {
        todayTourGiftBuyCount = Changed(Counts.Add(todayTourGiftBuyCount, 1));
        EnumEventSystem.S.Send(EventID.RefreshTodayTourGift);
    }

    public void SetNoAdsEndTime(DateTime time) => noAdsEndTime = Changed(time);

    /// <summary>The smallest date for an offer that never began.</summary>
    public DateTime GetLimitEndTime(int offerId) => endTimeMap.GetValueOrDefault(offerId);

    /// <summary>0 for an offer that is over or never began.</summary>
    public int GetSecondsLeft(int offerId) => (int)Math.Clamp((GetLimitEndTime(offerId) - DateHelper.GetNow()).TotalSeconds, 0, int.MaxValue);

    /// <summary>Begins a limited offer. One that has begun before keeps its end.</summary>
    public void SetLimitEndTime(int offerId, int hours)
    {
        SetDataDirty();
        if (!endTimeMap.TryAdd(offerId, DateHelper.GetNow().AddHours(hours)))
        {
            Log.logRed($"The limited offer {offerId} has begun before.");
            return;
        }
        EnumEventSystem.S.Send(EventID.LimitNoadsRefresh);
    }

    /// <summary>For developers: moves the end of a limited offer, which begins now unless it has before.</summary>
    public void TESTSetLimitEndTime(int offerId, int hours) =>
        endTimeMap[offerId] = Changed(endTimeMap.GetValueOrDefault(offerId, DateHelper.GetNow()).AddHours(hours));

    public override void RefreshDataByDay()
    {
        todayTourGiftBuyCount = 0;
        isShowTodayPopPanel = Changed(false);
    }
}
