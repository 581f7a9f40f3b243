/*
 * Checks that AppBehaviour passes the engine's frames, pauses and quit on to its listener lists,
 * in a fixed order and despite a listener that throws.
 */
namespace ZendaFramework.Tests;

public class AppBehaviourTests : EngineTest
{
    private readonly List<string> calls = [];

    [Fact]
    public void A_failure_skips_the_rest_of_its_list_for_that_call_only()
    {
        AppBehaviour.S.AddUpdateListener(() => calls.Add("frame"));
        AppBehaviour.S.AddUpdateListener(() => throw new InvalidOperationException("no"));
        AppBehaviour.S.AddUpdateListener(() => calls.Add("skipped"));
        AppBehaviour.S.AddLateUpdateListener(() => calls.Add("late"));

        Frames(2);

        // The exception ends the update list before "skipped", yet the late list still runs, and
        // the next frame starts the update list afresh.
        Assert.Equal(["frame", "late", "frame", "late"], calls);
        Assert.Equal(2, Logged.Count(line => line == "behaviour update error:no"));
    }

    [Fact]
    public void Pause_and_quit_reach_their_lists()
    {
        AppBehaviour.S.AddPanelPauseListener(paused => calls.Add("panel " + paused));
        AppBehaviour.S.AddAppPauseListener(paused => calls.Add("app " + paused));
        AppBehaviour.S.AddAppQuitListener(() => calls.Add("quit"));

        Engine.SetPaused(true);
        Engine.SetPaused(false);
        Engine.Quit();

        // The app list hears of a pause before the panel list, although the panel listener was
        // added first.
        Assert.Equal(["app True", "panel True", "app False", "panel False", "quit"], calls);
    }
}
