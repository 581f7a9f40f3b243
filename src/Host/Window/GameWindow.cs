using System.Diagnostics;
using System.Runtime;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>The window on the player's desktop. It runs the engine's frames until it is closed.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>Some displays say that they set the pace and do not.</summary>
    private const int MostFramesPerSecond = 250;

    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(3);

    /// <summary>The one whose frames run.</summary>
    private static GameWindow? running;

    private readonly WindowOptions options;
    private readonly FrameWatch watch = new();
    private readonly Pace pace = new();
    private readonly Stopwatch clock = new();
    private IWindowSurface surface;
    private FrameRenderer renderer;
    private Engine engine = null!;
    private TimeSpan lastFrame;
    private SpeakerSearch? speakers;
    private SKSizeI pixels;
    private bool offersTextInput;
    private bool isHeld;
    private bool isClosing;
    private bool hasLostCard;
    private (Task Task, Stopwatch Time)? farewell;
    private bool hasShown;

    private GameWindow(WindowOptions options, IWindowSurface surface)
    {
        (this.options, this.surface) = (options, surface);
        renderer = new(surface.Context);
    }

    /// <summary>
    /// Runs a game until the player closes its window or it quits. False, and a line in the log, when this machine has no display
    /// to open a window on.
    /// </summary>
    /// <param name="begin">Starts the game. It builds its first screen on another thread while the window opens.</param>
    public static bool Run(Engine engine, WindowOptions options, Action begin)
    {
        SessionBus.DoWithoutIfMissing();
        var headStart = HeadStart.Begin(engine, begin);
        using var window = Open(options);
        Milestones.Reach("window");
        window?.GetReady(engine, headStart);
        headStart.Finish();
        window?.Run();
        return window != null;
    }

    public void Dispose()
    {
        speakers?.End();
        renderer.Dispose();
        surface.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static GameWindow? Open(WindowOptions options)
    {
        // The click that brings the window to the front is a tap like any other.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // X11 tells of the mouse in two ways, and where a window manager holds a very short click back, both count it.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        if (options.UsesGraphicsCard && GraphicsCard.MayBeThere && SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            if (WindowSurfaces.OpenOnCard(options) is { } card) return new(options, card);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        }

        // Wayland takes pictures through OpenGL alone, which costs most of a processor without a card. Nearly all its desktops have
        // X11, too. What the player's environment asks for goes before this.
        if (OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11,wayland"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            HostLog.Error(X11Libraries.AreMissing
                ? "No window can be opened, as libX11 or libXext is missing. On Debian they come with the packages libx11-6 and libxext6."
                : $"No window can be opened, as no display was found ({SDL_GetError()}).");
            return null;
        }

        if (WindowSurfaces.OpenInMemory(options) is { } memory) return new(options, memory);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        return null;
    }

    /// <summary>The game paints its first screen for this window while the graphics card gets going.</summary>
    private void GetReady(Engine engineToRun, HeadStart headStart)
    {
        engine = engineToRun;
        if (GetSize() is not { } size) return;
        headStart.Then(() =>
        {
            engine.Resize(new(size.Width, size.Height));
            engine.Arrangers.Run();
            renderer.Prepare(engine.DrawOrder, size);
        });
        surface.WarmUp(size);
    }

    private void Run()
    {
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        engine.Input.Add(ReadEvents);
        Device.Clipboard = static text => SDL_SetClipboardText(text);
        Device.ClipboardText = static () => SDL_GetClipboardText() ?? "";
        TakeSize();
        ShowChanges();
        clock.Start();
        running = this;
        SDL_AddEventWatch(&WatchEvent, 0);
        for (var frame = 1; !engine.IsQuitting; frame++)
        {
            var now = clock.Elapsed;
            var seconds = RunFrame();
            if ((isClosing && HasSaidFarewell()) || engine.Failure != null || frame == options.Frames) engine.Quit();
            if (engine.IsQuitting) break;
            if (farewell != null)
            {
                SDL_Delay(10);
                continue;
            }

            if (engine.IsPaused)
            {
                UnusedMemory.GiveBack();
                SleepWhileMinimised();
                continue;
            }

            ShowChanges();
            pace.Pass(seconds, watch.Arrivals);
            if (pace.FramesPerSecond < Pace.Playing) UnusedMemory.GiveBack();
            WaitForNextFrame(clock.Elapsed - now);
        }

        SDL_RemoveEventWatch(&WatchEvent, 0);
        running = null;
        // What was told of the end may have begun to save: its last steps run here.
        if (engine.HasToldQuitting) engine.Frame(0);
        Preferences.WaitForDisk();
        if (options.Screenshot.Length > 0) SaveScreenshot();
        engine.Input.Remove(ReadEvents);
    }

    /// <returns>The seconds since the last one.</returns>
    private float RunFrame()
    {
        var now = clock.Elapsed;
        var seconds = (float)(now - lastFrame).TotalSeconds;
        lastFrame = now;
        engine.Frame(seconds);
        return seconds;
    }

    /// <summary>
    /// While the player holds the title bar or an edge of the window, some systems run a loop of their own, and reading events takes
    /// until he lets go. All that is called in the meantime is this.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool WatchEvent(nint state, SDL_Event* happened)
    {
        const int WhileHeld = 1;
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == WhileHeld && SDL_IsMainThread()) running?.GoOnWhileHeld();
        return true;
    }

    private void GoOnWhileHeld()
    {
        if (engine.IsQuitting || engine.IsPaused || farewell != null) return;
        if (GetSize() is { } size && size != pixels) TakeSize();
        isHeld = true;
        var seconds = RunFrame();
        isHeld = false;
        ShowChanges();
        pace.Pass(seconds, watch.Arrivals);
    }

    /// <summary>The window is gone at once, whatever there is still to be done, and nothing is heard of it any more.</summary>
    private bool HasSaidFarewell()
    {
        if (farewell == null)
        {
            farewell = (engine.Close(), Stopwatch.StartNew());
            SDL_HideWindow(surface.Window);
        }

        // The game still runs, and may restart the output in any frame.
        engine.Sound.SetPaused(true);
        var (task, time) = farewell.Value;
        return task.IsCompleted || time.Elapsed > LongestFarewell;
    }

    /// <summary>What takes its time and can wait until the first picture is there.</summary>
    private void OpenTheRest()
    {
        SetIcon();
        speakers = new(engine.Sound);
        speakers.Begin();
    }

    /// <summary>
    /// Everything that was kept on the graphics card is gone. The game goes on without it, since what was lost once may be lost again,
    /// and in a new window, since the old one belongs to the card.
    /// </summary>
    private void DoWithoutCard()
    {
        HostLog.Warning("The graphics card was lost, so the game goes on without it.");
        int x, y, width, height;
        SDL_GetWindowPosition(surface.Window, &x, &y);
        SDL_GetWindowSize(surface.Window, &width, &height);
        if (WindowSurfaces.OpenInMemory(options with { Size = new(width, height) }) is not { } plain)
        {
            engine.Quit();
            return;
        }
        renderer.Dispose();
        surface.Dispose();
        (surface, renderer) = (plain, new(plain.Context));
        SDL_SetWindowPosition(surface.Window, x, y);
        SetIcon();
        offersTextInput = false;
        watch.Forget();
        TakeSize();
    }

    private void ShowChanges()
    {
        renderer.Prepare(engine.DrawOrder, pixels);
        if (renderer.HasNews) watch.Forget();
        watch.Look(engine.DrawOrder, pixels);
        if (watch.Changed.IsEmpty) return;
        if (!surface.KeepsFrame) watch.Changed.Add(SKRectI.Create(pixels));
        if (surface.Begin(pixels) is not { } target) return;
        renderer.DrawOver(target, engine.DrawOrder, pixels, watch.Changed);
        surface.Show(watch.Changed.Rects);
        if (hasShown || engine.DrawOrder.Items.IsEmpty) return;
        hasShown = true;
        Milestones.Reach("first picture");
        OpenTheRest();
    }

    private void ReadEvents()
    {
        // They belong to the system's own loop, which would miss that the player lets go.
        if (isHeld) return;
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Handle(happened);
        if (!engine.IsPaused) speakers?.Update();
        if (hasLostCard) DoWithoutCard();
        hasLostCard = false;
        var wantsText = engine.Keyboard.Focus != null;
        if (wantsText == offersTextInput) return;
        offersTextInput = wantsText;
        if (wantsText) SDL_StartTextInput(surface.Window);
        else SDL_StopTextInput(surface.Window);
    }

    private void Handle(SDL_Event happened)
    {
        pace.Wake();
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                isClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                TakeSize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                watch.Forget();
                break;
            // The button may be let go over another window, which is then the only one to hear of it.
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                engine.Pointer.Cancel();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                engine.Pointer.Cancel();
                engine.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                engine.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_RENDER_DEVICE_LOST:
            case SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET:
                hasLostCard = true;
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !happened.adevice.recording:
                speakers?.DeviceCame();
                break;
            // Touches come as the mouse, too, so there is one pointer.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MovePointer(happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                MovePointer(happened.button.x, happened.button.y);
                engine.Pointer.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                MovePointer(happened.button.x, happened.button.y);
                engine.Pointer.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                engine.Pointer.TurnWheel(new(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyNames.Find(happened.key.key) is { } key:
                engine.Keyboard.Press(key, KeyNames.Held(happened.key.mod));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeyNames.Find(happened.key.key) is { } key:
                engine.Keyboard.Release(key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT when happened.text.GetText() is { } text:
                engine.Keyboard.Type(text);
                break;
        }
    }

    private void MovePointer(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(surface.Window);
        engine.Pointer.MoveTo(engine.Scaler.ToWorld(new(x * density, y * density)));
    }

    private void TakeSize()
    {
        if (GetSize() is not { } size) return;
        pixels = size;
        if (SDL_GetWindowDisplayScale(surface.Window) is > 0 and var scale) Device.Dpi = Device.PlainDpi * scale;
        engine.Resize(new(size.Width, size.Height));
    }

    private SKSizeI? GetSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(surface.Window, &width, &height);
        return width > 0 && height > 0 ? new(width, height) : null;
    }

    /// <summary>Nothing moves while the window is minimised; the next event may bring it back.</summary>
    private static void SleepWhileMinimised() => SDL_WaitEventTimeout(null, 250);

    /// <param name="spent">On the frame that has just ended.</param>
    private void WaitForNextFrame(TimeSpan spent)
    {
        var plays = pace.FramesPerSecond == Pace.Playing;
        var isPacedByDisplay = plays && surface.WaitsForDisplay && !watch.Changed.IsEmpty;
        var left = TimeSpan.FromSeconds(1.0 / (isPacedByDisplay ? MostFramesPerSecond : pace.FramesPerSecond)) - spent;
        if (left <= TimeSpan.Zero) return;
        // The precise wait keeps the processor busy for its last millisecond, which only motion is worth.
        if (plays && !watch.Changed.IsEmpty) SDL_DelayPrecise((ulong)left.TotalNanoseconds);
        else if (plays) SDL_DelayNS((ulong)left.TotalNanoseconds);
        else SDL_WaitEventTimeout(null, (int)left.TotalMilliseconds);
    }

    private void SetIcon()
    {
        if (options.Icon.Length == 0 || !Sprites.Has(options.Icon)) return;
        using var bitmap = new SKBitmap(new SKImageInfo(256, 256, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        Sprites.Get(options.Icon).Paint(canvas, SKRect.Create(256, 256));
        var icon = SDL_CreateSurfaceFrom(256, 256, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(surface.Window, icon);
        SDL_DestroySurface(icon);
    }

    private void SaveScreenshot()
    {
        if (surface.Begin(pixels) is not { } target) return;
        target.Canvas.Clear(SKColors.Black);
        renderer.Draw(target.Canvas, engine.DrawOrder, pixels);
        using var image = target.Snapshot();
        Snapshot.Save(image, options.Screenshot);
    }
}
