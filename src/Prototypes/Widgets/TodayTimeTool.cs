namespace MainGame;

/// <summary>To midnight where the player is, by the device's clock.</summary>
public sealed class TodayTimeTool : MidnightLabel
{
    protected override DateTime Now => DateHelper.GetNow();
}
