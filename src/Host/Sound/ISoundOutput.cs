namespace Cardwise.Host;

/// <summary>What sounds come out of. A machine without any simply has none.</summary>
internal interface ISoundOutput
{
    /// <summary>Null when it cannot be heard.</summary>
    IVoice? Play(SoundClip clip, float volume);

    /// <summary>The same for a long piece, which is decoded while it plays. It is kept until it is stopped.</summary>
    IVoice? PlayMusic(SoundClip clip, bool loops);

    void SetPaused(bool paused);
}
