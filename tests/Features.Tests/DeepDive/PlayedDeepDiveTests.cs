/*
 * Plays the weekly dive through its screens, from the tile at home to the grand prize and the
 * change of week. Most tests begin with a save from Diver, which sets the stage and the pearls,
 * then go through Open to reach the path and through Tap or Claim to use a node. Results are read
 * from the saved state as well as from the texts on the screen. The prices of the first group run
 * through the sums: the first shell costs 20 pearls, the third and seventh are sold for money, and
 * the grand prize costs 600.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedDeepDiveTests : PlayedTest
{
    private static DeepDiveJourneySystem Journey => PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>();

    private static int Pearls => Journey.GetCollections();

    [Fact]
    public void A_newcomer_opens_the_first_shell_and_is_led_to_more_pearls()
    {
        // Starts one level short, so that the tile is still missing and the next win, which
        // reaches level 40, brings it with the first 20 pearls.
        Begin(new(Level: 39) { Prepare = () => Data<StarBoxData>().SetNewBoxReviewCount(1) });
        Game.Robot.GoHome();
        Assert.False(Game.Sees<HomePanel>("DeepDiveJourney/Tile"));
        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        Assert.Equal("20", Game.Read<HomePanel>("DeepDiveJourney/Amount"));

        Open();
        Game.Tap<DeepDiveJourneyHowToPlayPanel>("GotIt");
        Game.WaitUntil("the hand", () => Game.Sees<DeepDiveJourneyPanel>("Hand/Finger"));
        var shuffles = Items.GetItemNum(ItemId.Shuffle);
        // The first shell takes all 20 pearls and gives one shuffle. The hand has done its work
        // and must be gone.
        Claim("Shell1/Btn");
        Assert.Equal((0, shuffles + 1), (Pearls, Items.GetItemNum(ItemId.Shuffle)));
        Assert.False(Game.Sees<DeepDiveJourneyPanel>("Hand/Finger"));

        // The third shell is for sale but not yet next, so a tap brings a tip and must not open
        // the store.
        Tap("Shell3/Btn");
        Game.WaitFor<GameTipPanel>();
        Assert.False(Game.IsOpen<FreeStorePanel>());
        Game.WaitUntilClosed<GameTipPanel>();
        // This shell is next, but no pearls are left, so the tip has a button that leads to a
        // level.
        Tap("Shell2/Btn");
        Game.Tap<GameTipWithBtnPanel>("Root/Btn");
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitUntilClosed<DeepDiveJourneyPanel>();
        var gains = new List<(int? Reason, int Pearls)>();
        // Registered before the level is won, or its pearls would be missed. The difference of the
        // two amounts is the gain, kept with its reason.
        EnumEventSystem.S.Register<ItemNumChange>(change =>
        {
            if (change.Item == ItemId.Pearl) gains.Add((change.Reason, change.Now - change.Before));
        });
        Game.Robot.WinLevel();
        Assert.Contains((999, 5), gains);

        var boxes = PlayerArchitecture.S.GetSystem<StarBoxSystem>();
        // Adds just the stars that are missing. Max keeps the number from going below zero if the
        // box is already full.
        Items.AddStar(Math.Max(0, boxes.GetProgress().Need - boxes.GetProgress().Current));
        // Read before the robot opens the box, while CanReward still speaks of this one.
        var inBox = boxes.CanReward().Tier!.extra_reward[1];
        Game.Robot.GoOnUntil("the open box", () => Data<StarBoxData>().GetBoxReviewCount() > 1);
        Game.Robot.GoHome();
        Assert.Contains((9, inBox), gains);
        // The tile's number may lag behind the balance, so the test waits for the two to agree.
        Game.WaitUntil("all pearls on the tile", () => Game.Read<HomePanel>("DeepDiveJourney/Amount") == $"{Pearls}");
    }

    [Fact]
    public void The_bubble_of_a_new_dive_points_at_the_place_of_a_tile_that_still_slides_in()
    {
        Begin(Diver(stage: 0, pearls: 0));
        Game.WaitFor<GameTipPanel>();
        Game.Run(1);
        var tile = Game.Find<HomePanel>()!.DeepDiveJourney.Button.Node;
        // Only the horizontal place is compared, with a tolerance of one unit.
        Assert.Equal(tile.Position.X, Game.Find<GameTipPanel>()!.Node.Find("SafeArea/Root")!.Position.X, 1f);
    }

    [Fact]
    public void The_next_node_never_leaves_the_player_s_sight()
    {
        // Shells 4, 5, 6 and 8 cost 410 pearls together and the grand prize 600, so 1010 is spent
        // to the last pearl.
        Begin(Diver(stage: 3, pearls: 1010));
        Open();
        foreach (var node in (string[])["Shell4/Btn", "Shell5/Btn", "Shell6/Btn", "Shell7/Btn", "Shell8/Btn", "btnGrandPrize"])
        {
            // Calls Game.Tap and not the Tap of this class, which would drag the path. The test
            // would otherwise hide a next node that the screen failed to bring into view.
            Game.Tap<DeepDiveJourneyPanel>(node);
            if (node == "Shell7/Btn") Game.ConfirmPurchase();
            Game.Tap<RewardPanel>("ClaimBtn");
            Game.WaitUntilClosed<RewardPanel>();
        }
        Assert.Equal((0, 0), (Pearls, Journey.GetStage()));
    }

    [Fact]
    public void The_grand_prize_outlives_a_kill_and_the_next_week_has_the_next_path()
    {
        Begin(Diver(stage: 1, pearls: 1130));
        Open();
        // Shells 3 and 7 are paid with money. The others cost 70 + 410 pearls, and with the grand
        // prize 1130 - 480 - 600 = 50 remain.
        for (var shell = 2; shell <= 8; shell++) Claim($"Shell{shell}/Btn", isBought: shell is 3 or 7);
        // Counted after the shells, so that their prizes do not mix with the 3000 coins of the
        // grand prize.
        var coins = Items.GetCoinNum();
        // Tap and not Claim, because the game has to be killed while the prize is shown but not
        // yet collected.
        Tap("btnGrandPrize");
        Game.WaitFor<RewardPanel>();
        Game.KillAndStart();
        Assert.Equal((coins + 3000, 50, 0), (Items.GetCoinNum(), Pearls, Journey.GetStage()));

        Game.Robot.GoHome();
        Game.MoveClockTo(new(2025, 8, 11, 8, 0, 1));
        Game.WaitUntil("the end of the week", () => !Journey.IsActive());
        // A level won after the end must bring no pearls, so the balance stays at 50.
        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        Assert.Equal(("Finished", 50), (Game.Read<HomePanel>("DeepDiveJourney/Text"), Pearls));

        var reports = ScriptedAnalytics.Install();
        // Both ways of refusing leave the finished dive and its pearls as they were. The next dive
        // starts with the confirmation alone.
        foreach (var refusal in (string[])["btnCancel", "Sheet/Close"])
        {
            Open();
            Tap("CloseBtn");
            Game.Tap<PublicConfirmDialog2Panel>(refusal);
            Game.WaitUntilClosed<DeepDiveJourneyPanel>();
            Assert.Equal(("Finished", 50), (Game.Read<HomePanel>("DeepDiveJourney/Text"), Pearls));
        }
        Open();
        Tap("CloseBtn");
        Game.Tap<PublicConfirmDialog2Panel>("btnConfirm");
        Game.WaitUntilClosed<DeepDiveJourneyPanel>();
        // The path had returned to its start, so the report names node 101 along with the 50
        // pearls that are given up.
        Assert.Single(reports.Heard, "deep_dive_finish pearl_number=50, id=101");
        Assert.Equal(("6d 23h", 0), (Game.Read<HomePanel>("DeepDiveJourney/Text"), Pearls));
        Open();
        Game.WaitUntil("the next group's path", () => Game.Sees<DeepDiveJourneyPanel>("Shell3/Amount"));
        // The first group sells its third shell for money, so an amount in pearls here proves that
        // the path of another group is shown.
        Assert.Equal("2,000", Game.Read<DeepDiveJourneyPanel>("Shell3/Amount"));
    }

    [Fact]
    public void A_dive_that_is_over_promises_no_more_pearls()
    {
        Begin(Diver(stage: 3, pearls: 12));
        // Seven days carry the clock past the next Monday at eight, whatever day the dive began.
        Game.Pass(TimeSpan.FromDays(7));
        Open();
        Tap("Shell4/Btn");
        Assert.Equal("This dive is over", Game.Read<GameTipPanel>("Root"));
    }

    [Fact]
    public void After_the_grand_prize_the_shells_can_be_opened_again()
    {
        Begin(Diver(stage: 8, pearls: 1300));
        Open();
        Claim("btnGrandPrize");
        Game.Run(2);
        Claim("Shell1/Btn");
        // 1300 - 600 for the grand prize - 20 for the first shell = 680.
        Assert.Equal((680, 1), (Pearls, Journey.GetStage()));
    }

    [Fact]
    public void A_shell_that_was_paid_before_a_kill_is_open_at_the_next_start()
    {
        Begin(Diver(stage: 2, pearls: 0));
        Open();
        var coins = Items.GetCoinNum();
        Tap("Shell3/Btn");
        Game.WaitFor<FreeStorePanel>();
        // Saving is abandoned before the purchase is confirmed, and the game is killed right
        // after, so the next start has to deliver what was paid.
        SaveDataMgr.S.Abandon();
        Game.ConfirmPurchase();
        Game.KillAndStart();
        Assert.Equal((coins + 1000, 3, true), (Items.GetCoinNum(), Journey.GetStage(), Journey.HasPurchasedThisPeriod()));
    }

    [Fact]
    public void The_screen_for_a_review_sells_without_moving_the_path()
    {
        Switches.IOSChecking.Turn(true);
        Begin(Diver(stage: 2, pearls: 0));
        Game.TapInShop("ReviewDive");
        var coins = Items.GetCoinNum();
        Game.Tap<DeepDiveJourneyReleasePanel>("Shell1/Btn");
        Game.ConfirmPurchase();
        // The coins arrive, but the stage stays at 2 and the week counts no purchase, unlike a
        // sale on the path itself.
        Assert.Equal((coins + 1000, 2, false), (Items.GetCoinNum(), Journey.GetStage(), Journey.HasPurchasedThisPeriod()));
    }

    [Fact]
    public void The_best_streak_brings_pearls_and_shows_them()
    {
        Begin(Diver(stage: 0, pearls: 0) with { Level = ScoutGiftSystem.LastLevelWithout + 4 });
        PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().SetFullStarLevels(GameData.HighestGrade);
        Game.Robot.GoHome();
        // Read after the return home, so that only what the streak adds is measured.
        var before = Pearls;
        Game.Tap<HomePanel>("StartBtn/Btn");
        // The popup listens once it has shown the streak.
        Game.Run(4);
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitUntil("the pearls of the streak", () => Game.Sees<EffectPanel>("Row/Pearls"));
        Assert.Equal(before + 10, Pearls);
    }

    [Fact]
    public void The_race_and_the_daily_challenge_pay_pearls_that_reach_the_tile_and_are_reported_as_theirs()
    {
        const string today = "20250806";
        Begin(Diver(stage: 0, pearls: 0) with { Level = 82 });
        Game.Robot.GoHome();
        var reports = ScriptedAnalytics.Install();
        PlayerArchitecture.S.GetSystem<TopTaskSystem>().AddCollections(900, 1);
        Game.Find<HomePanel>()!.TopTask.DoSubmitAnim(showRewardPanel: true, null);
        Game.Robot.GoHome();
        Assert.Equal("30", Game.Read<HomePanel>("DeepDiveJourney/Amount"));

        var sent = PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().SetScoreServer(ScoreEntry.Own(today, 400), null, null);
        // The score is sent asynchronously and has to be there before the day is over.
        Game.WaitUntil("the score to arrive", () => sent.IsCompleted);
        Data<DailyChallengeData>().SetLastChallengeDate(today);
        (SaveDataMgr.S.GetGameData().userName, SaveDataMgr.S.GetGameData().headId) = ("Marina", 1);
        // The reward of a challenge is collected on the day after it.
        Game.Pass(TimeSpan.FromDays(1));
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("DaiyChallenge/Tile");
        Game.Tap<DailyChallengePanel>("CollectBtn");
        Game.Robot.GoHome();
        Assert.Equal("35", Game.Read<HomePanel>("DeepDiveJourney/Amount"));
        // The change type tells the sources apart, 1 for the race and 4 for the challenge, and the
        // new amounts add up: 0 + 30, then 30 + 5. Both the order and the number of reports are
        // checked.
        Assert.Equal(
            ["deep_dive_pearl plus_minus=1, change_number=30, change_type=1, new_amount=30", "deep_dive_pearl plus_minus=1, change_number=5, change_type=4, new_amount=35"],
            reports.Heard.Where(line => line.StartsWith("deep_dive_pearl")));
    }

    /// <summary>
    /// Builds a save in the middle of a dive. The group is set up first and the stage and pearls
    /// after it, so that the setup cannot overwrite them. The guide is marked as seen, since Open
    /// expects the path and not the explanation.
    /// </summary>
    private static SavedGame Diver(int stage, int pearls) => new(Level: 41)
    {
        Prepare = () =>
        {
            var model = PlayerArchitecture.S.GetModel<DeepDiveJourneyModel>();
            model.InitializeGroup();
            model.SetStage(stage);
            model.GetData().SetHasViewedDeepDiveGuide(true);
            Items.ModifyItem(ItemId.Pearl, pearls, sendEvent: false);
        },
    };

    private void Open()
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("DeepDiveJourney/Tile");
        Game.WaitFor<DeepDiveJourneyPanel>();
        Game.Run(0.5f);
    }

    /// <summary>Pulls the path down until the part stands clear of the head.</summary>
    private void Tap(string part)
    {
        var node = Sight.Find(Game.Find<DeepDiveJourneyPanel>()!.Node, part).Single();
        // A part outside the path, such as the close button, is tapped where it is. A part on the
        // path is pulled down by 300 at a time while it stands above 400, four times at most, so a
        // path that does not move cannot hang the test.
        for (var pulls = 0; pulls < 4 && node.GetAbove<DivePath>() != null && node.Position.Y > 400; pulls++)
        {
            Game.Host.Drag(new(0, 0), new(0, -300), 0.3f);
            Game.Run(1);
        }
        Game.Tap(node);
    }

    /// <summary>
    /// Ends only when the reward has closed, so that the next tap meets the path. Set isBought for
    /// a node that is sold, or the reward will never come.
    /// </summary>
    private void Claim(string part, bool isBought = false)
    {
        Tap(part);
        if (isBought) Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
    }
}
