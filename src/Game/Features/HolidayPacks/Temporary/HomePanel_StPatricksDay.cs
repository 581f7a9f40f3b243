using ZendaFramework;

namespace MainGame;

/// <summary>The packs that can be bought a few times while their event runs.</summary>
public sealed class HomePanel_StPatricksDay : HolidayPackEntry
{
    protected override string EventId => TemporaryEventsModel.EVENT_ST_PATRICKS_DAY;

    protected override bool CanShow => Events.IsCanShowStPatricksDayBudle();

    protected override string TimeLeft => Events.GetStPatricksDayLeftTimeStr();

    protected override void OpenScreen(int location) => OfferPanel.Open<StPatricksDayPanel>(location);
}
