/*
 * Deals small boards from a text and plays the given words card by card, checking before each word
 * that the level is not won yet, so that the win has to come with the last one.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>One scripted level for every kind of card, from the deal to the win.</summary>
public class WinTests
{
    [Theory]
    [InlineData("C A T", "CAT")]
    [InlineData("T O / G O", "GO TO")]
    [InlineData("T O:Lock:2 / O N:Key:2", "ON TO")]
    [InlineData("T O E:Enchanted:3", "TEE OE")]
    public void Is_won_by_its_words(string deal, string words)
    {
        var level = Deals.Play(deal);
        foreach (var word in words.Split(' '))
        {
            Assert.False(level.IsWon);
            Spell(level, word);
            Assert.True(level.Submit(said => said == word), $"{word} is refused; in the tray: {level.Grid.GetSelectWord().word}");
        }
        Assert.True(level.IsWon);
    }

    private static void Spell(LevelBoard level, string word)
    {
        // Playable cards are looked up anew for each letter, since a tap changes them. In the last
        // deal the single E serves three times, twice in TEE and once in OE.
        foreach (var letter in word)
        {
            var card = level.GetPlayable().Find(card => card.data.word == letter.ToString());
            Assert.True(card != null, $"no {letter} for {word}");
            level.Grid.OnCardClick(card);
        }
    }
}
