/*
 * Pins down two rules of typed events: a class that implements IEventContent bears the name of an
 * EventID member, and handlers run in the order of registration whether or not they read the
 * content.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class EventContentTests : PlayerTest
{
    [Fact]
    public void What_an_event_carries_has_its_name()
    {
        var contents = new[] { typeof(IEventContent), typeof(ItemNumChange), typeof(LevelPass) }.SelectMany(type => type.Assembly.GetTypes())
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IEventContent)));
        Assert.All(contents, type => Assert.True(Enum.IsDefined(typeof(EventID), type.Name), type.Name));
    }

    [Fact]
    public void Whoever_reads_the_content_and_whoever_does_not_are_called_in_the_order_of_their_coming()
    {
        var heard = new List<string>();
        var events = new EventRegister(EnumEventSystem.S);
        EnumEventSystem.S.Register(EventID.BookFindWord, (_, _) => heard.Add("plain"));
        events.Register<BookFindWord>(found => heard.Add($"{found.Book} {found.Word}"));
        EnumEventSystem.S.Register<BookFindWord>(found => heard.Add(found.Word));
        new BookFindWord(7, "OWL").Send();
        // Takes off only what was registered through this EventRegister, so the second event still
        // reaches the other two handlers.
        events.UnRegisterAll();
        new BookFindWord(7, "ELK").Send();
        Assert.Equal(["plain", "7 OWL", "OWL", "plain", "ELK"], heard);
    }
}
