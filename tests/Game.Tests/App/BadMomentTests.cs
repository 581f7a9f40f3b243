/*
 * Puts the running game through awkward timings: a resize during a win, a panel closed too early,
 * a handler that throws, a damaged layout, a failure in the first frames. Each test calls Begin
 * first and then drives the game through Game and its Robot; those that need another start close
 * the game and launch it again. Some tests check state at the end, others only have to get through
 * their taps and waits. Errors that a test provokes are announced with AllowError before they
 * happen.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Things that happen at the worst moment, and must neither throw nor leave anybody waiting.</summary>
public sealed class BadMomentTests : PlayedTest
{
    [Fact]
    public void The_window_may_change_all_through_the_end_of_a_level()
    {
        Begin(new(Level: 9));
        Game.Robot.WinLevel();
        // Forty steps of 0.1 seconds make four seconds, and each has a new width, from 1080 to
        // 1119, so layout changes fall into all that happens after the win.
        for (var i = 0; i < 40; i++)
        {
            Game.Host.Engine.Resize(new(1080 + i, 1920));
            Game.Run(0.1f);
        }
    }

    [Fact]
    public void The_coins_for_a_goal_do_not_depend_on_who_hears_of_the_win()
    {
        const int levelWithPoints = 61;
        const string fault = "A fault that the test has made.";
        // Registered before the start, the throwing handler stands ahead of those that the start
        // registers, and handlers are called in the order of registration. A reward that hung on a
        // later handler would be lost.
        Begin(new(levelWithPoints)
        {
            BeforeStart = () => EnumEventSystem.S.Register(EventID.LevelPass, (_, _) => throw new InvalidOperationException(fault)),
        });
        Game.AllowError(fault);
        Game.Robot.GoToLevel();
        Game.Find<GamePanel>()!.Run.Board.AddPoints(1000);
        Game.Robot.PlayLevel();
        Game.WaitFor<SettlePanel>();
        Assert.True(Data<LevelsData>().GetHasReceive(levelWithPoints));
    }

    [Fact]
    public void The_shop_may_change_while_its_entries_come_in()
    {
        Begin(new(Level: 30));
        UIMgr.S.OpenPanel<ShopPanel>();
        Game.WaitFor<ShopPanel>();
        Game.Run(0.2f);
        // The refresh is sent 0.2 seconds after the panel is there, while entries are still being
        // added. The two seconds after it let the rest come in, so that a fault in the interrupted
        // work can show.
        EnumEventSystem.S.Send(EventID.RefreshShopItems);
        Game.Run(2);
    }

    [Fact]
    public void The_shop_of_a_level_has_a_way_back_though_its_tab_was_chosen()
    {
        Begin(new(Level: 30));
        Game.Robot.GoHome();
        Game.Tap<HomeWithSwitchPanel>("Shop");
        Game.WaitFor<ShopPanel>();
        // The shop was first reached by its tab on the home screen. Opening it again from a level
        // must give it a back button all the same, or the tap below finds nothing.
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(30));
        Game.Run(1);
        UIMgr.S.OpenPanel<ShopPanel>();
        Game.Tap<ShopPanel>("BackBtn");
        Game.WaitUntilClosed<ShopPanel>();
    }

    [Fact]
    public void The_home_screen_comes_back_when_a_popup_outlasts_the_level()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        Game.Run(4);
        // The dialog is opened before the level closes, so it is still up when the game panel
        // goes. Home has to be reachable once the dialog has been answered.
        GameUIHelper.ShowConfirm("", "");
        UIMgr.S.ClosePanel<GamePanel>();
        Game.Tap<PublicConfirmDialogPanel>("btnConfirm");
        Game.Robot.GoHome();
    }

    [Fact]
    public void A_lesson_on_a_word_begins_anew_when_the_tray_is_emptied_under_it()
    {
        Begin(new(Level: 3));
        var hand = Game.WaitFor<Guide3_BPanel>().Node.GetBelow<PointingHand>()!;
        Game.WaitUntil("the hand", () => hand.Target != null);
        var first = hand.Target!;
        Game.Tap(first);
        Game.WaitUntil("the second card", () => hand.Target != first);
        // Takes the selected card back without a tap, so the lesson gets no input that would tell
        // it to step back. The hand has to return to the first card within two seconds.
        Game.Find<GamePanel>()!.Run.Board.Grid.UnselectAll();
        Game.WaitUntil("the first card again", () => hand.Target == first, atMost: 2);
    }

    [Fact]
    public void Every_question_gets_an_answer()
    {
        Begin(new(Level: 9));
        var (first, second) = (GameUIHelper.ShowConfirm("first", ""), GameUIHelper.ShowConfirm("second", ""));
        Game.Tap<PublicConfirmDialogPanel>("btnConfirm");
        var unanswered = GameUIHelper.ShowConfirm("third", "");
        UIMgr.S.ClosePanel<PublicConfirmDialogPanel>();
        Game.Step(2);
        // Only one question is confirmed by the tap, so the other two must end as false instead of
        // staying open. An answer still pending becomes null here, which fails the comparison
        // without blocking on Result.
        Assert.Equal([true, false, false], new[] { first, second, unanswered }.Select(answer => answer.IsCompleted ? answer.Result : (bool?)null));
    }

    [Fact]
    public void A_star_box_of_boosters_waits_for_a_level_that_has_them()
    {
        Begin(new(Level: 15) { Prepare = FillBoxWithoutCoins });
        Game.Robot.GoOnUntil("the arrival", () => Game.Find<HomePanel>() is { noTouch: false });
        Game.Find<HomePanel>()!.HomeRefreshAnim();
        // At level 15 the full box must stay shut for three seconds after the refresh. The same
        // refresh at level 21 then has to open it, which shows that the level alone held it back.
        Assert.False(Game.Host.RunUntil(Game.IsOpen<BoxPanel>, 3));
        Data<LevelsData>().SetCurLevel(21, test: true);
        Game.Find<HomePanel>()!.HomeRefreshAnim();
        Game.Robot.GoOnUntil<BoxPanel>();

        static void FillBoxWithoutCoins()
        {
            var boxes = PlayerArchitecture.S.GetSystem<StarBoxSystem>();
            // Counts boxes as opened until the next one has no draw. The limit of 1000 keeps the
            // test from hanging if there is always another.
            for (var opened = 0; opened < 1000 && BoxSystem.HasDraw(boxes.CanReward().Tier.boxId); opened++) Data<StarBoxData>().AddBoxReviewCount(1);
            // Adds just the missing stars: with 30 of 100, it would add 70.
            var (have, need) = boxes.GetProgress();
            Items.AddItem(ItemId.Star, need - have, 1);
        }
    }

    [Theory]
    [InlineData(nameof(GamePanel), true)]
    [InlineData(nameof(HomePanel), false)]
    public void The_logo_goes_when_a_first_screen_does_not_come(string missing, bool hasHome)
    {
        Begin(new(Level: 2));
        Game.Close();
        Game.AllowError("The home screen does not open");
        Game.AllowError("The game cannot start");
        Game.Launch();
        Game.WaitFor<LogoPanel>();
        Game.WaitUntil("the end of the logo", () =>
        {
            // The condition is checked again and again, so the panel is closed each time it has
            // been opened, until the logo goes.
            if (missing == nameof(GamePanel)) UIMgr.S.ClosePanel<GamePanel>();
            else UIMgr.S.ClosePanel<HomePanel>();
            return !Game.IsOpen<LogoPanel>();
        });
        if (hasHome) Game.Robot.GoToLevel();
        // Where the home screen can still open, the engine must go on without a failure; where it
        // is the home screen that is missing, a failure must be set.
        Assert.Equal(hasHome, Game.Host.Engine.Failure == null);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(0.88)]
    public void A_home_screen_whose_layout_was_cut_off_ends_the_start_with_a_sentence(double rest)
    {
        // Only administrators may make links there.
        if (OperatingSystem.IsWindows()) return;
        Begin(new(Level: 9));
        Game.Close();
        Game.AllowError("");
        var shipped = PackageFolder.Path;
        var damaged = Directory.CreateTempSubdirectory("damaged-content-").FullName;
        try
        {
            // Each call links all of a folder but one entry, which the next step makes itself: the
            // root without layouts, layouts without home, home without HomePanel.layout. Only the
            // cut file is written anew, and the shipped folder stays untouched.
            LinkAllBut("layouts", shipped, damaged);
            LinkAllBut("home", Path.Combine(shipped, "layouts"), Path.Combine(damaged, "layouts"));
            LinkAllBut("HomePanel.layout", Path.Combine(shipped, "layouts/home"), Path.Combine(damaged, "layouts/home"));
            var layout = File.ReadAllText(Path.Combine(shipped, "layouts/home/HomePanel.layout"));
            // Keeps the first part of the text: of 1000 characters, 0.5 keeps 500 and 0 keeps
            // none.
            File.WriteAllText(Path.Combine(damaged, "layouts/home/HomePanel.layout"), layout[..(int)(rest * layout.Length)]);
            PackageFolder.Path = damaged;
            Game.Launch();
            Assert.True(Game.Host.RunUntil(() => Game.Host.Engine.Failure?.StartsWith("The game cannot start", StringComparison.Ordinal) == true, 10));
        }
        finally
        {
            // The path is static and would reach later tests, so it is put back even when the
            // assertion fails. The recursive delete removes the links, not what they point to.
            PackageFolder.Path = shipped;
            Directory.Delete(damaged, recursive: true);
        }

        static void LinkAllBut(string name, string from, string to)
        {
            Directory.CreateDirectory(to);
            foreach (var entry in Directory.EnumerateFileSystemEntries(from))
                if (Path.GetFileName(entry) != name) File.CreateSymbolicLink(Path.Combine(to, Path.GetFileName(entry)), entry);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_start_that_has_to_end_says_one_sentence(int frames)
    {
        Begin(new(Level: 9));
        Game.Close();
        Game.AllowError("The one sentence");
        Game.Launch();
        // Fails the start after zero to four frames, so that the end falls into different stages
        // of loading.
        for (var frame = 0; frame < frames; frame++) Game.Step();
        Game.Host.Engine.Fail("The one sentence");
        Game.Close();
        // The sentence itself is allowed, so whatever turned up here would be a second complaint.
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void The_lesson_of_the_pile_does_not_come_again_when_its_word_has_left_the_board()
    {
        Begin(new(Level: 5));
        Game.Robot.PlayUntil<Guide5_BPanel>();
        Game.Robot.GoOnUntil("the lesson's word", () => Game.Find<GamePanel>()!.Run.score > 0);
        // This level is kept only once something in it is paid for.
        Game.Find<GamePanel>()!.ActiveProp(ItemId.HalfMore);
        Game.Restart();
        Game.Robot.GoToLevel();
        // Proves that the level came back with its word already scored; in a fresh level the check
        // below would say nothing about the return.
        Assert.True(Game.Find<GamePanel>()!.Run.score > 0);
        Assert.False(Game.IsOpen<Guide5_BPanel>());
    }

    [Fact]
    public void The_hint_to_take_a_card_back_does_not_talk_over_a_lesson()
    {
        Begin(new(Level: 5));
        Game.Robot.PlayUntil<Guide5_BPanel>();
        Game.Robot.GoOnUntil("most of the lesson's word", () => Game.Find<GamePanel>()!.Run.Board.Grid.selectCards.Count == 4);
        // Five seconds without a tap, with four cards selected and the word unfinished, give the
        // hint its chance to appear.
        Game.Run(5);
        Assert.True(Game.IsOpen<Guide5_BPanel>());
        Assert.False(Game.IsOpen<GuideCardCancelPanel>());
    }

    [Fact]
    public void A_level_that_cannot_be_dealt_leads_back_home()
    {
        Begin(new(Level: 9));
        Game.AllowError("cannot be dealt");
        // Without data the grid cannot be dealt. The last line shows that levels can still be
        // opened afterwards.
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(9), new GridData { data = null! });
        Game.Run(1);
        Assert.False(Game.IsOpen<GamePanel>());
        Game.Robot.GoToLevel();
    }
}
