namespace Cardwise.Host;

/// <summary>What sounds come out of. A machine without any simply has none.</summary>
internal interface ISoundOutput
{
    /// <summary>Null when it cannot be heard.</summary>
    IVoice? Play(SoundClip clip, float volume);

    /// <summary>Plays from its beginning and again and again; null stops the music.</summary>
    void SetMusic(SoundClip? clip);

    void SetMusicVolume(float volume);

    void SetPaused(bool paused);

    /// <summary>Called once a frame, to go on with the music.</summary>
    void Update();
}
