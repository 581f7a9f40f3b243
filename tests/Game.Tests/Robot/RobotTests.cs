/*
 * Checks the robot that plays the game for other tests: that it wins with and without known words,
 * finds its way home from many screens, and stops where it is told. Each test begins a game from a
 * chosen save and steers it through Game.Robot. The results are read from the game's own data and
 * panels and not from what the robot claims.
 */
using MainGame.Playing;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class RobotTests : PlayedTest
{
    /// <summary>
    /// The names come from the game's own guide table, so a lesson added there is tested without a
    /// change here.
    /// </summary>
    public static TheoryData<string> CardLessonNames => [.. new GuideConfig().GetSpecialGuideDic().Keys];

    [Theory]
    [MemberData(nameof(CardLessonNames))]
    public void Every_kind_of_card_is_played_with_the_known_words_and_without(string lesson)
    {
        var level = new GuideConfig().GetGuideLevel(lesson);
        var robot = Begin(new(level)).Robot;
        // Nothing may remain of the lesson's kinds once those on the board are taken away. Further
        // kinds on the board do no harm, but a missing one would make the test pointless.
        robot.Began += run => Assert.Empty(CardLessons.Get(lesson).Kinds.Except(run.gridData.data.Select(card => card.cardType)));
        robot.WinLevel(threeStars: true);
        Assert.Equal(3, Data<LevelsData>().GetLevelDataInfo(level)?.Star);

        Begin(new(level)).Robot.GoToLevel();
        // The empty solution leaves the robot to find words by itself. This game starts afresh at
        // the same level, so reaching level + 1 shows that it was won again.
        Game.Robot.PlayLevel(solution: []);
        Assert.Equal(level + 1, Data<LevelsData>().GetCurLevel());
    }

    [Theory]
    [InlineData("the shop")]
    [InlineData("a purchase")]
    [InlineData("the settings")]
    [InlineData("the end of the account")]
    [InlineData("the question for a name")]
    [InlineData("a level")]
    public void The_way_home_costs_and_buys_nothing(string from)
    {
        Begin(new(Level: 60)).Robot.GoHome();
        switch (from)
        {
            // The purchase starts in the shop too; its further steps follow after the switch.
            case "the shop" or "a purchase": Game.Tap(Game.Find<HomeWithSwitchPanel>()!.GetSwitch(HomeTab.Shop).Node); break;
            case "the settings": UIMgr.S.OpenPanel<SettingPanel>(); break;
            case "the end of the account": UIMgr.S.OpenPanel<DeleteAccountPanel>(); break;
            case "the question for a name": UIMgr.S.OpenPanel<ProfileNamePanel>(); break;
            default: Game.Robot.GoToLevel(); break;
        }
        if (from == "a purchase")
        {
            Game.Tap<ShopPanel>("BuyBtn");
            Game.WaitFor<FreeStorePanel>();
        }
        // The panels take time to open. Without this wait the robot might still be at home, and
        // the way back would prove nothing.
        Game.WaitUntil(from, () => !UIMgr.S.IsBackHomePanel());
        // Counted only now, so that the comparison covers the way home alone.
        var coins = Items.GetCoinNum();

        Game.Robot.GoHome();

        Assert.True(UIMgr.S.IsBackHomePanel());
        Assert.Equal((60, coins), (Data<LevelsData>().GetCurLevel(), Items.GetCoinNum()));
    }

    [Fact]
    public void A_daily_challenge_is_cleared_without_known_words()
    {
        Begin(new(Level: 91)).Robot.GoHome();
        var levels = PlayerArchitecture.S.GetSystem<LevelSystem>();
        var config = levels.GetLevelConfig(91);
        var deal = levels.GetCardData(config);
        deal.name = "20250806";
        GameUIHelper.OpenGamePanel(config, deal, playType: GamePlayType.DailyChallenage);

        // The run that is returned must be the challenge itself, since the robot could otherwise
        // have won an ordinary level.
        Assert.True(Game.Robot.PlayLevel() is { IsDailyChallenge: true, Board.IsWon: true });
    }

    [Fact]
    public void It_stops_at_the_panel_that_it_was_told_and_leaves_it_untouched()
    {
        Begin(new(Level: 17)).Robot.PlayUntil<GuideSpecialCardPanel>();

        // Three seconds in which a robot that went on tapping would close the panel.
        Game.Run(3);
        Assert.True(Game.IsOpen<GuideSpecialCardPanel>());
        // The save began at 17, so the robot won that level on its way and stopped in the next
        // one.
        Assert.Equal(18, Data<LevelsData>().GetCurLevel());
    }

    [Fact]
    public void A_tap_during_the_start_does_not_pass_through_the_logo()
    {
        Begin(SavedGame.None).Close();
        // The game is launched again by hand, so that the robot's first taps can fall into the
        // start.
        Game.Launch();

        Game.Robot.WinLevel();

        Assert.False(Game.IsOpen<LogoPanel>());
    }
}
