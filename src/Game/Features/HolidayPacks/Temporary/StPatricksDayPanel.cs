using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The five packs of the autumn voyage, one after the other.</summary>
[UIInfoConfig(nameof(StPatricksDayPanel))]
public sealed class StPatricksDayPanel : HolidayPackPanel
{
    protected override HolidayPackRow? Pack => Events.GetCurrentStPatricksDayPackConfig();

    protected override string TimeLeft => Events.GetStPatricksDayLeftTimeStr();

    protected override (int Left, int Most) Purchases => Events.GetStPatricksDayRemainPurchasedTimes();
}
