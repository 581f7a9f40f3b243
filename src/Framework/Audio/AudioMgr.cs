using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Plays sounds that can be stopped, changed or waited for, by the id that each gets. An id is never used twice; those of
/// ended sounds are unknown.
/// </summary>
public sealed class AudioMgr : TSingleton<AudioMgr>
{
    public const string SOUND_STATE_RECORD_KEY = "sound_state_key_1087";
    public const string MUSIC_STATE_RECORD_KEY = "music_state_key_1088";

    private const int IdleUnits = 5;

    private readonly Dictionary<int, AudioUnit> playing = [];
    private readonly Dictionary<string, AudioUnit> singles = [];
    private AudioUnit? mainUnit;
    private AudioUnit? secondUnit;
    private int lastId;

    /// <summary>Off: sounds are silent, but end in time as ever. The choice outlasts the run.</summary>
    public bool isSoundEnable { get; set => Switch(ref field, value, SOUND_STATE_RECORD_KEY); } = Preferences.GetInt(SOUND_STATE_RECORD_KEY, 1) > 0;

    public bool isMusicEnable { get; set => Switch(ref field, value, MUSIC_STATE_RECORD_KEY); } = Preferences.GetInt(MUSIC_STATE_RECORD_KEY, 1) > 0;

    /// <summary>
    /// For how many sounds at once units are kept and counted; -1 for the usual few. More of them play all the same.
    /// </summary>
    public int maxPlaySoundCount
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ObjectPool<AudioUnit>.S.maxCacheCount = Math.Max(IdleUnits, value);
            ObjectPool<AudioUnit>.S.maxCreateCount = Math.Max(0, value);
        }
    } = -1;

    public override void OnSingletonInit() => ObjectPool<AudioUnit>.S.Init(IdleUnits, 1);

    public AudioUnit GetBGUnit() => mainUnit ??= AudioUnit.ForMusic(Engine.Current.Sound.Music);

    /// <summary>-1 for an empty name.</summary>
    /// <param name="callBack">Hears the id at each end, about when the sound is over; a missing sound ends at once.</param>
    /// <param name="customEventID">An event to send at each end, with the unit.</param>
    public int PlaySound(string clipName, bool loop = false, Action<int>? callBack = null, int customEventID = -1) =>
        Play(null, clipName, loop, callBack, customEventID);

    /// <summary>Plays music in place of the piece before. What plays already goes on, and keeps its id.</summary>
    public int PlayBg(string clipName, bool loop = true, Action<int>? callBack = null, int customEventID = -1) =>
        Play(GetBGUnit(), clipName, loop, callBack, customEventID);

    /// <summary>The same for a second piece, which is heard together with the first.</summary>
    public int PlayMusicWithBgm(string clipName, bool loop = true, Action<int>? callBack = null, int customEventID = -1) =>
        Play(secondUnit ??= AudioUnit.ForMusic(Engine.Current.Sound.SecondMusic), clipName, loop, callBack, customEventID);

    /// <summary>Sounds of that name share one unit, so that a row of them has a single end.</summary>
    public int PlaySoundShoot(string clipName)
    {
        if (!singles.TryGetValue(clipName, out var unit)) return PlaySingle(clipName);
        unit.PlayShoot(1);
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

    public bool Stop(int id) => Change(id, unit => unit.Stop());

    public bool Pause(int id) => Change(id, unit => unit.Pause());

    public bool Resume(int id) => Change(id, unit => unit.Resume());

    public bool SetVolume(int id, float volume) => Change(id, unit => unit.SetVolume(volume));

    public bool SetPitch(int id, float pitch) => Change(id, unit => unit.SetPitch(pitch));

    public bool SetOnFinishListener(int id, Action<int>? l) => Change(id, unit => unit.SetOnFinishListener(l));

    /// <summary>Silences all that is heard but music. It ends in time as ever.</summary>
    public void HushSounds()
    {
        foreach (var unit in playing.Values.Where(unit => unit != mainUnit && unit != secondUnit)) unit.SetVolume(0);
    }

    internal AudioUnit? Find(int id) => playing.GetValueOrDefault(id);

    /// <summary>Gives a unit that begins to play its id.</summary>
    internal int Enter(AudioUnit unit)
    {
        playing.Add(++lastId, unit);
        return lastId;
    }

    internal void Forget(AudioUnit unit)
    {
        playing.Remove(unit.id);
        if (singles.GetValueOrDefault(unit.audioName) == unit) singles.Remove(unit.audioName);
    }

    /// <param name="unit">Null for a sound.</param>
    private static int Play(AudioUnit? unit, string clipName, bool loop, Action<int>? callBack, int customEventID)
    {
        if (string.IsNullOrEmpty(clipName)) return -1;
        unit ??= AudioUnit.Allocate();
        unit.SetAudio(clipName, loop);
        unit.SetOnFinishListener(callBack);
        unit.customEventID = customEventID;
        return unit.id;
    }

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

    private void Switch(ref bool isOn, bool value, string key)
    {
        if (isOn == value) return;
        isOn = value;
        Preferences.SetInt(key, value ? 1 : 0);
        foreach (var unit in playing.Values) unit.ApplyVolume();
    }
}
