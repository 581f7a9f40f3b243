using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>A piece of music while it is heard. Other threads decode it a part at a time, ahead of what is heard.</summary>
internal sealed unsafe class MusicStream(SDL_AudioDeviceID device, SDL_AudioStream* stream, SoundClip clip, bool loops) : IVoice
{
    /// <summary>Seconds that are ready at any time, so that a slow frame is not heard.</summary>
    private const float SecondsAhead = 1.5f;

    private readonly int wanted = (int)(SecondsAhead * clip.Rate) * clip.Channels * sizeof(float);
    private readonly float[] part = new float[16 * 1024];
    private VorbisReader? reader;
    private Task filling = Task.CompletedTask;
    private bool isPaused;
    private volatile bool hasEnded;

    public bool IsStopped { get; private set; }

    public void SetVolume(float volume)
    {
        if (!IsStopped) SDL_SetAudioStreamGain(stream, volume);
    }

    public void SetPitch(float pitch)
    {
        if (!IsStopped) SDL_SetAudioStreamFrequencyRatio(stream, pitch);
    }

    public void SetPaused(bool paused)
    {
        if (IsStopped || isPaused == paused) return;
        isPaused = paused;
        if (paused) SDL_UnbindAudioStream(stream);
        else SDL_BindAudioStream(device, stream);
    }

    public void Update()
    {
        if (!hasEnded && filling.IsCompleted && SDL_GetAudioStreamQueued(stream) < wanted) filling = Task.Run(Fill);
    }

    public void Stop()
    {
        if (IsStopped) return;
        IsStopped = hasEnded = true;
        // At most a short part is being decoded.
        filling.Wait();
        reader?.Dispose();
        SDL_DestroyAudioStream(stream);
    }

    private void Fill()
    {
        try
        {
            reader ??= clip.Read();
            while (!hasEnded && SDL_GetAudioStreamQueued(stream) < wanted) FillPart(reader);
        }
        catch (Exception exception)
        {
            hasEnded = true;
            HostLog.Error("decoding music", exception);
        }
    }

    private void FillPart(VorbisReader from)
    {
        var count = from.ReadSamples(part, 0, part.Length);
        if (count > 0) Put(count);
        else if (!loops) hasEnded = true;
        else if (from.TotalSamples > 0) from.SeekTo(0);
        else throw new InvalidDataException("It has no samples.");
    }

    private void Put(int count)
    {
        fixed (float* start = part) SDL_PutAudioStreamData(stream, (nint)start, count * sizeof(float));
    }
}
