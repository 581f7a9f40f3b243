/*
 * Plays the daily challenge in a running game against a ChallengeServer whose day, ranking and
 * replies the test sets and whose Asked list records the requests in order. A test sets up the
 * server first, because the start of the game already sends requests. Start then begins a saved
 * game, Arrive also goes to the home screen, and Open goes on to the challenge screen with its
 * ranking. Answers arrive only while the game runs, so Push and Await let it run until a task is
 * done.
 */
using System.Net;
using System.Net.Sockets;
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;
using static MainGame.Tests.ChallengeServer;

namespace MainGame.Tests;

/// <summary>The daily challenge against a server that says what the test wants.</summary>
public sealed class ScriptedChallengeTests : PlayedTest
{
    /// <summary>
    /// Three ways to fail: a refusal by code, a success without a result, and text that is no JSON.
    /// </summary>
    private const string Refusal = """{ "code": 500 }""", Empty = """{ "code": 200 }""", Scraps = "<html>";

    private readonly ChallengeServer server = new();

    private static DailyChallengeSystem Challenges => PlayerArchitecture.S.GetSystem<DailyChallengeSystem>();

    private static DailyChallengeData Record => Data<DailyChallengeData>();

    /// <summary>
    /// The reward is due when the played day is over and the server has a rank for the player, even
    /// rank 0. The best rank is written only for a real rank that beats the old one: 7 does not
    /// replace 5.
    /// </summary>
    [Theory]
    [InlineData(Yesterday, 1, 0, true, "1")]
    [InlineData(Yesterday, 70, 0, true, "15%")]
    [InlineData(Yesterday, 7, 5, true, null)]
    [InlineData(Yesterday, 0, 0, true, null)]
    [InlineData(Yesterday, null, 0, false, null)]
    [InlineData(Today, 1, 0, false, null)]
    public void A_rank_is_claimed_once_and_recorded_when_its_day_is_over(string played, int? rank, int best, bool isDue, string? bestText)
    {
        // Without an own entry the server knows no rank for the player, so nothing can be claimed.
        server.Own = rank is { } own ? new(own, 500) : null;
        Arrive(() =>
        {
            Record.SetLastChallengeDate(played);
            Record.SetBestRankInt(best);
        });

        // The past day is asked for before the current one, and the ranking before the level each
        // time.
        Assert.Equal([$"pull_v2 {played}", $"level {played}", "pull_v2", "level"], server.Asked);
        // Checked before any claim, since the record is made on arrival and not by claiming.
        Assert.Equal((bestText, bestText == "1"), (Record.bestRank, Record.dc1stMap.ContainsKey(played)));
        Assert.Equal(isDue, Challenges.ClaimReward(isDeepDive: false) != null);
        // The second claim finds nothing left, which keeps a reward from being paid twice.
        Assert.Null(Challenges.ClaimReward(isDeepDive: false));
    }

    [Fact]
    public void A_score_waits_until_the_server_has_taken_one_as_high()
    {
        // A score of the day before is pending too. It must be gone by the restart below, where
        // only today's push is expected.
        Arrive(() => Record.AddFailCommitSocre(Yesterday, 900));
        Game.AllowError("json to obj error");
        // Each push fails in another way. The pending score must end as the highest, 500, and not
        // as the last, 400.
        foreach (var (score, reply) in new[] { (300, Refusal), (500, Empty), (400, Scraps) })
        {
            server.Replies["push"] = reply;
            Assert.Null(Push(score));
        }
        server.Replies.Clear();
        // The server takes 450, but 500 is higher and so stays pending.
        Assert.Equal(7, Push(450));
        Assert.Equal(500, Record.failCommitSocre[Today]);

        // Cleared here so that the list below holds only what the new start sends.
        server.Asked.Clear();
        // The pending score must go out even when the ranking cannot be had.
        server.Replies["pull_v2"] = Refusal;
        // A frame has to end before the kill, because saving happens at the end of a frame.
        Game.Step();
        Game.KillAndStart();
        Game.WaitUntil("the score to be taken", () => Record.failCommitSocre.Count == 0);
        Assert.Equal(["pull_v2", "level", $"push {Today} 500"], server.Asked);
        // Five pushes were tried and two were taken, 450 and 500. The failed ones do not count as
        // completed.
        Assert.Equal(2, Record.completeMap[Today]);
    }

