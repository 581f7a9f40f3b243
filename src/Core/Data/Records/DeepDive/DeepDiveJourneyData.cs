using ZendaFramework;

namespace MainGame;

/// <summary>The deep-dive journey of the present period.</summary>
public sealed class DeepDiveJourneyData : IDataClass
{
    /// <summary>The reward group; 0 before the first journey.</summary>
    public int Group { get; set; }

    /// <summary>The next stop.</summary>
    public int Stage { get; set; }

    /// <summary>Periods completed in a row.</summary>
    public int ConsecutiveCompletions { get; set; }

    /// <summary>Periods without a purchase in a row.</summary>
    public int ConsecutiveNoPurchase { get; set; }

    public bool HasPurchasedThisPeriod { get; set; }

    public bool HasCompletedThisPeriod { get; set; }

    public bool HasShownNewEventBubble { get; set; }

    public bool HasShownPearlsBubble { get; set; }

    /// <summary>The pearls to start with were given, once for all periods.</summary>
    public bool HasAwardedInitialPearls { get; set; }

    public bool HasViewedDeepDiveGuide { get; set; }

    /// <summary>Unix seconds, whatever the name says; 0 for none.</summary>
    public long CurrentPeriodStartTimeTicks { get; set; }

    /// <summary>Pearls gained in this period.</summary>
    public int DeepDiveTotalNum { get; set; }

    public int PurchasedThisPeriodNum { get; set; }

    public void SetGroup(int group) => Group = Changed(group);

    public void SetStage(int stage) => Stage = Changed(stage);

    public void SetConsecutiveCompletions(int count) => ConsecutiveCompletions = Changed(count);

    public void SetConsecutiveNoPurchase(int count) => ConsecutiveNoPurchase = Changed(count);

    public void SetPurchasedThisPeriod(bool hasPurchased) => HasPurchasedThisPeriod = Changed(hasPurchased);

    public void SetHasCompletedThisPeriod(bool hasCompleted) => HasCompletedThisPeriod = Changed(hasCompleted);

    public void SetHasShownNewEventBubble(bool isShown) => HasShownNewEventBubble = Changed(isShown);

    public void SetHasShownPearlsBubble(bool isShown) => HasShownPearlsBubble = Changed(isShown);

    public void SetHasAwardedInitialPearls(bool isAwarded) => HasAwardedInitialPearls = Changed(isAwarded);

    public void SetHasViewedDeepDiveGuide(bool isViewed) => HasViewedDeepDiveGuide = Changed(isViewed);

    /// <summary>Counts one more purchase.</summary>
    public void SetPurchasedThisPeriodNum() => PurchasedThisPeriodNum = Changed(Counts.Add(PurchasedThisPeriodNum, 1));

    public void ClearPurchasedThisPeriodNum() => PurchasedThisPeriodNum = Changed(0);

    /// <summary>Adds gained pearls.</summary>
    public void SetDeepDiveTotalNum(int gained) => DeepDiveTotalNum = Changed(Counts.Add(DeepDiveTotalNum, gained));

    public void ClearDeepDiveTotalNum() => DeepDiveTotalNum = Changed(0);

    public void SetCurrentPeriodStartTime(DateTime time) => CurrentPeriodStartTimeTicks = Changed(DateHelper.GetTimeStampSec(time));

    public DateTime GetCurrentPeriodStartTime() =>
        CurrentPeriodStartTimeTicks == 0 ? default : DateHelper.GetUTCZoneDateTimeFromStampSec(CurrentPeriodStartTimeTicks);

    public DeepDiveJourneyData Copy() => (DeepDiveJourneyData)MemberwiseClone();
}
