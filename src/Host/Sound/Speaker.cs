using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>The machine's audio device. It mixes the streams that it is given, one for each sound.</summary>
internal sealed unsafe class Speaker : ISoundOutput, IDisposable
{
    private const int MostSounds = 24;

    /// <summary>Frames that the device takes at a time. With fewer there are holes while the processor is busy; more would be heard late.</summary>
    private const string FramesAtOnce = "2048";

    /// <summary>A wave that is cut off clicks.</summary>
    private const float FadeSeconds = 0.02f;

    private static readonly TimeSpan LongestFade = TimeSpan.FromMilliseconds(150);

    /// <summary>How much of the sound is heard, and how much is to be. There is one device at a time.</summary>
    private static float heard;
    private static volatile float wanted;

    private static volatile bool hasMoved;

    private readonly SDL_AudioDeviceID device;
    private readonly List<Voice> sounds = [];
    private readonly List<MusicStream> pieces = [];

    private Speaker(SDL_AudioDeviceID device)
    {
        this.device = device;
        heard = wanted = 1;
        hasMoved = true;
    }

    /// <summary>Null when the machine has no audio device.</summary>
    /// <param name="driver">The library's name for the only way to go; null for any.</param>
    public static Speaker? Open(string? driver = null)
    {
        // Without a sound card there may still be a sound server; asking for the card would only print a page of complaints.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd")) driver ??= "pipewire,pulseaudio";
        if (driver != null) SDL_SetHint(SDL_HINT_AUDIO_DRIVER, driver);
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, FramesAtOnce);
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0 || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device != 0) return new(device);
        }
        return null;
    }

    public IVoice? Play(SoundClip clip, float volume)
    {
        FreeEnded();
        if (sounds.Count >= MostSounds) return null;
        var stream = Connect(clip.Channels, clip.Rate);
        if (stream == null) return null;
        SDL_SetAudioStreamGain(stream, volume);
        var sound = (nint)stream;
        var filled = Task.CompletedTask;
        if (clip.IsDecoded) Fill(sound, clip);
        else filled = Task.Run(() => Fill(sound, clip));
        var voice = new Voice(device, stream, filled);
        sounds.Add(voice);
        return voice;
    }

    public IVoice? PlayMusic(SoundClip clip, bool loops)
    {
        pieces.RemoveAll(static piece => piece.IsStopped);
        var stream = Connect(clip.Channels, clip.Rate);
        if (stream == null) return null;
        pieces.Add(new(device, stream, clip, loops));
        return pieces[^1];
    }

    /// <summary>
    /// False when the device has taken nothing since this was asked last. One whose sound server has gone stands still, or the
    /// library goes on for it with no device behind.
    /// </summary>
    public bool IsAlive()
    {
        if (SDL_AudioDevicePaused(device)) return true;
        using var devices = SDL_GetAudioPlaybackDevices();
        if (!hasMoved || devices is not { Count: > 0 }) return false;
        hasMoved = false;
        ListenIn();
        return true;
    }

    /// <summary>The device stands still once all has faded.</summary>
    public void SetPaused(bool paused)
    {
        wanted = paused ? 0 : 1;
        ListenIn();
        if (!paused) SDL_ResumeAudioDevice(device);
    }

    /// <summary>Lets all fade before it ends.</summary>
    public void FadeOut()
    {
        SetPaused(true);
        SpinWait.SpinUntil(() => SDL_AudioDevicePaused(device), LongestFade);
    }

    public void Dispose()
    {
        foreach (var piece in pieces) piece.Stop();
        foreach (var sound in sounds)
        {
            sound.Filled.Wait();
            sound.Free();
        }
        SDL_CloseAudioDevice(device);
    }

    /// <summary>Called by the device's own thread with all that is about to be heard.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fade(nint device, SDL_AudioSpec* format, float* samples, int bytes)
    {
        var (share, target, step) = (heard, wanted, 1 / (FadeSeconds * format->freq));
        for (var i = 0; i < bytes / sizeof(float); i++)
        {
            if (i % format->channels == 0) share += Math.Clamp(target - share, -step, step);
            samples[i] *= share;
        }
        (heard, hasMoved) = (share, true);
        if (share != target) return;
        if (target == 0) SDL_PauseAudioDevice((SDL_AudioDeviceID)(uint)device);
        else SDL_SetAudioPostmixCallback((SDL_AudioDeviceID)(uint)device, null, 0);
    }

    private void ListenIn() => SDL_SetAudioPostmixCallback(device, &Fade, (nint)(uint)device);

    private SDL_AudioStream* Connect(int channels, int rate)
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = channels, freq = rate };
        var stream = SDL_CreateAudioStream(&format, null);
        if (stream != null && SDL_BindAudioStream(device, stream)) return stream;
        HostLog.Warning($"A sound cannot be played ({SDL_GetError()}).");
        if (stream != null) SDL_DestroyAudioStream(stream);
        return null;
    }

    private static void Fill(nint sound, SoundClip clip)
    {
        try
        {
            var stream = (SDL_AudioStream*)sound;
            Put(stream, clip.Samples, clip.Samples.Length);
            SDL_FlushAudioStream(stream);
        }
        catch (Exception exception)
        {
            HostLog.Error("decoding a sound", exception);
        }
    }

    private static void Put(SDL_AudioStream* stream, float[] samples, int count)
    {
        fixed (float* start = samples) SDL_PutAudioStreamData(stream, (nint)start, count * sizeof(float));
    }

    private void FreeEnded()
    {
        for (var i = sounds.Count - 1; i >= 0; i--)
        {
            if (!sounds[i].HasEnded) continue;
            sounds[i].Free();
            sounds.RemoveAt(i);
        }
    }

    /// <param name="filled">Done once the stream has all that is to be heard.</param>
    private sealed class Voice(SDL_AudioDeviceID device, SDL_AudioStream* stream, Task filled) : IVoice
    {
        private bool isStopped;
        private bool isPaused;
        private bool isFreed;

        public Task Filled => filled;

        public bool HasEnded => filled.IsCompleted && (isStopped || (!isPaused && SDL_GetAudioStreamAvailable(stream) == 0));

        public void Free()
        {
            isFreed = true;
            SDL_DestroyAudioStream(stream);
        }

        public void Stop()
        {
            if (!isFreed) SDL_UnbindAudioStream(stream);
            isStopped = true;
        }

        public void SetPaused(bool paused)
        {
            if (isFreed || isStopped || isPaused == paused) return;
            isPaused = paused;
            if (paused) SDL_UnbindAudioStream(stream);
            else SDL_BindAudioStream(device, stream);
        }

        public void SetVolume(float volume)
        {
            if (!isFreed) SDL_SetAudioStreamGain(stream, volume);
        }

        public void SetPitch(float pitch)
        {
            if (!isFreed) SDL_SetAudioStreamFrequencyRatio(stream, pitch);
        }
    }
}