    /// <summary>
    /// Both ways back lead to the same end: the network returns, or the player opens the challenge.
    /// </summary>
    [Theory]
    [InlineData("connection")]
    [InlineData("challenge")]
    public void Yesterdays_score_is_sent_as_soon_as_it_can_be_and_counts_for_the_reward(string back)
    {
        // The refusal holds through the start, so the score is still pending and no reward can be
        // claimed yet.
        server.Replies["push"] = Refusal;
        Arrive(() =>
        {
            Record.SetLastChallengeDate(Yesterday);
            Record.AddFailCommitSocre(Yesterday, 900);
            // This score is older than yesterday's. It must leave the pending list as well, or the
            // last assertion fails.
            Record.AddFailCommitSocre("20250804", 900);
        });
        Assert.False(Challenges.CanClaimReward());
        server.Replies.Clear();
        // The ranking now holds the score, as it would after a push. It is set before the retry so
        // that the pull that follows finds a rank.
        server.Own = new(7, 900);
        if (back == "connection")
        {
            Game.IsOnline = false;
            // The game runs offline for six seconds first, so that it can notice the loss and then
            // the return.
            Game.Run(6);
            Game.IsOnline = true;
        }
        else Game.Tap<HomePanel>("DaiyChallenge/Tile");
        Game.WaitUntil("the reward", Challenges.CanClaimReward);
        Assert.Contains($"push {Yesterday} 900", server.Asked);
        Assert.Empty(Record.failCommitSocre);
    }

    /// <param name="failures">How often it does not come: at the start only, or before the screen opens too.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_reward_whose_ranking_does_not_come_at_once_is_shown_before_the_next_game(int failures)
    {
        server.Own = new(7, 500);
        // Only yesterday's ranking is refused. Today's still comes, so the screen can open.
        server.Replies[$"pull_v2 {Yesterday}"] = Refusal;
        Arrive(() => Record.SetLastChallengeDate(Yesterday));
        // With one failure the ranking is there again before the tile is tapped. With two it fails
        // once more, and the server recovers only after the screen has opened.
        if (failures == 1) server.Replies.Clear();
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        if (failures == 2)
        {
            Game.WaitUntil("today's ranking", () => Game.Find<DailyChallengePanel>() is { openSuccess: true });
            server.Replies.Clear();
            // Fetches again by hand, as the screen is already open and its own attempt has failed.
            Assert.True(Await(Challenges.TryGetAllData(showLoading: false)));
        }
        Game.Tap<DailyChallengePanel>("CollectBtn");
        Game.WaitFor<RewardPanel>();
    }

    [Fact]
    public void A_broken_reply_fails_the_pull_and_costs_no_saved_game()
    {
        // A saved game for today is at stake: it must still be there after the failed pulls.
        Arrive(() => Record.SetChallengeData(new() { date = Today }));
        Game.AllowError("json to obj error");
        foreach (var path in new[] { "level", "pull_v2" })
        {
            // A refusal returns false and calls neither callback. The other replies call the
            // failure callback. Because heard collects the calls, a second call or a stray success
            // would show up in the text.
            foreach (var (reply, told) in new[] { (Refusal, ""), (Empty, "failed"), (Scraps, "failed"), ("""{ "code": 200, "result": [1] }""", "failed") })
            {
                server.Replies[path] = reply;
                var heard = "";
                Func<string, Action, Action, Task<bool>> download = path == "level" ? Challenges.DownloadConfig : Challenges.DownloadRanking;
                Assert.False(Await(download("", () => heard += "failed", () => heard += "came")));
                Assert.Equal(told, heard);
            }
        }
        // A well-formed reply whose ranking is null counts as a failure too.
        server.Replies["pull_v2"] = """{ "code": 200, "result": { "rankingInfo": null } }""";
        Assert.False(Await(Challenges.DownloadRanking("")));
        Assert.NotNull(Record.challengeSaveData);
    }

