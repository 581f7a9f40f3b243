/*
 * Plays the race through its panels, from the lesson to the share or the rest after it, and checks
 * that its state survives kills, closes and long absences. Most tests begin a saved racer, let the
 * robot or the steps in Go play, and then read panels, the model and saved data. Helpers take the
 * recurring ways: Pause and AskForRestart inside a level, RestUntil through the cooldown. Tests
 * that check reports pass Listen to Begin, because reports are heard only from the moment it has
 * run.
 */
using Xunit;
using ZendaFramework;
using static MainGame.IslandRushActivityStatus;

namespace MainGame.Tests;

public sealed class PlayedIslandRushTests : IslandRushTest
{
    /// <summary>
    /// The level that opens the race; the home entry shows it as "Level 68" to players who are not
    /// there yet.
    /// </summary>
    private const int Unlock = 68;

    /// <summary>
    /// Stays empty until Listen puts the list of the installed analytics in its place.
    /// </summary>
    private List<string> heard = [];

    /// <summary>
    /// Filters anew at each use, so it also sees reports that came in since the last one.
    /// </summary>
    private IEnumerable<string> Reports => heard.Where(report => report.StartsWith("island_rush_", StringComparison.Ordinal));

    /// <summary>
    /// Goes the whole way from the lesson over eight wins to the payment. The first kill comes with
    /// the share on offer but not taken, the second right after the tap, so both the claim and the
    /// paid coins must already be saved.
    /// </summary>
    [Fact]
    public void The_lesson_leads_into_a_race_whose_share_outlives_a_kill_and_is_paid_once()
    {
        Begin(Racer(passed: null, Unlock) with { BeforeStart = Listen });
        Game.Robot.GoOnUntil<IslandRushStartPanel>();
        // Gives the panel a second, after which its cross must still be locked during the lesson.
        Game.Run(1);
        Assert.False(Game.Find<IslandRushStartPanel>()!.CloseBtn.Interactable);
        Game.Robot.GoOnUntil<IslandRushPanel>();
        Game.WaitUntilClosed<GuideIslandRushPanel>(atMost: 15);
        // Compares the exact order, with the report's name spelled as the game sends it.
        Assert.Equal(
            ["island_rush_unlcok", .. Enumerable.Range(1, 7).Select(step => $"island_rush_guide step={step}")],
            Reports.Where(report => report.Contains("unlcok") || report.Contains("guide")));

        for (var level = 1; level <= 8; level++)
        {
            Game.Robot.WinLevel(threeStars: true);
            Game.Robot.GoOnUntil<IslandRushPanel>();
            Game.WaitUntil("the bar to count", () => Game.Read<IslandRushPanel>("ProgressLevel/Label") == $"{level}/8");
        }
        Game.WaitFor<IslandRushClaimRewardsPanel>();
        Game.KillAndStart();

        TapEntry();
        Game.WaitFor<IslandRushClaimRewardsPanel>();
        // Worked out before the tap, in the same way as the game: 5000 among 7 winners is 714.3,
        // so 715 coins.
        var (coins, share) = (Items.GetCoinNum(), (int)Math.Ceiling(5000.0 / Model.GetRemainingBots()));
        Game.WaitUntil("the button", () => Game.CanTap<IslandRushClaimRewardsPanel>("ContinueBtn"));
        Assert.Equal($"{share}", Game.Read<IslandRushClaimRewardsPanel>("RewardCount"));
        Game.Tap<IslandRushClaimRewardsPanel>("ContinueBtn");
        Assert.Contains($"island_rush_result result=2, island_rush_state=8, share_coins={share}", Reports);
        Game.KillAndStart();
        Assert.Equal(coins + share, Items.GetCoinNum());

        // A paid win rests until 16:00, unlike a loss, which rests for 30 minutes.
        RestUntil(Game.Now.Date.AddHours(16));
    }

    /// <summary>
    /// Follows one player through three cases: an old level restarted and played leaves the race at
    /// 2, a restart of the current level loses it, and the race after that runs out of time.
    /// </summary>
    [Fact]
    public void Only_the_current_level_can_lose_the_race_and_the_next_one_can_expire()
    {
        Begin(Racer(passed: 2) with { BeforeStart = Listen });
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);
        // The player stands at level 72, so level 68 is an old one. Its restart goes through
        // RestartPanel, while a level of the race asks through RestartScoutPanel.
        SelectLevelPanel.Open(Unlock);
        Game.Tap<SelectLevelPanel>("StartBtn");
        Pause();
        // Kept to tell the new deal from the old one; a restart puts another run into the same
        // panel.
        var run = Game.Find<GamePanel>()!.Run;
        Game.Tap<GameSettingPanel>("ReStartBtn");
        Game.Tap<RestartPanel>("PayBtn");
        Game.WaitUntil("the new deal", () => Game.Find<GamePanel>()!.Run != run);
        Game.Robot.PlayLevel();
        Game.Robot.GoOnUntil<SettlePanel>();
        Game.Robot.GoHome();
        Assert.Equal((Participating, 2), (Model.GetActivityStatus(), Model.GetCurrentProgress()));

