/*
 * Checks that a game can be saved and loaded at any step without changing its course. Player
 * carries out the steps and holds the current Level, so the tests ask it afresh instead of keeping
 * a board. One test follows a scripted game, one loads a pile that has no open card, and one plays
 * made-up letters until the board is won.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>Games whose every step is played on a board that was just saved and read back.</summary>
public class ResumeTests
{
    [Fact]
    public void Copies_wild_cards_and_pile_cards_go_on_from_the_tray()
    {
        var refunds = 0;
        // O and N cover E and A, so the word ON has to come first. It also raises the sorcery card
        // A from 3 to 4.
        var deal = Deals.Read("E:Enchanted:3 A:Sorcery:3 G:Golden B:Silver T ?:Mirror / O N");
        deal.wordExtraDatas = ["L", "Ñ"];
        var services = Deals.Services() with { RefundWild = () => refunds++ };
        var player = new Player(deal, services, new ExtraTerms(Count: 3, Level: 20, CurrentLevel: 20));

        player.Submit("ON");
        player.Spell("EAGBL");
        player.Do(level => Assert.True(level.Grid.AddWildCard()));
        player.Spell("EAGBL$@");
        // The mirror, spelled "@", repeats the wild card before it and so shows as a second "$".
        Assert.Equal("EAGBL$$", player.Tray);

        // Tapping G in the tray takes back everything after it too: the wild card is refunded once
        // and L returns to the pile.
        player.Do(level => level.Tap(level.Grid.selectCards[2]));
        Assert.Equal("EA", player.Tray);
        Assert.Equal(1, refunds);
        Assert.Equal("L", player.Level.Extra.rightCardStack[^1].data.word);

        player.Do(level => level.Tap(level.Grid.selectCards[0]));
        // Taking cards back costs no copies: E still has 3 and A has 4.
        Assert.Equal([3, 4], player.Level.Grid.GetAllItems()[..2].Select(card => card.remain));

        player.Submit("BELT");
        player.Submit("EE");
        Assert.Equal("N", player.Level.Extra.rightCardStack[^1].data.word);
        // A spends three of its four copies here and the last in AG, just as BELT and EE used up
        // the three of E.
        player.Submit("GAAAN@");
        player.Submit("AG");
        Assert.True(player.Level.IsWon);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_pile_without_an_open_card_turns_one_unless_that_lies_in_the_tray(bool isInTray, int open)
    {
        var (deal, terms) = (Deals.Read("A B"), new ExtraTerms(Count: 3, Level: 20, CurrentLevel: 20));
        deal.wordExtraDatas = ["L", "M", "N"];
        var level = new LevelBoard(deal, Deals.Services(), terms);
        // Either way no card is open when the game is saved. With L in the tray that is right and
        // two stay in the stock; with L gone, loading turns M and leaves one.
        if (isInTray) level.Tap(level.Extra.rightCardStack[0]);
        else level.Extra.rightCardStack.Clear();
        var pile = new LevelBoard(deal, Deals.Services(), terms, level.Save()).Extra;
        Assert.Equal((open, 2 - open), (pile.rightCardStack.Count, pile.GetExtraSaveData().leftFixedCount));
    }

    /// <summary>The letters of a slot, of shuffled cards and of hidden ones are made up once, not at every return.</summary>
    [Fact]
    public void Made_up_letters_stand()
    {
        // The seal needs a word of two and the lock needs its key, so the loop below has to play
        // through several words.
        var deal = Deals.Read("? T:Slot N:Seal:2 S:Lock:1 K:Key:1 / O M A T S A:Magnet:1 E:Magnet:1");
        var player = new Player(deal, Deals.Services());
        player.Do(level => level.Grid.Shuffle());
        player.Do(level => level.Grid.Hammer(level.GetPlayable()[0]));
        while (!player.Level.IsWon)
        {
            // A card that is taken can uncover others, so the next one is looked up after each
            // tap.
            for (var card = Next(); card != null; card = Next()) player.Do(level => level.Tap(card));
            player.Do(level => Assert.True(level.Submit(_ => true)));
        }

        BaseCard? Next() => player.Level.GetPlayable().FirstOrDefault();
    }
}
