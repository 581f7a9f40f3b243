/*
 * Shows the pack of the current day, with its time and purchase limit taken from
 * TemporaryEventsModel.
 */
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The seaside pack of the day.</summary>
[UIInfoConfig(nameof(OnceDayPanel))]
public sealed class OnceDayPanel : HolidayPackPanel
{
    protected override HolidayPackRow? Pack => Events.GetCurrentOnceDayPackConfig();

    protected override string TimeLeft => Events.GetOnceDayRemainTimeStr();

    protected override (int Left, int Most) Purchases => Events.GetOnceDayRemainPurchasedTimes();

    protected override void OnPanelOpen(object?[]? args)
    {
        // Must come before the base call, which reads Pack: while no strategy is set, the model
        // falls back to a default pack.
        Events.InitOnceDayStrategy(Events.GetOnceDayServerTime());
        base.OnPanelOpen(args);
    }
}
