using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// One sound that plays, once or over and over, or one of the two places for music. Its ends are counted in game time, heard
/// or not. The unit of a sound serves the next one when it is through.
/// </summary>
public sealed class AudioUnit : ICacheAble
{
    /// <summary>Seconds between the end of a sound and the report of it.</summary>
    private const float Margin = 0.2f;

    private MusicChannel? channel;
    private AudioMgr manager = null!;
    private IVoice? voice;
    private Action<int>? onFinish;
    private Action<int>? onStop;
    private Tween? fade;
    private float clipSeconds;
    private float volume = 1;
    private float pitch = 1;
    private int timer;
    private float awaitedSeconds;
    private float dueTime;

    /// <summary>Seconds to the end while it is paused.</summary>
    private float? leftDelay;

    /// <summary>How much of the volume the present play has.</summary>
    private float volumeScale = 1;

    /// <summary>-1 while it plays nothing.</summary>
    public int id { get; private set; } = -1;

    public string audioName { get; private set; } = "";

    public bool isLoop { get; private set; }

    /// <summary>How often it has played to its end.</summary>
    public int playCount { get; private set; }

    /// <summary>Sent at each end, with the unit, when it is above 0.</summary>
    public int customEventID { get; set; } = -1;

    public bool cacheFlag { get; set; }

    private float RoundSeconds => isLoop && clipSeconds > 0 ? clipSeconds : GetAudioClipLength();

    /// <summary>For a sound.</summary>
    public static AudioUnit Allocate() => ObjectPool<AudioUnit>.S.Allocate();

    public static AudioUnit? GetAudioUnitByID(int id) => AudioMgr.S.Find(id);

    /// <summary>Seconds from its beginning to the report of its end.</summary>
    public float GetAudioClipLength() => clipSeconds + Margin;

    /// <summary>Hears the id at each end.</summary>
    public void SetOnFinishListener(Action<int>? l) => onFinish = l;

    /// <summary>Hears the id once, when the unit is through with its sound for whatever reason.</summary>
    public void SetOnStopListener(Action<int>? l) => onStop = l;

    /// <summary>
    /// Plays a sound once more from its beginning, over what still sounds; its end is that of the new play. Music never plays
    /// over itself.
    /// </summary>
    /// <param name="volumeScale">How much of the unit's volume the new play has.</param>
    public void PlayShoot(float volumeScale)
    {
        if (id >= 0 && channel == null) PlayAudioClip(volumeScale);
    }

    public void Stop()
    {
        voice?.Stop();
        CleanResources();
    }

    public void Pause()
    {
        if (id < 0 || leftDelay != null) return;
        leftDelay = Math.Max(0, dueTime - Timer.S.currentScaleTime);
        Timer.S.Cancel(timer);
        voice?.SetPaused(true);
    }

    public void Resume()
    {
        if (leftDelay is not { } left) return;
        AwaitEnd(left);
        voice?.SetPaused(false);
    }

    public void SetVolume(float volume)
    {
        this.volume = volume;
        ApplyVolume();
    }

    public void SetPitch(float pitch)
    {
        this.pitch = pitch;
        voice?.SetPitch(pitch);
    }

    public void FadeVolume(float from, float to, float time)
    {
        fade?.Kill();
        fade = TweenHelper.DoFloat(from, to, time, SetVolume);
    }

    /// <summary>Lets another clip be heard; the unit keeps its name and the time of its end.</summary>
    public void ChangeAudioClip(string clip)
    {
        if (id < 0 || string.IsNullOrEmpty(clip)) return;
        voice?.Stop();
        Sound(clip);
    }

    public void OnCacheReset() => CleanResources();

    /// <summary>One of the two places for music, which is never given back.</summary>
    internal static AudioUnit ForMusic(MusicChannel channel) => new() { channel = channel };

    /// <summary>What it plays already goes on.</summary>
    internal void SetAudio(string name, bool loop)
    {
        if (name == audioName) return;
        Stop();
        manager = AudioMgr.S;
        (id, audioName, isLoop) = (manager.Enter(this), name, loop);
        (volume, pitch, clipSeconds) = (1, 1, Engine.Current.Sound.SecondsOf(name));
        PlayAudioClip();
    }

    internal void ApplyVolume() =>
        voice?.SetVolume((channel == null ? manager.isSoundEnable : manager.isMusicEnable) ? volume * volumeScale : 0);

    private void PlayAudioClip(float volumeScale = 1)
    {
        this.volumeScale = volumeScale;
        Sound(audioName);
        AwaitEnd(RoundSeconds);
    }

    private void Sound(string clip)
    {
        channel?.Play(clip, isLoop);
        voice = channel ?? (IVoice?)(manager.isSoundEnable ? Engine.Current.Sound.Play(clip, volume * volumeScale) : null);
        voice?.SetPitch(pitch);
        ApplyVolume();
    }

    private void AwaitEnd(float seconds)
    {
        Timer.S.Cancel(timer);
        (leftDelay, awaitedSeconds, dueTime) = (null, seconds, Timer.S.currentScaleTime + seconds);
        timer = Timer.S.Post2Scale(OnSoundPlayFinish, seconds, isLoop ? -1 : 1);
    }

    private void OnSoundPlayFinish(int count)
    {
        var (finishedId, finishedTimer) = (id, timer);
        playCount++;
        onFinish?.Invoke(finishedId);
        if (customEventID > 0) EnumEventSystem.S.Send(customEventID, this);
        // A listener may have stopped it, or begun it anew.
        if (id != finishedId || timer != finishedTimer) return;
        if (!isLoop || clipSeconds == 0) EndByItself();
        else if (leftDelay != null) leftDelay = RoundSeconds;
        else if (channel == null) PlayAudioClip();
        else if (awaitedSeconds != RoundSeconds) AwaitEnd(RoundSeconds);
        else dueTime += RoundSeconds;
    }

    /// <summary>Game time may run faster than a sound: that is left to ring out.</summary>
    private void EndByItself()
    {
        if (channel == null && leftDelay == null) CleanResources();
        else Stop();
    }

    private void CleanResources()
    {
        if (id < 0) return;
        var (stoppedId, listener) = (id, onStop);
        Timer.S.Cancel(timer);
        fade?.Kill();
        manager.Forget(this);
        (id, audioName, playCount, customEventID, leftDelay) = (-1, "", 0, -1, null);
        (voice, onFinish, onStop, fade) = (null, null, null, null);
        listener?.Invoke(stoppedId);
        // The listener may have begun it anew.
        if (channel == null && id < 0) ObjectPool<AudioUnit>.S.Recycle(this);
    }
}
