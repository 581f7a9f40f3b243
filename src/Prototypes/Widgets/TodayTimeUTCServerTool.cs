namespace MainGame;

/// <summary>To the end of the day of everything daily.</summary>
public sealed class TodayTimeUTCServerTool : MidnightLabel
{
    protected override DateTime Now => GameClock.S.DCServerTime;
}
