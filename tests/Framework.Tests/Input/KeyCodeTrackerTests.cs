/*
 * Checks how Escape and a swipe from the left edge become the back event, and when the default
 * listener follows it. The tracker runs as a late update listener, so input is noticed only when a
 * frame passes.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public class KeyCodeTrackerTests : EngineTest
{
    private readonly List<string> happened = [];
    private bool isOn = true;
    private bool isHandled;

    public KeyCodeTrackerTests()
    {
        var tracker = new KeyCodeTracker(() => isOn);
        tracker.SetDefaultProcessListener(() => happened.Add("default"));
        AppBehaviour.S.AddLateUpdateListener(tracker.Update);
        EnumEventSystem.S.Register(EngineEventID.BackKeyDown, (_, param) =>
        {
            happened.Add("back");
            if (isHandled) ((KeyCodeEventInfo)param[0]!).Process();
        });
    }

    [Fact]
    public void Escape_goes_to_the_listeners_first()
    {
        PressEscape();
        PressEscape();
        isHandled = true;
        PressEscape();
        isOn = false;
        PressEscape();
        // The default listener is heard once, right after a back event, although the first two
        // presses were both left unprocessed.
        Assert.Equal(["back", "default", "back", "back"], happened);
    }

    /// <summary>The canvas is 1080 wide; its left eighth ends at 135.</summary>
    [Theory]
    [InlineData(100, 260, 1)]
    [InlineData(100, 240, 0)]
    [InlineData(140, 900, 0)]
    public void A_swipe_from_the_left_edge_goes_back(float from, float to, int times)
    {
        // Pointer places count from the centre of the canvas, so 100 becomes -440. From 100, a
        // swipe of 160 goes back and one of 140 does not.
        Engine.Pointer.MoveTo(new(from - 540, 0));
        Engine.Pointer.Press();
        Frames(1);
        Engine.Pointer.MoveTo(new(to - 540, 0));
        Engine.Pointer.Release();
        Frames(2);
        Assert.Equal(times, happened.Count(what => what == "back"));
    }

    private void PressEscape()
    {
        Engine.Keyboard.Press(Key.Escape);
        Frames(1);
        Engine.Keyboard.Release(Key.Escape);
        Frames(1);
    }
}
