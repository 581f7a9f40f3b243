namespace MainGame.Tests;

/// <summary>A device clock in UTC that stands where the test put it.</summary>
public sealed class SetClock(DateTime start) : TimeProvider
{
    public DateTime Now { get; set; } = start;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => new(Now, TimeSpan.Zero);
}
