namespace Cardwise.Host;

/// <summary>Plays one piece of music at a time. The one that plays fades out before the next fades in.</summary>
public sealed class MusicChannel : IVoice
{
    private const float FadeSeconds = 0.5f;
    private static readonly (string Name, bool Loops) Silence = ("", false);

    private readonly Func<string, bool, IVoice?> begin;
    private (string Name, bool Loops) wanted = Silence, played = Silence;
    private IVoice? voice;
    private float share;
    private float volume = 1;
    private float pitch = 1;
    private bool isPaused;

    internal MusicChannel(Func<string, bool, IVoice?> begin) => this.begin = begin;

    /// <summary>The piece that plays or is about to; empty for none.</summary>
    public string Name => wanted.Name;

    /// <summary>A piece that goes round and is still heard just goes on.</summary>
    public void Play(string name, bool loops = true)
    {
        if (!loops && played == (name, false)) Forget();
        wanted = (name, loops);
        SetPaused(false);
    }

    public void Stop() => wanted = Silence;

    public void SetPaused(bool paused)
    {
        isPaused = paused;
        voice?.SetPaused(paused);
    }

    public void SetVolume(float volume) => this.volume = volume;

    public void SetPitch(float pitch)
    {
        this.pitch = pitch;
        voice?.SetPitch(pitch);
    }

    /// <summary>Lets go of what is heard at once; the piece that is wanted begins anew.</summary>
    internal void Forget()
    {
        voice?.Stop();
        (voice, played, share) = (null, Silence, 0);
    }

    internal void Update(float seconds)
    {
        share = Math.Clamp(share + (wanted == played ? seconds : -seconds) / FadeSeconds, 0, 1);
        if (wanted != played && (share == 0 || played == Silence))
        {
            Forget();
            played = wanted;
            if (played != Silence) voice = begin(played.Name, played.Loops);
            SetPitch(pitch);
            SetPaused(isPaused);
        }
        voice?.SetVolume(share * volume);
    }
}
