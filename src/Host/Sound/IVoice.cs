namespace Cardwise.Host;

/// <summary>One sound while it is heard.</summary>
internal interface IVoice
{
    void Stop();

    void SetVolume(float volume);

    /// <summary>1 is as recorded; 2 is twice as fast and an octave higher.</summary>
    void SetPitch(float pitch);
}
