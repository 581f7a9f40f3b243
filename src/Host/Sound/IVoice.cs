namespace Cardwise.Host;

/// <summary>One sound while it is heard.</summary>
public interface IVoice
{
    void Stop();

    /// <summary>A paused sound keeps its place.</summary>
    void SetPaused(bool paused);

    /// <summary>From 0 to 1.</summary>
    void SetVolume(float volume);

    /// <summary>1 is as recorded; 2 is twice as fast and an octave higher.</summary>
    void SetPitch(float pitch);
}
