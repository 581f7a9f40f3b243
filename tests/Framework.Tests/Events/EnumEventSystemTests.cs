/*
 * Checks how the shared event bus keeps its listeners: which keys are equal, when a registration
 * is refused, and who is called when the list changes during a sending. The listeners write a mark
 * into calls, so the joined marks show both who was called and in what order. EventRegister sits
 * on top of the bus and remembers what was registered through it, so that it can withdraw all of
 * that at once.
 */
namespace ZendaFramework.Tests;

public class EnumEventSystemTests : EngineTest
{
    private readonly List<string> calls = [];

    private static EnumEventSystem Bus => EnumEventSystem.S;

    [Fact]
    public void Enumeration_members_and_integers_are_one_key_space()
    {
        object?[]? received = null;
        object?[] sent = [1, "two"];
        Bus.Register(EventID.ItemNumChange, (_, param) => received = param);

        // The listener sits under the enumeration member whose value is 24, so the plain integer
        // finds it, and the argument array arrives as the same object.
        Assert.True(Bus.Send(24, sent));
        Assert.Same(sent, received);
    }

    [Fact]
    public void A_listener_is_kept_once_and_a_key_stays_known()
    {
        Assert.False(Bus.Send(EventID.GameStart));
        Assert.True(Bus.Register(EventID.GameStart, First));
        Assert.False(Bus.Register(EventID.GameStart, First));
        Bus.UnRegister(EventID.GameStart, First);
        // With its last listener gone the key still counts as known, so sending gives true; before
        // the first registration it gave false.
        Assert.True(Bus.Send(EventID.GameStart));
        Assert.Empty(calls);
    }

    /// <summary>What a listener does in the middle of a sending, and who is called in the first and the next one.</summary>
    [Theory]
    [InlineData("leave itself", "1 2 3", "2 3")]
    [InlineData("remove the next", "1 3", "1 3")]
    [InlineData("remove all", "1", "")]
    [InlineData("add another", "1 2 3 4", "1 2 3 4")]
    [InlineData("leave and come back", "1 2 3", "1 2 3")]
    public void Listeners_may_change_during_a_sending(string change, string firstTime, string nextTime)
    {
        var isChanged = false;
        // The lambda has to unregister itself, so its variable must exist before the lambda is
        // assigned to it.
        OnEvent first = null!;
        first = (_, _) =>
        {
            calls.Add("1");
            // Changes are made in the first sending alone, except "leave and come back", which is
            // repeated in the second and must keep its place before 2 and 3 both times.
            if (isChanged && change != "leave and come back") return;
            isChanged = true;
            if (change is "leave itself" or "remove all" or "leave and come back") Bus.UnRegister(7, first);
            if (change is "remove the next" or "remove all") Bus.UnRegister(7, Second);
            if (change is "remove all") Bus.UnRegister(7, Third);
            if (change is "add another") Bus.Register(7, (_, _) => calls.Add("4"));
            if (change is "leave and come back") Bus.Register(7, first);
        };
        Bus.Register(7, first);
        Bus.Register(7, Second);
        Bus.Register(7, Third);

        Bus.Send(7);
        Assert.Equal(firstTime, string.Join(' ', calls));
        calls.Clear();
        Bus.Send(7);
        Assert.Equal(nextTime, string.Join(' ', calls));
    }

    [Fact]
    public void A_register_withdraws_only_its_own_registrations()
    {
        var register = new EventRegister(Bus);
        Bus.Register(1, First);
        // The bus already holds First under key 1 and refuses this one, so UnRegisterAll must
        // leave the direct registration in place.
        register.Register(1, First);
        register.Register(1, Second);
        register.Register(2, Third);

        register.UnRegisterAll();
        Bus.Send(1);
        Bus.Send(2);

        Assert.Equal(["first"], calls);
    }

    private void First(int key, object?[] param) => calls.Add("first");

    private void Second(int key, object?[] param) => calls.Add("2");

    private void Third(int key, object?[] param) => calls.Add("3");
}
