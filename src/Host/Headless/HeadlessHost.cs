namespace Cardwise.Host;

/// <summary>
/// An engine without window, display and sound. The caller steps its clock, so a minute of the game takes as long as its
/// work takes. Everything that drives the game without a player uses this.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>Seconds a frame takes, that of a display with 90 frames a second.</summary>
    public const float FrameSeconds = 1f / 90;

    public Engine Engine { get; } = new() { Random = new Random(1) };

    public Node Root => Engine.Root;

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) Engine.Frame(FrameSeconds);
    }

    public void Run(float seconds) => Step((int)MathF.Ceiling(seconds / FrameSeconds - 0.001f));

    /// <summary>Steps until the condition holds; false when it still does not after that many seconds.</summary>
    public bool RunUntil(Func<bool> condition, float atMost = 10)
    {
        for (var frame = 0; frame * FrameSeconds < atMost && !condition(); frame++) Step();
        return condition();
    }

    public void Dispose() => Engine.Dispose();
}
