/*
 * Checks how the game window reacts to events from the system, such as resizing, a lost graphics
 * device, new audio devices and losing focus. Run opens a window with SDL's dummy video driver and
 * takes one step per frame; a step pushes events with Tell or reads the state. Results go into
 * local variables and are compared after the window has closed. An empty step gives the game one
 * more frame to react.
 */
using SDL;
using SkiaSharp;
using Xunit;
using static SDL.SDL3;

namespace Cardwise.Host.Tests;

/// <summary>What only some systems and machines do to a window, told to one that nobody sees.</summary>
public sealed unsafe class GameWindowTests : IDisposable
{
    private const string Red = "#FF0000";

    private readonly HeadlessHost host = new();

    [Fact]
    public void While_an_edge_is_held_the_game_goes_on_in_the_new_size()
    {
        var (passed, rim, leavesEvents) = (0, "", false);
        Run(() =>
        {
            var before = Engine.Clock.FrameCount;
            SDL_SetWindowSize(Window, 500, 700);
            Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
            // The main loop cannot turn while this step runs, so each of the three frames must be
            // made while the event is being pushed. The waiting mouse event must stay in the
            // queue, and the new lower right corner must be painted.
            for (var i = 0; i < 3; i++) Tell(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, 1);
            (passed, rim) = (Engine.Clock.FrameCount - before, ColorAt(499, 699));
            leavesEvents = SDL_HasEvent((uint)SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
        });

        Assert.Equal((3, Red, true), (passed, rim, leavesEvents));
    }

    [Fact]
    public void Without_its_graphics_card_the_game_goes_on_in_a_window_of_the_same_size()
    {
        var (first, second, rim) = (default(SDL_WindowID), default(SDL_WindowID), "");
        Run(
            () =>
            {
                first = SDL_GetWindowID(Window);
                Tell(SDL_EventType.SDL_EVENT_RENDER_DEVICE_LOST);
            },
            () => { },
            () => (second, rim) = (SDL_GetWindowID(Window), ColorAt(399, 599)));

        // A different window ID shows that the window was replaced. The red pixel at (399, 599)
        // shows that the new one is as large and painted.
        Assert.NotEqual(first, second);
        Assert.Equal(Red, rim);
    }

    [Fact]
    public void Headphones_that_are_plugged_in_later_are_used()
    {
        // Starts as an empty text, because null is the expected answer while no audio driver
        // works, and a step that was never taken must not look like it.
        string? before = "", after = "";
        Run(
            () =>
            {
                before = SDL_GetCurrentAudioDriver();
                SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
                Tell(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED);
            },
            () => after = SDL_GetCurrentAudioDriver());

        Assert.Equal((null, "dummy"), (before, after));
    }

    [Fact]
    public void A_sound_server_that_starts_later_is_found()
    {
        string? found = "";
        Run(
            () =>
            {
                SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
                // No event is sent here, so the driver can only be found if the game looks again
                // by itself once some time has passed.
                Thread.Sleep(1100);
            },
            () => found = SDL_GetCurrentAudioDriver());

        Assert.Equal("dummy", found);
    }

    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED)]
    public void A_button_is_not_held_any_more_when_the_window_is_left(SDL_EventType leaving)
    {
        // Both start with the opposite of what is expected, so a step that was left out fails the
        // test.
        var (before, after) = (false, true);
        Run(
            () => Engine.Pointer.Press(),
            () =>
            {
                before = Engine.Pointer.IsDown;
                Tell(leaving);
                Tell(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            },
            () => { },
            () => after = Engine.Pointer.IsDown);

        Assert.Equal((true, false), (before, after));
    }

    public void Dispose()
    {
        // Hints hold for the whole process and would otherwise reach the tests that follow.
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        host.Dispose();
    }

    private Engine Engine => host.Engine;

    private static SDL_Window* Window
    {
        get
        {
            // Asked anew each time, since a lost device replaces the window. Only the list is
            // freed here, not the window, and there must be one open.
            using var windows = SDL_GetWindows();
            return windows![0];
        }
    }

    /// <summary>Opens a red window and takes one step before each frame, beginning with the second.</summary>
    private void Run(params Action[] steps)
    {
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "none"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        var (thread, frame) = (Environment.CurrentManagedThreadId, 0);
        // Two frames more than steps: the first passes without a step, and one follows the last
        // step.
        GameWindow.Run(Engine, new() { UsesGraphicsCard = false, Size = new(400, 600), Frames = steps.Length + 2 }, () =>
        {
            // Far larger than any window used here, so every painted pixel is red.
            new Node("ground", Engine.Root) { Size = new(10_000) }.Add<Shape>().Tint = Color.Parse(Red)!.Value;
            Engine.Input.Add(() =>
            {
                // Calls from other threads are not counted. The counter rises before the step
                // runs, so a frame made inside a step cannot start the same step again.
                if (Environment.CurrentManagedThreadId == thread && frame++ > 0 && frame - 2 < steps.Length) steps[frame - 2]();
            });
        });
    }

    private static void Tell(SDL_EventType type, int data = 0)
    {
        var happened = new SDL_Event { type = (uint)type };
        happened.window.data1 = data;
        SDL_PushEvent(&happened);
    }

    private static string ColorAt(int x, int y)
    {
        byte red, green, blue;
        // Reads the window's own surface, which fits because the window is run without the
        // graphics card.
        SDL_ReadSurfacePixel(SDL_GetWindowSurface(Window), x, y, &red, &green, &blue, null);
        return $"#{red:X2}{green:X2}{blue:X2}";
    }
}
