/*
 * Disturbs lessons of the home screen and checks that they give way without being lost. A lesson
 * may meet a level, a step already done, or a missing subject. Whether it counts as finished shows
 * in whether it comes again later.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Lessons of the home screen, and players who are quicker than they are.</summary>
public sealed class HomeLessonTests : PlayedTest
{
    private const string ShelfLesson = "guide_bookShelf";

    private HomeWithSwitchPanel Tabs => Game.Find<HomeWithSwitchPanel>()!;

    [Fact]
    public void A_lesson_that_opens_over_a_level_gives_way_and_comes_at_the_next_arrival()
    {
        Begin(new(Level: 4));
        Game.Robot.GoToLevel();
        Items.AddItem(ItemId.Star, 9, 1);
        // Opened by hand over the level, the lesson must close by itself within the half second
        // that follows.
        UIMgr.S.OpenTopPanel<GuideStarBoxPanel>();
        Game.Run(0.5f);
        Assert.False(Game.IsOpen<GuideStarBoxPanel>());

        Game.Robot.WinLevel();
        // Having given way does not count as seen, so the lesson returns after the win.
        Game.Robot.GoOnUntil<GuideStarBoxPanel>();
        Game.Tap<GuideStarBoxPanel>("GotBtn");
        Game.WaitFor<RewardPanel>();
    }

    [Fact]
    public void A_step_that_is_done_already_is_passed()
    {
        Begin(new(Level: 20));
        Game.Robot.GoHome();
        UIMgr.S.OpenTopPanel<GuideBookShelfPanel>();
        // The player opens the shelf and a book before the lesson asks for it. Its button must
        // then still lead on to the level choice.
        Tabs.SetSwitch(HomeTab.Bookshelf);
        Game.Tap(Game.WaitFor<BookShelfPanel>().FindBook(1)!.Node);
        Game.Tap<GuideBookShelfPanel>("TryBtn");
        Game.WaitFor<SelectLevelPanel>();
    }

    [Theory]
    [InlineData("the tab is gone")]
    [InlineData("a popup slips under the dim")]
    [InlineData("the shelf does not come")]
    [InlineData("the shelf closes")]
    public void A_lesson_that_has_lost_its_subject_closes_and_comes_again(string mishap)
    {
        Begin(new(Level: 20) { UnseenLessons = [ShelfLesson] });
        Game.Robot.GoOnUntil<GuideBookShelfPanel>();
        Game.Run(0.5f);
        var tab = Tabs.GetSwitch(HomeTab.Bookshelf).Node;
        if (mishap == "the tab is gone") tab.Active = false;
        else if (mishap == "a popup slips under the dim") UIMgr.S.OpenPanel<SettingPanel>();
        else
        {
            // Both remaining mishaps go to the shelf and straight back. Only the pause tells them
            // apart: with it the shelf has time to open, without it the shelf never gets that far.
            Game.Tap(tab);
            if (mishap == "the shelf closes") Game.Run(1);
            Game.Find<HomePanel>()!.SwitchToMain();
        }

        Game.WaitUntilClosed<GuideBookShelfPanel>(atMost: 7);
        // The restart reads the saved records, so the lesson comes again only if it was not saved
        // as complete.
        Game.Restart();
        Game.Robot.GoOnUntil<GuideBookShelfPanel>();
    }
}
