namespace Cardwise.Host;

/// <summary>
/// Plays sounds by name, and music on two channels. Without an output it is silent, but all else is as usual:
/// ends are reported in time, so that a game never waits for ever.
/// </summary>
public sealed class SoundPlayer(Clock clock)
{
    /// <summary>Seconds from a sound to the next of its name: copies that begin together are only heard as one that is too loud.</summary>
    private const float Apart = 0.03f;

    private readonly SoundClips clips = new();
    private readonly Dictionary<string, (float Time, PlayingSound Sound)> latest = [];
    private readonly List<(float Time, Action Call)> ends = [];

    private ISoundOutput? output;

    /// <summary>Raised with the name of every sound that begins, heard or not.</summary>
    public event Action<string>? Started;

    public MusicChannel Music => field ??= new(BeginMusic);

    /// <summary>Heard together with the first.</summary>
    public MusicChannel SecondMusic => field ??= new(BeginMusic);

    /// <summary>0 for a sound that is missing.</summary>
    public float SecondsOf(string name) => clips.Find(name)?.Seconds ?? 0;

    /// <summary>Plays a sound once. The call at its end comes even when it is missing.</summary>
    public PlayingSound Play(string name, float volume = 1, Action? ended = null)
    {
        var clip = clips.Find(name);
        var seconds = clip?.Seconds ?? 0;
        if (ended != null) ends.Add((clock.UnscaledTime + seconds, ended));
        if (clip == null) return new(seconds, null);
        Started?.Invoke(name);
        if (latest.TryGetValue(name, out var last) && clock.UnscaledTime - last.Time < Apart && !last.Sound.IsStopped) return new(seconds, null);
        var sound = new PlayingSound(seconds, output?.Play(clip, volume));
        latest[name] = (clock.UnscaledTime, sound);
        return sound;
    }

    internal void Connect(ISoundOutput? speaker)
    {
        output = speaker;
        Music.Forget();
        SecondMusic.Forget();
    }

    /// <summary>Lets the device go on, whatever has stopped it.</summary>
    public void RestartOutput() => SetPaused(false);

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
        Music.Update(clock.UnscaledDeltaTime);
        SecondMusic.Update(clock.UnscaledDeltaTime);
    }

    private IVoice? BeginMusic(string name, bool loops)
    {
        if (clips.Find(name) is not { } clip) return null;
        Started?.Invoke(name);
        return output?.PlayMusic(clip, loops);
    }
}
