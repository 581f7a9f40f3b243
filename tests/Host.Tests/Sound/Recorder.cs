using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host.Tests;

/// <summary>What would come out of the loudspeakers goes into a file.</summary>
public sealed class Recorder(HeadlessHost host) : IDisposable
{
    private const int BytesASecond = 2 * sizeof(short) * 44100;

    private readonly string file = Path.GetTempFileName();

    /// <summary>How many samples there are so far.</summary>
    public int Recorded => (int)new FileInfo(file).Length / sizeof(short);

    public void Dispose()
    {
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        SDL_ResetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE);
        File.Delete(file);
    }

    /// <summary>Takes a step after every 0.8 seconds since the first sound, however long a busy machine needs to decode and play it.</summary>
    /// <returns>The samples, left and right in turn.</returns>
    public float[] Listen(params Action[] steps)
    {
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "disk"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file, SDL_HintPriority.SDL_HINT_OVERRIDE);
        var taken = 0;
        GameWindow.Run(host.Engine, new() { UsesGraphicsCard = false, Size = new(40, 60) }, () =>
        {
            new Node("ground", host.Root) { Size = new(10_000) }.Add<Shape>();
            host.Engine.Input.Add(() =>
            {
                var written = File.ReadAllBytes(file);
                var silence = taken == 0 ? 0 : written.AsSpan().IndexOfAnyExcept((byte)0);
                // What has not come after ten seconds does not come any more.
                if (silence < 0) silence = written.Length < 10 * BytesASecond ? written.Length : 0;
                if (written.Length - silence < (0.8 * taken + 0.1) * BytesASecond) return;
                if (taken < steps.Length) steps[taken]();
                else host.Engine.Quit();
                taken++;
            });
        });
        return [.. MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file)).ToArray().Select(sample => sample / 32768f)];
    }
}
