/*
 * Plays the daily challenge across the change of days: lessons, ranking, the reward for the day
 * before, and the next board. The robot plays the levels, while the tests move the clock, cut the
 * connection, and kill or restart the game at chosen moments. Open and ExpectRanked are the common
 * way to the challenge page and to the player's place on it. Most of the scenes depend on their
 * order, since a score must be sent or stored before its day ends to bring a reward.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Two days of the daily challenge with the game's real server.</summary>
public sealed class PlayedChallengeTests : PlayedTest
{
    /// <summary>
    /// The challenge day begins at eight in the morning of the game's clock, so at 07:59:55 on the
    /// 7th it is still the 6th, and at 08:01 it is the 7th.
    /// </summary>
    private const string Today = "20250806", Tomorrow = "20250807";

    private static DailyChallengeSystem Challenges => PlayerArchitecture.S.GetSystem<DailyChallengeSystem>();

    [Theory]
    [InlineData(AllLanguage.English, false)]
    [InlineData(AllLanguage.Spanish, true)]
    public void A_player_learns_it_is_ranked_improves_offline_and_claims_his_reward_the_next_day(AllLanguage language, bool isOnNetwork)
    {
        // Without a server here the calls with ?. below do nothing, and the same story runs
        // without the network.
        using var server = isOnNetwork ? new LoopbackServer() : null;
        Begin(new(Level: 81) { Language = language, BeforeStart = () => server?.Connect() });
        FollowLessons(saysEnglish: language != AllLanguage.English);

        WasteACard();
        var first = Game.Robot.PlayLevel();
        // At least one quest must be finished. Within the cycle the index may be 0, so being in
        // the cycle counts as well.
        Assert.True(first.Quests is { taskIndex: > 0 } or { inTaskCycle: true });
        if (language != AllLanguage.English) Assert.Empty(first.Progress.findLostWords);
        Game.Robot.GoOnUntil<DailyChallengePanel>();
        ExpectRanked(first.score);
        // The challenge is in English for everybody, so the player's own words must be back
        // afterwards: PERRO is found for the Spanish player and not for the English one.
        Assert.Equal(language == AllLanguage.Spanish, PlayerArchitecture.S.GetModel<WordMapModel>().GetTrueWords("PERRO").Count > 0);

        Game.Tap<DailyChallengePanel>("PlayBtn");
        // The line is cut once the board has been asked for, so the second score cannot reach the
        // server when the level ends.
        Game.IsOnline = false;
        var second = Game.Robot.PlayLevel();
        Assert.True(second.score > first.score, $"{second.score} after {first.score}");
        Game.Robot.GoOnUntil<SettlePanel>();
        server?.Restart();
        Game.IsOnline = true;
        // The process dies with the score unsent, so the ranking expected below can only come from
        // what the device has stored.
        Game.KillAndStart();
        Open();
        var rank = ExpectRanked(second.score);

        Game.Close();
        // The day changes while the game is closed, and the restarted server has to know the
        // ranking of the day before.
        Game.MoveClockTo(new(2025, 8, 7, 8, 1, 0));
        server?.Restart();
        Game.Start();
        Open();
        var coins = Items.GetCoinNum();
        var final = Challenges.GetHistoryRankingData()!.currentUser!;
        // A higher number is a lower place. Others may have passed the player by the end of the
        // day, but his own place cannot have improved.
        Assert.True(final.score == second.score && final.ranking >= rank);
        // The sum is worked out from the day's own table before the claim, so that the balance can
        // be compared with it later.
        var reward = Challenges.GetHistoryChallengeConfig()!.GetReward(final.ranking, isDeepDive: false).Single(gift => gift.Item == ItemId.Coin).Count;
        Game.Tap<DailyChallengePanel>("CollectBtn");
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Tap<DailyChallengePanel>("ClaimBtn");
        Game.WaitUntil("today's ranking", () => Game.Sees<DailyChallengePanel>("PlayBtn"));

        // The game is killed right after the claim, so a reward that was lost or paid a second
        // time would show in the balance.
        Game.KillAndStart();
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Assert.Equal(coins + reward, Items.GetCoinNum());
        Game.WaitFor<DailyChallengeInfoPanel>();
        // A board is named after its day, which shows that each level was played on the right one.
        Assert.Equal((Today, Tomorrow), (first.gridData.name, Game.Robot.PlayLevel().gridData.name));
    }

    [Fact]
    public void A_day_that_ends_while_the_game_stays_open_brings_its_reward_and_the_next_board()
    {
        Begin(new(Level: 82));
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.Robot.GoOnUntil("the deal", () => Game.Find<GamePanel>()?.CanTouch() == true);
        // The day ends with the board already dealt. What is played from here on still counts for
        // the 6th, as the final score and the name of the board confirm.
        Game.MoveClockTo(new(2025, 8, 7, 8, 1, 0));
        var late = Game.Robot.PlayLevel();
        Game.Robot.GoOnUntil<DailyChallengePanel>();
        Game.WaitUntil("the final rank", () => Game.CanTap<DailyChallengePanel>("CollectBtn"));
        Assert.EndsWith(Figures.Write(late.score), Game.Read<DailyChallengePanel>("ScoreTxt"));

        Game.Tap<DailyChallengePanel>("CollectBtn");
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Tap<DailyChallengePanel>("ClaimBtn");
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.WaitFor<DailyChallengeInfoPanel>();
        Assert.Equal((Today, Tomorrow), (late.gridData.name, Game.Find<GamePanel>()!.Run.gridData.name));
    }

    [Fact]
    public void A_player_who_leaves_the_game_open_at_home_overnight_sees_that_his_reward_is_due()
    {
        // The play button counts as already used today, so the red dot is off at first and can
        // only appear because of the reward.
        Begin(new(Level: 82) { Prepare = () => Data<DailyChallengeData>().SetDateClickPlayBtn(Today) });
        Game.Robot.GoHome();
        // The score goes straight to the server without a level being played; it must have arrived
        // before the day ends, or there would be no reward to collect.
        var sent = Challenges.SetScoreServer(ScoreEntry.Own(Today, 900), null, null);
        Game.WaitUntil("the score to arrive", () => sent.IsCompleted);
        Data<DailyChallengeData>().SetLastChallengeDate(Today);
        Assert.False(Game.Sees<HomePanel>("DaiyChallenge/RedPoint"));

        // The day ends before his eyes: a question too early would only be repeated a minute later.
        Game.MoveClockTo(new(2025, 8, 7, 7, 59, 55));
        Game.WaitUntil("the red dot", () => Game.Sees<HomePanel>("DaiyChallenge/RedPoint"));
        Assert.Equal(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish), Game.Read<HomePanel>("DaiyChallenge/Label/Text"));
        // The tile keeps the number of the day whose reward is due, even over a restart, and turns
        // to 7 only when the reward has been claimed and the page closed.
        Assert.Equal("6", Game.Read<HomePanel>("DaiyChallenge/Day"));

        Game.Restart();
        Game.Robot.GoHome();
        Assert.Equal("6", Game.Read<HomePanel>("DaiyChallenge/Day"));
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        Game.Tap<DailyChallengePanel>("CollectBtn");
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Tap<DailyChallengePanel>("CloseBtn");
        Game.WaitUntil("the new day's number", () => Game.Read<HomePanel>("DaiyChallenge/Day") == "7");
    }

    [Fact]
    public void A_window_that_is_open_on_two_mornings_has_the_next_board_at_once_on_each()
    {
        Begin(new(Level: 82));
        Game.Robot.GoHome();
        Game.MoveClockTo(new(2025, 8, 7, 7, 59, 55));
        Game.WaitUntil("the first morning's board", () => Challenges.todayChallengeConfig?.date == Tomorrow);
        Game.MoveClockTo(new(2025, 8, 8, 8, 10, 0));
        // After the first morning the clock leaps a whole day, and two seconds must be enough for
        // the next board, so there is no room for a slow repeated question.
        Game.Run(2);
        Assert.Equal("20250808", Challenges.todayChallengeConfig?.date);
    }

    /// <summary>The page may not open at all, when the day has changed and the new one does not come.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_earned_waits_until_the_player_who_left_his_game_has_closed_the_page(bool opens)
    {
        var line = new BadLine();
        Begin(new(Level: 82) { BeforeStart = line.Install, Prepare = () => Data<DailyChallengeData>().SetShowedDCGuide(true) });
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.Tap<DailyChallengeInfoPanel>("GotBtn");
        var coins = Items.GetCoinNum();
        // This earns a reward outside the challenge, which is the one that has to wait for the
        // page.
        PlayerArchitecture.S.GetSystem<TopTaskSystem>().AddCollections(900, 1);
        // The challenge counts as not yet loaded, and its requests are held back and their answers
        // lost, so the page has nothing to open with.
        if (!opens) (Challenges.inited, line.Holds, line.LosesAnswer) = (false, "/daily_challenge/", "/daily_challenge/");
        Game.Tap<GamePanel>("SettingBtn");
        Game.Tap<GameSettingPanel>("ReturnBtn");
        if (opens)
        {
            Game.WaitFor<DailyChallengePanel>();
            // Five seconds with the page open must not bring the coins; they may come only after
            // it is closed.
            Game.Run(5);
            Assert.Equal(coins, Items.GetCoinNum());
            Game.Tap<DailyChallengePanel>("CloseBtn");
        }
        else
        {
            Game.WaitUntilClosed<GamePanel>();
            // The held requests are released only when the play screen is gone, so the reward has
            // to find its way without the page ever having opened.
            line.LetGo();
        }
        Game.WaitUntil("the reward", () => Items.GetCoinNum() > coins);
    }

    [Fact]
    public void It_is_played_in_2040_too()
    {
        // The date lies beyond January 2038, where a signed 32-bit count of Unix seconds runs out.
        Begin(new(Level: 82) { Date = new(2040, 8, 6, 12, 0, 0) });
        Game.Robot.GoHome();
        // Noon less eight hours is four in the morning of the same date, so the score below
        // belongs to 20400806.
        Assert.Equal(Game.Now.AddHours(-8), GameClock.S.DailyChallengeTime, TimeSpan.FromSeconds(2));
        var rank = 0;
        // The rank comes through the callback, and as places start at 1, a value above 0 shows
        // that the server has answered.
        _ = Challenges.SetScoreServer(ScoreEntry.Own("20400806", 900), null, taken => rank = taken);
        Game.WaitUntil("the rank", () => rank > 0);
    }

    [Fact]
    public void Another_players_picture_leads_to_his_profile()
    {
        Begin(new(Level: 82));
        Open();
        Game.Run(1);
        // The name is read before the taps, to be compared with the profile that they lead to.
        var name = Game.Read<DailyChallengePanel>("Rank2/UserName");
        Game.Tap<DailyChallengePanel>("Rank2/Player");
        Game.Tap<DCPlayerTipPanel>("Btn");
        Game.WaitFor<ProfilePanel>();
        Assert.Equal(name, Game.Read<ProfilePanel>("NameBtn/Name"));
    }

    /// <summary>
    /// Goes through the lessons in the order in which they appear and ends on the board with all of
    /// them closed. The note that the challenge is in English must be there exactly when the
    /// player's language is another.
    /// </summary>
    private void FollowLessons(bool saysEnglish)
    {
        Game.Robot.GoOnUntil<GuideDailyChallengePanel>();
        Game.Robot.GoOnUntil<DailyChallengeHowToPlayPanel>();
        Game.Run(0.5f);
        // The guide counts as complete as soon as the how-to-play page is up, before its button is
        // tapped.
        Assert.True(Data<GuideData>().IsComplete(DailyChallengeSystem.GuideName));
        Assert.Equal(saysEnglish, Game.Sees<DailyChallengeHowToPlayPanel>("InEnglish"));
        Game.Tap<DailyChallengeHowToPlayPanel>("GotBtn");
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.WaitUntil("the first quest", () => Game.CanTap<GuideDailyChallengeInGamePanel>("GotBtn"));
        Assert.Equal(saysEnglish, Game.Sees<GuideDailyChallengeInGamePanel>("InEnglish"));
        Game.Tap<GuideDailyChallengeInGamePanel>("GotBtn");
        Game.Tap<DailyChallengeInfoPanel>("GotBtn");
        Game.Tap<GamePanel>("HowToPlayBtn");
        Game.Tap<DailyChallengeHowToPlayPanel>("GotBtn");
    }

    /// <summary>Cards left in the stock are points, so the same words will score more the next time.</summary>
    private void WasteACard()
    {
        var play = Game.Find<GamePanel>()!;
        Game.Tap(play.Board.GetMono(play.Run.Board.Extra.leftCardStack.Last()).Node);
    }

    private void Open()
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        Game.WaitFor<DailyChallengePanel>();
    }

    /// <returns>The player's rank.</returns>
    private int ExpectRanked(int score)
    {
        // The page is there before its ranking is, so openSuccess is awaited first; the data read
        // next is taken to be present.
        Game.WaitUntil("the ranking", () => Game.Find<DailyChallengePanel>() is { openSuccess: true });
        var own = Challenges.GetTodayRankingData()!.currentUser!;
        Assert.Equal(score, own.score);
        // A player on the podium is shown in the row of his place, such as Rank2; below it he has
        // the separate row CurRank.
        var place = own.ranking <= PodiumPlace.Count ? $"Rank{own.ranking}" : "CurRank";
        Assert.EndsWith(Figures.Write(score), Game.Find<DailyChallengePanel>()!.Node.FindBelow($"+{place}")!.Find<MyText>("Score")!.Value);
        return own.ranking;
    }
}
