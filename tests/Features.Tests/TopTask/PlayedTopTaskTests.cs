/*
 * Plays the race for points on the home screen: its lesson, its stages and rewards, and the change
 * to the next race when the clock moves on. Points come from won levels or from Collect, which
 * adds them directly; ComeHomeWith also starts the home animation that shows them. CountPayments
 * records what the race pays into a list that lives as long as the test, so payments from before
 * and after a kill can be compared with RewardsUpTo. Dates are fixed because the race depends on
 * the calendar: four days after Monday the race about cards is on.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedTopTaskTests : PlayedTest
{
    private const string Bar = "TopTask/Root/RootClick";
    private const string BarText = "TopTask/Root/Progress/Label";
    /// <summary>
    /// Marks item changes that come from the race's stages; CountPayments ignores those with other
    /// reasons.
    /// </summary>
    private const int StageReason = 22;

    private static readonly DateTime Monday = new(2025, 8, 4, 9, 0, 0);

    /// <summary>What the race has paid, over all runs of the program.</summary>
    private readonly List<(int Item, int Count)> paid = [];

    private static TopTaskModel Model => PlayerArchitecture.S.GetModel<TopTaskModel>();

    private static TopTaskData Race => Data<TopTaskData>();

    /// <summary>
    /// Null while the home screen isn't there, so wait for it before use.
    /// </summary>
    private HomePanel Home => Game.Find<HomePanel>()!;

    [Fact]
    public void A_player_learns_the_race_and_owns_the_rewards_of_his_stages_whatever_comes_between()
    {
        Begin(new(Level: 38) { Date = Monday, Prepare = () => Data<GameData>().SetShowRate(true) });
        Assert.False(Game.Sees<HomePanel>(Bar));
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<GuideTopTaskPanel>();
        Game.WaitUntil("the lesson's words", () => Game.Sees<GuideTopTaskPanel>("GotBtn"));
        Assert.Equal("Score 150 points to get the prize.", Game.Read<GuideTopTaskPanel>("txtDesc"));
        Game.Tap<GuideTopTaskPanel>("GotBtn");

        Game.Tap<HomePanel>(Bar);
        Game.Tap<TopTaskPanel>("btnDetail");
        Game.Tap<TopTaskHowToPlayPanel>("GotIt");
        Game.Tap<TopTaskPanel>("CloseBtn");

        CountPayments();
        Game.Robot.WinLevel();
        Game.WaitFor<SettlePanel>();
        Assert.True(Race.Stage > 1);
        // The kill comes while the level's result is still on the screen, when stages have been
        // reached but their rewards haven't been shown.
        Game.Kill();
        Game.Launch();
        // The new run needs its own registration. The list isn't cleared, so it holds the payments
        // of both runs.
        CountPayments();
        Game.WaitFor<HomePanel>();
        Game.WaitUntilClosed<LogoPanel>();
        // An exact comparison: a reward lost by the kill and one paid again after it would both
        // show.
        Assert.Equal(RewardsUpTo(Race.Stage - 1), paid);
        Assert.Equal((ItemId.Coin, 50), paid[0]);
        // The popup must show the sum of all that was paid, even though the items were booked
        // before it appeared.
        Game.Robot.GoOnUntil("word of them", () => Game.Find<RewardPanel>() is { } popup && popup.Shown.SequenceEqual(Prize.Sum(paid)));

        Game.Robot.GoHome();
        // Brings the score exactly to the total of stage 10, so that the level won next carries it
        // beyond.
        Collect(Model.GetRewardConfig(10)!.total - Race.Collections);
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil("the flying points", () => Home.TopTask.Node.GetBelow<TopTaskFlyIn>() != null);
        // Leaves the home screen while the points are still flying; bar and rewards must come out
        // right all the same.
        Game.Tap<HomeWithSwitchPanel>("Shop");
        Game.WaitFor<ShopPanel>();
        Game.Tap<HomeWithSwitchPanel>("Home");
        Game.WaitUntil("the bar's run", () => !Home.TopTask.HasProgress());
        Game.Robot.GoHome();
        Assert.True(Race.Stage > 10);
        Assert.Equal(RewardsUpTo(Race.Stage - 1), paid);
        Assert.Equal($"{Model.GetProgress().Progress}/{Model.GetProgress().Target}", Game.Read<HomePanel>(BarText));

        Game.MoveClockTo(Monday.AddDays(4));
        Game.WaitUntil("the race about cards", () => Game.Sees<HomePanel>("LeftIcon/Picture/transLeftCart"));
        // The new race starts at stage 1 with nothing collected, whatever the old one had reached.
        Assert.Equal((2, 1, 0), (Race.Mode, Race.Stage, Race.Collections));
    }

    [Fact]
    public void Doubled_rewards_show_at_home_and_before_the_level_and_double_its_points()
    {
        Begin(new(Level: 41) { Date = Monday });
        // Reaching the total of stage 4 is what starts the doubling.
        ComeHomeWith(Model.GetRewardConfig(4)!.total);
        Game.WaitUntil("the badge", () => Game.Sees<HomePanel>("StartBtn/DoubleReward"));
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.WaitUntil("the popup's badge", () => Game.Sees<SelectLevelPanel>("transDouble"));
        Game.Robot.WinLevel();
        // Race.Collections already holds the doubled points, so the sign starts with half. A gain
        // of 60, for instance, shows as "+30" and then as "+60".
        var gain = Race.Collections - Model.GetRewardConfig(4)!.total;
        Game.Robot.GoOnUntil("the points", () => Game.Sees<HomePanel>("MultipliedFlyIn/Sign/Amount"));
        Assert.Equal($"+{gain / 2}", Game.Read<HomePanel>("MultipliedFlyIn/Sign/Amount"));
        Game.WaitUntil("the doubling", () => Game.Read<HomePanel>("MultipliedFlyIn/Sign/Amount") == $"+{gain}");
    }

    [Fact]
    public void The_last_chest_comes_in_a_popup_and_the_bar_goes_until_the_next_race()
    {
        Begin(new(Level: 41) { Date = Monday });
        CountPayments();
        // Enough points to finish the ladder, so the last chest comes without playing through the
        // stages.
        ComeHomeWith(69800);
        Game.WaitFor<RewardPanel>(atMost: 15);
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Robot.GoHome();
        // The chest's three rewards are the last of 31 payments, so nothing may be paid after
        // them.
        Assert.Equal(31, paid.Count);
        Assert.Equal([(1001, 1500), (2001, 2), (2004, 4)], paid[^3..]);
        Game.Restart();
        // The bar must stay away after a restart too, until the clock reaches the next race.
        Assert.False(Game.Sees<HomePanel>(Bar));
        Game.MoveClockTo(Monday.AddDays(4));
        Game.WaitUntil("the next race", () => Game.Sees<HomePanel>(Bar));
    }

    [Fact]
    public void A_ladder_that_stands_open_when_its_race_ends_shows_the_next_one()
    {
        Begin(new(Level: 41) { Date = Monday });
        Game.Tap<HomePanel>(Bar);
        Assert.Equal("Top Task: Points", Game.Read<TopTaskPanel>("Title"));
        // The panel stays open while the clock moves, so it has to change its title and target by
        // itself.
        Game.MoveClockTo(Monday.AddDays(4));
        Game.WaitUntil("the race about cards", () => Game.Read<TopTaskPanel>("Title") == "Top Task: Cards");
        Assert.Equal("0/15", Game.Read<TopTaskPanel>("Box/Progress/Label"));
    }

    [Fact]
    public void A_race_that_ends_while_the_bar_runs_lets_the_player_go()
    {
        // Chooses the second form of the race, and comes before Begin so that the game starts with
        // it.
        Switches.IsTopTask2.Turn(true);
        Begin(new(Level: 41) { Date = Monday });
        ComeHomeWith(710);
        // The race has to end while the mask still blocks taps; moving the clock earlier would
        // miss the case.
        Game.WaitUntil("the mask", () => Game.Sees<HomeWithSwitchPanel>("TopMask"));
        Game.MoveClockTo(Monday.AddDays(4));
        Game.WaitUntil("the next race", () => Race.Mode == 2);
        // Both locks must go soon after the change, or the player would be stuck on the home
        // screen.
        Game.WaitUntil("free taps", () => !Home.noTouch && !Game.Sees<HomeWithSwitchPanel>("TopMask"), atMost: 3);
        Assert.StartsWith("0/", Game.Read<HomePanel>(BarText));
    }

    [Fact]
    public void The_second_form_teaches_twice_and_hands_its_rewards_over_in_one_popup()
    {
        Switches.IsTopTask2.Turn(true);
        // Names the lesson as unseen so that it is taught, although the player starts at level 41.
        Begin(new(Level: 41) { Date = Monday, UnseenLessons = ["guide_topTask"] });
        Game.Tap<GuideTopTask2Panel>("GotBtn");
        Game.Tap<GuideTopTask2Panel>("Guide3Btn");
        Game.Tap<HomePanel>(Bar);
        Game.WaitUntil("the grand prize", () => Game.IsOpen<RewardTipPanel>());
        Game.Tap<GuideTopTaskFirstEnterPanel>("GotBtn");
        Game.WaitFor<SelectLevelPanel>();
        // One tap on GotBtn must clear away the prize's tip and the race's panel on the way to the
        // level's popup.
        Assert.False(Game.IsOpen<RewardTipPanel>() || Game.IsOpen<TopTask2Panel>());

        ComeHomeWith(710);
        var popup = Game.WaitFor<RewardPanel>(atMost: 15);
        Game.Run(1);
        // The rewards of several stages share one popup, in this order, instead of one popup for
        // each stage.
        Assert.Equal(["50", "1", "30"], popup.Node.AllBelow<RewardItem>().Select(item => item.Node.Find<MyText>("Item/Count/Label")!.Value));
    }

    /// <summary>The fourth stage doubles rewards for a while, which the pearls of later stages profit from.</summary>
    private static List<(int Item, int Count)> RewardsUpTo(int stage) =>
        [.. Enumerable.Range(1, stage).SelectMany(reached => Model.GetRewards(Model.GetRewardConfig(reached)!)
            .Select(reward => reward.Item == ItemId.Pearl && reached > 4 ? (reward.Item, 2 * reward.Count) : reward))];

    /// <summary>
    /// Adds points without playing. Nothing on the home screen is started by this; ComeHomeWith
    /// does that.
    /// </summary>
    private static void Collect(int points) => PlayerArchitecture.S.GetSystem<TopTaskSystem>().AddCollections(points, 1);

    /// <summary>
    /// The home screen must be open before HomeRefreshAnim is called, and the points must be in the
    /// data by then for the animation to show them.
    /// </summary>
    private void ComeHomeWith(int points)
    {
        Game.Robot.GoHome();
        Collect(points);
        Home.HomeRefreshAnim();
    }

    /// <summary>
    /// Call it once in each run of the program, after its start and before the first payment. The
    /// amount is the difference between the numbers before and after, so 100 coins that become 150
    /// are noted as 50.
    /// </summary>
    private void CountPayments() => EnumEventSystem.S.Register<ItemNumChange>(change =>
    {
        if (change.Reason == StageReason) paid.Add((change.Item, change.Now - change.Before));
    });
}
