using Cardwise.Host;

namespace MainGame.Playing;

/// <summary>The device's clock, which the built-in server reads too: it runs with the frames, and can be set.</summary>
public sealed class PlayedClock(DateTime start, TimeZoneInfo zone) : TimeProvider
{
    private DateTime atFirstFrame = start;
    private Clock? frames;

    public DateTime Utc
    {
        get => DateTime.SpecifyKind(atFirstFrame + Played, DateTimeKind.Utc);
        set => atFirstFrame = value - Played;
    }

    public override TimeZoneInfo LocalTimeZone => zone;

    private TimeSpan Played => TimeSpan.FromSeconds(frames?.UnscaledTime ?? 0);

    public override DateTimeOffset GetUtcNow() => Utc;

    /// <summary>Goes on in another run of the program.</summary>
    public void Drive(Clock clock)
    {
        atFirstFrame = Utc;
        frames = clock;
        clock.WallClock = this;
    }
}
