namespace MainGame;

/// <summary>The packs that can be bought a few times while their event runs.</summary>
public sealed class HomePanel_StPatricksDay : HolidayPackEntry
{
    protected override string EventId => "columbus25_day";

    protected override string Screen => "StPatricksDayPanel";

    protected override bool CanShow => Events.IsCanShowStPatricksDayBudle();

    protected override string TimeLeft => Events.GetStPatricksDayLeftTimeStr();
}
