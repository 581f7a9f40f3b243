using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Plays sounds that can be stopped, changed or waited for, by the id that each gets. An id is never used twice; those of
/// ended sounds are unknown.
/// </summary>
public sealed class AudioMgr : TSingleton<AudioMgr>
{
    private readonly Dictionary<int, AudioUnit> playing = [];
    private readonly Dictionary<string, AudioUnit> singles = [];
    private int lastId;

    /// <summary>-1 for an empty name.</summary>
    /// <param name="callBack">Hears the id at each end, about when the sound is over; a missing sound ends at once.</param>
    /// <param name="customEventID">An event to send at each end, with the unit.</param>
    public int PlaySound(string clipName, bool loop = false, Action<int>? callBack = null, int customEventID = -1)
    {
        if (string.IsNullOrEmpty(clipName)) return -1;
        var unit = new AudioUnit(++lastId, clipName, loop, customEventID, Forget) { Finished = callBack };
        playing.Add(unit.id, unit);
        return unit.id;
    }

    /// <summary>Plays the music that goes round until another one or <see cref="StopBg"/>. What plays already goes on.</summary>
    public void PlayBg(string clipName) => Engine.Current.Sound.PlayMusic(clipName);

    public void StopBg() => Engine.Current.Sound.StopMusic();

    /// <summary>Sounds of that name share one unit, so that a row of them has a single end.</summary>
    public int PlaySoundShoot(string clipName)
    {
        if (!singles.TryGetValue(clipName, out var unit)) return PlaySingle(clipName);
        unit.Play();
        return unit.id;
    }

    /// <summary>Never two of that name: the one that plays is cut off, or the new one is refused with -1.</summary>
    public int PlaySoundSingleton(string clipName, bool replace)
    {
        if (singles.TryGetValue(clipName, out var unit))
        {
            if (!replace) return -1;
            Stop(unit.id);
        }
        return PlaySingle(clipName);
    }

    public bool Stop(int id) => Change(id, unit =>
    {
        unit.Stop();
        Forget(unit);
    });

    public bool SetVolume(int id, float volume) => Change(id, unit => unit.SetVolume(volume));

    public bool SetPitch(int id, float pitch) => Change(id, unit => unit.SetPitch(pitch));

    public bool SetOnFinishListener(int id, Action<int>? l) => Change(id, unit => unit.Finished = l);

    private int PlaySingle(string clipName)
    {
        var id = PlaySound(clipName);
        if (id > 0) singles[clipName] = playing[id];
        return id;
    }

    private bool Change(int id, Action<AudioUnit> change)
    {
        if (!playing.TryGetValue(id, out var unit)) return false;
        change(unit);
        return true;
    }

    private void Forget(AudioUnit unit)
    {
        playing.Remove(unit.id);
        if (singles.GetValueOrDefault(unit.audioName) == unit) singles.Remove(unit.audioName);
    }
}
