/*
 * Keeps a holiday pack's entry on the home screen in step with its offer. Each second, and when a
 * purchase is counted, Refresh asks the subclass whether the pack can show and how long it has
 * left, then sets label and red dot. A tap saves the time of the look, which Refresh later
 * compares with the latest morning.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>A pack that is on offer around a holiday. Its red dot comes back every morning.</summary>
public abstract class HolidayPackEntry : HomeEntry
{
    /// <summary>
    /// At 07:00 the latest morning is still yesterday's, so a look at 09:00 yesterday keeps the dot
    /// away until 08:00 today.
    /// </summary>
    private const int MorningHour = 8;
    private const int FromHome = 1;

    protected TemporaryEventsModel Events => this.GetModel<TemporaryEventsModel>();

    protected abstract string EventId { get; }

    protected abstract bool CanShow { get; }

    protected abstract string TimeLeft { get; }

    private static TemporaryEventsData Record => SaveDataMgr.S.GetData<TemporaryEventsData>();

    public sealed override void Refresh()
    {
        Show(CanShow && TimeLeft != TemporaryEventsModel.Over);
        if (!IsShown) return;
        ShowLabel(TimeLeft);
        ShowRedPoint(IsNewSince(Record.GetEventLastShowTime(EventId), GameClock.S.DCServerTime));
    }

    /// <summary>A morning has come since the last look.</summary>
    public static bool IsNewSince(DateTime lastLook, DateTime now) =>
        lastLook < (now.Hour < MorningHour ? now.Date.AddDays(-1) : now.Date).AddHours(MorningHour);

    protected abstract void OpenScreen(int location);

    protected sealed override void Listen() => RefreshOn(EventID.OnTemporaryEventsPurchaseChanged);

    protected sealed override void OnSecond()
    {
        Refresh();
        if (!IsShown) Home.Arrange();
    }

    protected sealed override void OnBtn()
    {
        // The offer may have ended since the last refresh.
        if (!CanShow) return;
        Record.SetEventLastShowTime(EventId, GameClock.S.DCServerTime);
        ShowRedPoint(false);
        OpenScreen(FromHome);
        AudioHelper.PlaySound(1);
    }
}
