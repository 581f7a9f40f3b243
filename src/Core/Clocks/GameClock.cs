namespace MainGame;

/// <summary>The clock in use: the device's own until the application sets a better one.</summary>
public static class GameClock
{
    public static IGameClock S { get; set; } = new DeviceClock();
}
