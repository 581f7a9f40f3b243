/*
 * Plays small boards to their last card and checks what follows: the result window opens, score
 * and stars are stored, the current level moves on and the next screen can be reached. A test
 * opens a level with a few letters, plays them through inherited helpers, then steps the headless
 * host until SettlePanel is open. That wait matters, because the end of a level takes many frames.
 * Run and Screen follow the level now open, so tests that compare two runs keep the old one in a
 * local.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class LevelEndTests : SmallBoardTest
{
    /// <summary>Also the first levels, which lead straight on when they are won for the first time.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 0)]
    [InlineData(12, 5)]
    public void A_level_ends_once_and_pays_for_the_cards_left_in_the_stock(int level, int pointsPerCard)
    {
        var passes = Listen(EventID.LevelPass);
        Open("DOG", level);
        Spell("DOG");
        // Read while the word is spelled but not yet submitted, since GetWordScore needs the cards
        // that are still selected. On level 12 each card in leftCardStack adds 5 points; on levels
        // 1 and 4 it adds none.
        var score = Run.Board.Grid.GetWordScore() + pointsPerCard * Run.Board.Extra.leftCardStack.Count;
        Assert.NotEmpty(Run.Board.Extra.leftCardStack);
        // Three submits and a quit all arrive before the result is awaited. A second pass through
        // the end would show up as a second LevelPass or a different maxScore.
        for (var taps = 0; taps < 3; taps++) Host.Tap(Screen.Submit.Node);
        new GameQuit().Send();
        WaitFor(IsOpen<SettlePanel>);
        Assert.Equal((1, score), (passes.Count, Levels.GetLevelData(level).maxScore));
    }

    [Fact]
    public void A_level_that_is_won_again_pays_only_its_new_stars()
    {
        const int level = 12;
        // One star is already stored, and 5000 extra points raise the level to three, so only 3 -
        // 1 = 2 stars may reach the bag.
        Levels.SetData(level, star: 1, bonus: false, win: true, costExtraNum: 0);
        Open("DOG", level);
        Run.Board.AddPoints(5000);
        Play("DOG");
        WaitFor(IsOpen<SettlePanel>);
        Assert.Equal((3, 2), (Levels.GetLevelData(level).Star, Items.GetItemNum(ItemId.Star)));
    }

    [Fact]
    public void A_resumed_level_with_nothing_left_ends_at_once()
    {
        Open("DOGCAT");
        Play("DOG");
        Leave();
        // With each saved card marked as cleared, the dealt board has nothing to play, so no
        // submitted word can set off the end. Resuming has to notice this itself, move the level
        // on and drop the save.
        Levels.GetSaveData()!.baseCardDataList!.ForEach(card => card.cleared = true);
        Deal("DOGCAT");
        WaitFor(IsOpen<SettlePanel>);
        Assert.Equal((Level + 1, null), (Levels.GetCurLevel(), Levels.GetSaveData()));
    }

    [Theory]
    [InlineData(EventID.RefreshBg)]
    [InlineData(EventID.CardEvent_WordSubmitSuccess)]
    [InlineData(EventID.LevelPass)]
    public void A_listener_that_fails_leaves_the_player_a_way_on(EventID failing)
    {
        Data<LandData>().SetCurBg(1);
        // Registered before the level opens, so that a fault during opening, during the submit or
        // at the pass is met in turn. The result must still come up and the level must still count
        // as won.
        EnumEventSystem.S.Register(failing, (_, _) => throw new InvalidOperationException("A fault that the test has made."));
        Open("DOG");
        Host.Run(1);
        Play("DOG");
        WaitFor(IsOpen<SettlePanel>);
        Assert.Equal(Level + 1, Levels.GetCurLevel());
    }

    /// <summary>Else the home screen flashes up between the two.</summary>
    [Fact]
    public void A_level_stays_until_its_result_has_faded_in_over_it_and_a_click_skips_that_at_once()
    {
        Open("DOG");
        Host.Run(1);
        Play("DOG");
        WaitFor(IsOpen<SettlePanel>);
        // Steps frames of 0.02 seconds while the result is not fully opaque and demands at each
        // one that the level is still open beneath it. Only after that may GamePanel close.
        for (var result = UIMgr.S.FindPanel<SettlePanel>()!.Node.Get<Group>()!; result.Alpha < 1; Host.Frame(0.02f)) Assert.True(IsOpen<GamePanel>());
        WaitFor(() => !IsOpen<GamePanel>());
        // The pointer still rests where it submitted the word.
        Host.Tap(Host.Engine.Pointer.Position);
        Host.Run(0.1f);
        Assert.False(UIMgr.S.FindPanel<SettlePanel>()!.Node.FindBelow("TabSkip")!.Active);
    }

    /// <summary>He may click on before the result has faded in.</summary>
    [Theory]
    [InlineData("ContinueBtn")]
    [InlineData("ReplayBtn")]
    public void A_quick_player_leaves_the_won_level_behind(string button)
    {
        Open("DOG");
        Host.Run(1);
        Play("DOG");
        WaitFor(IsOpen<SettlePanel>);
        // The won run is kept here because Run gives the new one after a replay, and the last
        // assertion has to tell them apart.
        var (result, won) = (UIMgr.S.FindPanel<SettlePanel>()!.Node, Run);
        Host.Tap(Host.Root);
        // It hears of no click while it comes up past the place of the submit button.
        if (button == "ReplayBtn") Host.Run(0.36f);
        Host.Tap(result.FindBelow(button)!);
        if (button == "ContinueBtn") Assert.Null(Screen);
        Host.Run(4);
        // After a replay there must be a touchable screen with another run. After Continue the
        // same expression must be false, which it is when no GamePanel is open.
        Assert.Equal(button == "ReplayBtn", Screen is { } again && again.Run != won && again.CanTouch());
    }

    [Fact]
    public void Clicks_shorten_the_end_and_the_deal_and_do_nothing_else()
    {
        Open("DOG");
        Play("DOG");
        // Both bounds count: the upper one shows that clicks shorten the end, the lower one that
        // they do not skip it outright.
        Assert.InRange(ClickUntil(IsOpen<SettlePanel>), 0.1f, 1.2f);
        Host.Run(1);
        Deal("CATDOGCATDOGCATDOGCATDOG", Level + 1);
        WaitFor(IsOpen<GamePanel>);
        Assert.InRange(ClickUntil(Screen.CanTouch), 0.1f, 0.8f);
        // The clock must run at normal speed again, or hurrying one animation would speed up all
        // later play.
        Assert.Equal(1, Host.Engine.Clock.Scale);
    }

    [Fact]
    public void A_free_retry_keeps_the_count_of_the_streak_and_stays_in_its_land()
    {
        const int lastOfLand = 40;
        var player = SaveDataMgr.S.GetGameData();
        SetLevel(lastOfLand);
        System<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        player.SetFullStarLevels(1);
        player.ModifyScoutGiftPassLevelNum(7);
        Open("DOG", lastOfLand);
        Host.Run(0.5f);
        WaitForDeal();
        Play("DOG");
        WaitFor(IsOpen<FreeRetryPanel>);
        Host.Run(0.5f);
        TapOn<FreeRetryPanel>("TryBtn");
        WaitForDeal();
        // The count must still be 7, so the lost attempt at more stars neither adds a pass nor
        // resets the streak.
        Assert.Equal((7, true), (player.scoutGiftPassLevelNum, System<LandSystem>().IsNeedBgAnim()));

        // He closes the window and comes back.
        Screen.CloseSelfPanel();
        // The window is opened for level 41, yet playing from it must lead to level 40: the retry
        // is still owed after the screen was closed.
        SelectLevelPanel.Open(lastOfLand + 1);
        WaitFor(IsOpen<SelectLevelPanel>);
        Host.Run(2);
        UIMgr.S.FindPanel<SelectLevelPanel>()!.PlayLevel();
        WaitForDeal();
        Assert.Equal((lastOfLand, true), (Run.level, System<LandSystem>().IsNeedBgAnim()));
    }

    [Fact]
    public void A_level_of_the_race_is_played_on_the_islands_even_in_a_new_land()
    {
        Data<IslandRushData>().activityStatus = IslandRushActivityStatus.Participating;
        Data<IslandRushData>().SetDataDirty();
        Data<LandData>().SetCurBg(1);
        Open("DOG");
        // The race decides the ground here although SetCurBg(1) chose another one, and it also
        // suppresses the background animation. Level 12, opened below with the same data, gets
        // land 2 instead.
        Assert.Equal((LandSystem.IslandRushLand, false), (Screen.Node.Find<LandGround>("+Bg")!.Land, System<LandSystem>().IsNeedBgAnim()));
        Leave();
        Open("DOG", 12);
        Assert.Equal(2, Screen.Node.Find<LandGround>("+Bg")!.Land);
    }

    [Fact]
    public void The_player_is_home_again_when_he_has_left()
    {
        Open("DOG");
        Assert.True(IsOpen<GameFloatingPanel>());
        var isHome = false;
        // The answer is taken inside the event, so the last panel update during Leave must already
        // find the home screen on top. Asking after Leave would miss a listener that was told too
        // early.
        EnumEventSystem.S.Register(EngineEventID.OnPanelUpdate, (_, _) => isHome = UIMgr.S.IsBackHomePanel());
        Leave();
        Assert.True(isHome);
    }
}
