namespace Cardwise.Host;

/// <summary>
/// The frame clocks: scaled and unscaled time advance once a frame and stand still within it.
/// The device's wall clock is <see cref="Now"/> and <see cref="UtcNow"/>; tests replace <see cref="WallClock"/>.
/// </summary>
public sealed class Clock
{
    /// <summary>Seconds between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>A frame never counts for more than this in the game's time, so a stall does not make everything jump.</summary>
    public const float LongestFrame = 1f / 3f;

    /// <summary>Frames add up to a length of time only roughly: so close to its end counts as there.</summary>
    internal const float Tolerance = 1e-4f;

    private double time;
    private double unscaledTime;

    /// <summary>Multiplies scaled time; 0 stops it.</summary>
    public float Scale { get; set; } = 1;

    public float Time => (float)time;

    public float DeltaTime { get; private set; }

    public float UnscaledTime => (float)unscaledTime;

    public float UnscaledDeltaTime { get; private set; }

    /// <summary>Number of frames begun since the start; the first frame is 1.</summary>
    public int FrameCount { get; private set; }

    /// <summary>Where the wall clock comes from; the offset is that of the device's time zone on that date.</summary>
    public TimeProvider WallClock { get; set; } = TimeProvider.System;

    public DateTimeOffset Now => WallClock.GetLocalNow();

    public DateTimeOffset UtcNow => WallClock.GetUtcNow();

    internal void Advance(float seconds)
    {
        FrameCount++;
        UnscaledDeltaTime = seconds;
        unscaledTime += seconds;
        DeltaTime = Math.Min(seconds, LongestFrame) * Scale;
        time += DeltaTime;
    }
}