    [Fact]
    public void A_board_with_what_this_version_does_not_know_is_not_played()
    {
        Arrive();
        Open();
        var day = server.Day;
        // One unknown quest, one unknown card type and one empty board. The with expressions copy
        // the day, so the server's own stays as it was.
        DailyChallengeServerConfig[] unknown =
        [
            day with { taskCycle = [99999] }, day with { gridDataJson = """{ "data": [{ "cardType": 6 }] }""" }, day with { gridDataJson = "" },
        ];
        foreach (var challenge in unknown)
        {
            // The date is set to today so that a wrong date cannot be the reason for the refusal.
            Challenges.todayChallengeConfig = challenge with { date = Today };
            Game.Tap<DailyChallengePanel>("PlayBtn");
            Game.Run(0.5f);
            // clickedPlayBtn must stay false too, so that a refused board leaves no trace of a
            // started game.
            Assert.False(Game.IsOpen<GamePanel>() || Record.clickedPlayBtn);
        }
    }

    [Fact]
    public void Late_in_the_day_the_player_is_warned_and_a_server_that_lags_is_asked_once_a_minute()
    {
        Arrive();
        // The challenge day turns at 08:00 on this clock, so a quarter of an hour is left of the
        // 6th.
        Game.MoveClockTo(new(2025, 8, 7, 7, 45, 0));
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.Tap<PublicDialogPanel>("Sheet/Close");
        server.Asked.Clear();
        // This reaches the turn of the day while the server still offers the 6th. After 50 seconds
        // there has been one request, after 65 a second.
        Game.Pass(TimeSpan.FromMinutes(15));
        Game.Run(50);
        Assert.Single(server.Asked, "level");
        Game.Run(15);
        Assert.Equal(2, server.Asked.Count(line => line == "level"));
    }

    [Fact]
    public void Late_in_the_day_the_warning_is_the_only_question_before_a_new_start()
    {
        Arrive(() => Record.SetShowedDCGuide(true));
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.Tap<DailyChallengeInfoPanel>("GotBtn");
        // Moved only once the game is under way, so that the warning belongs to the restart and
        // not to the first start.
        Game.MoveClockTo(new(2025, 8, 7, 7, 45, 0));
        var run = Game.Find<GamePanel>()!.Run;
        Game.Tap<GamePanel>("SettingBtn");
        Game.Tap<GameSettingPanel>("ReStartBtn");
        // Earlier in the day ReStartBtn leads to RestartPanel, as the next test shows. Here the
        // new deal must follow this dialog directly.
        Game.Tap<PublicDialogPanel>("GotitBtn");
        // A changed Run tells the new deal from the old one, which stays findable for a while.
        // CanTouch tells that dealing is over.
        Game.WaitUntil("a new deal", () => Game.Find<GamePanel>() is { } screen && screen.Run != run && screen.CanTouch());
        Assert.False(Game.IsOpen<GameSettingPanel>());
    }

    [Fact]
    public void A_game_is_resumed_begun_anew_with_the_days_board_and_kept_through_a_kill_at_its_last_word()
    {
        Arrive(() => Record.SetShowedDCGuide(true));
        Open();
        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.Tap<DailyChallengeInfoPanel>("GotBtn");
        Game.Tap<GamePanel>("SettingBtn");
        Game.Tap<GameSettingPanel>("ReturnBtn");
        // Leaving at once still has to make a save, which the button then offers to continue.
        Game.WaitUntil("the saved game", () => Game.Find<DailyChallengePanel>() is { openSuccess: true });
        Assert.Equal("Continue", Game.Read<DailyChallengePanel>("PlayTxt"));

        Game.Tap<DailyChallengePanel>("PlayBtn");
        Game.WaitUntil("the deal", () => Game.Find<GamePanel>()?.CanTouch() == true);
        var resumed = Game.Find<GamePanel>()!.Run;
        Game.Tap<GamePanel>("SettingBtn");
        Game.Tap<GameSettingPanel>("ReStartBtn");
        Game.Tap<RestartPanel>("PayBtn");
        Game.WaitUntil("a new deal", () => Game.Find<GamePanel>()!.Run != resumed);
        Game.WaitUntil("the deal", () => Game.Find<GamePanel>()!.CanTouch());
        // Opened from code, to read the date it shows for the challenge of 20250806.
        RestartPanel.Open(Game.Find<GamePanel>()!.Run.level, [], 0, GamePlayType.DailyChallenage);
        Assert.Equal("Aug 6th", Game.Read<RestartPanel>("Ribbon/Label"));
        Game.Tap<RestartPanel>("ReturnBtn");
        // The solution is a single word, so this one submission ends the game.
        var run = Game.Robot.PlayLevel(solution: ["WORD"]);
        Assert.Equal(["WORD"], run.Progress.submitWordList);

        // The kill comes one frame after the last word, before the score need have reached the
        // server. The next start must push it.
        Game.Step();
        Game.KillAndStart();
        Game.WaitUntil("the score", () => server.Asked.Contains($"push {Today} {run.score}"));
    }

