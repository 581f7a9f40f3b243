using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class EarlyRescueTests : PlayerTest
{
    /// <summary>Nothing else helps a new player whose last letters spell nothing.</summary>
    [Theory]
    [InlineData("X Q", 1)]
    [InlineData("X Q T", 1, "A")]
    [InlineData("A E E N S T", 0)]
    public void A_first_level_without_words_begins_anew(string letters, int restarts, string? inHiddenPile = null)
    {
        var heard = Listen(EventID.GameRestart);
        var cards = letters.Split(' ').Select((letter, i) => new CardData(1, 130 * i, 0, letter, CardType.Normal, "", i, LetterRule.Fixed) { UID = i + 1 });
        var deal = new GridData { data = [.. cards] };
        if (inHiddenPile != null) deal.wordExtraDatas.Add(inHiddenPile);
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(4), deal);
        Host.Run(5);
        Assert.Equal(restarts, heard.Count);
    }
}
