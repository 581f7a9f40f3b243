/*
 * Plays level 1000 in Spanish and Portuguese and follows the uid of its deal, which changes with
 * each win: no suffix, then _1, then _2. Played reads the deal on the table and LookAt the one
 * saved after the level's popup has opened; the tests expect the right one after restarts, kills,
 * retries and replays. The last two tests look at what surrounds the end: lands and books beyond
 * it, and the star box once all stars are won.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Spanish and Portuguese end with level 1000, which then comes again for ever.</summary>
public sealed class LastLevelTests : PlayedTest
{
    private const int Last = 1000;
    private const int LastBook = 48;

    private static string Played => UIMgr.S.FindPanel<GamePanel>()!.Run.gridData.uid!;

    [Theory]
    [InlineData(AllLanguage.Spanish, "Level_79_A_ES1000")]
    [InlineData(AllLanguage.Portuguese, "Level_79_A_PT1000")]
    public void Each_win_brings_another_deal_and_nothing_else_does(AllLanguage language, string first)
    {
        Begin(new(Last) { Language = language });
        foreach (var deal in new[] { first, $"{first}_1", $"{first}_2" })
        {
            Game.Robot.GoHome();
            Assert.Equal(deal, LookAt(Last));
            // A look at another level in between must not cost level 1000 its deal.
            LookAt(12);
            Game.Robot.GoToLevel();
            Assert.Equal(deal, Played);
            Assert.True(Game.Robot.TryPlayWord());
            new GameRestart(RestartTerms.ForCoins).Send();
            // A restart for coins keeps the deal. The count is 1 in each round, so it starts from
            // zero again with the next deal.
            Assert.Equal((deal, 1), (Played, Data<LevelsData>().GetLevelData(Last).remakeTimes));
            Game.Run(1);
            Game.KillAndStart();
            Game.Robot.GoToLevel();
            Assert.Equal(deal, Played);
            Game.Robot.PlayLevel();
        }
    }

    /// <summary>The result that the retry is to better is a win already.</summary>
    [Fact]
    public void Each_game_has_a_gift_and_a_free_retry_with_its_deal()
    {
        Begin(new(Last) { Language = AllLanguage.Spanish, Prepare = () => SaveDataMgr.S.GetGameData().SetFullStarLevels(2) });
        foreach (var deal in new[] { "Level_79_A_ES1000", "Level_79_A_ES1000_1" })
        {
            Game.Robot.GoToLevel();
            var run = UIMgr.S.FindPanel<GamePanel>()!.Run;
            // The streak set in Prepare has to bring a gift in the second round as well as in the
            // first.
            Assert.NotEqual(0, run.Progress.joinScoutGiftGrade);
            // Pushes the points far down, so the level ends badly enough for a free retry to be
            // offered.
            run.Board.AddPoints(-5 * run.scoreSum);
            Game.Robot.PlayLevel();
            Game.Tap<FreeRetryPanel>("TryBtn");
            // The retry is a new run in a panel of the same type, so it is told apart by
            // reference, and TakesTaps says when it can be played.
            Game.WaitUntil("the retry", () => UIMgr.S.FindPanel<GamePanel>()!.Run is var retry && retry != run && retry.TakesTaps);
            Assert.Equal(deal, Played);
            Game.KillAndStart();
            Game.Robot.GoToLevel();
            Assert.Equal(deal, Played);
            Game.Robot.PlayLevel();
            Game.Robot.GoHome();
        }
    }

    [Fact]
    public void The_replay_of_a_won_game_has_its_deal_and_nothing_is_at_stake()
    {
        Begin(new(Last) { Language = AllLanguage.Spanish, Prepare = () => PlayerArchitecture.S.GetSystem<IslandRushSystem>().StartParticipation() });
        Game.Robot.GoToLevel();
        var (run, deal) = (UIMgr.S.FindPanel<GamePanel>()!.Run, Played);
        Game.Robot.PlayLevel();
        var again = Game.WaitFor<SettlePanel>().Node.FindBelow("ReplayBtn")!;
        // The button becomes active later than the panel opens, so the robot goes on until then.
        Game.Robot.GoOnUntil("the whole result", () => again.ActiveInHierarchy);
        Game.Tap(again);
        Game.WaitUntil("the replay", () => UIMgr.S.FindPanel<GamePanel>()?.Run is { } replay && replay != run && replay.TakesTaps);
        Assert.Equal(deal, Played);
        var player = SaveDataMgr.S.GetGameData();
        // The streak is set during the replay and must still be 2 after the restart, which keeps
        // the deal too.
        player.SetFullStarLevels(2);
        new GameRestart(RestartTerms.ForCoins).Send();
        Assert.Equal((deal, 2), (Played, player.fullStarLevels));
        Assert.Equal((true, false), (run.joinIslandRush, UIMgr.S.FindPanel<GamePanel>()!.Run.joinIslandRush));
        Game.KillAndStart();
        Game.Robot.GoToLevel();
        // The first win has moved level 1000 on to _1, and the replay that was broken off must not
        // bring the old deal back.
        Assert.Equal($"{deal}_1", Played);
    }

    [Fact]
    public void What_lies_beyond_it_is_promised_to_nobody_and_says_so()
    {
        Begin(new(Last - 1) { Language = AllLanguage.Spanish });
        Assert.False(Game.Sees<HomePanel>("NextLand"));
        Assert.DoesNotContain(SpecialNotifications.NewLand, SpecialNotifications.GetCandidates());

        var told = new List<string>();
        // Registered before the land and the book are chosen, which together may give just one
        // notice.
        EnumEventSystem.S.Register<DialogTxt>(notice => told.Add(notice.Text));
        Game.Find<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Landscapes);
        Game.Tap(Game.WaitFor<LandPanel>().Node.AllBelow<MyText>().First(text => text.Value == "1001-1100").Node);
        Game.Find<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Bookshelf);
        var shelf = Game.WaitFor<BookShelfPanel>();
        new BookItemClick(LastBook).Send();
        Game.Run(0.1f);
        Assert.Equal([I18NMgr.GetCurStr(LanguageDefine.Beyond_Last_Level, Last)], told);
        Assert.False(Game.IsOpen<LandInfoPanel>());
        Assert.Equal(("2/2", LastBook), (Game.Read<BookShelfPanel>("PageTxt"), shelf.Node.AllBelow<BookItem>().Max(book => book.BookId)));
    }

    [Fact]
    public void Its_stars_are_shown_and_the_star_box_knows_when_they_were_the_last_of_all()
    {
        Begin(new(Last) { Language = AllLanguage.Spanish, Prepare = WinAllButOneStar });
        Assert.Equal(LanguageDefine.Home_Starbox_Des, AskStarBox());
        Data<LevelsData>().SetData(Last, star: 3, bonus: true, win: true, costExtraNum: 0);
        Assert.Equal(LanguageDefine.Home_Starbox_NoStars, AskStarBox());

        LandInfoPanel.Open(PlayerArchitecture.S.GetModel<LandModel>().GetLandId(Last));
        var level = Game.WaitFor<LandInfoPanel>().Node.AllBelow<LandInfoItem>().Single(item => item.Node.AllBelow<MyText>().Any(text => text.Value == $"{Last}"));
        // Each child of the row has a part On; the active ones are the stars won.
        Assert.Equal(3, level.Node.GetBelow<StarRow>()!.Node.Children.Count(star => star.Find("On")!.Active));
    }

    private static void WinAllButOneStar()
    {
        var levels = Data<LevelsData>();
        foreach (var language in WordLanguage.All.Reverse())
        {
            // The level data answers for the language set here, so it is set before GetMaxLevel
            // and SetData are called. After the loop, Spanish level 1000 goes back to 2 stars,
            // which leaves one star to win.
            levels.configLanguage = language.Id;
            for (var level = 1; level <= levels.GetMaxLevel(); level++) levels.SetData(level, star: 3, bonus: true, win: true, costExtraNum: 0, test: true);
        }
        levels.configLanguage = AllLanguage.Spanish;
        levels.GetLevelData(Last).Star = 2;
    }

    private LanguageDefine AskStarBox()
    {
        BoxInfoPanel.Open(PlayerArchitecture.S.GetSystem<StarBoxSystem>().CanReward().Tier);
        var words = Game.Read<BoxInfoPanel>("Des");
        Game.Find<BoxInfoPanel>()!.CloseSelfPanel();
        // Single throws if the popup shows neither of the two texts, so an unexpected one fails
        // the test. The popup is closed by then, as the test asks twice.
        return new[] { LanguageDefine.Home_Starbox_Des, LanguageDefine.Home_Starbox_NoStars }.Single(key => I18NMgr.GetCurStr(key) == words);
    }

    /// <summary>Opens the level's popup and closes it again.</summary>
    /// <returns>The deal that is kept for the road.</returns>
    private string? LookAt(int level)
    {
        // For the last level, opening the popup is enough to save a deal, before anything is
        // played.
        SelectLevelPanel.Open(level);
        Game.WaitFor<SelectLevelPanel>().CloseSelfPanel();
        return Data<LevelsData>().GetSaveData()?.gridData?.uid;
    }
}
