/*
 * Checks the layer on which stars, coins, rewards and praise fly over the other screens. Tests
 * send an event or add coins, run the Host for a set time, and then look at what is left under
 * FlyRoot or whether the panel's own coin counter can be seen. That counter is meant for screens
 * that have none, so several tests open or close a screen while coins are in the air.
 * EnumEventSystem events, collected with Listen, tell when a flight has landed.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class EffectPanelTests : LateLevelTest
{
    private static EffectPanel Effects => UIMgr.S.FindPanel<EffectPanel>()!;

    /// <summary>
    /// Empty when no text is in flight, which is how the tests see that a banner or reward has
    /// gone.
    /// </summary>
    private static string[] Words => [.. Effects.FlyRoot.AllBelow<MyText>().Select(text => text.Value)];

    /// <summary>
    /// The counter stays in the tree even when hidden, so its alpha decides and not its presence.
    /// </summary>
    private static bool ShowsCounter => Effects.Node.FindBelow("+Top_Coin")!.Get<Group>()!.Alpha > 0;

    /// <summary>
    /// Each landing is pinned to a tenth of a second: for a star, none may have landed after 1.0
    /// second and both must have by 1.1. Two are sent at once so that one cannot replace or swallow
    /// the other.
    /// </summary>
    [Theory]
    [InlineData(EventID.BonusGoalComplete, EventID.BonusGoalCompleteAnim, 2.15f)]
    [InlineData(EventID.CameraFly, EventID.CameraFlyFinish, 1.5f)]
    [InlineData(EventID.StarFly, EventID.OneStarFly, 1.05f)]
    public void Two_flights_at_once_both_land_in_their_time_and_leave_nothing(EventID flight, EventID landing, float seconds)
    {
        var landed = Listen(landing);
        for (var i = 0; i < 2; i++)
            _ = flight switch
            {
                EventID.BonusGoalComplete => new BonusGoalComplete(default).Send(),
                EventID.CameraFly => new CameraFly(1).Send(),
                _ => new StarFly(1).Send(),
            };
        Host.Run(seconds - 0.05f);
        Assert.Empty(landed);
        Host.Run(0.1f);
        Assert.Equal(2, landed.Count);
        Host.Run(1);
        Assert.Empty(Effects.FlyRoot.Children);
    }

    [Fact]
    public void A_row_of_rewards_leaves_out_coins_and_what_is_unknown()
    {
        new RewardFly([(ItemId.Coin, 100), (ItemId.Wild, 1), (4711, 2), (ItemId.Hammer, 3)]).Send();
        Host.Run(0.4f);
        Assert.Equal(["+1", "+3"], Words);
    }

    [Fact]
    public void Its_own_counter_is_seen_until_the_last_coin_lands_where_there_is_no_other()
    {
        var bursts = Listen(EventID.OnCoinFlyFinish);
        Items.AddCoin(20, -1, 20, Vector3.Zero);
        Assert.False(ShowsCounter);
        WaitFor(() => bursts.Count == 1);

        UIMgr.S.OpenPanel<HowToPlayPanel>();
        Host.Run(0.5f);
        Items.AddCoin(20, -1, 20, Vector3.Zero);
        Host.Run(0.5f);
        Items.AddCoin(20, -1, 20, Vector3.Zero);
        // The second burst is the first of two flights begun half a second apart. The other is
        // still under way, so the counter must stay; 0.6 seconds later that one has landed too.
        WaitFor(() => bursts.Count == 2);
        Host.Step();
        Assert.True(ShowsCounter);
        Host.Run(0.6f);
        Assert.False(ShowsCounter);
    }

    [Fact]
    public void Its_own_counter_goes_while_coins_still_fly_when_a_screen_with_another_comes_back()
    {
        var bursts = Listen(EventID.OnCoinFlyFinish);
        UIMgr.S.OpenPanel<HomePanel>();
        LandInfoPanel.Open(1);
        Host.Run(0.5f);
        Items.AddCoin(20, -1, 20, Vector3.Zero);
        WaitFor(() => ShowsCounter);
        UIMgr.S.ClosePanel<LandInfoPanel>();
        WaitFor(UIMgr.S.IsBackHomePanel);
        Host.Step();
        Assert.False(ShowsCounter);
        // No burst yet means the coins are still flying, so the counter went because of the screen
        // and not because the flight was over.
        Assert.Empty(bursts);
    }

    [Theory]
    [InlineData(typeof(LandInfoPanel), "Header")]
    [InlineData(typeof(IslandRushClaimRewardsPanel), "Title")]
    [InlineData(typeof(TopTaskPanel), "CloseBtn")]
    [InlineData(typeof(HowToPlayPanel), "+Top_Coin")]
    public void Its_own_counter_leaves_free_what_stands_at_the_top(Type screen, string part)
    {
        var id = UIInfoConfigAttribute.Of(screen)!.hashID;
        UIMgr.S.OpenPanel<HomePanel>();
        UIMgr.S.OpenPanel(id, 1);
        Host.Run(0.5f);
        Items.AddCoin(20, -1, 20, Vector3.Zero);
        WaitFor(() => ShowsCounter);
        // Looks in the opened screen first and then in the home panel beneath it, since the part
        // at the top may belong to either.
        var top = UIMgr.S.FindPanel(id)!.Node.FindBelow(part) ?? UIMgr.S.FindPanel<HomePanel>()!.Node.FindBelow(part)!;
        Assert.False(Overlap(top.WorldCorners(), Effects.Node.FindBelow("+Top_Coin")!.WorldCorners()));

        // Corner 0 is taken as the lowest and corner 2 as the highest. The comparisons are strict,
        // so rectangles that only touch, such as 0 to 10 and 10 to 20, do not overlap.
        static bool Overlap(Vector2[] one, Vector2[] other) => one[0].X < other[2].X && other[0].X < one[2].X && one[0].Y < other[2].Y && other[0].Y < one[2].Y;
    }

    [Fact]
    public void Praise_needs_a_level_and_its_banner_serves_again_and_again()
    {
        // No level is open yet, so the praise must be dropped and not kept for later.
        new WordsOfEncouragement(ComboEffect.ComboType.Combo3, 2).Send();
        Assert.Empty(Words);
        Open("DOG", Late);
        // Only lostWord shows the word that is passed along; the others get it too and must ignore
        // it. Each banner is up after 1 second and gone after 2.1, before the next is sent.
        foreach (var (kind, shown) in new[] { (ComboEffect.ComboType.Combo3, "Wonderful!"), (ComboEffect.ComboType.lostWord, "OTTER"), (ComboEffect.ComboType.StarEarned, "Star earned!"), (ComboEffect.ComboType.Bonus, "Nice!") })
        {
            new WordsOfEncouragement(kind, 1, "OTTER").Send();
            Host.Run(1);
            Assert.Equal(shown, Words[^1]);
            Host.Run(1.1f);
            Assert.Empty(Words);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lock_is_seen_to_open_with_or_without_the_flight_of_its_key(bool isShown)
    {
        // With the panel closed no key can fly, so the lock may not depend on a landing. It then
        // gets more time, 2.6 seconds in place of 1.2.
        if (!isShown) Effects.CloseSelfPanel();
        OpenLaid("D:Key:1 O G A:Lock:1 T");
        Play("DOG");
        Assert.DoesNotContain("sound_45", Host.Sounds);
        Host.Run(isShown ? 1.2f : 2.6f);
        Assert.Contains("sound_45", Host.Sounds);
    }
}
