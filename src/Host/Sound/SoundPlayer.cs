namespace Cardwise.Host;

/// <summary>
/// Plays sounds by name, and one piece of music that goes round. Without an output it is silent, but all else is as usual:
/// ends are reported in time, so that a game never waits for ever.
/// </summary>
public sealed class SoundPlayer(Clock clock)
{
    private readonly SoundClips clips = new();
    private readonly List<(float Time, Action Call)> ends = [];

    private ISoundOutput? output;
    private string music = "";
    private string playedMusic = "";
    private float fadeSeconds;
    private float musicShare;
    private bool isMusicOn = true;

    /// <summary>Raised with the name of every sound that begins, heard or not.</summary>
    public event Action<string>? Started;

    /// <summary>Switch for all sounds but the music.</summary>
    public bool IsOn { get; set; } = true;

    public bool IsMusicOn
    {
        get => isMusicOn;
        set
        {
            isMusicOn = value;
            ApplyMusicVolume();
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>From 0 to 1.</summary>
    public float MusicVolume { get; set; } = 1;

    /// <summary>The piece that plays or is about to; empty for none.</summary>
    public string Music => music;

    /// <summary>Plays a sound once. The call at its end comes even when it is switched off or missing.</summary>
    public PlayingSound Play(string name, float volume = 1, Action? ended = null)
    {
        var clip = clips.Find(name);
        var seconds = clip?.Seconds ?? 0;
        if (ended != null) ends.Add((clock.UnscaledTime + seconds, ended));
        if (clip == null || !IsOn) return new(seconds, null);
        Started?.Invoke(name);
        return new(seconds, output?.Play(clip, volume * Volume));
    }

    /// <summary>Lets the music that plays fade out and the new one fade in. The piece that already plays just goes on.</summary>
    public void PlayMusic(string name, float fade = 0.5f)
    {
        music = name;
        fadeSeconds = fade;
    }

    public void StopMusic(float fade = 0.5f) => PlayMusic("", fade);

    internal void Connect(ISoundOutput? speaker)
    {
        output = speaker;
        playedMusic = "";
    }

    /// <summary>Stops the device and starts it again.</summary>
    public void RestartOutput()
    {
        SetPaused(true);
        SetPaused(false);
    }

    internal void SetPaused(bool paused) => output?.SetPaused(paused);

    internal void Update()
    {
        for (var i = 0; i < ends.Count; i++)
        {
            if (ends[i].Time > clock.UnscaledTime) continue;
            var call = ends[i].Call;
            ends.RemoveAt(i--);
            call();
        }
        FadeMusic();
        output?.Update();
    }

    private void FadeMusic()
    {
        var step = fadeSeconds <= 0 ? 1 : clock.UnscaledDeltaTime / fadeSeconds;
        if (music == playedMusic && musicShare < 1) musicShare = Math.Min(1, musicShare + step);
        else if (music != playedMusic && musicShare > 0) musicShare = Math.Max(0, musicShare - step);
        if (music != playedMusic && musicShare == 0) Switch();
        ApplyMusicVolume();
    }

    private void Switch()
    {
        playedMusic = music;
        var clip = music.Length == 0 ? null : clips.Find(music);
        output?.SetMusic(clip);
        if (clip != null) Started?.Invoke(music);
    }

    private void ApplyMusicVolume() => output?.SetMusicVolume(isMusicOn ? musicShare * MusicVolume : 0);
}
