/*
 * Sends taps, boosters and window changes while earlier cards are still moving, and checks that
 * the board settles as if nothing had overlapped. Most tests open a small board from a string of
 * cards, act at a chosen moment, run the host for RestSeconds and then look at the views.
 * PlayAtOnce gives a word without waiting for its animations, which is what makes the overlaps
 * possible; LookOf and AssertAllLieOpen read what the player would see.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What is played, or happens, while cards are still on their way.</summary>
public sealed class QuickPlayTests : SmallBoardTest
{
    /// <summary>
    /// Long enough for the movements in these tests to end; a check made sooner may meet a card
    /// that is still turning.
    /// </summary>
    private const float RestSeconds = 4;

    private static VantleGrid Grid => Run.Board.Grid;

    [Theory]
    [InlineData("the key still flies", 0.5f)]
    [InlineData("the lock bursts", 1.1f)]
    public void A_lock_that_opens_as_the_cards_are_shuffled_shows_its_letter_again(string when, float seconds)
    {
        OpenCards("K:Key:1 I T S:Lock:1 E A S");
        Play("KIT");
        // The shuffle comes this long after the word, so the two cases meet the opening of the
        // lock at different stages.
        Host.Run(seconds);
        new UseItem(ItemId.Shuffle).Send();
        Host.Run(RestSeconds);
        AssertAllLieOpen(when);
    }

    [Fact]
    public void A_magnet_that_is_tapped_right_after_a_shuffle_brings_its_partner_face_up()
    {
        OpenCards("A:Magnet:1 S O T:Magnet:1");
        new UseItem(ItemId.Shuffle).Send();
        // The screen has to refuse touches first. Otherwise the wait for the deal could end before
        // the shuffle has begun.
        WaitFor(() => !Screen.CanTouch());
        WaitForDeal();
        Host.Tap(Screen.Board.GetMono(Grid.GetAllItems()[0]).Node);
        // One tap selects two cards, since the magnet brings the other one along.
        Assert.Equal(2, Grid.selectCards.Count);
        Host.Run(RestSeconds);
        AssertAllLieOpen("in the tray");
    }

    [Fact]
    public void A_tray_that_is_dealt_again_lies_open_though_the_window_gets_another_shape_meanwhile()
    {
        Open("PLANETS");
        Spell("PLANE");
        Leave();
        Deal("PLANETS");
        // The pattern also fails on null, so this waits until there is a screen. It then catches
        // the moment when the last card but one of the tray is sorted on top, with the deal still
        // under way.
        WaitFor(() => Screen?.Board.GetMono(Grid.selectCards[^2]) is { GameSortingOrder.IsTop: true });
        Host.Engine.Resize(new(1080, 2200));
        WaitForDeal();
        AssertAllLieOpen("after the resize");
    }

    [Fact]
    public void The_open_card_of_the_pile_lies_at_its_end_though_the_window_gets_another_shape_while_it_is_dealt()
    {
        Deal("PLANETS");
        WaitFor(() => Screen != null);
        var open = Screen.Board.GetMono(Run.Board.Extra.rightCardStack[^1]);
        // The resize must meet the card in flight, so this waits until it has left the place it is
        // dealt from.
        WaitFor(() => open.Node.LocalPosition != Screen.Extra.DealCardPos);
        Host.Engine.Resize(new(1600, 1920));
        WaitForDeal();
        Assert.Equal(Screen.Extra.GetRightPos(0), open.Node.LocalPosition);
    }

    [Theory]
    [InlineData("D:Key:1 O G S:Lock:1", 0.5f, 1.5f)]
    [InlineData("D O G S:Shutter", 0.1f, 0.3f)]
    [InlineData("D O G S:Slot", 1.4f, 1.6f)]
    public void A_card_that_opens_or_turns_hears_no_tap_until_it_is_ready(string cards, float opening, float ready)
    {
        // Both times count from the word. With 0.5 and 1.5 the first tap comes after half a second
        // and must do nothing, and the second comes one second later and must select the card.
        OpenCards(cards);
        var last = Screen.Board.GetMono(Grid.GetAllItems()[^1]);
        Play("DOG");
        Host.Run(opening);
        Host.Tap(last.Node);
        Assert.Empty(Grid.selectCards);
        Host.Run(ready - opening);
        Host.Tap(last.Node);
        Assert.Equal([last.card], Grid.selectCards);
    }

    [Fact]
    public void A_second_spin_takes_the_place_of_the_first_and_a_shuffle_of_both()
    {
        OpenCards("D O G C A T E S:Slot");
        var slot = Screen.Board.GetMono(Grid.GetAllItems()[^1]);
        PlayAtOnce("DOG");
        Host.Run(1);
        // The second word comes one second into the first spin. The checks at 1.4 and 1.9 seconds
        // then tell whether the end of the first spin stops the second.
        PlayAtOnce("CAT");
        AssertSpins("card-slot-pulled");
        Host.Run(0.4f);
        AssertSpins("card-slot");
        // The first spin would have ended by now.
        Host.Run(0.5f);
        AssertSpins("card-slot");
        new UseItem(ItemId.Shuffle).Send();
        Host.Run(0.1f);
        Assert.False(slot.IsReelTurning);
        // A tenth of a second into the shuffle the reel must be gone and the card must show its
        // back.
        Assert.Equal((0, "card-back-normal"), (CountReels(), LookOf(slot).Sprite));
        Host.Run(RestSeconds);
        AssertAllLieOpen("after the shuffle");

        // Exactly one reel is expected: two would mean that the first spin was not replaced. The
        // card must refuse clicks as long as it turns.
        void AssertSpins(string sprite) => Assert.Equal((1, sprite, false), (CountReels(), LookOf(slot).Sprite, slot.IsCanClick));
        int CountReels() => slot.Node.AllBelow<ClipMask>().Count();
    }

    [Fact]
    public void A_reel_hides_its_letter_and_hears_no_tap_though_the_card_has_only_just_been_uncovered()
    {
        // The row after the slash lies over the one before it, so the slot card is only uncovered
        // by the word GOD.
        OpenCards("S:Slot E A R / D O G");
        var slot = Screen.Board.GetMono(Grid.GetAllItems()[0]);
        PlayAtOnce("GOD");
        Host.Tap(slot.Node);
        Host.Run(0.15f);
        Assert.Equal(("card-slot-pulled", "", false), (LookOf(slot).Sprite, LookOf(slot).Letter, slot.card.selected));
    }

    [Theory]
    [InlineData("a short word")]
    [InlineData("the hammer")]
    [InlineData("a new start")]
    public void The_number_of_cards_left_is_not_raised_by_those_of_a_long_word_that_arrive_late(string next)
    {
        // STARLIGHT takes 9 of the 13 cards. While they are on their way the next action changes
        // the count again, and a late arrival that wrote an older number would leave the label too
        // high.
        Open("STARLIGHTDOGX");
        // Its medal would keep the next word waiting.
        Run.Progress.bonusCompleteEffect = true;
        PlayAtOnce("STARLIGHT");
        switch (next)
        {
            case "a short word":
                PlayAtOnce("DOG");
                break;
            case "the hammer":
                Grid.Hammer(View("X").card);
                // The hammer is used on the grid directly here, so the test has to send the
                // refresh itself.
                EnumEventSystem.S.Send(EventID.GridInfoRefresh);
                break;
            default:
                new GameRestart(RestartTerms.ForCoins).Send();
                break;
        }
        Host.Run(RestSeconds);
        Assert.Equal($"{Grid.GetRemainCardCount()}", Screen.Remain.Node.FindBelow("+RemainTxt")!.Get<MyText>()!.Value);
    }

    [Fact]
    public void The_hammer_lights_up_all_cards_below()
    {
        OpenCards("A / B / C / . D");
        new UseItem(ItemId.Hammer).Send();
        Host.Tap(View("C").Node);
        Host.Run(RestSeconds);
        // A still lies under B, so in the end it must look as a face-down card does.
        Assert.Equal(CardLooks.Of(View("A").card, faceUp: false), LookOf(View("A")));
    }

    [Fact]
    public void Only_a_copy_that_was_won_is_heard()
    {
        OpenCards("S:Sorcery:2 D O G A T");
        var heard = new List<string>();
        Host.Engine.Sound.Started += heard.Add;
        Spell("S");
        // S is tapped again in the tray and no word is submitted, so no copy is won and no sound
        // may be heard.
        Host.Tap(Screen.Board.GetMono(Grid.selectCards[0]).Node);
        Host.Run(1);
        Assert.DoesNotContain("sorcery_add", heard);
        Play("DOG");
        Assert.Contains("sorcery_add", heard);
    }

    /// <summary>A click in every frame or two.</summary>
    private void PlayAtOnce(string word)
    {
        // Takes the first playable card with each letter and passes over those of the pile, so a
        // word must be spelled from the board alone.
        foreach (var letter in word) Host.Tap(Screen.Board.GetMono(Run.Board.GetPlayable().Find(card => !card.isExtra && card.data.word == $"{letter}")!).Node);
        Host.Tap(Screen.Submit.Node);
        // What is no word stays in the tray, so an empty tray shows that the word was accepted.
        Assert.Empty(Grid.selectCards);
    }

    private static CardLook LookOf(CardMono view) => view.Node.Find<LetterCard>("Face")!.Look;

    /// <summary>Every card of a small board that nothing covers.</summary>
    private static void AssertAllLieOpen(string when) =>
        Assert.All(Grid.GetCurUnClearedCard(), card =>
            Assert.True(Screen.Board.GetMono(card) is { IsShown: true, IsCanClick: true }, $"{card.data.cardType}: {when}"));
}
