/*
 * Plays a whole level for each kind of card and checks the win and the total score.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>One scripted level for every kind of card, from the deal to the win.</summary>
public class WinTests
{
    /// <summary>
    /// The words use the special cards up exactly. The sorcery card A grows to 2 when NO uncovers
    /// it and so serves both AT and AM; the silver A also serves twice; the T and O left after GO
    /// must spell AN, so the gloves give them new letters.
    /// </summary>
    [Theory]
    [InlineData("C A T", "CAT", 12)]
    [InlineData("T O:Lock:2 / O N:Key:2", "ON TO", 6)]
    [InlineData("T O E:Enchanted:3", "TEE OE", 10)]
    [InlineData("C T I:Slot:I_O / N O", "NO COT", 15)]
    [InlineData("T O:Multiplier:3 S", "TOS", 30)]
    [InlineData("T O:Shutter / N O", "NO TO", 6)]
    [InlineData("T O:Seal:3 / C A T", "CAT TO", 15)]
    [InlineData("T:Magnet:1 O:Magnet:1 E", "TOE", 8)]
    [InlineData("C T A:Golden", "CAT", 12)]
    [InlineData("T O ?:Mirror", "TO@", 8)]
    [InlineData("T:Head O", "TO", 3)]
    [InlineData("T O ?:ShutterMirror / N O", "NO TO@", 11)]
    [InlineData("A:Sorcery:1 T M / N O", "NO AT AM", 10)]
    [InlineData("T:Heart O:Heart A:Heart N", "TO AN", 6)]
    [InlineData("G:Gloves O T O", "GO AN", 7)]
    [InlineData("A:Silver T N", "AT AN", 6)]
    public void Is_won_by_its_words(string deal, string words, int score)
    {
        var player = new Player(Deals.Read(deal), Deals.Services());
        foreach (var word in words.Split(' '))
        {
            // The level must still be open before each word, which shows that none of them is
            // superfluous.
            Assert.False(player.Level.IsWon);
            player.Submit(word);
        }
        Assert.True(player.Level.IsWon);
        Assert.Equal(score, player.Level.Score);
    }
}
