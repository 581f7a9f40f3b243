using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Clicks at one place, as quick as hands are: a double click, a slow one, four and seven a second.</summary>
public sealed class RepeatedClickTests : LateLevelTest
{
    /// <param name="does">How often something happens.</param>
    [Theory]
    [InlineData("a card and the one beneath", 1, 1, 1)]
    [InlineData("a card and the one beneath", 2, 0.1f, 1)]
    [InlineData("a card and the one beneath", 2, 0.2f, 1)]
    [InlineData("a card and the one beneath", 2, 0.3f, 1)]
    [InlineData("a card and the one beneath", 2, 0.45f, 2)]
    [InlineData("a card and the one beneath", 3, 0.25f, 2)]
    [InlineData("the open cards beside the stock", 2, 0.1f, 1)]
    [InlineData("the open cards beside the stock", 2, 0.3f, 1)]
    [InlineData("the open cards beside the stock", 5, 0.25f, 4)]
    [InlineData("the stock", 2, 0.1f, 1)]
    [InlineData("the stock", 2, 0.3f, 1)]
    [InlineData("the stock", 10, 0.25f, 9)]
    [InlineData("the stock", 10, 0.14f, 9)]
    [InlineData("the stock's lowest card", 1, 1, 1)]
    [InlineData("the stock's lowest card", 2, 0.2f, 1)]
    [InlineData("a wild card", 2, 0.2f, 1)]
    [InlineData("a wild card", 2, 0.3f, 1)]
    [InlineData("a wild card", 3, 0.25f, 2)]
    [InlineData("the bin, which then has a word to say", 2, 0.2f, 0)]
    [InlineData("the bin, which then has a word to say", 2, 0.5f, 1)]
    [InlineData("a popup's button and the card beneath", 2, 0.1f, 0)]
    [InlineData("a popup's button and the card beneath", 2, 0.3f, 0)]
    [InlineData("a popup's button and the card beneath", 2, 0.5f, 1)]
    [InlineData("a switch", 1, 1, 1)]
    [InlineData("a switch", 2, 0.2f, 1)]
    [InlineData("a switch", 3, 0.25f, 0)]
    public void A_double_click_does_one_thing_and_no_later_click_is_lost(string what, int clicks, float gap, int does)
    {
        Items.AddItem(ItemId.Wild, 5);
        OpenCards("D O G S/B A C K");
        var (tray, pile) = (Run.Board.Grid.selectCards, Run.Board.Extra);
        pile.AddCards(12 - pile.leftCardStack.Count);
        Host.Run(1);
        var open = pile.rightCardStack.Count;
        if (what.StartsWith("the open")) for (var i = 0; i < 5; i++) Press(Screen.Board.GetMono(pile.leftCardStack[^1]));
        if (what.StartsWith("the bin")) Press(View("B"));
        if (what is "a switch" || what.StartsWith("a popup")) TapOn<GamePanel>("+SettingBtn");
        var pause = UIMgr.S.FindPanel<GameSettingPanel>()?.Node;
        if (what.StartsWith("a popup")) View("B").Node.Position = pause!.FindBelow("Close")!.Position;
        var music = pause?.FindBelow("Music")!.GetBelow<Toggle>()!;
        var isOn = music?.IsOn;
        Click((what switch
        {
            "the stock" => Screen.Board.GetMono(pile.leftCardStack[^1]).Node,
            "the stock's lowest card" => Screen.Board.GetMono(pile.leftCardStack[0]).Node,
            "the open cards beside the stock" => Screen.Board.GetMono(pile.rightCardStack[^1]).Node,
            "a wild card" => Screen.Wild.Node,
            "the bin, which then has a word to say" => Part("+ClearBtn")!,
            "a switch" => music!.Node,
            _ => View("B").Node,
        }).Position, clicks, gap);
        Assert.Equal(does, what == "a switch" ? music!.IsOn == isOn ? 0 : 1 : what.StartsWith("the bin") ? Tip == null ? 0 : 1 : what.StartsWith("the stock") ? pile.rightCardStack.Count - open : tray.Count);
    }

    private void Click(Vector2 place, int clicks, float gap)
    {
        const float held = 0.06f;
        for (; clicks > 0; clicks--)
        {
            Host.Press(place);
            Host.Run(held);
            Host.Release();
            Host.Run(gap - held - 2 * HeadlessHost.FrameSeconds);
        }
    }
}
