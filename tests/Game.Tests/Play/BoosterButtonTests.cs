/*
 * Covers the booster buttons from purchase to effect: what they cost, when they refuse, when an
 * unused booster comes back and which cards the wand picks. Tests stock up coins or items, open a
 * board from a string of letters and press buttons, then compare items, coins, tray and tip.
 * WandSpelling is also tested without a screen, on a LevelBoard of its own.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class BoosterButtonTests : LateLevelTest
{
    [Theory]
    [InlineData(ItemId.Wild, 400)]
    [InlineData(ItemId.Hammer, 200)]
    [InlineData(ItemId.Shuffle, 200)]
    [InlineData(ItemId.ShowBest, 300)]
    [InlineData(ItemId.DoubleScore, 150)]
    public void A_level_is_won_with_a_booster_that_was_bought_for_its_price(int item, int price)
    {
        var (uses, reports) = (Listen(EventID.UseItem), ListenToReports());
        Open("TRAIN", Late);
        Run.Board.Extra.rightCardStack[^1].SetWord("Q");
        var button = ButtonOf(item);
        SetCoins(price - 1);
        Press(button);
        // One coin short: the button is grey but can still be pressed. It takes nothing, uses
        // nothing and brings up the offer that is closed below.
        Assert.Equal((true, price - 1, 0), (button.isGary, Items.GetCoinNum(), uses.Count));
        WaitFor(IsOpen<StarterPanel>);
        UIMgr.S.ClosePanel<StarterPanel>();

        SetCoins(price);
        Assert.False(button.isGary);
        Press(button);
        // Two boosters need a second step: the shuffle is confirmed in a panel, and the hammer
        // waits for the card it is to strike.
        if (item == ItemId.Shuffle) TapOn<PropUsePanel>("Btn");
        if (item == ItemId.Hammer) Press(Screen.Board.GetMono(Run.Board.Grid.GetHammerCards()[0]));
        WaitForDeal();
        // A bought booster is used at once, so neither coins nor a spare item remain.
        Assert.Equal((0, 0, 1), (Items.GetCoinNum(), Items.GetItemNum(item), uses.Count));

        // New letters need not make a word.
        if (item == ItemId.Shuffle) foreach (var (card, letter) in Run.Board.Grid.GetAllItems().Zip("TRAIN")) card.SetWord($"{letter}");
        Host.Run(0.5f);
        // The hammer has struck the T, which leaves RAIN. The wand has already laid the word, so
        // nothing is left to spell.
        Spell(item switch { ItemId.Hammer => "RAIN", ItemId.ShowBest => "", _ => "TRAIN" });
        // The score without the booster, which the report must show doubled for DoubleScore and
        // unchanged for the others.
        var worth = Run.Board.Grid.GetWordScore();
        Press(Screen.Submit);
        Assert.Contains(reports, report => report.StartsWith("Game_Submit") && report.Contains($"Score={(item == ItemId.DoubleScore ? 2 : 1) * worth},"));
        WaitFor(IsOpen<SettlePanel>);
        Assert.Contains(reports, report => report.Contains($"cost_value={price},"));
    }

    [Theory]
    [InlineData(ItemId.Wild, "ABCDEFGHI", "ABCDEFGHI", LanguageDefine.toast_full_tray_wild_card)]
    [InlineData(ItemId.Shuffle, "PLANET", "P", LanguageDefine.toast_card_in_tray)]
    [InlineData(ItemId.Hammer, "DOG", "DOG", LanguageDefine.Ad_No_Cards_Available)]
    [InlineData(ItemId.Shuffle, "$$", "", LanguageDefine.Ad_No_Cards_Available)]
    [InlineData(ItemId.ShowBest, "PLANET", "P", LanguageDefine.showbest_des1)]
    [InlineData(ItemId.ShowBest, "DOG", "", LanguageDefine.showbest_des2)]
    [InlineData(ItemId.ShowBest, "QQQQQQ", "", LanguageDefine.showbest_des3)]
    [InlineData(ItemId.DoubleScore, "DOG", "", LanguageDefine.Booster_2X_toast)]
    public void A_booster_that_is_of_no_use_says_why_and_is_kept(int item, string board, string tray, LanguageDefine reason)
    {
        Items.AddItem(item, 1);
        Open(board, Late);
        // Stands in the way of DoubleScore, which is refused while this one is active.
        Run.Progress.activeProps.Add(ItemId.HalfMore);
        Spell(tray);
        Press(ButtonOf(item));
        // The refusal has its own text for each reason, and the booster that was added is still
        // there.
        Assert.Equal((I18NMgr.GetCurStr(reason), 1), (Tip, Items.GetItemNum(item)));
        Host.Run(1.8f);
        Assert.Null(Tip);
    }

    /// <summary>Too few coins for a second one would bring an offer up.</summary>
    [Theory]
    [InlineData(1745, 0.2f)]
    [InlineData(1745, 0.3f)]
    [InlineData(100, 0.2f)]
    public void A_double_click_takes_one_booster_and_a_later_click_buys_the_next(int coins, float pause)
    {
        SetCoins(coins);
        Items.AddItem(ItemId.Wild, 1);
        Open("PLANET", Late);
        Host.Tap(Screen.Wild.Node);
        Host.Run(pause);
        Press(Screen.Wild);
        Assert.Equal((coins, "$", false), (Items.GetCoinNum(), TrayWord, UIMgr.S.IsOpenOrLoading<StarterPanel>()));
        Press(Screen.Wild);
        // With 1745 coins the later click buys one for 400 and leaves 1345. With 100 coins nothing
        // is bought and the offer opens, which the double click before must not have done.
        Assert.Equal((coins < 400 ? coins : coins - 400, coins < 400), (Items.GetCoinNum(), UIMgr.S.IsOpenOrLoading<StarterPanel>()));
    }

    [Fact]
    public void The_second_of_two_reasons_can_be_read_as_long_as_the_first()
    {
        Open("PLANET", Late);
        Spell("P");
        Press(ButtonOf(ItemId.Shuffle));
        Host.Run(1.2f);
        Press(ButtonOf(ItemId.ShowBest));
        // By now 2.4 seconds or more have passed since the first tip, which would be gone after
        // 1.8. Its end must not take the second tip away early.
        Host.Run(1.2f);
        Assert.Equal(I18NMgr.GetCurStr(LanguageDefine.showbest_des1), Tip);
    }

    [Fact]
    public void A_locked_booster_shows_how_many_wait_and_names_its_level()
    {
        SetLevel(10);
        Items.AddItem(ItemId.Wild, 2);
        Open("DOG", 10);
        Press(Screen.Wild);
        // The level is 10 and the booster opens at 11, so the tip has to name 11.
        Assert.Contains("11", Tip);
        Assert.Equal("2", Screen.Wild.Node.FindBelow("Waiting", activeOnly: true)!.Find<MyText>("Label")!.Value);
        Assert.Equal((true, ""), (Screen.Wild.isGary, TrayWord));
    }

    [Fact]
    public void A_hammer_that_is_put_back_is_there_once_and_counts_for_nothing()
    {
        Items.AddItem(ItemId.Hammer, 1);
        Open("DOG", Late);
        Press(Screen.HammerButton);
        // A tap on the mask instead of a card puts the hammer back.
        TapOn<GamePanel>("+HammerMaskBtn");
        Play("DOG");
        Assert.Equal((1, 0, true), (Items.GetItemNum(ItemId.Hammer), Run.Progress.costHammerNum, Run.IsOver));
    }

    [Fact]
    public void A_wild_card_is_given_back_when_the_hammer_takes_the_last_card()
    {
        Items.AddItem(ItemId.Wild, 1);
        Items.AddItem(ItemId.Hammer, 1);
        OpenLaid("A");
        Press(Screen.Wild);
        Press(Screen.HammerButton);
        Press(Screen.Board.GetMono(Run.Board.Grid.GetHammerCards()[0]));
        WaitFor(IsOpen<SettlePanel>);
        // The only card is struck, so the level ends with the wild card still unplayed in the
        // tray. That one returns, while the hammer is spent.
        Assert.Equal((1, 0), (Items.GetItemNum(ItemId.Wild), Items.GetItemNum(ItemId.Hammer)));
    }

    [Fact]
    public void The_wand_waits_for_a_turning_reel()
    {
        Items.AddItem(ItemId.ShowBest, 1);
        OpenLaid("D O G P L A N E T:Slot");
        Play("DOG");
        Press(Screen.ShowBest);
        // The press is ignored without a tip, and the board stays free to touch.
        Assert.Equal((true, null), (Screen.CanTouch(), Tip));
        Host.Run(1.5f);
        Press(Screen.ShowBest);
        // The reel has stopped, so the wand works now and locks the board while it does.
        Assert.False(Screen.CanTouch());
    }

    [Fact]
    public void A_wand_that_fails_is_given_back_and_the_level_goes_on()
    {
        Items.AddItem(ItemId.ShowBest, 1);
        Break(EventID.ShowBestFly);
        Open("PLANET", Late);
        Press(Screen.ShowBest);
        // After the failure both must be undone: the lock on the board and the use of the item.
        Assert.Equal((true, 1), (Screen.CanTouch(), Items.GetItemNum(ItemId.ShowBest)));
    }

    [Fact]
    public void The_multiplier_of_a_film_changes_one_card()
    {
        Open("PLANET", Late);
        // Sent directly, as the reward of a film does not come from a booster button.
        new UseItem(ItemId.AdMultiplier).Send();
        Assert.False(Screen.CanTouch());
        WaitForDeal();
        var card = Assert.Single(Run.Board.GetPlayable(), card => card is MultiplierCard);
        // Exactly one playable card has changed, and the screen must show that new card object,
        // not the one it replaced.
        Assert.Equal(("2", card), (card.data.typeExtra, Screen.Board.GetMono(card).card));
    }

    /// <summary>The cards are named by their places on the board.</summary>
    [Theory]
    [InlineData("Q U I T", "QU I T", "0 1 2 3")]
    [InlineData("Q U QU I T", "QU I T", "2 3 4")]
    [InlineData("T:Head O T T:Head", "T O T", "3 1 2")]
    [InlineData("A A:Key:1 A:Golden A", "A A A A A", "1 3 0 2 2")]
    [InlineData("A:Heart A N:Heart", "A:Heart N:Heart A", "0 2 1")]
    [InlineData("H:Magnet:1 T:Magnet:1 E H", "TH E", "1 2")]
    [InlineData("O F:Mirror $", "O @ X Z", "0 1 2")]
    public void The_wand_takes_the_right_card_for_each_letter(string cards, string word, string taken)
    {
        // A single QU card is preferred to Q and U, but these two serve when there is none. A
        // letter without a card is left out: for "O @ X Z" the mirror gives "@", "$" stands for X,
        // and Z gets nothing.
        var board = new LevelBoard(Lay(cards), new(PlayerArchitecture.S.GetModel<WordMapModel>(), Levels.GetUID, new Random(1)));
        var letters = Lay(word).data.Select(letter => new MagicWandFoundData.MagicWandLetterData(letter.cardType, letter.word));
        // Runs lazily, when the ids are joined below: each card is tapped in turn, and only those
        // the board accepts are kept. The Golden card can thus appear twice, as in "1 3 0 2 2".
        var tapped = WandSpelling.Spell(WandSpelling.GetCards(board), letters).Where(board.Tap).Select(card => card.data.cardId);
        Assert.Equal(taken, string.Join(' ', tapped));
    }

    /// <summary>
    /// Throws if the screen has no button for the item.
    /// </summary>
    private static GamePropItemBase ButtonOf(int item) => Screen.Node.AllBelow<GamePropItemBase>().First(button => button.itemId == item);
}
