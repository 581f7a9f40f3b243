/*
 * Checks the sound as it would be heard, by examining recorded samples. Each test hands steps to
 * the recorder, which runs the game in a window, takes the steps about 0.8 seconds apart and
 * returns the samples. Left and right alternate, so one second is 88200 values.
 */
using SDL;

namespace Cardwise.Host.Tests;

public sealed class HeardSoundTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Recorder recorder;

    public HeardSoundTests() => recorder = new(host);

    private SoundPlayer Sound => host.Engine.Sound;

    [Fact]
    public void Copies_that_begin_together_are_no_louder_than_one()
    {
        var heard = recorder.Listen(
            () => Sound.Play("sound_14"),
            () =>
            {
                Sound.Play("sound_14");
                Sound.Play("sound_14");
            });

        // The border lies half a second before the last loud sample, which separates the single
        // sound from the pair. Two copies simply added would bring the ratio near 2.
        var second = Array.FindLastIndex(heard, sample => Math.Abs(sample) > 0.05f) - 44100;
        Assert.InRange(heard[second..].Max() / heard[..second].Max(), 0.9f, 1.1f);
    }

    [Fact]
    public void A_minimised_window_falls_silent_without_a_click()
    {
        var heard = recorder.Listen(() => Sound.Play("competition_win"), () => host.Engine.SetPaused(true));

        var end = Array.FindLastIndex(heard, sample => sample != 0);
        // The sound must still be loud in the last 0.09 seconds before silence, or its end would
        // prove nothing. The last 20 values must be nearly zero, as a hard cut would click.
        Assert.InRange(heard[(end - 8000)..end].Max(), 0.05f, 1);
        Assert.InRange(heard[(end - 20)..end].Max(Math.Abs), 0, 0.005f);
    }

    /// <summary>The window may close on an ad, which has the output restarted when it ends.</summary>
    [Fact]
    public void Nothing_is_heard_of_a_closed_window_while_the_program_ends()
    {
        var closed = 0;
        var heard = recorder.Listen(() => Sound.Play("competition_win"), () =>
        {
            closed = recorder.Recorded;
            host.Engine.Closing += () =>
            {
                host.Engine.Hub.Add(GoOn);
                return Task.Delay(TimeSpan.FromSeconds(2));
            };
            CloseWindow();
        });

        // The lower limit makes sure that something was heard at all. After the closing, 0.3
        // seconds are left for fading out.
        Assert.InRange(Array.FindLastIndex(heard, sample => Math.Abs(sample) > 0.005f), 1, closed + 0.3 * 88200);

        void GoOn()
        {
            // Removes itself first, so the sound and the restart come only once.
            host.Engine.Hub.Remove(GoOn);
            Sound.Play("competition_win");
            Sound.RestartOutput();
        }
    }

    public void Dispose()
    {
        recorder.Dispose();
        host.Dispose();
    }

    private static unsafe void CloseWindow()
    {
        var happened = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED };
        SDL3.SDL_PushEvent(&happened);
    }
}
