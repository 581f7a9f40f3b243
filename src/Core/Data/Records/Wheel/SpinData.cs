using ZendaFramework;

namespace MainGame;

/// <summary>The turns of the lucky wheel.</summary>
public sealed class SpinData : IDataClass
{
    public const int MAX_ADS_SPIN_COUNT = 1;
    public const int MAX_FREE_SPIN_COUNT = 1;

    /// <summary>Free turns by day.</summary>
    public Dictionary<DateTime, int> freeSpinHistory { get; set; } = [];

    /// <summary>Turns for an ad since the count began anew.</summary>
    public int adsSpinCount { get; set; }

    /// <summary>The prize that was given and not shown yet; 0 for none.</summary>
    public int untoldPrize { get; set; }

    private static DateTime Today => GameClock.S.SpinTime.Date;

    public int GetTodayCount() => freeSpinHistory.GetValueOrDefault(Today);

    public bool HasFree() => GetTodayCount() < MAX_FREE_SPIN_COUNT;

    /// <summary>Counts today's free turn.</summary>
    public void SetFreeSpinTime() => freeSpinHistory[Today] = Changed(Counts.Add(GetTodayCount(), 1));

    public bool HasAds() => adsSpinCount < MAX_ADS_SPIN_COUNT;

    /// <summary>The present turn is one for an ad.</summary>
    public bool UseAddChance() => adsSpinCount > 0;

    public void AddAdsSpinCount() => adsSpinCount = Changed(Counts.Add(adsSpinCount, 1));

    public void SetUntoldPrize(int id) => untoldPrize = Changed(id);

    public void ClearAdsSpinCount() => adsSpinCount = Changed(0);

    /// <summary>Gives the turn for an ad back on a new day, before its free turn.</summary>
    public void Check()
    {
        if (!HasAds() && !freeSpinHistory.ContainsKey(Today)) ClearAdsSpinCount();
    }
}
