namespace MainGame;

/// <summary>To midnight where the player is, by the server's clock.</summary>
public sealed class TodayTimeServerTool : MidnightLabel
{
    protected override DateTime Now => GameClock.S.serverTime;
}
