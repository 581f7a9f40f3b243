/*
 * Tests the frame loop: the order of its phases, the pause, and the return of asynchronous work to
 * the loop's thread. Frames run only when a test asks for them, and callbacks note their names in
 * the list of calls.
 */
namespace Cardwise.Host.Tests;

public sealed class EngineTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_frame_has_its_order_and_survives_what_goes_wrong_in_it()
    {
        var engine = host.Engine;
        (FramePhase Phase, string Name)[] phases =
        [
            (engine.Drawing, "draw"), (engine.Late, "late"), (engine.Motion, "motion"), (engine.Waits, "waits"), (engine.Hub, "hub"),
            (engine.FixedSteps, "fixed"), (engine.Timers, "timers"), (engine.QueuedCalls, "queue"), (engine.Input, "input"),
        ];
        // Registered in the reverse of the expected order, so the result can only come from the
        // engine. In each phase the first callback throws and the second must still run.
        foreach (var (phase, name) in phases)
        {
            phase.Add(() => throw new InvalidOperationException("expected by the test"));
            phase.Add(() => calls.Add(name));
        }
        // 0.05 seconds hold two fixed steps, hence "fixed" twice.
        engine.Frame(0.05f);
        Assert.Equal("input queue timers fixed fixed hub waits motion late draw", string.Join(' ', calls));
    }

    [Fact]
    public void Nothing_passes_while_the_window_is_minimised()
    {
        host.Step();
        var time = host.Engine.Clock.UnscaledTime;
        host.Engine.PauseChanged += paused => calls.Add($"paused {paused}");
        host.Engine.SetPaused(true);
        // Begun during the pause, the delay may not use any of the five seconds that follow. It
        // runs out only in the 0.2 seconds after the pause.
        Tween.Delay(0.1f, () => calls.Add("tween"));
        host.Run(5);
        Assert.Equal(time, host.Engine.Clock.UnscaledTime);
        host.Engine.SetPaused(false);
        host.Run(0.2f);
        Assert.Equal(["paused True", "paused False", "tween"], calls);
    }

    [Fact]
    public void Work_of_other_threads_comes_back_into_the_frame()
    {
        var loop = Environment.CurrentManagedThreadId;
        host.Engine.Hub.Add(Start);
        // The condition runs on this thread, so the frames that bring the work back run here too.
        // The time limit ends the wait if it never comes.
        SpinWait.SpinUntil(() =>
        {
            host.Step();
            return calls.Count > 0;
        }, TimeSpan.FromSeconds(10));
        Assert.Equal("back", Assert.Single(calls));

        void Start()
        {
            // Taken out at once so that the work starts only once. It starts within a frame
            // because an await captures the context it is reached in.
            host.Engine.Hub.Remove(Start);
            Work().Forget();
        }

        async Task Work()
        {
            await Task.Run(() => Thread.Sleep(5));
            calls.Add(Environment.CurrentManagedThreadId == loop ? "back" : "astray");
        }
    }
}
