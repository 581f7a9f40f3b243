/*
 * Streams one clip into an SDL audio stream. A timer calls Fill on pool threads, which decodes
 * parts until enough bytes are queued, while the owner's calls change gain, pitch and binding
 * directly. The lock keeps decoding and the freeing of reader and stream apart. Reaching the end
 * or failing only ends the decoding; the stream lives until Stop.
 */
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>A piece of music while it is heard. Other threads decode it a part at a time, ahead of what is heard, whatever the frames do.</summary>
internal sealed unsafe class MusicStream : IVoice
{
    /// <summary>Seconds that are ready when it was looked after last, so that a busy machine is not heard.</summary>
    private const float SecondsAhead = 1.5f;

    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(0.4);

    private readonly SDL_AudioDeviceID device;
    private readonly SDL_AudioStream* stream;
    private readonly SoundClip clip;
    private readonly bool loops;
    private readonly int wanted;
    private readonly float[] part = new float[16 * 1024];
    private readonly Lock filling = new();
    private readonly Timer filler;
    private VorbisReader? reader;
    private bool isPaused;
    private volatile bool hasEnded;

    public MusicStream(SDL_AudioDeviceID device, SDL_AudioStream* stream, SoundClip clip, bool loops)
    {
        (this.device, this.clip, this.loops) = (device, clip, loops);
        this.stream = stream;
        // Counted in bytes, as the queue is: 44100 Hz in stereo gives 66150 * 2 * 4 = 529200.
        wanted = (int)(SecondsAhead * clip.Rate) * clip.Channels * sizeof(float);
        // Comes last, because the first Fill may run at once and needs the other fields.
        filler = new(_ => Fill(), null, TimeSpan.Zero, Rest);
    }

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
        // Unbound, the stream keeps its queue, so the piece goes on from the same place.
        if (paused) SDL_UnbindAudioStream(stream);
        else SDL_BindAudioStream(device, stream);
    }

    public void Stop()
    {
        if (IsStopped) return;
        // Set before the lock is taken, so that a running Fill leaves its loop after the current
        // part and a late one does nothing.
        IsStopped = hasEnded = true;
        filler.Dispose();
        // At most a short part is being decoded.
        lock (filling)
        {
            reader?.Dispose();
            SDL_DestroyAudioStream(stream);
        }
    }

    private void Fill()
    {
        lock (filling)
        {
            try
            {
                while (!hasEnded && SDL_GetAudioStreamQueued(stream) < wanted) FillPart(reader ??= clip.Read());
            }
            catch (Exception exception)
            {
                // An exception that left a timer's callback would end the process.
                hasEnded = true;
                HostLog.Error("decoding music", exception);
            }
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
