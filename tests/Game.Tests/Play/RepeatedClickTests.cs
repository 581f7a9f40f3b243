using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Clicks at one place, as quick as hands are: a double click, a slow one, four and seven a second.</summary>
public sealed class RepeatedClickTests : LateLevelTest
{
    private const int Stock = 12;

    /// <param name="does">How often something happens.</param>
    [Theory]
    [InlineData("two cards on each other", 1, 1, 1)]
    [InlineData("two cards on each other", 2, 0.1f, 1)]
    [InlineData("two cards on each other", 2, 0.2f, 1)]
    [InlineData("two cards on each other", 2, 0.3f, 1)]
    [InlineData("two cards on each other", 2, 0.45f, 2)]
    [InlineData("two cards on each other", 3, 0.25f, 2)]
    [InlineData("open pile", 2, 0.1f, 1)]
    [InlineData("open pile", 2, 0.3f, 1)]
    [InlineData("open pile", 5, 0.25f, 4)]
    [InlineData("stock", 2, 0.1f, 1)]
    [InlineData("stock", 2, 0.3f, 1)]
    [InlineData("stock", 10, 0.25f, 9)]
    [InlineData("stock", 10, 0.14f, 9)]
    [InlineData("stock", 10, 0.4f, 10)]
    [InlineData("lowest of the stock", 1, 1, 1)]
    [InlineData("lowest of the stock", 2, 0.2f, 1)]
    [InlineData("wild cards", 2, 0.2f, 1)]
    [InlineData("wild cards", 2, 0.3f, 1)]
    [InlineData("wild cards", 3, 0.25f, 2)]
    [InlineData("bin, which then has a tip", 2, 0.2f, 0)]
    [InlineData("bin, which then has a tip", 2, 0.5f, 1)]
    [InlineData("card under a popup's cross", 2, 0.1f, 0)]
    [InlineData("card under a popup's cross", 2, 0.3f, 0)]
    [InlineData("card under a popup's cross", 2, 0.5f, 1)]
    [InlineData("switch", 1, 1, 1)]
    [InlineData("switch", 2, 0.2f, 1)]
    [InlineData("switch", 3, 0.25f, 0)]
    public void A_double_click_does_one_thing_and_no_later_click_is_lost(string what, int clicks, float gap, int does)
    {
        Items.AddItem(ItemId.Wild, 5);
        OpenCards("D O G S/B A C K");
        FillStock();
        var (tray, pile) = (Run.Board.Grid.selectCards, Run.Board.Extra);
        var (place, count) = what switch
        {
            "open pile" => (OpenPile(), () => tray.Count),
            "stock" => (PlaceOf(pile.leftCardStack[^1]), () => Stock - pile.leftCardStack.Count),
            "lowest of the stock" => (PlaceOf(pile.leftCardStack[0]), () => Stock - pile.leftCardStack.Count),
            "wild cards" => (Screen.Wild.Node.Position, () => tray.Count),
            "bin, which then has a tip" => (FillBin(), () => Tip == null ? 0 : 1),
            "card under a popup's cross" => (CoverCard(), () => tray.Count),
            "switch" => FindSwitch(),
            _ => (View("B").Node.Position, (Func<int>)(() => tray.Count)),
        };
        Click(place, clicks, gap);
        Assert.Equal(does, count());

        Vector2 OpenPile()
        {
            for (var i = 0; i < 5; i++) Press(Screen.Board.GetMono(pile.leftCardStack[^1]));
            return PlaceOf(pile.rightCardStack[^1]);
        }

        Vector2 FillBin()
        {
            Press(View("B"));
            return Part("+ClearBtn")!.Position;
        }

        Vector2 CoverCard()
        {
            TapOn<GamePanel>("+SettingBtn");
            return View("B").Node.Position = UIMgr.S.FindPanel<GameSettingPanel>()!.Node.FindBelow("Close")!.Position;
        }

        (Vector2, Func<int>) FindSwitch()
        {
            TapOn<GamePanel>("+SettingBtn");
            var music = UIMgr.S.FindPanel<GameSettingPanel>()!.Node.GetBelow<Toggle>()!;
            var isOn = music.IsOn;
            return (music.Node.Position, () => music.IsOn == isOn ? 0 : 1);
        }
    }

    [Theory]
    [InlineData("clicks on", false)]
    [InlineData("rests", true)]
    [InlineData("has been elsewhere", true)]
    public void Who_goes_on_turning_cards_of_the_empty_stock_does_not_want_to_begin_anew(string player, bool isAsked)
    {
        OpenCards("D O G");
        FillStock();
        var place = PlaceOf(Run.Board.Extra.leftCardStack[^1]);
        Click(place, Stock + 1 + 10, 0.25f);
        Assert.Equal((0, true), (Run.Board.Extra.leftCardStack.Count, Part("+RestartBtn")!.Rect.Contains(Part("+RestartBtn")!.ToLocal(place))));
        if (player == "rests") Host.Run(2);
        if (player == "has been elsewhere")
        {
            Host.Engine.Pointer.MoveTo(Vector2.Zero);
            Host.Run(0.2f);
        }
        Click(place, 1, 0.5f);
        Assert.Equal(isAsked, UIMgr.S.IsOpenOrLoading<RestartPanel>());
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void A_double_click_on_submit_does_not_hurry_the_end_of_the_level(int clicks, bool isHurried)
    {
        Open("DOG");
        Spell("DOG");
        Click(Screen.Submit.Node.Position, clicks, 0.2f);
        Assert.Equal((true, isHurried), (Run.IsOver, Host.Engine.Clock.Scale > 1));
    }

    private static Vector2 PlaceOf(BaseCard card) => Screen.Board.GetMono(card).Node.Position;

    private void FillStock()
    {
        Run.Board.Extra.AddCards(Stock - Run.Board.Extra.leftCardStack.Count);
        Host.Run(1);
    }

    /// <summary>No hand is quite even.</summary>
    private void Click(Vector2 place, int clicks, float gap)
    {
        const float held = 0.06f, sway = 0.02f;
        for (var i = 0; i < clicks; i++)
        {
            Host.Press(place);
            Host.Run(held);
            Host.Release();
            Host.Run(gap + (i % 2 == 0 ? sway : -sway) - held - 2 * HeadlessHost.FrameSeconds);
        }
    }
}
