using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>The machine's audio device. It mixes the streams that it is given, one for each sound.</summary>
internal sealed unsafe class Speaker : ISoundOutput, IDisposable
{
    private const int MostSounds = 24;

    /// <summary>Frames that the device takes at a time. With fewer there are holes while the processor is busy; more would be heard late.</summary>
    private const string FramesAtOnce = "2048";

    private readonly SDL_AudioDeviceID device;
    private readonly List<Voice> sounds = [];
    private readonly List<MusicStream> pieces = [];

    private Speaker(SDL_AudioDeviceID device) => this.device = device;

    /// <summary>Null, and a line in the log, when the machine has no audio device. SDL then tells of one that comes later.</summary>
    public static Speaker? Open()
    {
        // Without a sound card there may still be a sound server; asking for the card would only print a page of complaints.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd")) SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, FramesAtOnce);
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0 || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device != 0) return new(device);
        }
        HostLog.Info("No audio device was found, so there is no sound.");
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

    public void SetPaused(bool paused)
    {
        if (paused) SDL_PauseAudioDevice(device);
        else SDL_ResumeAudioDevice(device);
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
