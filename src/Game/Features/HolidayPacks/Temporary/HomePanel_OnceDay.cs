using ZendaFramework;

namespace MainGame;

/// <summary>The pack that is on offer once a day.</summary>
public sealed class HomePanel_OnceDay : HolidayPackEntry
{
    protected override string EventId => TemporaryEventsModel.EVENT_ONCE_DAY;

    protected override bool CanShow => Events.IsCanShowOnceDayBudle();

    protected override string TimeLeft => Events.GetOnceDayRemainTimeStr();

    protected override void OpenScreen(int location) => OfferPanel.Open<OnceDayPanel>(location);
}
