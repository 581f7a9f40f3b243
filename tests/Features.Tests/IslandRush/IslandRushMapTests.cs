/*
 * Checks the map of the race by what stands on it: the player's island, the sunken islands, the
 * racers and two bars. A test begins a saved game, brings up the map, often through Settle, moves
 * time on with Game.Run and reads the scene through helpers such as PlayerIsland and Sunken.
 * Counts that settling or the animations change have to be read before that step.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class IslandRushMapTests : IslandRushTest
{
    private IslandRushPanel Map => Game.Find<IslandRushPanel>()!;

    /// <summary>The island that the player is seen on.</summary>
    private int? PlayerIsland => Map.playerContent.Find("UserAvatar") is { Active: true } player
        ? Enumerable.Range(0, 9).Single(index => Vector2.Distance(Map.GetIRIslandItem(index).GetPosTransform().Position, player.Position) < 1)
        : null;

    /// <summary>
    /// Joins the indexes in rising order, so islands 1, 2 and 3 give "123"; one digit each, as they
    /// run from 0 to 8.
    /// </summary>
    private string Sunken => string.Concat(Enumerable.Range(0, 9).Where(index => Map.GetIRIslandItem(index).isSunken));

    /// <summary>
    /// The island is null for a racer who drops out: with 3 passed and 2 stars he is gone, yet
    /// island 3 sinks as it does after a win.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 1, "")]
    [InlineData(3, 3, 4, "123")]
    [InlineData(3, 2, null, "123")]
    [InlineData(7, 3, 8, "1234567")]
    public void A_sequence_leads_from_the_race_before_the_level_to_the_race_after_it(int passed, int stars, int? island, string sunken)
    {
        Begin(Racer(passed));
        // Read before settling, because the bars first show the old count and only later the new
        // one.
        var playersBefore = Model.GetRemainingBots();
        Settle(stars);
        // Has to be kept now: the list is empty once the sequence is over.
        var leaving = Race.GetEliminatingBots().Count;
        // Ten others and the player himself, who still stands on the island he had reached.
        Assert.Equal((passed, 11), (PlayerIsland, Map.playerContent.AllBelow<IRAvatarItem>().Count));
        Assert.False(Map.GetIRIslandItem(passed).isSunken);
        if (stars == 3) Assert.Equal(($"{passed}/8", $"{playersBefore}/100"), ReadBars());

        // Just before the last step sets everything right, the animations have got there by themselves.
        Game.Run(island switch { null => 3.3f, 8 => 4.9f, _ => 4.1f });
        if (island != null) Assert.Equal(island, PlayerIsland);
        Assert.False(Game.Sees<IslandRushPanel>("BtnTapContinue/Words"));
        Game.Run(0.15f);
        Assert.Equal((island, sunken), (PlayerIsland, Sunken));
        Assert.Equal(10 - leaving, Map.playerContent.AllBelow<IRAvatarItem>().Count(racer => !racer.IsUserAvatar()));
        Assert.Empty(Race.GetEliminatingBots());
        if (stars == 3) Assert.Equal(($"{passed + 1}/8", $"{Model.GetRemainingBots()}/100"), ReadBars());
        else Assert.True(Game.Sees<IslandRushPanel>("FailContent/Words"));

        // The eighth island leads on to the share by itself; elsewhere the player has to tap.
        if (island == 8) Game.WaitFor<IslandRushClaimRewardsPanel>(atMost: 1);
        else Game.Tap<IslandRushPanel>("BtnTapContinue");
        Game.WaitUntilClosed<IslandRushPanel>(atMost: 1);
    }

    /// <summary>
    /// Closing after one second must also clear the list of leavers, or the map opened next would
    /// play their exit again. That map shows the final state and offers no button to continue.
    /// </summary>
    [Fact]
    public void A_map_that_is_closed_half_way_leaves_the_next_one_alone()
    {
        Begin(Racer(passed: 3));
        Settle(stars: 3);
        Game.Run(1);
        Game.Tap<IslandRushPanel>("CloseBtn");
        Assert.Empty(Race.GetEliminatingBots());
        TapEntry();
        Game.Run(5);
        Assert.Equal((4, "123"), (PlayerIsland, Sunken));
        Assert.False(Game.Sees<IslandRushPanel>("BtnTapContinue/Words"));
    }

    /// <summary>
    /// Either the eighth level has just been won, or the race was already won and a one-star level
    /// follows, which must not show the failure text.
    /// </summary>
    [Theory]
    [InlineData(7, 3)]
    [InlineData(8, 1)]
    public void A_winner_gets_to_his_share_also_by_the_cross_and_after_a_poor_level(int passed, int stars)
    {
        Begin(Racer(passed));
        Settle(stars);
        Game.Run(0.5f);
        Assert.False(Game.Sees<IslandRushPanel>("FailContent/Words"));
        Game.Tap<IslandRushPanel>("CloseBtn");
        Game.WaitFor<IslandRushClaimRewardsPanel>(atMost: 1);
    }

    [Fact]
    public void Racers_and_islands_whose_scripts_stand_still_arrive_by_time()
    {
        Begin(Racer(passed: 3));
        Settle(stars: 2);
        // With the timelines frozen, only the map's own timing can bring the racers and islands to
        // their final state.
        foreach (var script in Map.Node.AllBelow<Timeline>(includeInactive: true)) script.Speed = 0;
        var leaving = Race.GetEliminatingBots().Count;
        Game.Run(4);
        Assert.Equal((null, "123"), (PlayerIsland, Sunken));
        // Compares the number of remaining avatars and their stillness in one go.
        Assert.Equal(Enumerable.Repeat(false, 10 - leaving), Map.playerContent.AllBelow<IRAvatarItem>().Select(racer => racer.IsAnimating()));
        Assert.True(Game.CanTap<IslandRushPanel>("BtnTapContinue"));
    }

    [Theory]
    [InlineData("closed")]
    [InlineData("destroyed")]
    [InlineData("never shown")]
    public void A_restart_that_waits_for_the_map_is_carried_out_once(string how)
    {
        Begin(Racer(passed: 2));
        Game.Robot.GoHome();
        var restarts = 0;
        // The callback only counts, so the test can tell a restart that is held back (0) from one
        // that is carried out twice (2).
        Race.DofaildWithRestart(IslandRushOpenType.Restart, () => restarts++);
        if (how != "never shown") Game.WaitFor<IslandRushPanel>();
        Assert.Equal(0, restarts);
        if (how == "destroyed") Map.Node.Destroy();
        else UIMgr.S.ClosePanel<IslandRushPanel>();
        Game.Run(0.5f);
        Assert.Equal(1, restarts);
    }

    [Fact]
    public void An_island_leads_into_the_next_level()
    {
        Begin(Racer(passed: 3));
        TapEntry();
        // With three levels passed, the fourth island is the one to play next.
        Game.Tap<IslandRushPanel>("Fourth/BtnRoot");
        Game.Tap<GameTipWithBtnPanel>("DownBtn");
        Game.Tap<SelectLevelPanel>("StartBtn");
        Assert.True(Game.WaitFor<GamePanel>().joinIslandRush);
        Assert.False(Game.IsOpen<IslandRushPanel>());
    }

    /// <summary>
    /// Settles the level directly in the race system, without playing it, and returns once the map
    /// has fully opened.
    /// </summary>
    private void Settle(int stars)
    {
        Game.Robot.GoHome();
        Race.SettleLevel(joinIslandRush: true, stars);
        Game.WaitUntil("the map", () => Game.Find<IslandRushPanel>() is { hasOpen: true });
    }

    private (string, string) ReadBars() => (Read("ProgressLevel"), Read("ProgressPlayer"));

    private string Read(string bar) => Map.Node.FindBelow(bar)!.Find<MyText>("Label")!.Value;
}