    [Fact]
    public void An_update_brings_other_quests_and_another_board_with_the_next_day()
    {
        // The day is fixed before the start, so that the game keeps this version of it.
        server.Day = server.Day with { task = [101] };
        Arrive();
        var before = Challenges.todayChallengeConfig!;
        // The same date now has other content. After a restart the kept version must still be in
        // use, as a change in mid-day would alter a board already begun.
        server.Day = server.Day with { task = [601], gridDataJson = server.Day.gridDataJson.Replace("W", "L") };
        Game.Restart();
        Assert.Equal((101, before.gridDataJson), (Challenges.todayChallengeConfig!.task.Single(), Challenges.todayChallengeConfig.gridDataJson));
        server.Replies.Clear();
        // Only a new date brings the new quest, 601.
        server.Day = server.Day with { date = "20250807" };
        Assert.True(Await(Challenges.DownloadConfig("")));
        Assert.Equal(601, Challenges.todayChallengeConfig!.task.Single());
    }

    [Fact]
    public void Other_players_bring_no_markup_and_no_picture_in_the_clear()
    {
        using TcpListener clear = new(IPAddress.Loopback, 0), secure = new(IPAddress.Loopback, 0);
        // Port 0 lets the system choose free ports. The listeners never answer; a pending
        // connection is enough to show that a picture was asked for.
        clear.Start();
        secure.Start();
        server.Own = new(0, 0);
        // Covers markup in names, a null entry, a missing name and an empty picture address.
        server.Listed = [Player("<color=red>Eve", $"http://{clear.LocalEndpoint}/a.png"), null, Player(null, $"https://{secure.LocalEndpoint}/b.png"), Player("<b>Mal", "")];
        Arrive();
        Open();

        // Waiting for the encrypted connection first gives the plain one time to turn up before
        // its absence is checked.
        Assert.True(SpinWait.SpinUntil(secure.Pending, TimeSpan.FromSeconds(10)));
        Assert.False(clear.Pending());
        // Assert.All also passes on an empty list. The next assertion shows that a name with '<'
        // really is on the screen.
        Assert.All(Game.Find<DailyChallengePanel>()!.Node.AllBelow<Text>().Where(text => text.Value.Contains('<')), text => Assert.False(text.IsRich));
        Assert.Equal(("<color=red>Eve", "-", "-"), (Read("Rank1/UserName"), Read("Rank2/UserName"), Read("CurRank/Rank")));

        static RankingItem Player(string? name, string picture) => new(0, name, "1", "x", GameData.FacebookHead, picture, 0, 0, 10);

        string Read(string part) => Game.Read<DailyChallengePanel>(part);
    }

    [Fact]
    public void It_is_fetched_and_taught_when_its_level_is_reached()
    {
        // Level 80 is one short of the challenge, so nothing may be asked of the server until the
        // level is won.
        Start(80, prepare: null);
        Game.Robot.GoHome();
        Assert.Empty(server.Asked);
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<GuideDailyChallengePanel>();
    }

    /// <summary>
    /// Without a network or a player name the screen cannot be used, so the guide must close and
    /// stay incomplete, to be taught another time.
    /// </summary>
    [Theory]
    [InlineData("offline", false)]
    [InlineData("nameless", false)]
    [InlineData("past day", true)]
    public void The_lesson_lets_go_without_its_screen_and_ends_on_a_past_day_too(string trouble, bool isTaught)
    {
        server.Own = new(7, 500);
        Start(81, () =>
        {
            if (trouble == "nameless") Data<GameData>().userName = "";
            if (trouble == "past day") Record.SetLastChallengeDate(Yesterday);
        });
        Game.Robot.GoOnUntil<GuideDailyChallengePanel>();
        Game.Run(0.5f);
        // The network goes only after the guide has appeared, so the guide is already waiting for
        // the tap when it fails.
        Game.IsOnline = trouble != "offline";
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        if (isTaught) Game.Tap<DailyChallengePanel>("GuideBtn");
        if (isTaught) Game.Run(1);
        Game.WaitUntilClosed<GuideDailyChallengePanel>();
        Assert.Equal(isTaught, Data<GuideData>().IsComplete(DailyChallengeSystem.GuideName));
    }

