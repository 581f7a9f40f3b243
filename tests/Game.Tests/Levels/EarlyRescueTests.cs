using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class EarlyRescueTests : PlayerTest
{
    /// <summary>Nothing else helps a new player whose last letters spell nothing.</summary>
    [Theory]
    [InlineData("X Q", 1)]
    [InlineData("A E E N S T", 0)]
    public void A_first_level_without_words_begins_anew(string letters, int restarts)
    {
        var heard = Listen(EventID.GameRestart);
        var cards = letters.Split(' ').Select((letter, i) => new CardData(1, 130 * i, 0, letter, CardType.Normal, "", i, LetterRule.Fixed) { UID = i + 1 });
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(4), new GridData { data = [.. cards] });
        Host.Run(5);
        Assert.Equal(restarts, heard.Count);
    }
}
