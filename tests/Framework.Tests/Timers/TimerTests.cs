/*
 * Checks timers on real and on game time. Each call notes its name and running count, so one list
 * shows order and repeats.
 */
namespace ZendaFramework.Tests;

public class TimerTests : EngineTest
{
    private readonly List<string> fired = [];

    [Fact]
    public void Calls_fire_in_due_order_on_their_own_clock()
    {
        Timer.S.Post2Really(Note("late"), 0.32f);
        Timer.S.Post2Really(Note("three times"), 0.15f, 3);
        Timer.S.Post2Scale(Note("game time"), 0.15f);
        Timer.S.Post2Really(Note("next frame"), 0);
        Engine.Clock.Scale = 0;

        Frames(10);
        // "Late" at 0.32 precedes the second repeat, as each new wait of 0.15 counts from the
        // frame in which the call fired.
        Assert.Equal(["next frame 1", "three times 1", "late 1", "three times 2", "three times 3"], fired);

        Engine.Clock.Scale = 1;
        Frames(2);
        Assert.Equal("game time 1", fired[^1]);
    }

    [Fact]
    public void A_repeating_call_survives_its_own_failure_and_ends_when_cancelled()
    {
        var id = 0;
        id = Timer.S.Post2Really(count =>
        {
            fired.Add(count.ToString());
            // Cancels itself from within its third call; the endless repeat stops although that
            // call throws as well.
            if (count == 3) Assert.True(Timer.S.Cancel(id));
            throw new InvalidOperationException("broken call");
        }, 0.05f, -1);
        Timer.S.Cancel(Timer.S.Post2Really(Note("never"), 0));

        Frames(10);

        Assert.Equal(["1", "2", "3"], fired);
        Assert.Equal(3, Logged.Count(line => line == "broken call"));
        Assert.False(Timer.S.Cancel(id));
    }

    private Run<int> Note(string name) => count => fired.Add($"{name} {count}");
}