    [Fact]
    public void Behind_the_switches_a_hand_leads_to_the_rules_and_playing_is_rewarded_once()
    {
        // Turned on before the start, so that the game meets them from its first frame.
        Switches.IsNewDcGuide.Turn(true);
        Switches.IsNewDCPop.Turn(true);
        Start(81, () => Record.SetCompleteMap(Today));
        Game.Robot.GoOnUntil("the hand", () => Record.showedHomepanelHand);
        Open();
        Game.Tap<DailyChallengeHowToPlayPanel>("GotBtn");
        Game.Tap<DailyChallengePanel>("CloseBtn");

        var coins = Items.GetCoinNum();
        new TriggerHomePanel_dc(DailyChallengePopPanel.Finished).Send();
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Tap<DailyChallengePopPanel>("LevelBtn");
        // Claiming pays 200 coins and marks the day once.
        Assert.Equal((coins + 200, 1), (Items.GetCoinNum(), Record.dailyRewardClaimed[Today]));
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitFor<GamePanel>();
        // LevelBtn leads to an ordinary level, so the challenge screen must not stay open behind
        // it.
        Assert.False(Game.IsOpen<DailyChallengePanel>());
    }

    [Fact]
    public void The_offer_is_bought_and_closes()
    {
        Arrive();
        Open();
        // Read just before the purchase, so that the difference of 1,500 is the purchase alone.
        var coins = Items.GetCoinNum();
        Game.Tap<DailyChallengePanel>("ShopComp");
        Game.WaitFor<DailyChallengeShopPanel>();
        Assert.Equal("$7.99", Game.Read<DailyChallengeShopPanel>("BuyBtn/Label"));
        Game.Tap<DailyChallengeShopPanel>("BuyBtn");
        Game.ConfirmPurchase();
        Game.WaitUntilClosed<DailyChallengeShopPanel>();
        Assert.Equal(coins + 1500, Items.GetCoinNum());
    }

    /// <summary>
    /// The preparing run has its own server, so Asked of the field stays empty until the real
    /// start. Its pushes are refused to keep prepared scores pending. The name is set before
    /// prepare runs, so that a test can take it away again.
    /// </summary>
    private void Start(int level, Action? prepare) => Begin(new SavedGame(level)
    {
        BeforeStart = () =>
        {
            server.Install();
            PricedStore.Open();
        },
        Prepare = () =>
        {
            // The save is made in a short run of its own, which gets the same day and sends nothing.
            new ChallengeServer { Day = server.Day, Replies = { ["push"] = Refusal } }.Install();
            (Data<GameData>().userName, Data<GameData>().headId) = ("Marina", 1);
            prepare?.Invoke();
        },
    });

    private void Arrive(Action? prepare = null)
    {
        // Level 82 is past 81, where the guide would get in the way.
        Start(82, prepare);
        Game.Robot.GoHome();
    }

    private void Open()
    {
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        // The panel exists before its data does, so openSuccess is awaited and not just the panel.
        Game.WaitUntil("the ranking", () => Game.Find<DailyChallengePanel>() is { openSuccess: true });
    }

    /// <returns>The new rank; null when the push failed.</returns>
    private int? Push(int score)
    {
        // Joins the two callbacks into one task. SetResult throws when called twice, so at most
        // one of them can answer.
        var answer = new TaskCompletionSource<int?>();
        Challenges.TrySetScore(ScoreEntry.Own(Today, score), rank => answer.SetResult(rank), () => answer.SetResult(null));
        return Await(answer.Task);
    }

    private T Await<T>(Task<T> task)
    {
        // The wait must come first: Result blocks the thread that runs the frames, and the task
        // would never finish.
        Game.WaitUntil("an answer", () => task.IsCompleted);
        return task.Result;
    }
}
