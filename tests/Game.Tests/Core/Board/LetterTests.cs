/*
 * Checks the letters that the board makes up for "?" cards and for shuffled ones. A "?" gets its
 * letter when it turns face up, by what the other cards lack, and then keeps it. Grid.Shuffle
 * replaces letters across the board, with special care for magnets, slots, seals, golden and
 * silver cards and the tray. Where chance plays a part, the tests check sets and counts instead of
 * one letter.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>The letters that the rules make up.</summary>
public class LetterTests
{
    /// <summary>Plays the first card seen with a letter of the board's choice, many times over.</summary>
    [Theory]
    [InlineData("B C D ?", "E")]
    [InlineData("E B C D ?", "AIO")]
    [InlineData("E A I O B C D F G H J K L M ?", "O")]
    [InlineData("A E I O B B ?", "SCLDVMN")]
    [InlineData("E:Golden B C D F G ?", "AIO")]
    [InlineData("B:Golden C D ?", "E")]
    [InlineData("A B X:Mirror X:Mirror X:Mirror ?", "E")]
    [InlineData("?:Slot:A_B_C", "A")]
    [InlineData("?:Slot:Q", "Q")]
    public void A_revealed_card_gets_what_the_others_lack(string deal, string letters)
    {
        // A new board for each of 300 seeds makes it very unlikely that a possible letter is
        // missed. Comparing the distinct letters also fails when one turns up that is not in the
        // list.
        var drawn = Enumerable.Range(0, 300).Select(seed =>
            new LevelBoard(Deals.Read(deal), Deals.Services(seed: seed)).Grid.GetAllItems()[^1].data.word);
        Assert.Equal(letters.Order(), string.Concat(drawn.Distinct()).Order());
    }

    [Fact]
    public void A_hidden_card_gets_its_letter_when_it_is_uncovered()
    {
        // The first card lies under A, so it stays without a letter until A goes into the tray.
        var level = Deals.Play("? L:Lock:1 / A K:Key:1");
        var hidden = level.Grid.GetItemByUID(1)!;
        Assert.Equal("", hidden.data.word);
        level.Tap(level.Grid.GetItemByUID(3)!);
        Assert.Equal("E", hidden.data.word);
        // A second tap sends A back from the tray to cover the card again, which must not cost it
        // the letter.
        level.Tap(level.Grid.GetItemByUID(3)!);
        Assert.Equal((false, "E"), (hidden.FaceUp, hidden.data.word));
    }

    /// <summary>
    /// Two thirds of the letters are drawn, the others balance them. One of five plain cards becomes wild. Golden and silver
    /// cards and those in the tray keep their letters.
    /// </summary>
    [Theory]
    [InlineData("A B C D", 2, 0)]
    [InlineData("A B C D E F G", 4, 1)]
    [InlineData("A B:Golden C:Silver $ D", 1, 1)]
    public void A_shuffle_gives_new_letters(string deal, int drawn, int wilds)
    {
        // The dots keep places empty, so T lies apart on the upper layer and covers nothing. It
        // goes into the tray before the shuffle to show that it is spared.
        var level = Deals.Play($"{deal} / . . . . . . . . T");
        level.Tap(level.GetPlayable()[^1]);
        level.Grid.Shuffle();

        var cards = level.Grid.GetAllItems();
        // Two thirds are rounded down: 4 cards give 2 and 7 give 4. In the last row only A and D
        // take part, which gives 1, and the wild card counted there is the "$" of the deal.
        Assert.Equal(drawn, cards.Count(card => card.data.rule == LetterRule.Difficulty));
        Assert.Equal(wilds, cards.Count(card => card.data.IsWild));
        var kept = cards.FindAll(card => card is GoldenCard or SilverCard || card.selected);
        Assert.All(kept, card => Assert.Contains(card.data.word, "BCT"));
    }

    [Fact]
    public void A_shuffle_pairs_magnets_and_empties_reels()
    {
        var level = Deals.Play("X:Magnet:1 X:Magnet:1 X:Slot:X_Z");
        level.Grid.Shuffle();
        var letters = level.Grid.GetAllItems().ConvertAll(card => card.data.word);
        // One magnet of the pair gets a vowel and the other a consonant, so that the two can stand
        // in one word.
        Assert.Contains(letters[0], "AEIO");
        Assert.DoesNotContain(letters[1], "AEIOUX");
        // The old letters of the reel no longer fit the new one, so they are emptied.
        Assert.Equal("", level.Grid.GetAllItems()[2].data.typeExtra);
    }

    [Theory]
    [InlineData("X:Seal:1 B C D")]
    [InlineData("X:Seal:1 B C / D")]
    public void A_seal_opens_with_the_letter_that_it_has_shown_since_a_shuffle(string deal)
    {
        var level = Deals.Play(deal);
        var seal = level.Grid.GetItemByUID(1)!;
        level.Grid.Shuffle();
        // D is the fourth card in both deals. In the second it covers the seal, whose new letter
        // shows only after this tap.
        level.Tap(level.Grid.GetItemByUID(4)!);
        var shown = seal.data.word;
        Assert.NotEqual("X", shown);
        Assert.True(level.Submit(_ => true));
        // Opening must not draw again: the letter seen before the word is the one that stays.
        Assert.Equal((true, shown), (seal.unlock, seal.data.word));
    }

    [Fact]
    public void The_lesson_of_the_shuffle_gives_the_designed_letters()
    {
        var level = Deals.Play("Z X ?");
        // Letters of the given deal are taken as they are, while its "?" is left to the rules,
        // which choose E.
        level.Grid.Shuffle(Deals.Read("C A ?"));
        Assert.Equal("CAE", string.Concat(level.Grid.GetAllItems().Select(card => card.data.word)));
    }
}
