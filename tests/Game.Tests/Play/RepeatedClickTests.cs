/*
 * Clicks several times at one spot, with set gaps, and checks how often the thing under the
 * pointer reacts. Hands turns a table of expected counts into cases. For each case the main test
 * prepares a place and a function that counts the effects, lets the screen rest, clicks and
 * compares. The other tests do the same for quick spelling, for the submit button at the end of a
 * level and for popups that follow each other. They share Click, which presses, holds and releases
 * as an uneven hand would.
 */
using System.Globalization;
using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Clicks at one place, as quick as hands are.</summary>
public sealed class RepeatedClickTests : LateLevelTest
{
    /// <summary>
    /// FillStock brings the left stack to this size, and the cards taken from it are counted as the
    /// difference.
    /// </summary>
    private const int Stock = 12;

    /// <summary>
    /// The columns of the table in Hands follow this order, once for two clicks and once for three.
    /// </summary>
    private static readonly float[] Gaps = [0.1f, 0.25f, 0.45f, 0.7f];

    /// <summary>How often something happens at two clicks with each of the gaps, and at three.</summary>
    public static TheoryData<string, int, float, int> Hands()
    {
        // Each row gives eight cases. In the row of the switch the fourth number, 0, stands for
        // two clicks 0.7 seconds apart, which turn it and turn it back; the eighth, 1, stands for
        // three such clicks.
        var cases = new TheoryData<string, int, float, int>();
        foreach (var row in new[]
                 {
                     "card of the open pile             : 1 1 1 2 | 2 2 2 3",
                     "card of the stock                 : 1 1 1 2 | 2 2 2 3",
                     "lowest card of the stock          : 1 1 1 2 | 2 2 2 3",
                     "two cards on each other           : 1 1 1 2 | 2 2 2 2",
                     "card that gives copies            : 2 2 2 2 | 3 3 3 3",
                     "wild cards                        : 1 1 1 2 | 2 2 2 3",
                     "last wild card, then coins        : 1 1 1 2 | 1 1 1 3",
                     "card back to the stock, for coins : 1 1 1 2 | 1 1 1 3",
                     "bin, which then has a tip         : 0 0 0 1 | 1 1 1 1",
                     "card under a popup's cross        : 0 0 0 1 | 0 1 1 1",
                     "submit button under a tip         : 0 0 0 1 | 1 1 1 1",
                     "switch                            : 1 1 1 0 | 0 0 0 1",
                     "Restart, which then asks          : 0 0 0 1 | 0 0 0 1",
                     "avatar, which then has a price    : 0 0 0 0 | 0 0 0 1",
                     "page of How to play               : 1 1 1 2 | 2 2 2 2",
                     "page of the book                  : 1 1 1 2 | 2 2 2 3",
                     "page of the dictionary            : 1 1 1 2 | 2 2 2 3",
                 })
        {
            // The row is cut at its colon, so a name must not hold one. It must also equal an arm
            // of the switch in the test, since an unknown name falls to the last arm and clicks on
            // the card B.
            var (what, counts) = (row.Split(':')[0].Trim(), row.Split(':')[1].Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries));
            // Positions 0 to 3 mean two clicks and 4 to 7 three; the remainder by four picks the
            // gap.
            foreach (var (i, does) in counts.Index())
                cases.Add(what, i < Gaps.Length ? 2 : 3, Gaps[i % Gaps.Length], int.Parse(does, CultureInfo.InvariantCulture));
        }
        return cases;
    }

    /// <param name="does">How often something happens.</param>
    /// <param name="tremor">How far every other click lands from the one before.</param>
    [Theory]
    [MemberData(nameof(Hands))]
    [InlineData("card of the open pile", 5, 0.25f, 4)]
    [InlineData("card of the stock", 1, 1, 1)]
    [InlineData("card of the stock", 10, 0.14f, 9)]
    [InlineData("card of the stock", 10, 0.25f, 9)]
    [InlineData("card of the stock", 10, 0.4f, 9)]
    [InlineData("card of the stock", 10, 0.55f, 10)]
    [InlineData("submit button under a tip", 1, 0.45f, 0)]
    [InlineData("submit button under a tip that stands above its place", 2, 0.45f, 0)]
    [InlineData("card while a tip hangs at the top", 1, 0.45f, 1)]
    [InlineData("card while a tip stands at the bottom", 1, 0.45f, 1)]
    [InlineData("submit button under a double tip", 2, 0.45f, 0)]
    [InlineData("submit button under a prize", 2, 0.45f, 0)]
    [InlineData("cross that gives up a streak", 3, 0.25f, 0)]
    [InlineData("last wild card, then coins", 2, 0.45f, 1, 80)]
    [InlineData("card back to the stock, for coins", 2, 0.45f, 1, 80)]
    [InlineData("Restart, which then asks", 2, 0.45f, 0, 80)]
    [InlineData("avatar, which then has a price", 2, 0.45f, 0, 80)]
    [InlineData("wild cards", 4, 0.2f, 4, 30)]
    [InlineData("card of the stock", 4, 0.2f, 4, 30)]
    public void A_double_click_does_one_thing_and_one_click_too_many_costs_nothing(string what, int clicks, float gap, int does, float tremor = 0)
    {
        // FindAvatar takes a balance under 2000 as a purchase, so the two numbers must stay the
        // same.
        SetCoins(2000);
        // With a single wild card the second use has to be paid with coins, which is the case that
        // a click too many must not reach.
        Items.AddItem(ItemId.Wild, what == "wild cards" ? 5 : 1);
        OpenCards("D O G S/B A C K E:Golden");
        FillStock();
        var (tray, pile) = (Run.Board.Grid.selectCards, Run.Board.Extra);
        // Each arm prepares its scene at once and returns the place to click. The count is a
        // function, so that it is read only after the clicks.
        var (place, count) = what switch
        {
            "card of the open pile" => (OpenPile(), () => tray.Count),
            "card of the stock" => (PlaceOf(pile.leftCardStack[^1]), () => Stock - pile.leftCardStack.Count),
            "lowest card of the stock" => (PlaceOf(pile.leftCardStack[0]), () => Stock - pile.leftCardStack.Count),
            "wild cards" or "last wild card, then coins" => (Screen.Wild.Node.Position, () => tray.Count),
            "card back to the stock, for coins" => FindRecall(),
            "bin, which then has a tip" => (FillBin(), () => Tip == null ? 0 : 1),
            "card under a popup's cross" => (CoverCard(), () => tray.Count),
            "submit button under a tip" => CoverSubmit(at => GameTipPanel.Open(at, "A few words", closesItself: false)),
            "submit button under a tip that stands above its place" =>
                CoverSubmit(at => GameTipPanel.Open(at - new Vector2(0, 200), "A few words", isAbove: true, closesItself: false)),
            "card while a tip hangs at the top" => (OpenTipFarFrom("B", 60), () => tray.Count),
            "card while a tip stands at the bottom" => (OpenTipFarFrom("B", -60), () => tray.Count),
            "submit button under a double tip" => CoverSubmit(at => DoubleToolTipPanel.Open(at, "Twice as much", false, 0)),
            "submit button under a prize" => CoverSubmit(at => RewardTipPanel.Open(at, [(ItemId.Coin, 5)], true, closesItself: false)),
            "switch" => FindSwitch(),
            "Restart, which then asks" => FindRestart(),
            "avatar, which then has a price" => FindAvatar(),
            "cross that gives up a streak" => FindRetry(),
            "page of How to play" => FindPage(),
            "page of the book" => FindBook(),
            "page of the dictionary" => FindDefinition(),
            "card that gives copies" => (View("E").Node.Position, () => tray.Count),
            _ => (View("B").Node.Position, (Func<int>)(() => tray.Count)),
        };
        // Keeps the presses of the preparation apart in time from the clicks that are counted.
        Host.Run(2);
        Click(place, clicks, gap, tremor);
        Host.Run(0.5f);
        Assert.Equal(does, count());

        Vector2 OpenPile()
        {
            // Five cards are turned from the stock first, so that several clicks in a row each
            // find another open card.
            for (var i = 0; i < 5; i++) Press(Screen.Board.GetMono(pile.leftCardStack[^1]));
            return PlaceOf(pile.rightCardStack[^1]);
        }

        (Vector2, Func<int>) FindRecall()
        {
            OpenPile();
            return (Part("+CancelBtn")!.Position, () => Run.Progress.recallExtraNum);
        }

        Vector2 FillBin()
        {
            // The first click on the bin takes B out of the tray. Only a click that finds the tray
            // empty brings the tip, so the tip stands for the click too many.
            Press(View("B"));
            return Part("+ClearBtn")!.Position;
        }

        Vector2 CoverCard()
        {
            TapOn<GamePanel>("+SettingBtn");
            // The assignment moves B under the cross and also gives the place back. The first
            // click closes the popup, and one that comes too soon after it must not take the card.
            return View("B").Node.Position = PlaceIn<GameSettingPanel>("Close");
        }

        (Vector2, Func<int>) CoverSubmit(Action<Vector2> open)
        {
            Spell("BACK");
            var place = Screen.Submit.Node.Position;
            // The bubble hangs from a point 100 over the button and so covers it. The arm for a
            // tip that stands above its place goes 200 down from there, to 100 under the button,
            // and covers it from below.
            open(place + new Vector2(0, 100));
            // An accepted word leaves the tray empty, so 1 means that a click went through to the
            // button.
            return (place, () => tray.Count == 0 ? 1 : 0);
        }

        // The bubble that is not shown waits in the middle.
        Vector2 OpenTipFarFrom(string card, float height)
        {
            // A height of 60 hangs the tip from 600 and puts the card at 60; a height of -60
            // stands it on -600 with the card at -60. In both cases the card lies near the middle,
            // far from the bubble that is seen.
            GameTipPanel.Open(new(0, 10 * height), "A few words", isAbove: height < 0, closesItself: false);
            return View(card).Node.Position = new(0, height);
        }

        (Vector2, Func<int>) FindSwitch()
        {
            TapOn<GamePanel>("+SettingBtn");
            var music = UIMgr.S.FindPanel<GameSettingPanel>()!.Node.GetBelow<Toggle>()!;
            // Only the final state is compared, so an even number of turns counts as 0.
            var isOn = music.IsOn;
            return (music.Node.Position, () => music.IsOn == isOn ? 0 : 1);
        }

        (Vector2, Func<int>) FindRestart()
        {
            // Listening starts before the clicks, so the count holds the restarts themselves and
            // not the question that may come before them.
            var restarts = Listen(EventID.GameRestart);
            TapOn<GamePanel>("+SettingBtn");
            return (PlaceIn<GameSettingPanel>("+ReStartBtn"), () => restarts.Count);
        }

        (Vector2, Func<int>) FindAvatar()
        {
            const int dear = 13;
            return (OpenFromPlaceOf<ProfileUnlockHeadPanel>("BuyBtn", () => ProfileUnlockHeadPanel.Open(dear)), () => Items.GetCoinNum() < 2000 ? 1 : 0);
        }

        (Vector2, Func<int>) FindRetry() =>
            (OpenFromPlaceOf<FreeRetryPanel>("Close", () => FreeRetryPanel.Open(Late, 1, 2)), () => IsOpen<FreeRetryPanel>() ? 0 : 1);

        // From now on a button at the part's place opens the popup.
        Vector2 OpenFromPlaceOf<T>(string part, Action open) where T : AbstractPanel
        {
            // The popup is opened once only to learn where its button lies. The score button is
            // then moved there and given the popup as its single action, so the first click opens
            // it and the next ones land on the button.
            open();
            Host.Run(1);
            var place = PlaceIn<T>(part);
            UIMgr.S.ClosePanel<T>();
            Screen.Score.Get<MyButton>()!.ClearClicked();
            Screen.Score.Get<MyButton>()!.AddListener(open);
            return Screen.Score.Node.Position = place;
        }

        (Vector2, Func<int>) FindPage()
        {
            UIMgr.S.OpenPanel<HowToPlayPanel>();
            Host.Run(1);
            return (PlaceIn<HowToPlayPanel>("NextBtn"), () => UIMgr.S.FindPanel<HowToPlayPanel>()!.Node.GetBelow<PageDots>()!.Current);
        }

        (Vector2, Func<int>) FindBook()
        {
            var turns = Listen(EventID.BookItemClick);
            BookInfoPanel.Open(1);
            Host.Run(1);
            return (PlaceIn<BookInfoPanel>("RightBtn"), () => turns.Count);
        }

        (Vector2, Func<int>) FindDefinition()
        {
            DictionaryPanel.Open(["CAT", "DOG", "SEA", "SUN", "EAR"]);
            // The button appears only once the panel has got its content, so its place cannot be
            // read at once.
            WaitFor(() => UIMgr.S.FindPanel<DictionaryPanel>()?.Node.FindBelow("EndBtn", activeOnly: true) != null);
            Host.Run(1);
            var content = UIMgr.S.FindPanel<DictionaryPanel>()!.Node.FindBelow("DicContent")!;
            var start = content.LocalPosition.X;
            // The content moves left by its own width for each page, so a shift of two widths
            // gives 2. Rounding takes care of a movement that has not quite ended.
            return (PlaceIn<DictionaryPanel>("EndBtn"), () => (int)MathF.Round((start - content.LocalPosition.X) / content.Width));
        }
    }

    /// <summary>Letters of the board, the top card of the stock as "^" and that of the open pile as "_".</summary>
    [Theory]
    [InlineData("BACKGOD", 0.1f)]
    [InlineData("B__A", 0.25f)]
    [InlineData("B__A", 0.15f)]
    [InlineData("B^_A", 0.1f)]
    [InlineData("B^_A", 0.2f)]
    [InlineData("B^_A", 0.3f)]
    public void Whoever_spells_quickly_loses_no_letter(string letters, float gap)
    {
        OpenCards("D O G/B A C K");
        FillStock();
        var pile = Run.Board.Extra;
        for (var i = 0; i < 5; i++) Press(Screen.Board.GetMono(pile.leftCardStack[^1]));
        // Both places are read once. Later clicks go to the same spot, whichever card lies on top
        // by then.
        var (open, stock) = (PlaceOf(pile.rightCardStack[^1]), PlaceOf(pile.leftCardStack[^1]));
        Host.Run(2);
        foreach (var letter in letters) Click(letter == '_' ? open : letter == '^' ? stock : View($"{letter}").Node.Position, 1, gap);
        // A card of the stock goes to the open pile and not to the tray, so "B^_A" must give three
        // letters and "B__A" four.
        Assert.Equal(letters.Replace("^", "").Length, Run.Board.Grid.selectCards.Count);
    }

    [Theory]
    [InlineData(2, 0.1f, false)]
    [InlineData(2, 0.45f, false)]
    [InlineData(3, 0.2f, true)]
    public void A_double_click_on_submit_does_not_hurry_the_end_of_the_level(int clicks, float gap, bool isHurried)
    {
        Open("DOG");
        Spell("DOG");
        Host.Run(1);
        // Two clicks must leave the clock at its usual speed; only the third one hurries it.
        Click(Screen.Submit.Node.Position, clicks, gap);
        Assert.Equal((true, isHurried), (Run.IsOver, Host.Engine.Clock.Scale > 1));
    }

    /// <summary>His pointer stays where it has submitted the last word.</summary>
    [Theory]
    [InlineData(0.15f, 8)]
    [InlineData(0.25f, 8)]
    [InlineData(0.45f, 10)]
    [InlineData(0.7f, 12)]
    public void Whoever_clicks_on_after_the_last_word_comes_home_and_does_not_begin_anew(float gap, float seconds)
    {
        Open("DOG");
        Spell("DOG");
        Host.Run(1);
        // On its right, where "Retry" comes up.
        var (place, run) = (Screen.Submit.Node.Position + new Vector2(200, 20), Run);
        var wasShown = false;
        // Ends when the panel has been seen and is gone again, or when the time is used up. With a
        // gap of 0.45 and 10 seconds there are at most 23 clicks.
        for (; seconds > 0 && !(wasShown && !IsOpen<SettlePanel>()); seconds -= gap)
        {
            Click(place, 1, gap);
            wasShown |= IsOpen<SettlePanel>();
        }
        // Time left over shows that the loop ended because the panel closed. No GamePanel may be
        // open or loading, or a click would have begun the level anew.
        Assert.Equal((true, true, false), (run.IsOver, seconds > 0, UIMgr.S.IsOpenOrLoading<GamePanel>()));
    }

    [Theory]
    [InlineData(0.25f, 3)]
    [InlineData(0.45f, 3)]
    [InlineData(0.7f, 3)]
    public void Popups_that_come_one_after_the_other_are_clicked_away(float gap, float seconds)
    {
        var left = 4;
        Open("DOG");
        OpenNext();
        Host.Run(1);
        // All the popups are the same panel, so the place of the first cross holds for the others.
        var place = PlaceIn<ProfileUnlockHeadPanel>("Close");
        for (; seconds > 0 && UIMgr.S.IsOpenOrLoading<ProfileUnlockHeadPanel>(); seconds -= gap) Click(place, 1, gap);
        // Four popups bring left from 4 to 0, and closing the last one calls OpenNext once more,
        // which makes it -1. Any other number means that the chain was not clicked away to its
        // end.
        Assert.Equal((-1, false), (left, UIMgr.S.IsOpenOrLoading<ProfileUnlockHeadPanel>()));

        void OpenNext()
        {
            if (left-- == 0) return;
            // Each popup opens its successor when it closes, so there is never more than one to
            // click away.
            UIMgr.S.OpenPanel<ProfileUnlockHeadPanel>(panel => panel.RegisterCloseAction(OpenNext), 13);
        }
    }

    private static Vector2 PlaceIn<T>(string part) where T : AbstractPanel
    {
        // Only active nodes count, and the middle of the rectangle is taken because a node's own
        // position need not lie there.
        var node = UIMgr.S.FindPanel<T>()!.Node.FindBelow(part, activeOnly: true)!;
        return node.ToWorldPoint(node.Rect.Middle);
    }

    private static Vector2 PlaceOf(BaseCard card) => Screen.Board.GetMono(card).Node.Position;

    private void FillStock()
    {
        // Adds only what is missing and gives the new cards a second to arrive, so that their
        // places can be read.
        Run.Board.Extra.AddCards(Stock - Run.Board.Extra.leftCardStack.Count);
        Host.Run(1);
    }

    /// <summary>No hand is quite even.</summary>
    private void Click(Vector2 place, int clicks, float gap, float tremor = 0)
    {
        const float held = 0.06f, sway = 0.02f;
        for (var i = 0; i < clicks; i++)
        {
            // With a tremor of 80 the clicks land 40 to the left and 40 to the right in turn, so
            // two that follow each other are 80 apart.
            Host.Press(place + new Vector2(i % 2 == 0 ? -tremor / 2 : tremor / 2, 0));
            Host.Run(held);
            Host.Release();
            // The gap runs from press to press, so the time held and the two frames of pressing
            // and releasing are taken off. A gap of 0.25 becomes 0.27 and 0.23 in turn. A call
            // with one click always gets the longer one.
            Host.Run(gap + (i % 2 == 0 ? sway : -sway) - held - 2 * HeadlessHost.FrameSeconds);
        }
    }
}
