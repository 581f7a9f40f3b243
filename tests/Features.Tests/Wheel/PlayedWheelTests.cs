/*
 * Plays the wheel through the running game, with taps, waits, kills and restarts, and judges by
 * panels and item counts. Turn taps the tile on the home panel and returns as soon as the summed
 * counts rise, which is while the wheel still turns. Tests that go on therefore claim the reward
 * and wait for its panel to close.
 */
using Cardwise.Host;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedWheelTests : PlayedTest
{
    /// <summary>
    /// Summed over the kinds of item, so a prize shows whichever kind it is.
    /// </summary>
    private static int Belongings => Data<ItemData>().itemMaps.Values.Sum();

    [Theory]
    [InlineData("open")]
    [InlineData("minimised")]
    [InlineData("closed")]
    public void A_prize_outlives_a_kill_and_the_next_day_brings_another_turn(string overNight)
    {
        Begin(new(Level: 15));
        var won = Turn();
        Game.KillAndStart();
        Assert.Equal(won, Belongings);
        // The wheel was still turning, so it has not been told yet.
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        // After the claim, a second kill must neither show the reward again nor pay it twice.
        Game.KillAndStart();
        Game.Run(2);
        Assert.False(Game.IsOpen<RewardPanel>());
        Assert.Equal(won, Belongings);
        Assert.False(Game.Sees<HomePanel>("Spin/RedPoint"));

        // In the open case nothing happens here or below, so the red dot has to appear while the
        // game simply runs on.
        if (overNight == "minimised") Game.Minimise();
        if (overNight == "closed") Game.Close();
        Game.Pass(TimeSpan.FromDays(1));
        if (overNight == "minimised") Game.Restore();
        if (overNight == "closed") Game.Start();

        Game.WaitUntil("the red dot", () => Game.Sees<HomePanel>("Spin/RedPoint"));
        won = Turn();
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        Assert.Equal(won, Belongings);
    }

    [Fact]
    public void The_wheel_opens_again_where_it_stopped()
    {
        Begin(new(Level: 15));
        var before = Belongings;
        var won = Turn() - before;
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        // The number with the greatest Y is taken as the prize the wheel stopped at. It is
        // compared with the gain alone, hence the subtraction of the former total above.
        var numbers = Game.WaitFor<SpinPanel>().Node.AllBelow<SpinItem>().Select(prize => prize.Node.FindBelow("Num")!.Get<Text>()!);
        Assert.Equal($"{won}", numbers.MaxBy(number => number.Node.Position.Y)!.Value);
    }

    [Fact]
    public void The_wheel_waits_for_the_network()
    {
        Begin(new(Level: 15));
        Game.IsOnline = false;
        Game.Restart();
        Game.Tap<HomePanel>("Spin/Tile");
        Game.Run(2);
        Assert.False(Game.IsOpen<SpinPanel>());
        Assert.True(Game.Find<HomePanel>()!.Spin_HomePanel_Spin.Node.FindBelow("Icon")!.Get<Image>()!.IsGrey);
        // No restart follows, so the wheel has to notice the returning network by itself.
        Game.IsOnline = true;
        Turn();
    }

    /// <summary>Whole minutes, as the tile behind it counts them, and never none.</summary>
    [Theory]
    [InlineData(59, "1m")]
    [InlineData(57, "2m")]
    public void The_wait_for_the_next_turn_is_told_in_minutes(int minute, string told)
    {
        // Both cases fit a turn due at 8:00: from 7:57:20 there are 160 seconds, told as 2m, and
        // from 7:59:20 only 40, told as 1m.
        Begin(new(Level: 15) { Date = new(2025, 8, 7, 7, minute, 20) });
        Data<SpinData>().SetFreeSpinTime();
        UIMgr.S.OpenPanel<SpinTimePanel>();
        Assert.Equal($"Next spin in {told}", Game.Read<SpinTimePanel>("Time"));
    }

    [Fact]
    public void The_notification_about_the_wheel_opens_it()
    {
        Begin(new(Level: 15));
        Game.Robot.GoHome();
        var rows = TableMgr.S.tableCfg.GetDataConfig<NotificationDataConfig>();
        // Searches the table instead of fixing an id; ids without a row give null and are passed
        // over.
        var id = Enumerable.Range(1, 9999).First(id => rows.Get(id)?.in_game == 4);
        Game.Find<HomePanel>()!.Arrive(goesToLevel: false, $"{id}");
        Game.WaitFor<SpinPanel>();
    }

    /// <summary>Up to the frame in which the prize is drawn.</summary>
    private int Turn()
    {
        var before = Belongings;
        Game.Tap<HomePanel>("Spin/Tile");
        Game.WaitUntil("the prize", () => Belongings > before);
        return Belongings;
    }
}