        Game.Robot.GoToLevel();
        run = AskForRestart();
        Assert.Equal("2/8", Game.Read<RestartScoutPanel>("IslandRushIcon/Count/Label"));
        Game.Tap<RestartScoutPanel>("RestartBtn");
        Game.WaitFor<IslandRushPanel>();
        // The old run has to stay until the map is left, because the restart waits for it.
        Assert.Same(run, Game.Find<GamePanel>()!.Run);
        Assert.StartsWith("You’re out", Game.Read<IslandRushPanel>("FailContent/Words"));
        Game.Tap<IslandRushPanel>("BtnTapContinue");
        Game.WaitUntil("the new deal", () => Game.Find<GamePanel>()!.Run != run);
        // Leaves the start panel open, from which the next race begins.
        RestUntil(Data<IslandRushData>().activityEndTime.AddMinutes(30));

        Game.Tap<IslandRushStartPanel>("StartBtn");
        Game.Tap<IslandRushFindPlayersPanel>("ContinueBtn");
        Game.Robot.GoHome();
        // A full day uses up the 24 hours of the new race.
        Game.Pass(TimeSpan.FromDays(1));
        TapEntry();
        Game.WaitFor<IslandRushPanel>();
        Assert.StartsWith("Time’s up", Game.Read<IslandRushPanel>("FailContent/Words"));
        // The lost race reports result 0 with two levels passed, the expired one result 1 with
        // none; a win reports 2.
        Assert.Equal(
            ["island_rush_result result=0, island_rush_state=2, share_coins=0", "island_rush_result result=1, island_rush_state=0, share_coins=0"],
            Reports.Where(report => report.Contains("result")));
        Game.Tap<IslandRushPanel>("CloseBtn");
        Game.KillAndStart();
        TapEntry();
        // The reason for the end must be saved too, as the text is read after a kill.
        Assert.StartsWith("Time’s up", Game.Read<IslandRushCooldownPanel>("TxtDesc"));
    }

    /// <summary>
    /// The race can be lost by turning the free retry down, or by taking it and then quitting the
    /// level.
    /// </summary>
    [Theory]
    [InlineData("declined")]
    [InlineData("left")]
    public void Too_few_stars_bring_a_free_retry_and_without_it_the_race_is_lost(string retry)
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoToLevel();
        var run = Game.Find<GamePanel>()!.Run;
        // Takes the points away before the level is played, so that it ends with too few stars.
        run.Board.AddPoints(-run.scoreSum);
        Game.Robot.PlayLevel();
        Game.WaitFor<FreeRetryPanel>();
        Assert.Equal("2/8", Game.Read<FreeRetryPanel>("IslandRushIcon/Count/Label"));
        if (retry == "left")
        {
            Game.Tap<FreeRetryPanel>("TryBtn");
            Pause();
            Game.Tap<GameSettingPanel>("ReturnBtn");
            Game.WaitFor<RetryQuitPanel>();
            // Asking to leave does not lose the race yet; only the confirmed quit does.
            Assert.Equal(Participating, Model.GetActivityStatus());
            Game.Tap<RetryQuitPanel>("QuitBtn");
        }
        Game.Robot.GoOnUntil<IslandRushPanel>();
        Assert.Equal(FailureCooldown, Model.GetActivityStatus());
        Game.Tap<IslandRushPanel>("BtnTapContinue");
        Game.Tap<HomePanel>("IslandRush/Tile");
        Game.WaitFor<IslandRushCooldownPanel>();

        // What it left behind is not counted for the next race.
        Race.ForceEndActivity();
        Race.StartParticipation();
        Game.Step();
        Game.KillAndStart();
        Assert.Equal((Participating, 0), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
    }

    /// <summary>Any of these moments can be the last before the game ends. The third level of the race is played, or its last.</summary>
    public static TheoryData<string, bool, IslandRushActivityStatus, int> Moments()
    {
        var moments = new TheoryData<string, bool, IslandRushActivityStatus, int>();
        foreach (var isKilled in (bool[])[false, true])
        {
            moments.Add("won", isKilled, Participating, 3);
            moments.Add("won, result", isKilled, Participating, 3);
            moments.Add("won, result, again", isKilled, Participating, 3);
            moments.Add("won, map", isKilled, Participating, 3);
            moments.Add("weak", isKilled, Participating, 2);
            moments.Add("weak, offer", isKilled, Participating, 2);
            moments.Add("weak, offer, declined", isKilled, FailureCooldown, 2);
            moments.Add("weak, offer, retry", isKilled, Participating, 2);
            moments.Add("weak, offer, retry, won, result", isKilled, Participating, 3);
            moments.Add("weak, offer, retry, weak, result", isKilled, FailureCooldown, 2);
            moments.Add("restart", isKilled, FailureCooldown, 2);
            moments.Add("last won, share", isKilled, Participating, 8);
            moments.Add("last won, result, again, won, share", isKilled, Participating, 8);
            moments.Add("last won, share, claimed", isKilled, SuccessCooldown, 8);
        }
        return moments;
    }

    [Theory]
    [MemberData(nameof(Moments))]
    public void Nothing_is_paid_twice_and_too_few_stars_end_race_and_streak_wherever_the_game_ends(
        string way, bool isKilled, IslandRushActivityStatus status, int progress)
    {
        // Seven passed levels make the next win the last one; otherwise the third level is played.
        Begin(Racer(passed: way.StartsWith("last") ? 7 : 2));
        // Begins with a win streak of 1, so that its loss can be seen at the end.
        Data<GameData>().SetFullStarLevels(1);
        Game.Robot.GoHome();
        // Pays for the restart among the steps.
        Items.AddItem(ItemId.Coin, 1000);
        Game.Robot.GoToLevel();
        foreach (var step in way.Split(", ")) Go(step);
        Game.Step();
        // Taken before the game ends, to be compared with what the next start reads back.
        var share = Race.GetRewardCoins();
        if (isKilled) Game.Kill();
        else Game.Close();
        Game.Start();
        Assert.Equal((status, progress, share), (Model.GetActivityStatus(), Model.GetCurrentProgress(), Race.GetRewardCoins()));
        // Race and streak must fall together: the streak is gone exactly when the race has been
        // lost.
        Assert.Equal(status != FailureCooldown, Data<GameData>().fullStarLevels > 0);
    }

    /// <summary>
    /// The first row keeps the game open for the two days; the others kill it and come back through
    /// the entry. In all of them the win was made in time, so the share must still be offered.
    /// </summary>
    [Theory]
    [InlineData("the result", false)]
    [InlineData("the result", true)]
    [InlineData("the map", true)]
    public void A_race_that_is_won_in_time_pays_also_after_a_long_absence(string leftAt, bool closes)
    {
        Begin(Racer(passed: 7));
        Game.Robot.WinLevel(threeStars: true);
        Game.WaitFor<SettlePanel>();
        if (leftAt == "the map") Game.Robot.GoOnUntil<IslandRushPanel>();
        if (closes) Game.Kill();
        Game.Pass(TimeSpan.FromDays(2));
        if (closes)
        {
            Game.Start();
            TapEntry();
        }
        Game.Robot.GoOnUntil<IslandRushClaimRewardsPanel>();
        Assert.Equal((8, true), (Model.GetCurrentProgress(), Race.GetRewardCoins() > 0));
    }

    /// <summary>He goes on when its time has been up for three hours.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_race_that_is_lost_by_stars_says_so_also_the_next_day(bool closes)
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoToLevel();
        foreach (var step in new[] { "weak", "offer", "declined" }) Go(step);
        // Worked out from the start of the race, because the loss has already ended it.
        var end = Data<IslandRushData>().participateStartTime.AddHours(24);
        if (closes) Game.Close();
        // While the game is closed the clock moves unseen; otherwise it moves under the open
        // result.
        Game.MoveClockTo(end.AddHours(3));
        if (closes) Game.Start();
        else
        {
            Game.Robot.GoOnUntil<IslandRushPanel>();
            // The stars decided this race while it was still running, so the text must not change
            // to "Time’s up".
            Assert.StartsWith("You’re out", Game.Read<IslandRushPanel>("FailContent/Words"));
        }
        TapEntry();
        Assert.StartsWith("Not this time", Game.Read<IslandRushCooldownPanel>("TxtDesc"));
    }

    /// <summary>The free retry is for the win streak alone.</summary>
    [Fact]
    public void Nothing_can_save_a_race_whose_time_is_over()
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoToLevel();
        // The race expires during the level, before its stars are known.
        Game.Pass(TimeSpan.FromDays(1));
        foreach (var step in new[] { "weak", "offer" }) Go(step);
        // Wait for the streak's icon first: only then does the absence of the race's icon mean
        // anything.
        Game.WaitUntil("the streak", () => Game.Sees<FreeRetryPanel>("MusselIcon"));
        Assert.False(Game.Sees<FreeRetryPanel>("IslandRushIcon"));
        Go("declined");
        Game.Robot.GoOnUntil<IslandRushPanel>();
        // The weak result came after the end, so time is named as the reason.
        Assert.StartsWith("Time’s up", Game.Read<IslandRushPanel>("FailContent/Words"));
    }

    /// <summary>He may have raced in the other one first.</summary>
    [Fact]
    public void Its_entry_leads_on_in_a_language_whose_levels_have_yet_to_unlock_it()
    {
        // Level 20 is below the unlock, yet a race that is already running, and the rest after it,
        // must stay reachable.
        Begin(new(20) { Prepare = () => StartAndPass(2) });
        TapEntry();
        Game.WaitFor<IslandRushPanel>();
        Game.Robot.GoHome();
        Race.DoLevelFail();
        TapEntry();
        Game.WaitFor<IslandRushCooldownPanel>();
        Game.Robot.GoHome();
        // Just past the 30 minutes of rest, when the entry falls back to the level it needs.
        Game.Pass(TimeSpan.FromMinutes(31));
        Assert.Equal($"Level {Unlock}", Game.Read<HomePanel>("IslandRush/Label"));
    }

    /// <summary>
    /// Playing the first level in the newly chosen language must neither advance nor lose the race
    /// begun in the other one.
    /// </summary>
    [Fact]
    public void The_first_lessons_of_another_language_do_not_count()
    {
        Begin(new(72)
        {
            Prepare = () =>
            {
                StartAndPass(2);
                // Changed in the saved data before the game starts, so play begins at that
                // language's first level.
                Data<LevelsData>().configLanguage = AllLanguage.Spanish;
            },
        });
        Game.Robot.PlayLevel();
        Game.Robot.GoOnUntil("the second lesson", () => Game.Find<GamePanel>() is { Run.level: 2 });
        Game.KillAndStart();
        Assert.Equal((Participating, 2), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
    }

    /// <summary>
    /// Without a stored name the entry opens the name panel first. The lesson must then close and
    /// count as done, or it would lie over that panel or come back.
    /// </summary>
    [Fact]
    public void The_lesson_gives_way_when_the_entry_asks_for_a_name()
    {
        Begin(new(Unlock) { Prepare = () => Data<GameData>().SetUserName("") });
        Game.WaitFor<GuideIslandRushPanel>();
        Game.Tap<HomePanel>("IslandRush/Tile");
        Game.WaitFor<ProfileNamePanel>();
        Assert.False(Game.IsOpen<GuideIslandRushPanel>());
        Assert.True(Data<GuideData>().IsComplete(IslandRushModel.GuideName));
    }

    [Fact]
    public void The_entrys_hand_points_until_any_press()
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoHome();
        GlobalVar.NeedShowIslandRushWearGuide = true;
        var entry = Game.Find<HomePanel>()!.IslandRush_HomePanel_IslandRush;
        var hand = entry.Node.Find("Root/Hand")!;
        // The check is called before the hand is looked at, since && works from left to right.
        Assert.True(entry.CheckGuideHand() && hand.Active);
        // Any tile will do; this one has nothing to do with the race.
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        Assert.False(hand.Active || entry.CheckGuideHand());
    }

    /// <summary>
    /// The restart must be paid and its new cards saved while the map is still open, since a kill
    /// there skips whatever waits for its closing.
    /// </summary>
    [Fact]
    public void A_restart_that_is_killed_on_the_map_has_its_new_deal()
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);
        Game.Robot.GoToLevel();
        // Remembers the cards by UID, so that a single old one in the saved level can be found.
        var oldCards = AskForRestart().gridData.data.ConvertAll(card => card.UID);
        var coins = Items.GetCoinNum();
        Game.Tap<RestartScoutPanel>("RestartBtn");
        Game.WaitFor<IslandRushPanel>();
        Game.KillAndStart();
        Assert.True(Items.GetCoinNum() < coins);
        Assert.DoesNotContain(Data<LevelsData>().GetSaveData()!.gridData!.data, card => oldCards.Contains(card.UID));
    }

    /// <summary>
    /// The map is still open when the level starts, and the restart needs it again. Its continue
    /// button must then bring the new deal, as it does when the map was closed before.
    /// </summary>
    [Fact]
    public void A_level_that_was_opened_over_the_map_can_begin_anew()
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);
        TapEntry();
        Game.WaitFor<IslandRushPanel>();
        // A quick player has hit the start button too.
        Game.Find<HomePanel>()!.StartBtn.Node.Find<MyButton>("Btn")!.Click();
        Game.Tap<SelectLevelPanel>("StartBtn");
        var run = AskForRestart();
        Game.Tap<RestartScoutPanel>("RestartBtn");
        Game.Tap<IslandRushPanel>("BtnTapContinue");
        Game.WaitUntil("the new deal", () => Game.Find<GamePanel>()!.Run != run);
    }

    /// <summary>
    /// Carries out one step of a way from Moments and returns when the game has got there, so the
    /// next step can follow at once. A word without a case does nothing, so new steps need one
    /// here.
    /// </summary>
    private void Go(string step)
    {
        switch (step)
        {
            case "won" or "weak" or "last won":
                var run = Game.Find<GamePanel>()!.Run;
                // "last won" plays just like "won"; only the levels already passed make it the
                // last.
                run.Board.AddPoints(step == "weak" ? -run.scoreSum : run.scoreSum);
                Game.Robot.PlayLevel();
                break;
            case "result":
                Game.WaitFor<SettlePanel>();
                break;
            case "again":
                Game.Robot.GoOnUntil("the whole result", () => Game.CanTap<SettlePanel>("ReplayBtn"));
                Game.Tap<SettlePanel>("ReplayBtn");
                Game.WaitUntilClosed<SettlePanel>();
                // Waits for a fresh run that takes touches; the finished one may still be in the
                // panel.
                Game.WaitUntil("the new deal", () => Game.Find<GamePanel>() is { Run.IsOver: false } level && level.CanTouch());
                break;
            case "map":
                Game.Robot.GoOnUntil<IslandRushPanel>();
                break;
            case "offer":
                Game.WaitFor<FreeRetryPanel>();
                break;
            case "declined":
                Game.Tap<FreeRetryPanel>("Close");
                // Declining leads to the result, where the loss is already settled.
                Game.WaitFor<SettlePanel>();
                break;
            case "retry":
                Game.Tap<FreeRetryPanel>("TryBtn");
                Game.Robot.GoOnUntil("the free retry", () => Game.Find<GamePanel>() is { Run.IsOver: false } level && level.CanTouch());
                break;
            case "restart":
                AskForRestart();
                Game.Tap<RestartScoutPanel>("RestartBtn");
                Game.WaitFor<IslandRushPanel>();
                break;
            case "share":
                Game.Robot.GoOnUntil<IslandRushClaimRewardsPanel>();
                break;
            case "claimed":
                Game.Tap<IslandRushClaimRewardsPanel>("ContinueBtn");
                break;
        }
    }

    /// <summary>
    /// Runs as BeforeStart, so that reports from the very start of the game are heard as well.
    /// </summary>
    private void Listen() => heard = ScriptedAnalytics.Install().Heard;

    /// <summary>The entry leads to the countdown up to that time, and to a new start after it.</summary>
    private void RestUntil(DateTime end)
    {
        // Two minutes before the end the countdown must still show; one second after it the panel
        // has to close without a tap.
        Game.MoveClockTo(end.AddMinutes(-2));
        TapEntry();
        Game.WaitFor<IslandRushCooldownPanel>();
        Game.MoveClockTo(end.AddSeconds(1));
        Game.WaitUntilClosed<IslandRushCooldownPanel>();
        TapEntry();
        Game.WaitFor<IslandRushStartPanel>();
    }

    /// <returns>The run that is to be given up.</returns>
    private LevelRun AskForRestart()
    {
        Pause();
        Game.Tap<GameSettingPanel>("ReStartBtn");
        // Only a level that has something to lose brings up this panel, so waiting for it also
        // checks that the race is at stake.
        Game.WaitFor<RestartScoutPanel>();
        return Game.Find<GamePanel>()!.Run;
    }

    private void Pause()
    {
        // Waits until the cards can be touched, since the panel may be open before the deal is
        // done.
        Game.Robot.GoOnUntil("an open level", () => Game.Find<GamePanel>() is { Run: not null } level && level.CanTouch());
        Game.Tap<GamePanel>("SettingBtn");
    }
}
