using Cardwise.Host;

namespace MainGame;

/// <summary>Notices when the device's clock and the frames part ways: the machine has slept, or somebody has set its clock.</summary>
public sealed class ClockJumps
{
    /// <summary>Less is a slow frame: its length reaches the frame clock only with the next one.</summary>
    private const double LeastSeconds = 2;

    private readonly Clock clock = Engine.Current.Clock;
    private DateTimeOffset lastSeen;

    public ClockJumps() => Forget();

    /// <summary>Whether the device's clock has jumped since the frame before. To be asked once in every frame.</summary>
    public bool HasJumped()
    {
        var now = clock.UtcNow;
        var gap = (now - lastSeen).TotalSeconds - clock.UnscaledDeltaTime;
        lastSeen = now;
        return Math.Abs(gap) >= LeastSeconds;
    }

    /// <summary>What the device's clock has done so far is no news.</summary>
    public void Forget() => lastSeen = clock.UtcNow;
}
