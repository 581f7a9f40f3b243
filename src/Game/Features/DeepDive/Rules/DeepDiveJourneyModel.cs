using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>How the deep dive stands: its week, the player's path and how far he has come on it.</summary>
public sealed partial class DeepDiveJourneyModel : IModel
{
    public const int UnlockLevel = 40;

    /// <summary>The journey's clock is so far ahead of UTC, and its weeks end on Monday at 16:00 of that clock.</summary>
    public const int HoursAhead = 8, LastHour = 16;

    private const int DaysInWeek = 7;

    /// <summary>With no more than this left, a week counts as over.</summary>
    private static readonly TimeSpan Margin = TimeSpan.FromSeconds(2);

    private readonly List<DDJMainClass> nodes = [];

    public DeepDiveJourneyData GetData() => SaveDataMgr.S.GetData<DeepDiveJourneyData>();

    public DeepDiveJourneyData GetDataClone() => GetData().Copy();

    public bool IsUnlocked() => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() >= UnlockLevel;

    public DateTime GetServerTime() => DateTime.SpecifyKind(GameClock.S.GetServerFixTime(HoursAhead), DateTimeKind.Utc);

    /// <summary>The first end of a week after a time of the journey's clock.</summary>
    public DateTime CalculateNextMondayStartTime(DateTime fromDate)
    {
        var days = (DayOfWeek.Monday - fromDate.DayOfWeek + DaysInWeek) % DaysInWeek;
        var monday = DateTime.SpecifyKind(fromDate.Date, DateTimeKind.Utc).AddDays(days).AddHours(LastHour);
        return monday > fromDate ? monday : monday.AddDays(DaysInWeek);
    }

    /// <summary>The week in which the present journey began. Only for one that has begun.</summary>
    public (DateTime Start, DateTime End) GetCurrentPeriod()
    {
        var end = CalculateNextMondayStartTime(GetData().GetCurrentPeriodStartTime());
        return (end.AddDays(-DaysInWeek), end);
    }

    /// <summary>Also true before the first journey.</summary>
    public bool IsPeriodEnded() => !IsUnlocked() || GetData().CurrentPeriodStartTimeTicks == 0 || GetCurrentPeriod().End - GetServerTime() <= Margin;

    public void SetCurrentPeriodStartTime(DateTime currentTime) => GetData().SetCurrentPeriodStartTime(currentTime);

    /// <summary>The path of the player's group; its last node is the grand prize.</summary>
    public IReadOnlyList<DDJMainClass> GetDeepDiveNodesForCurrentGroup()
    {
        if (nodes.Count == 0) nodes.AddRange(DiveNodes.OfGroup(GetGroup()));
        return nodes;
    }

    public void ClearDeepDiveNodesCache() => nodes.Clear();

    /// <summary>The place of the next node in the path. After the last one the path begins again.</summary>
    public int GetStage() => IsPastEnd(GetData().Stage) ? 0 : GetData().Stage;

    public void SetStage(int stage)
    {
        CheckJourneyCompletion(stage);
        GetData().SetStage(IsPastEnd(stage) ? 0 : stage);
    }

    public void CheckJourneyCompletion(int stage)
    {
        if (IsPastEnd(stage)) SetHasCompletedThisPeriod(true);
    }

    public bool HasCompletedThisPeriod() => GetData().HasCompletedThisPeriod;

    public void SetHasCompletedThisPeriod(bool completed) => GetData().SetHasCompletedThisPeriod(completed);

    public bool HasPurchasedThisPeriod() => GetData().HasPurchasedThisPeriod;

    /// <summary>True counts one more purchase, false forgets them all.</summary>
    public void SetPurchasedThisPeriod(bool purchased)
    {
        GetData().SetPurchasedThisPeriod(purchased);
        if (purchased) GetData().SetPurchasedThisPeriodNum();
        else GetData().ClearPurchasedThisPeriodNum();
    }

    public bool HasShownNewEventBubble() => GetData().HasShownNewEventBubble;

    public void SetHasShownNewEventBubble(bool shown) => GetData().SetHasShownNewEventBubble(shown);

    public bool HasShownPearlsBubble() => GetData().HasShownPearlsBubble;

    public void SetHasShownPearlsBubble(bool shown) => GetData().SetHasShownPearlsBubble(shown);

    public void ClearDeepDiveTotalNum() => GetData().ClearDeepDiveTotalNum();

    private bool IsPastEnd(int stage) => GetDeepDiveNodesForCurrentGroup().Count is > 0 and var count && stage >= count;
}
