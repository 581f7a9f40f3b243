/*
 * Has a ScreenPlayer win the first eleven levels in each language and checks the saved level, word
 * language and lessons. A second test closes a level in the middle of its lesson and expects the
 * lesson's panel to go too.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The game as a new player meets it, played with taps from the empty data folder on.</summary>
public sealed class RoadTests : PlayerTest
{
    [Theory]
    [ClassData(typeof(WordLanguages))]
    public void A_new_player_is_led_through_the_first_levels(AllLanguage language)
    {
        I18NMgr.S.Init();
        // The language is set before the start so that the game begins with its words.
        I18NMgr.S.ChangeLanguage(language);
        var player = new ScreenPlayer(Host);
        StartGame();
        for (var level = 1; level <= 11; level++) player.Win(level);
        player.GoHome();
        Assert.Equal((12, language), (Data<LevelsData>().GetCurLevel(), Data<LevelsData>().configLanguage));
        string[] lessons = ["Bguide_start1", "Bguide_start3", "Bguide_start5", "guide_starBox", "guide_propWild"];
        // Keeps those of the listed lessons that are complete, so a failure names the missing one
        // and further lessons do no harm.
        Assert.Equal(lessons, lessons.Where(Data<GuideData>().IsComplete));
    }

    [Fact]
    public void A_lesson_goes_with_its_level()
    {
        var player = new ScreenPlayer(Host);
        AppLoader.Begin();
        player.Begin(1);
        player.TakeFirstCard();
        UIMgr.S.ClosePanel<GamePanel>();
        Host.Run(1);
        Assert.Null(UIMgr.S.FindPanel<Guide1_BPanel>());
        Assert.True(UIMgr.S.IsBackHomePanel());
    }
}
