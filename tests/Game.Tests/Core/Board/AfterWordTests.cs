/*
 * Plays short scripted deals and checks how the cards left behind change after a word or a hammer
 * stroke. Deals.Play turns the text into a board, where "/" starts the next layer up. The first
 * test follows the card with UID 1, the first in the text, and has Describe put its state into
 * words after each submission. The second asks which cards are playable once one has been struck.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>How the cards left on the board answer words and the hammer.</summary>
public class AfterWordTests
{
    /// <summary>The card Z stands after each word; "-" when it is gone.</summary>
    [Theory]
    [InlineData("Z:Silver A B C D E F", "A B C D E F", "4 3 2 1 - -")]
    [InlineData("Z:Silver B C / A", "B A C", "5 4 3")]
    [InlineData("Z:Sorcery:1 A B C D E", "A B C D E", "2 3 4 4 4")]
    [InlineData("Z:Sorcery:2 A B C", "A ZB C", "3 2 3")]
    [InlineData("Z:Sorcery:1 B / A", "B A", "1 2")]
    [InlineData("Z:Seal:3 A QU I T", "A QUIT", "sealed 1")]
    [InlineData("Z:Seal:2 B C / A", "BC A", "sealed sealed")]
    [InlineData("Z:Shutter:1 B C / A", "B A C", "1 shut 1")]
    public void Cards_answer_words_when_nothing_covers_them(string deal, string words, string states)
    {
        // In "Z:Shutter:1 B C / A" the word B changes nothing, because A still lies on Z; the word
        // A uncovers Z and shuts it at once, and C opens it again.
        var level = Deals.Play(deal);
        var card = level.Grid.GetItemByUID(1)!;
        var seen = new List<string>();
        foreach (var word in words.Split(' '))
        {
            // QU is a single card found by its first letter, so the U must go or it would ask for
            // a card of its own.
            foreach (var letter in word.Replace("QU", "Q"))
                level.Tap(level.GetPlayable().Find(other => other.data.word[0] == letter)!);
            Assert.True(level.Submit(_ => true));
            seen.Add(Describe(card));
        }
        Assert.Equal(states, string.Join(' ', seen));
    }

    /// <summary>
    /// Striking key 1 frees the lock "1" but not the lock "01", so the two are matched as text and
    /// not as numbers.
    /// </summary>
    [Theory]
    [InlineData("L:Lock:1 K:Key:1 N:Lock:01", "K", "L")]
    [InlineData("A:Magnet:1 B:Magnet:1 C", "B", "AC")]
    [InlineData("A:Heart B:Heart C", "B", "AC")]
    public void What_the_hammer_takes_frees_those_that_need_it(string deal, string struck, string left)
    {
        var level = Deals.Play(deal);
        Assert.True(level.Grid.Hammer(level.Grid.GetAllItems().Find(card => card.data.word == struck)!));
        Assert.Equal(left, string.Concat(level.GetPlayable().Select(card => card.data.word)));
        // A magnet or heart that lost its partner turns into another kind of card, so neither
        // class may remain.
        Assert.DoesNotContain(level.Grid.GetCurUnClearedCard(), card => card is HeartCard or MagnetCard);
    }

    /// <summary>
    /// The cleared case comes first, because a silver card that is gone would otherwise still
    /// report its state.
    /// </summary>
    private static string Describe(BaseCard card) => card switch
    {
        { cleared: true } => "-",
        SilverCard silver => $"{silver.state}",
        SealCard { unlock: false } => "sealed",
        ShutterCard { unlock: false } => "shut",
        _ => $"{card.remain}",
    };
}
