using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// The frame loop and everything that lives in it. There is one at a time, reached through <see cref="Current"/>.
/// <see cref="Frame"/> runs one frame: the window calls it as fast as it draws, tests and tools call it with their own step.
/// </summary>
/// <remarks>
/// The order of a frame is fixed: pointer, queued calls, timers, fixed steps, per-frame hub, components, waits, motion,
/// late update, destroyed nodes, layout, drawing.
/// </remarks>
public sealed class Engine : IDisposable
{
    private static Engine? current;

    private readonly MainThread mainThread = new();
    private readonly SynchronizationContext? outerContext = SynchronizationContext.Current;
    private readonly FramePhase handlers = new("input handler");
    private readonly List<Node> condemned = [];
    private float fixedTimeDue;

    public Engine()
    {
        current = this;
        SynchronizationContext.SetSynchronizationContext(mainThread);
        Root = Node.CreateRoot("Root");
        DrawOrder = new(Root);
        Pointer = new(DrawOrder, Clock);
        handlers.Add(Keyboard.Run);
        handlers.Add(Pointer.Run);
        Sound = new(Clock);
        Waiting = new(Clock, sparesNewOnes: true);
        WaitingForEnd = new(Clock, sparesNewOnes: false);
        Waits.Add(Waiting.Run);
        Tweens = new(Clock);
        Motion.Add(Tweens.Run);
        Scaler = Root.Add<CanvasScaler>();
        Resize(CanvasScaler.Reference);
    }

    public static Engine Current => current ?? throw new InvalidOperationException("No engine is running.");

    public static bool IsRunning => current != null;

    public Clock Clock { get; } = new();

    /// <summary>Chance for what only looks random, such as a shake. Tests give it a seed.</summary>
    public Random Random { get; set; } = new();

    /// <summary>Every visible node hangs below this one. Its size is that of the canvas, its middle the world's origin.</summary>
    public Node Root { get; }

    public CanvasScaler Scaler { get; }

    public DrawOrder DrawOrder { get; }

    public Pointer Pointer { get; }

    public Keyboard Keyboard { get; } = new();

    public SoundPlayer Sound { get; }

    /// <summary>For the platform, to report what happened since the last frame before anybody asks.</summary>
    public FramePhase Input { get; } = new("input");

    public FramePhase QueuedCalls { get; } = new("queued calls");

    public FramePhase Timers { get; } = new("timers");

    public FramePhase FixedSteps { get; } = new("fixed step");

    public FramePhase Hub { get; } = new("frame");

    public FramePhase Waits { get; } = new("waits");

    public FramePhase Motion { get; } = new("motion");

    public FramePhase Late { get; } = new("late frame");

    public FramePhase Drawing { get; } = new("drawing");

    /// <summary>Raised with true when the window is minimised and with false when it is back. Losing focus raises nothing.</summary>
    public event Action<bool>? PauseChanged;

    /// <summary>Raised when the player has closed the window. The program stays, unseen, until the tasks have ended or a few seconds have passed.</summary>
    public event Func<Task>? Closing;

    /// <summary>Raised once when the program is about to end, while everything still lives.</summary>
    public event Action? Quitting;

    /// <summary>Raised after the canvas has taken on a new size.</summary>
    public event Action? Resized;

    /// <summary>Its frames are stepped by a caller, as fast as they go, and have nothing to do with real time.</summary>
    public bool IsStepped { get; set; }

    /// <summary>The window is minimised: frames read what the platform has to say, and nothing moves or passes.</summary>
    public bool IsPaused { get; private set; }

    public bool IsQuitting { get; private set; }

    /// <summary>Why the game cannot go on, in a sentence for the player; null while it can.</summary>
    public string? Failure { get; private set; }

    /// <summary>The program is to start again when it has ended; <see cref="Device.StartProgramAgain"/> does it.</summary>
    public bool IsRestarting { get; private set; }

    /// <summary>Whether the game may save before the end.</summary>
    internal bool HasToldQuitting { get; private set; }

    internal ComponentCalls Components { get; } = new();

    internal WaitList Waiting { get; }

    internal WaitList WaitingForEnd { get; }

    internal TweenList Tweens { get; }

    internal ArrangerList Arrangers { get; } = new();

    public void Frame(float seconds)
    {
        SynchronizationContext.SetSynchronizationContext(mainThread);
        Input.Run();
        if (IsPaused)
        {
            mainThread.RunQueued();
            return;
        }

        Clock.Advance(seconds);
        handlers.Run();
        mainThread.RunQueued();
        QueuedCalls.Run();
        Timers.Run();
        RunFixedSteps();
        Hub.Run();
        Components.RunFrame();
        Waits.Run();
        Motion.Run();
        Components.RunLate();
        Late.Run();
        Sound.Update();
        FreeCondemned();
        Arrangers.Run();
        Drawing.Run();
        WaitingForEnd.Run();
    }

    /// <summary>Tells the size of the drawing area in pixels.</summary>
    public void Resize(Vector2 pixels)
    {
        FreedMemory.Suit(pixels);
        Scaler.Resize(pixels);
        Resized.RaiseAll("resize", static listener => listener());
    }

    public void SetPaused(bool paused)
    {
        if (paused == IsPaused) return;
        IsPaused = paused;
        Sound.SetPaused(paused);
        PauseChanged.RaiseAll("pause", listener => listener(paused));
    }

    /// <summary>Ends when nothing is left that the player would miss if the program ended now.</summary>
    public Task Close()
    {
        List<Task> last = [];
        Closing.RaiseAll("close", listener => last.Add(listener()));
        return Task.WhenAll(last);
    }

    /// <summary>Has the window closed after this frame. The first reason counts. Any thread may call it.</summary>
    public void Fail(string reason)
    {
        if (Failure != null) return;
        Failure = reason;
        HostLog.Error(reason);
    }

    /// <summary>Asks the program to end after this frame. Without the hooks nothing is saved any more.</summary>
    public void Quit(bool runsHooks = true)
    {
        if (IsQuitting) return;
        IsQuitting = true;
        HasToldQuitting = runsHooks;
        if (runsHooks) Quitting.RaiseAll("quit", static listener => listener());
        if (runsHooks && Failure == null) Preferences.Save();
        else Preferences.WaitForDisk();
    }

    /// <summary>Asks the program to end and start anew, for a player whose saves were replaced.</summary>
    public void Restart(bool runsHooks = true)
    {
        IsRestarting = true;
        Quit(runsHooks);
    }

    public void Dispose()
    {
        Quit();
        Root.Destroy();
        FreeCondemned();
        if (current != this) return;
        current = null;
        SynchronizationContext.SetSynchronizationContext(outerContext);
    }

    internal void Condemn(Node node) => condemned.Add(node);

    private void RunFixedSteps()
    {
        fixedTimeDue += Clock.DeltaTime;
        while (fixedTimeDue >= Clock.FixedStep)
        {
            fixedTimeDue -= Clock.FixedStep;
            FixedSteps.Run();
            Components.RunFixedStep();
        }
    }

    private void FreeCondemned()
    {
        // A component's farewell may destroy further nodes, so the list can grow while it is worked through.
        for (var i = 0; i < condemned.Count; i++) condemned[i].Free();
        condemned.Clear();
    }
}
