/*
 * Follows the lesson about the shop and those about the winning streak, from their first showing
 * to the screen they lead to. The tests check when a lesson appears, which taps end it, and
 * whether it returns after a restart. A lesson that ran its course stays away, while one that lost
 * its popup comes again.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class StreakAndShopLessonTests : PlayedTest
{
    [Fact]
    public void The_shop_is_pointed_out_once_when_level_22_is_reached()
    {
        Begin(new(Level: 21));
        Game.Robot.GoHome();
        Assert.False(Data<GuideData>().IsComplete("guide_Shop"));
        // Winning level 21 brings the player to 22, where the lesson is due.
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<GuideShopPanel>();
        // Nobody taps here: the lesson has to close by itself in this time.
        Game.WaitUntilClosed<GuideShopPanel>(atMost: 2.6f);
        Game.Restart();
        Game.Run(1);
        Assert.False(Game.IsOpen<GuideShopPanel>());
    }

    /// <summary>
    /// A tap on the mask at 0.2 is ignored, while at 1.1 it closes the lesson without opening the
    /// shop. The shop button works at both times.
    /// </summary>
    [Theory]
    [InlineData(0.2f, "Mask", true, false)]
    [InlineData(0.2f, "ShopBtn", false, true)]
    [InlineData(1.1f, "ShopBtn", false, true)]
    [InlineData(1.1f, "Mask", false, false)]
    public void The_coins_of_the_shop_lesson_lead_to_the_shop_and_a_later_click_elsewhere_ends_it(float after, string part, bool stays, bool opensShop)
    {
        Begin(new(Level: 22));
        Game.Robot.GoOnUntil<GuideShopPanel>();
        Game.Run(after);
        Game.Tap<GuideShopPanel>(part);
        Game.Run(0.3f);
        Assert.Equal((stays, opensShop), (Game.IsOpen<GuideShopPanel>(), Game.IsOpen<ShopPanel>()));
    }

    /// <summary>The magnet's lesson, and the wand's, after which the wand is still at work.</summary>
    [Theory]
    [InlineData(91)]
    [InlineData(42)]
    public void The_gift_of_the_streak_comes_after_the_lesson_of_its_level(int level)
    {
        Begin(new(level)
        {
            Prepare = () =>
            {
                // The gift needs its feature unlocked and a streak. Marking the streak's own
                // lesson as shown keeps it from standing in the way.
                PlayerArchitecture.S.GetSystem<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
                Data<GameData>().SetFullStarLevels(2);
                Data<GuideData>().SetIsShowScoutGiftGuide(true);
            },
        });
        Game.Robot.GoToLevel();
        // The grade of the gift follows the two full-star levels set above.
        Game.Robot.GoOnUntil("the gift", () => Game.Find<GamePanel>()!.Run.Progress.joinScoutGiftGrade == 2);
        Assert.Contains(ItemId.DoubleScore, Game.Find<GamePanel>()!.Run.Progress.activeProps);
    }

    [Fact]
    public void The_streak_lesson_leads_into_a_level()
    {
        // Filled by BeforeStart while Begin runs, so it may be read only after Begin has returned.
        ScriptedAnalytics reports = null!;
        Begin(new(Level: 56) { BeforeStart = () => reports = ScriptedAnalytics.Install() });
        GoToStreakRow();
        Game.Tap<SelectLevelPanel>("ScoutGIftBtn");
        Game.Tap<GuideUnlockScoutGiftPanel>("GuideBtn");
        Assert.False(Game.IsOpen<GuideScoutGiftPanel>());
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitFor<GamePanel>();
        Assert.False(Game.IsOpen<GuideUnlockScoutGiftPanel>());
        Assert.True(Data<GuideData>().isShowScoutGiftGuide);
        // Takes the last character of each report of this lesson. The result 12345 means that the
        // five steps were reported once each and in order.
        Assert.Equal("12345", string.Concat(reports.Heard.Where(line => line.StartsWith("win_streak_guide")).Select(line => line[^1])));
    }

    [Fact]
    public void The_streak_lesson_gives_up_without_its_popup_and_comes_again()
    {
        Begin(new(Level: 56));
        GoToStreakRow();
        // The lesson points into this popup, so it must notice the loss and close.
        UIMgr.S.ClosePanel<SelectLevelPanel>();
        Game.WaitUntilClosed<GuideUnlockScoutGiftPanel>(atMost: 2);
        Game.Restart();
        Game.Robot.GoOnUntil<GuideUnlockScoutGiftPanel>();
    }

    [Fact]
    public void The_page_about_the_streak_starts_the_level()
    {
        Begin(new(Level: 60));
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.Run(2);
        Game.Tap<SelectLevelPanel>("ScoutGIftBtn");
        // At this level the streak button opens the page about the streak, not the lesson used in
        // the tests above.
        Game.Tap<GuideScoutGiftPanel>("PlayBtn");
        Game.WaitFor<GamePanel>();
    }

    /// <summary>
    /// Leaves the player at the level choice with the lesson open over it, which both callers rely
    /// on.
    /// </summary>
    private void GoToStreakRow()
    {
        Game.Robot.GoOnUntil<GuideUnlockScoutGiftPanel>();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.Run(2);
    }
}
