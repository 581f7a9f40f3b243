namespace MainGame;

/// <summary>The pack that is on offer once a day.</summary>
public sealed class HomePanel_OnceDay : HolidayPackEntry
{
    protected override string EventId => "seaside_day20250805";

    protected override string Screen => "OnceDayPanel";

    protected override bool CanShow => Events.IsCanShowOnceDayBudle();

    protected override string TimeLeft => Events.GetOnceDayRemainTimeStr();
}
