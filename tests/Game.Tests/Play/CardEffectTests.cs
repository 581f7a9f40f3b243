/*
 * Lays small boards from short card descriptions and checks how special cards, sounds, praise and
 * the stock beside the board answer to taps and time. The helpers for opening, spelling and
 * playing come from SmallBoardTest. Time passes when a test runs the Host, so the seconds between
 * a tap and a check are part of what is tested: too few and an effect has not begun, too many and
 * it is over.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class CardEffectTests : SmallBoardTest
{
    [Fact]
    public void Cards_of_all_kinds_of_the_challenge_are_taken_or_refused_as_they_are_dealt()
    {
        // The board is built from the list of kinds itself, so a kind added there is tested here
        // with no further change.
        OpenCards(string.Join(' ', ChallengeBoard.DCCardType.Select(kind => $"A:{kind}:2")));
        var refused = new HashSet<BaseCard>();
        Screen.Board.Refused += (card, _) => refused.Add(card);
        Assert.All(Run.Board.Grid.GetAllItems(), card =>
        {
            Run.Board.Tap(card);
            // A lock and a shutter answer every second tap.
            if (Run.Board.Grid.selectCards.Count == 0) Run.Board.Tap(card);
            Assert.True(Run.Board.Grid.selectCards.Count > 0 || refused.Contains(card), $"{card.data.cardType}");
            // The tray has to be empty before the next card, or its count would say nothing about
            // that card.
            Run.Board.Grid.UnselectAll();
        });
    }

    /// <summary>
    /// Spells LOVE step by step. LO holds one heart of two, so both are broken; V completes the
    /// pair; E completes the word and they beat; taking V back leaves O alone and breaks both
    /// again.
    /// </summary>
    [Fact]
    public void Hearts_mend_in_twos_beat_in_a_word_and_break_when_one_is_taken_back()
    {
        OpenCards("L O:Heart V:Heart E S T");
        Spell("LO");
        AssertHearts(HeartState.Broken, "card-heart-broken");
        Spell("V");
        AssertHearts(HeartState.Whole, "card-heart-whole");
        Spell("E");
        AssertHearts(HeartState.Beating, "card-heart-whole");
        Tap(View("V"));
        AssertHearts(HeartState.Broken, "card-heart-broken");

        // Whole and beating hearts share a sprite, so the children under Special are what tells
        // them apart.
        static void AssertHearts(HeartState state, string sprite) => Assert.All([View("O"), View("V")], heart => Assert.Equal(
            (state, sprite, state == HeartState.Beating),
            (heart.Heart, heart.Node.Find<LetterCard>("Face")!.Look.Sprite, heart.Special.Children.Count > 0)));
    }

    /// <summary>
    /// A seal's number is the shortest word that breaks it: DOG stirs X with 3, DOGS stirs Y with 4
    /// as well, and GDSO is no word. Z also has 3 but must stay still, for the A after six dots
    /// lies at its place, the seventh.
    /// </summary>
    [Theory]
    [InlineData("DOG", "X")]
    [InlineData("DOGS", "XY")]
    [InlineData("GDSO", "")]
    public void The_open_seals_stir_that_the_word_would_break(string word, string stirring)
    {
        OpenCards("D O G S X:Seal:3 Y:Seal:4 Z:Seal:3 / . . . . . . A");
        Spell(word);
        Assert.Equal(stirring, GetStirring());
        // Taking back the first letter spoils the word, so a seal that was stirring has to come to
        // rest.
        Tap(View(word[..1]));
        Assert.Equal("", GetStirring());

        static string GetStirring() => string.Concat("XYZ".Where(letter => View($"{letter}").Special.Children.Count > 0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_magnet_pulls_its_partner_and_leaves_no_field_behind(bool isTakenBackAtOnce)
    {
        OpenCards("A:Magnet:1 S O T:Magnet:1");
        var (partner, home) = (View("T"), View("T").Node.Position);
        Run.Board.Tap(View("A").card);
        Host.Run(0.05f);
        Assert.True((partner.Node.Position - home).Length() < 1, "It holds out for a moment.");
        // The field is already there while the partner still waits, which shows that the wait
        // belongs to the pull and is no missing effect.
        Assert.Single(Host.Root.AllBelow<MagnetEfControl>());
        if (isTakenBackAtOnce) Run.Board.Grid.UnselectAll();
        Host.Run(1.6f);
        // A was taken first and holds index 0, so the partner belongs at index 1, or at home again
        // if the tray was emptied.
        Assert.True((partner.Node.Position - (isTakenBackAtOnce ? home : Screen.Tray.GeIndexPos(1))).Length() < 1);
        Assert.True(partner.IsCanClick);
        Assert.Empty(partner.Effect.Children);
    }

    [Theory]
    [InlineData("E:Gloves A T")]
    [InlineData("E:Enchanted:3 A T")]
    public void A_trail_follows_a_card_or_its_copy_and_sleeps_once_that_has_landed(string cards)
    {
        OpenCards(cards);
        Host.Tap(View("E").Node);
        // The view is looked up through the tray, since for an enchanted card it is the copy that
        // flies and carries the trail.
        var trail = Screen.Board.GetMono(Run.Board.Grid.selectCards[0]).Trail;
        Assert.True(trail.Active);
        Host.Run(1.2f);
        Assert.False(trail.Active);
    }

    [Fact]
    public void The_gloves_are_heard_until_the_cards_go_back()
    {
        List<(string Name, float Time)> heard = [];
        OpenCards("G:Gloves O T O E S");
        Host.Engine.Sound.Started += name => heard.Add((name, Host.Engine.Clock.UnscaledTime));
        Play("GO");
        WaitFor(() => heard.Any(sound => sound.Name == "glovesound3"));
        var shuffle = heard.FindAll(sound => sound.Name is "glovesound2" or "glovesound3");
        Assert.Equal(3, shuffle.Count);
        // Three sounds make two pairs. The gap may not exceed the length of glovesound2, so that
        // no silence falls between them, and 0.1 seconds keeps them from starting together.
        Assert.All(shuffle.Zip(shuffle.Skip(1)), pair =>
            Assert.InRange(pair.Second.Time - pair.First.Time, 0.1f, Host.Engine.Sound.SecondsOf("glovesound2")));
    }

    [Fact]
    public void Glints_and_beating_hearts_add_no_garbage_to_a_resting_board()
    {
        // The last ads are loaded ten seconds after the start.
        Host.Run(10);
        OpenCards("L O:Heart V:Heart E K:Key:1 S:Lock:1 T:Seal:4");
        // LOVE sets the hearts beating and, with four letters, is long enough for the seal, so the
        // board has its lasting effects on show while memory is measured.
        Spell("LOVE");
        Host.Run(4);
        // A collection that still ran in the background would throw away the rest of this thread's block, and that counts as used.
        GC.Collect();
        // The counter covers this thread alone, and the four seconds before it let the effects
        // that spelling sets off run out first.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Run(3.5f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void No_two_praises_say_the_same()
    {
        Open("DOG");
        List<string> words = [];
        // Index pairs each number with its position, which is cast to the combo type: type 0 has 5
        // choices, type 1 has 4, and so on, 5 + 4 + 3 + 2 + 2 = 16 in all.
        foreach (var (bracket, choices) in new[] { 5, 4, 3, 2, 2 }.Index())
            for (var choice = 1; choice <= choices; choice++)
            {
                new WordsOfEncouragement((ComboEffect.ComboType)bracket, choice, null).Send();
                Host.Run(0.2f);
                words.Add(Host.Root.FindBelow("Combo", activeOnly: true)!.Find<MyText>("Word")!.Value);
                // The banner must be gone before the next is sent, or the search could find the
                // old word again.
                Host.Run(2);
            }
        Assert.Equal(16, words.Distinct().Count());
    }

    [Fact]
    public void A_card_that_goes_back_to_a_resumed_pile_lies_on_top()
    {
        Open("DOGCAT");
        Play("DOG");
        Host.Run(1);
        // The top of the stock is its last element and changes with each tap, so it is looked up
        // every time.
        for (var i = 0; i < 3; i++) Tap(Screen.Board.GetMono(Run.Board.Extra.leftCardStack[^1]));
        Tap(Screen.Board.GetMono(Run.Board.Extra.rightCardStack[^1]));
        Leave();
        Open("DOGCAT");
        var card = Screen.Board.GetMono(Assert.Single(Run.Board.Grid.selectCards));
        Tap(card);
        Assert.False(card.card.selected);
        Tap(card);
        // The second tap can take the card again only if it went back on top of the pile, not
        // beneath the cards turned before it.
        Assert.Equal([card.card], Run.Board.Grid.selectCards);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.55f)]
    [InlineData(1.2f)]
    public void A_pointer_that_stays_over_the_stock_turns_all_its_cards_and_is_asked_two_seconds_later_whether_to_begin_anew(float pace)
    {
        Items.AddItem(ItemId.Coin, 1000);
        Open("DOGCAT");
        var (stock, coins) = (Run.Board.Extra.leftCardStack, Items.GetCoinNum());
        // Taken once and kept, because the pointer stays where it is while the cards move away.
        var place = Screen.Board.GetMono(stock[^1]).Node.Position;
        var cards = stock.Count;
        // The glass between the two stacks is no part of either.
        Host.Tap(Screen.Extra.Node.ToWorldPoint(Screen.Extra.Node.Rect.Middle));
        Host.Run(pace);
        var (clock, turned) = (Host.Engine.Clock, 0f);
        // One tap turns one card: the expected number falls by one each round and must match the
        // stock. The time kept at the end is that of the last card.
        for (; stock.Count > 0; cards--)
        {
            Assert.Equal(cards, stock.Count);
            turned = clock.Time;
            Host.Tap(place);
            Host.Run(pace);
        }
        // The first tap more than two seconds after the last card must open the panel, and no
        // earlier one. At a pace of 0.55 the taps at about 0.55, 1.1 and 1.65 seconds do nothing
        // and the one at 2.2 opens it. The upper bound ends the loop if the panel never comes.
        while (!UIMgr.S.IsOpenOrLoading<RestartGamePanel>())
        {
            var since = clock.Time - turned;
            Assert.True(since < 2 + 2 * pace);
            Host.Tap(place);
            Assert.Equal(since > 2, UIMgr.S.IsOpenOrLoading<RestartGamePanel>());
            Host.Run(pace);
        }
        Assert.Equal(coins, Items.GetCoinNum());
    }

    [Fact]
    public void Taps_and_the_pile_are_reported()
    {
        var reports = ListenToReports();
        Open("DOGCAT");
        var open = Run.Board.Extra.rightCardStack[^1];
        // With an S on top of the pile, the C that is taken back can be replaced to make DOGS, a
        // word that can be submitted.
        open.SetWord("S");
        Spell("DOGC");
        Tap(View("C"));
        Tap(Screen.Board.GetMono(open));
        Host.Tap(Screen.Submit.Node);
        string[] names = ["Game_Click_Blue", "Game_Click_Return", "Orange_Use", "Orange_Flip"];
        // An event may go to several services. One word is submitted, so its reports give the
        // number of services, and dividing by that leaves the count for each event.
        var services = reports.Count(report => report.Contains("Game_Click_Submit"));
        Assert.Equal([4, 1, 1, 2], names.Select(name => reports.Count(report => report.Contains(name)) / services));
    }

    private void Tap(CardMono view)
    {
        Host.Tap(view.Node);
        Host.Run(0.5f);
    }
}
