namespace Cardwise.Host;

/// <summary>A sound that was started. All of this does nothing when it is not heard or has ended.</summary>
public sealed class PlayingSound
{
    private readonly IVoice? voice;

    internal PlayingSound(float seconds, IVoice? voice)
    {
        Seconds = seconds;
        this.voice = voice;
    }

    /// <summary>How long the whole sound takes; 0 when it is missing.</summary>
    public float Seconds { get; }

    public void Stop() => voice?.Stop();

    /// <summary>From 0 to 1.</summary>
    public void SetVolume(float volume) => voice?.SetVolume(volume);

    /// <summary>1 is as recorded; 2 is twice as fast and an octave higher.</summary>
    public void SetPitch(float pitch) => voice?.SetPitch(pitch);
}
