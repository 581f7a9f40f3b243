/*
 * Plays small scripts of steps against a KeyboardInputter and compares the calls that its monitors
 * receive.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public sealed class KeyboardInputterTests : EngineTest
{
    /// <summary>
    /// A key already down when a monitor registers or the inputter is enabled still begins, and a
    /// release while it was off is told once it is on. The newest monitor is called first, and a
    /// press and release between two frames goes unheard.
    /// </summary>
    [Theory]
    [InlineData("register down frame frame up frame frame", "1 begin, 1 press, 1 end")]
    [InlineData("down frame register frame frame", "1 begin, 1 press")]
    [InlineData("register off down frame on frame frame", "1 begin, 1 press")]
    [InlineData("register down frame off up frame on frame frame", "1 begin, 1 end")]
    [InlineData("register register down frame up frame", "2 begin, 1 begin, 2 end, 1 end")]
    [InlineData("register down up frame frame", "")]
    public void Each_monitor_hears_of_its_key_from_beginning_to_end(string steps, string heard)
    {
        var keys = new KeyboardInputter();
        var calls = new List<string>();
        var monitors = 0;
        foreach (var step in steps.Split(' '))
        {
            if (step == "register") Register(++monitors);
            if (step == "down") Engine.Keyboard.Press(Key.Escape);
            if (step == "up") Engine.Keyboard.Release(Key.Escape);
            if (step is "on" or "off") keys.isEnabled = step == "on";
            // The other steps just change state; a frame step advances the engine first and then
            // lets the inputter look at the keys.
            if (step != "frame") continue;
            Frames(1);
            keys.Update();
        }
        Assert.Equal(heard, string.Join(", ", calls));

        void Register(int monitor) => keys.RegisterKeyCodeMonitor(
            Key.Escape, () => calls.Add(monitor + " begin"), () => calls.Add(monitor + " end"), () => calls.Add(monitor + " press"));
    }
}
