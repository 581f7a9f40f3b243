/*
 * Types a name with the keyboard alone, to see that Enter obeys the same limits as the button.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedNameTests : PlayedTest
{
    [Fact]
    public void Enter_confirms_a_name_of_thirteen_letters_at_most_but_not_an_empty_one()
    {
        Begin(new(Level: 15));
        UIMgr.S.OpenPanel<ProfileNamePanel>();
        Game.Run(1);
        // Nothing has been typed yet, so the panel must stay open for the letters that follow.
        Game.Host.PressKey(Key.Enter);
        foreach (var letter in "Maximiliane von Berg") Game.Host.Type(letter.ToString());
        Game.Host.PressKey(Key.Enter);
        Game.WaitUntilClosed<ProfileNamePanel>();
        Assert.Equal("Maximiliane v", SaveDataMgr.S.GetGameData().userName);
    }
}
