/*
 * Opens the dictionary panel against a scripted server and reads what a player would see. Open
 * shows the panel for the given words and gives the answer half a second to arrive, and Seen reads
 * the page in the middle of the window. The server and the state of the network must be set before
 * Open, because the request belongs to the opening.
 */
using System.Text.RegularExpressions;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class DictionaryPanelTests : PlayerTest
{
    private const string NoDefinition = "There is no definition of this word.";

    /// <summary>
    /// Has no entry for DOG, which the first test asks for as well, and marks SEA as a word without
    /// a definition.
    /// </summary>
    private const string Reply = """
        {"code":200,"result":{"data":[
          {"word":"CAT","exist":1,"gender":2,"content":[{"definition":"purrs","POS":"noun"},{"definition":"lifts an anchor","POS":"verb"}]},
          {"word":"SEA","exist":0}]}}
        """;

    [Fact]
    public void Pages_turn_by_a_swipe_or_a_button_and_the_level_waits()
    {
        var useTime = Listen(EventID.GamePanel_AddUseTime);
        var server = new ScriptedServer(_ => ScriptedServer.Say(Reply));
        OutsideServices.Server = server;
        var panel = Open("CAT", "DOG", "SEA");
        var (next, previous) = (panel.Node.Find("Dic/EndBtn")!, panel.Node.Find("Dic/FirstBtn")!);

        // The words are sent in the order played, with their commas escaped, but the last one is
        // shown first.
        Assert.Contains("&words=CAT%2CDOG%2CSEA&language=en&", server.Asked[0].Query);
        Assert.Equal(["SEA", NoDefinition], Seen(panel));
        Assert.Equal((true, false), (next.Active, previous.Active));

        // A drag to the left turns to the next page, even with a little drift upwards. DOG has no
        // entry and so no page, and CAT follows SEA directly.
        Host.Drag(new(200, 0), new(-200, 30));
        Host.Run(0.5f);
        Assert.Equal(["CAT", "(noun,feminine) purrs", "(verb,feminine) lifts an anchor"], Seen(panel));

        Host.Tap(previous);
        Host.Run(0.5f);
        Assert.Equal(["SEA", NoDefinition], Seen(panel));

        Host.Tap(panel.Node.Find("Dic/CloseBtn")!);
        Host.Run(0.5f);
        // Opening sends False and closing sends True, so the time in the dictionary is not added
        // to the level.
        Assert.Equal(["False", "True"], useTime);
    }

    [Theory]
    [InlineData("""{"code":200,"result":{"data":[]}}""")]
    [InlineData("""{"code":200,"result":{"data":[null,{"word":"DOG","exist":1}]}}""")]
    [InlineData("""{"code":500}""")]
    [InlineData("busy")]
    [InlineData(null)]
    public void Without_an_answer_the_player_can_leave(string? reply)
    {
        // A null reply stands for a server that cannot be reached, the others for answers that are
        // empty, incomplete, refused or no JSON at all. In each case no page appears and the close
        // button of the waiting view must work.
        OutsideServices.Server = new ScriptedServer(_ => reply == null ? throw new HttpRequestException("unreachable") : ScriptedServer.Say(reply));

        var panel = Open("CAT");
        Assert.Empty(Seen(panel));
        Host.Tap(panel.Node.Find("Wait/CloseBtn")!);
        Host.Run(0.5f);

        Assert.Null(UIMgr.S.FindPanel<DictionaryPanel>());
    }

    [Fact]
    public void Offline_nobody_is_asked()
    {
        var useTime = Listen(EventID.GamePanel_AddUseTime);
        var server = new ScriptedServer(_ => ScriptedServer.Say(Reply));
        OutsideServices.Server = server;
        // Set before the panel opens, so that it shows the broken connection in place of the
        // loading sign and sends no request.
        Device.Reachability = Reachability.Off;

        var panel = Open("CAT");
        Assert.Equal((true, false), (panel.Node.Find("Wait/Disconnect")!.Active, panel.Node.Find("Wait/Load")!.Active));
        panel.CloseSelfPanel();
        Host.Step(2);

        Assert.Empty(server.Asked);
        // Offline, the closing alone is heard.
        Assert.Equal(["True"], useTime);
    }

    private DictionaryPanel Open(params List<string> words)
    {
        Host.Step();
        DictionaryPanel.Open(words);
        Host.Run(0.5f);
        return UIMgr.S.FindPanel<DictionaryPanel>()!;
    }

    /// <summary>The word and the definitions in the middle of the window.</summary>
    private static IEnumerable<string> Seen(DictionaryPanel panel)
    {
        foreach (var page in panel.Node.AllBelow<DictionaryItem>())
        {
            // Neighbouring pages exist beside the window. A page counts as seen if its middle lies
            // within one unit of the centre.
            if (MathF.Abs(page.Node.ToWorldPoint(page.Node.Rect.Middle).X) > 1) continue;
            // The title is laid out in cards, one child each, and their names joined spell the
            // word.
            yield return string.Concat(page.Node.Find("Title")!.Children.Select(card => card.Name));
            foreach (var line in page.Node.AllBelow<MyText>().Where(text => text.Node.Name == "Words"))
                yield return Regex.Replace(line.Value, "<[^>]*>", "");
        }
    }
}
