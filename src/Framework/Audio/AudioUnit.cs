using Cardwise.Host;

namespace ZendaFramework;

/// <summary>One sound that plays, once or over and over. Its ends are counted in game time, heard or not.</summary>
public sealed class AudioUnit
{
    /// <summary>Seconds between the end of a sound and the report of it.</summary>
    private const float Margin = 0.2f;

    private readonly Action<AudioUnit> ended;
    private readonly int customEventID;
    private PlayingSound sound = null!;
    private int timer;

    internal AudioUnit(int id, string audioName, bool isLoop, int customEventID, Action<AudioUnit> ended)
    {
        this.id = id;
        this.audioName = audioName;
        this.isLoop = isLoop;
        this.customEventID = customEventID;
        this.ended = ended;
        Play();
    }

    public int id { get; }

    public string audioName { get; }

    public bool isLoop { get; }

    /// <summary>How often it has played to its end.</summary>
    public int playCount { get; private set; }

    /// <summary>Hears the unit's id at each end.</summary>
    internal Action<int>? Finished { get; set; }

    /// <summary>Plays it from its beginning, over what still sounds; its end is that of the new play.</summary>
    internal void Play()
    {
        Timer.S.Cancel(timer);
        sound = Engine.Current.Sound.Play(audioName);
        timer = Timer.S.Post2Scale(OnSoundPlayFinish, sound.Seconds + (isLoop ? 0 : Margin));
    }

    internal void Stop()
    {
        Timer.S.Cancel(timer);
        sound.Stop();
    }

    internal void SetVolume(float volume) => sound.SetVolume(volume);

    internal void SetPitch(float pitch) => sound.SetPitch(pitch);

    private void OnSoundPlayFinish(int count)
    {
        playCount++;
        if (isLoop && sound.Seconds > 0) Play();
        else ended(this);
        Finished?.Invoke(id);
        if (customEventID > 0) EnumEventSystem.S.Send(customEventID, this);
    }
}
