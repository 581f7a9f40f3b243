namespace Cardwise.Host;

/// <summary>A sound that was started. All of this does nothing when it is not heard or has ended.</summary>
public sealed class PlayingSound : IVoice
{
    private readonly IVoice? voice;

    internal PlayingSound(float seconds, IVoice? voice)
    {
        Seconds = seconds;
        this.voice = voice;
    }

    /// <summary>How long the whole sound takes; 0 when it is missing.</summary>
    public float Seconds { get; }

    internal bool IsStopped { get; private set; }

    public void Stop()
    {
        IsStopped = true;
        voice?.Stop();
    }

    public void SetPaused(bool paused) => voice?.SetPaused(paused);

    public void SetVolume(float volume) => voice?.SetVolume(volume);

    public void SetPitch(float pitch) => voice?.SetPitch(pitch);
}
