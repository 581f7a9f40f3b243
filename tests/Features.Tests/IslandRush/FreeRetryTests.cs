/*
 * Plays a race level to a poor result and checks that the free retry it earns, offered or begun,
 * settles race and streak only when it ends. EndWithFewStars leads up to the offer and BeginRetry
 * on into the retry. The tests then pass named steps to Go, such as closing, killing or playing
 * something else, and compare race, streak and level before and after. CheckThatItIsOver verifies
 * the outcome and that no retry is left behind. The steps run on one game and one save, so their
 * order matters.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;
using static MainGame.IslandRushActivityStatus;

namespace MainGame.Tests;

/// <summary>A player in the eighth level of a race, with a win streak of 2, who has had too few stars and plays the level again for free.</summary>
public sealed class FreeRetryTests : IslandRushTest
{
    /// <summary>
    /// Level is where the race stands; WonLevel lies behind the player and serves for replays.
    /// </summary>
    private const int Level = 84, WonLevel = 60;

    /// <summary>
    /// Looked up at each use, because restarts and new levels replace the panel and its run. It
    /// needs an open game panel.
    /// </summary>
    private LevelRun Run => Game.Find<GamePanel>()!.Run;

    /// <summary>Whatever he does before he goes on, its end decides.</summary>
    [Theory]
    [InlineData("closed", "won", 8, 3)]
    [InlineData("closed", "weak", 7, 0)]
    [InlineData("killed", "won", 8, 3)]
    [InlineData("killed", "left", 7, 0)]
    [InlineData("killed", "begun anew", 7, 0)]
    [InlineData("closed", "begun anew at the pile", 7, 0)]
    [InlineData("closed, a challenge", "won", 8, 3)]
    [InlineData("closed, a replay", "won", 8, 3)]
    [InlineData("killed, a replay, closed", "weak", 7, 0)]
    [InlineData("an update", "won", 8, 3)]
    [InlineData("killed", "won", 8, 1, 0)]
    public void It_waits_for_its_player_and_nothing_is_lost_before_it_ends(string between, string end, int passed, int streak, int oldStreak = 2)
    {
        BeginRetry(oldStreak);
        // Remembered so that the resumed level can be told from one dealt anew.
        var score = Run.score;
        // The steps are carried out in the order written: "closed, a replay" restarts the game and
        // then plays an old level.
        foreach (var step in between.Split(", ")) Go(step);
        // Nothing is settled yet: the race goes on with seven levels passed, and the streak is
        // what it was.
        Assert.Equal((Participating, 7, oldStreak), (Model.GetActivityStatus(), Model.GetCurrentProgress(), Data<GameData>().fullStarLevels));

        Game.Robot.GoHome();
        Assert.Contains($"{Level}", Game.Read<HomePanel>("StartBtnTxt"));
        var coins = Items.GetCoinNum();
        Game.Robot.GoToLevel();
        Game.Run(1);
        // The same score shows that the retry went on where it stood, and the same coins that
        // returning to it costs nothing.
        Assert.Equal((Level, score, true, coins), (Run.level, Run.score, Run.joinIslandRush, Items.GetCoinNum()));
        Go(end);
        CheckThatItIsOver(passed, streak);
    }

    /// <summary>He closes the window on the offer, or before he has seen it.</summary>
    [Theory]
    [InlineData(true, "closed", "won", 8, 3)]
    [InlineData(true, "killed", "weak", 7, 0)]
    [InlineData(true, "an update", "left", 7, 0)]
    [InlineData(true, "closed, a challenge, a replay", "begun anew", 7, 0)]
    [InlineData(false, "killed", "won", 8, 3)]
    [InlineData(false, "killed", "won", 8, 1, 0)]
    public void An_offer_without_an_answer_waits_like_a_retry_that_has_begun(
        bool isSeen, string between, string end, int passed, int streak, int oldStreak = 2)
    {
        EndWithFewStars(oldStreak);
        // Without this wait the game is stopped before the offer has come up, and the retry must
        // be kept all the same.
        if (isSeen) Game.WaitFor<FreeRetryPanel>();
        foreach (var step in between.Split(", ")) Go(step);
        Assert.Equal((Participating, 7, oldStreak), (Model.GetActivityStatus(), Model.GetCurrentProgress(), Data<GameData>().fullStarLevels));

        Game.Robot.GoHome();
        Assert.Contains($"{Level}", Game.Read<HomePanel>("StartBtnTxt"));
        Game.Robot.GoToLevel();
        // Waits until the gift for the streak is on the new board; its grade equals the old
        // streak, also when that is 0.
        Game.WaitUntil("the gift", () => Game.Find<GamePanel>()!.CanTouch() && Run.Progress.joinScoutGiftGrade == oldStreak);
        // No retry had begun, so it starts from a score of 0, and it still counts for the race.
        Assert.Equal((Level, 0, true), (Run.level, Run.score, Run.joinIslandRush));
        Go(end);
        CheckThatItIsOver(passed, streak);
    }

    [Fact]
    public void Declined_it_leads_on_to_the_next_level_at_once()
    {
        EndWithFewStars();
        Game.WaitFor<FreeRetryPanel>();
        // Closing the offer means no: the poor result counts at once, the race is lost at seven
        // levels and the streak is gone.
        Game.Tap<FreeRetryPanel>("Close");
        Game.Robot.GoOnUntil<IslandRushPanel>();
        CheckThatItIsOver(passed: 7, streak: 0);
    }

    /// <summary>When the map has shown the end of the race, there is nothing left to ask about.</summary>
    [Theory]
    [InlineData(2, true, 3)]
    [InlineData(2, false, 0)]
    [InlineData(0, false, 0)]
    public void It_outlives_the_race(int oldStreak, bool isWon, int streak)
    {
        EndWithFewStars(oldStreak);
        Game.WaitFor<FreeRetryPanel>();
        Game.Close();
        // A day later the race is over. The retry stays, but from now on only the streak depends
        // on it.
        Game.Pass(TimeSpan.FromDays(1));
        Game.Start();
        TapEntry();
        Game.Robot.GoOnUntil<IslandRushPanel>();
        Game.Robot.GoHome();
        // The race was lost by running out of time, before the retry was played.
        Assert.Equal(FailureCooldown, Model.GetActivityStatus());
        Game.Robot.GoToLevel();
        Game.Robot.GoOnUntil("the free retry", () => Game.Find<GamePanel>() is { Run.IsOver: false } level && level.CanTouch());
        Assert.Equal((Level, false), (Run.level, Run.joinIslandRush));
        if (isWon) Finish(threeStars: true);
        else
        {
            Game.Tap<GamePanel>("SettingBtn");
            Game.Tap<GameSettingPanel>("ReturnBtn");
            // With the race over, the question before leaving appears only if there is a streak to
            // lose.
            if (oldStreak > 0) Game.Tap<RetryQuitPanel>("QuitBtn");
            Game.WaitUntilClosed<GamePanel>();
        }
        // Even a win leaves the race at seven levels, while the streak grows from 2 to 3.
        CheckThatItIsOver(passed: 7, streak);
    }

    /// <summary>Each language keeps its own, also at the same level. Streak and race are those of today wherever he plays.</summary>
    [Theory]
    [InlineData(AllLanguage.English, "not played", 8, 3)]
    [InlineData(AllLanguage.English, "won", 8, 3)]
    [InlineData(AllLanguage.Spanish, "waits", 8, 3)]
    [InlineData(AllLanguage.English, "declined", 7, 1)]
    [InlineData(AllLanguage.Spanish, "declined", 7, 1)]
    public void It_waits_while_another_language_is_played(AllLanguage language, string there, int passed, int streak)
    {
        BeginRetry(language: language);
        // One wild card is given and used, so the saved retry holds a spent item. On return the
        // number must be the same, neither refunded nor charged again.
        Items.AddItem(ItemId.Wild, 1);
        Game.Tap<GamePanel>("Prop/Wild");
        var (score, wilds) = (Run.score, Items.GetItemNum(ItemId.Wild));
        Game.Close();
        Game.Start();
        Choose(Other(language));
        if (there != "not played") PlayThere(there);
        Game.Restart();
        Choose(language);
        Assert.Contains($"{Level}", Game.Read<HomePanel>("StartBtnTxt"));
        Game.Robot.GoToLevel();
        // Declining in the other language loses the race and the streak for both. The waiting
        // retry then has nothing left to end, and winning it starts a new streak at 1.
        var isLost = there == "declined";
        Assert.Equal((Level, score, wilds, !isLost), (Run.level, Run.score, Items.GetItemNum(ItemId.Wild), Run.CanEndStreakOrRace));
        Finish(threeStars: true);
        Game.Robot.GoHome();
        Assert.Equal((isLost ? FailureCooldown : SuccessCooldown, passed), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
        // Only an offer left unanswered in the other language may remain; finishing this retry
        // must not remove it.
        Assert.Equal((streak, there == "waits"), (Data<GameData>().fullStarLevels, Data<LevelsData>().FindRetry() != null));
    }

    /// <summary>The first two lead straight on; the third counts and has a free retry of its own, whether or not the player goes home between them.</summary>
    [Fact]
    public void It_waits_while_the_lessons_of_another_language_are_played()
    {
        EndWithFewStars();
        // Language and level are set in the save directly, so the data has to be marked as changed
        // and given a step before the restart.
        Data<LevelsData>().configLanguage = AllLanguage.Spanish;
        Data<LevelsData>().lanCurLevel[AllLanguage.Spanish] = 1;
        Data<LevelsData>().SetDataDirty();
        Game.Step();
        Game.Restart();
        for (var lesson = 1; lesson <= 3; lesson++)
        {
            Game.Robot.GoHome();
            Game.Robot.GoToLevel();
            // The first two lessons are won and the third ends with few stars, which must bring an
            // offer even though one is waiting in English.
            Finish(threeStars: lesson < 3);
        }
        Game.WaitFor<FreeRetryPanel>();
        foreach (var (language, level) in new[] { (AllLanguage.English, Level), (AllLanguage.Spanish, 3) })
        {
            Game.Restart();
            Choose(language);
            // Each language still stands at its own level, 84 and 3, and neither poor result has
            // touched the race.
            Assert.Equal((Participating, 7, level), (Model.GetActivityStatus(), Model.GetCurrentProgress(), Data<LevelsData>().GetRoadLevel()));
        }
    }

    [Theory]
    [InlineData(true, Participating, 1)]
    [InlineData(false, FailureCooldown, 0)]
    public void A_race_that_begins_while_it_waits_counts_it(bool isWon, IslandRushActivityStatus status, int passed)
    {
        EndWithFewStars(isRacing: false);
        Game.Restart();
        // The race starts while the offer is waiting, so the retry becomes its first level: won it
        // makes one passed, lost it ends the race at 0.
        Race.StartParticipation();
        Game.Robot.GoToLevel();
        Assert.Equal(Level, Run.level);
        Finish(isWon);
        Game.Robot.GoOnUntil<IslandRushPanel>();
        Assert.Equal((status, passed), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
    }

    /// <summary>The last version kept the result for the race that the retry was to better, or one of another language.</summary>
    [Theory]
    [InlineData(AllLanguage.English, 0, 7)]
    [InlineData(AllLanguage.Spanish, 2, 7)]
    [InlineData(AllLanguage.Spanish, 3, 8)]
    public void A_result_that_an_older_save_keeps_beside_it_cannot_lose_the_race(AllLanguage chosen, int stars, int passed)
    {
        EndWithFewStars();
        // Plants a result in the race's data beside the waiting retry. Fewer than three stars must
        // be dropped without losing the race; three stars from the other language still count,
        // from 7 to 8.
        Data<IslandRushData>().SetUnsettledStars(stars);
        Data<LevelsData>().configLanguage = chosen;
        Data<LevelsData>().SetDataDirty();
        Game.Step();
        Game.KillAndStart();
        // Read straight after the start, without playing: loading the save has to settle this.
        Assert.Equal((Participating, passed), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
    }

    /// <summary>The last version kept it among the replays, with its gift.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_an_older_save_it_is_a_replay_like_any_other(bool isBegunAnew)
    {
        Begin(new(Level) { Prepare = () => Data<GameData>().SetFullStarLevels(2) });
        OpenReplay();
        Run.AddMultiplier(ItemId.DoubleScore);
        var replay = Data<LevelsData>().GetReplays()[WonLevel];
        // Gives the stored replay the marks of a retry with a gift, as an older save would have
        // them.
        replay.scoutGiftGrade = replay.joinScoutGiftGrade = 3;
        Data<LevelsData>().SetReplay(replay);
        Game.Step();
        Game.KillAndStart();
        Go("a replay", isBegunAnew);
        // Whether it ends weakly or is begun anew, the replay leaves the streak of 2 alone and
        // returns no double score to the player's items.
        Assert.Equal((2, 0), (Data<GameData>().fullStarLevels, Items.GetItemNum(ItemId.DoubleScore)));
    }

    /// <summary>
    /// To be called once the retry has ended. In these tests 8 passed means a win with the race
    /// still running, and 7 means that it was lost.
    /// </summary>
    private void CheckThatItIsOver(int passed, int streak)
    {
        Assert.Equal((passed == 8 ? Participating : FailureCooldown, passed), (Model.GetActivityStatus(), Model.GetCurrentProgress()));
        // The streak is kept in two counters, which have to agree.
        Assert.Equal((streak, streak), (Data<GameData>().fullStarLevels, Data<GameData>().scoutGiftPassLevelNum));

        Game.Robot.GoHome();
        Assert.Contains($"{Level + 1}", Game.Read<HomePanel>("StartBtnTxt"));
        // After a restart the next level must open as a plain one; a retry still in the save would
        // bring the old level back.
        Game.Restart();
        Game.Robot.GoToLevel();
        Assert.Equal((Level + 1, false), (Run.level, Run.retryInfo.isRetry));
    }

    /// <summary>Its level has the same number. He has the gift of his streak there, and a free retry of its own.</summary>
    private void PlayThere(string end)
    {
        Game.Robot.GoToLevel();
        Game.WaitUntil("the gift", () => Game.Find<GamePanel>()!.CanTouch() && Run.Progress.joinScoutGiftGrade == 2);
        Assert.Equal((Level, true, false), (Run.level, Run.joinIslandRush, Run.retryInfo.isRetry));
        Finish(threeStars: end == "won");
        if (end == "won") Game.Robot.GoOnUntil<IslandRushPanel>();
        else Game.WaitFor<FreeRetryPanel>();
        // For "waits" the offer stays unanswered on the screen, and the caller restarts the game
        // over it.
        if (end != "declined") return;
        // He closes the window on the result.
        Game.Tap<FreeRetryPanel>("Close");
        // The result window shows that the refusal was taken in; only then may the caller restart.
        Game.WaitFor<SettlePanel>();
    }

    /// <summary>
    /// Leaves the player on the home page, whichever page he came from.
    /// </summary>
    private void Choose(AllLanguage language)
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("SettingBtn");
        Game.Tap<SettingPanel>("LanBtn");
        Game.Tap<ChangeLanguagePanel>(language == AllLanguage.English ? "EnBtn" : "EsBtn");
        Game.Tap<ChangeLanguagePanel>("ConfirmBtn");
        Game.WaitUntilClosed<ChangeLanguagePanel>();
        Game.Robot.GoHome();
    }

    private static AllLanguage Other(AllLanguage language) => language == AllLanguage.English ? AllLanguage.Spanish : AllLanguage.English;

    /// <summary>
    /// Ends with a retry in which at least one word has been played, so that there is progress to
    /// lose.
    /// </summary>
    private void BeginRetry(int streak = 2, AllLanguage language = AllLanguage.English)
    {
        EndWithFewStars(streak, language);
        Game.WaitFor<FreeRetryPanel>();
        Game.Tap<FreeRetryPanel>("TryBtn");
        Game.Robot.GoOnUntil("the free retry", () => Game.Find<GamePanel>() is { Run.IsOver: false } level && level.CanTouch());
        Game.Robot.PlayUntil("a word", () => Run.Progress.submitWordList.Count > 0);
        // One more step after the word, before the test may close or kill the game.
        Game.Step();
    }

    private void EndWithFewStars(int streak = 2, AllLanguage language = AllLanguage.English, bool isRacing = true)
    {
        // Prepare fills the save; the poor result itself is then really played.
        Begin(new(Level) { Language = language, Prepare = () =>
        {
            // Seven levels passed make this one the eighth.
            if (isRacing) StartAndPass(7);
            // The other language stands at the same number, so a retry stored by number alone
            // would be mixed up.
            Data<LevelsData>().lanCurLevel[Other(language)] = Level;
            Data<GameData>().SetFullStarLevels(streak);
            // Both counters of the streak are set, as CheckThatItIsOver compares both.
            Data<GameData>().ModifyScoutGiftPassLevelNum(streak);
            Data<DailyChallengeData>().SetShowedDCGuide(true);
            Data<DailyChallengeData>().SetShowedDCGuideMap("20250806");
        } });
        Game.Robot.GoHome();
        // Coins to spend, so that a charge for the retry could show in the comparison.
        Items.AddItem(ItemId.Coin, 1000);
        Game.Robot.GoToLevel();
        Finish(threeStars: false);
    }

    /// <summary>
    /// Replays an old level by way of the level list. The check at the end makes sure that the
    /// waiting retry has not opened in its place.
    /// </summary>
    private void OpenReplay()
    {
        Game.Robot.GoHome();
        SelectLevelPanel.Open(WonLevel);
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.Robot.GoToLevel();
        Assert.Equal(WonLevel, Run.level);
    }

    private void Finish(bool threeStars)
    {
        // Moves the score before the rest is played: up by the full sum for three stars, or down
        // by five times as much, so that no words played afterwards can make up for it.
        Run.Board.AddPoints(threeStars ? Run.scoreSum : -5 * Run.scoreSum);
        Game.Robot.PlayLevel();
    }

    /// <summary>
    /// Carries out one step of the test data. A name without a case does nothing, so the texts in
    /// the data have to match exactly; isBegunAnew matters only for a replay.
    /// </summary>
    private void Go(string step, bool isBegunAnew = false)
    {
        switch (step)
        {
            case "closed":
                Game.Restart();
                break;
            case "killed":
                Game.KillAndStart();
                break;
            case "an update":
                // The low version code makes the save look like one from before an update when the
                // game starts again.
                SaveDataMgr.S.GetGameData().SetVersionCode(1);
                Game.Restart();
                break;
            case "a challenge":
                Game.Robot.GoHome();
                Game.Tap<HomePanel>("DaiyChallenge/Tile");
                Game.Tap<DailyChallengePanel>("PlayBtn");
                Game.Robot.GoOnUntil("the challenge", () => Game.Find<GamePanel>() is { Run: not null } level && level.CanTouch());
                // One word is enough for the challenge to have a state of its own when the player
                // leaves it.
                Assert.True(Game.Robot.TryPlayWord());
                Game.Robot.GoHome();
                break;
            case "a replay":
                OpenReplay();
                if (isBegunAnew) new GameRestart(RestartTerms.ForCoins).Send();
                else
                {
                    Finish(threeStars: false);
                    // Waits for either window and then rules out the offer; waiting for the result
                    // alone would not tell a wrong offer from a slow game.
                    Game.WaitUntil("the result", () => Game.IsOpen<SettlePanel>() || Game.IsOpen<FreeRetryPanel>());
                    Assert.False(Game.IsOpen<FreeRetryPanel>());
                }
                Game.Robot.GoHome();
                break;
            case "won" or "weak":
                Finish(threeStars: step == "won");
                Game.Robot.GoOnUntil<IslandRushPanel>();
                break;
            case "left":
                Game.Tap<GamePanel>("SettingBtn");
                Game.Tap<GameSettingPanel>("ReturnBtn");
                // The question appears because streak and race are at stake; confirming it counts
                // as a loss.
                Game.Tap<RetryQuitPanel>("QuitBtn");
                Game.WaitFor<IslandRushPanel>();
                break;
            case "begun anew" or "begun anew at the pile":
                if (step == "begun anew")
                {
                    Game.Tap<GamePanel>("SettingBtn");
                    Game.Tap<GameSettingPanel>("ReStartBtn");
                }
                else
                {
                    // Turns over the pile from its last card until it is empty, when the pattern
                    // no longer matches. Each card gets half a second to move. The restart button
                    // on the table is used after that.
                    while (Run.Board.Extra.leftCardStack is [.., var card])
                    {
                        Game.Tap(Game.Find<GamePanel>()!.Board.GetMono(card).Node);
                        Game.Run(0.5f);
                    }
                    Game.Run(2);
                    Game.Tap<GamePanel>("RestartBtn");
                    Game.Tap<RestartGamePanel>("ReStartBtn");
                }
                // Up to here the player has only asked to begin anew. Nothing may be lost until he
                // confirms in the next window.
                Assert.Equal((Participating, 2), (Model.GetActivityStatus(), Data<GameData>().fullStarLevels));
                Game.Tap<RestartScoutPanel>("RestartBtn");
                Game.WaitFor<IslandRushPanel>();
                break;
        }
    }
}
