/*
 * Checks which prize the wheel draws and when it is credited. The draw is tested alone, with Fixed
 * in place of chance; the other tests open SpinPanel and advance the host's time. They compare the
 * summed item counts before and after, since the prize is booked while the wheel turns and
 * RewardPanel announces it later.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class WheelTests : PlayerTest
{
    private static int Belongings => Data<ItemData>().itemMaps.Values.Sum();

    /// <summary>
    /// Neighbouring numbers mark the borders of the weights: at level 21, 3599 still gives prize 5
    /// and 3600 gives 6. After a film other weights hold, so 0 gives 1 instead of 2.
    /// </summary>
    [Theory]
    [InlineData(21, false, 0, 2)]
    [InlineData(21, false, 3599, 5)]
    [InlineData(21, false, 3600, 6)]
    [InlineData(21, false, 8559, 10)]
    [InlineData(21, true, 0, 1)]
    [InlineData(20, false, 99, 3)] // Up to level 20 there are coins only.
    [InlineData(20, false, 100, 5)]
    [InlineData(20, false, 3609, 9)]
    [InlineData(20, true, 799, 1)]
    public void Prizes_are_drawn_by_their_weights(int level, bool isAfterFilm, int number, int prize)
    {
        Data<LevelsData>().SetCurLevel(level);
        if (isAfterFilm) Data<SpinData>().AddAdsSpinCount();
        Assert.Equal(prize, new SpinSystem(new Fixed(number)).Spin());
    }

    [Fact]
    public void The_free_turn_begins_by_itself_and_its_prize_is_safe_before_the_wheel_stops()
    {
        var before = Belongings;
        UIMgr.S.OpenPanel<SpinPanel>();
        Host.Run(2);
        var wheel = UIMgr.S.FindPanel<SpinPanel>()!.Node.FindBelow("SpinRoot")!;
        Assert.NotEqual(before, Belongings);
        Assert.False(Data<SpinData>().HasFree());

        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<RewardPanel>() != null));
        var won = UIMgr.S.FindPanel<RewardPanel>()!.Node.GetBelow<RewardItem>()!.Node.Find<MyText>("Item/Count/Label")!.Value;
        // Ten prizes lie 36 degrees apart: a rotation of 396 is 11 steps, and % 10 makes it child
        // 1.
        var pointedAt = (int)MathF.Round(wheel.Rotation / 36) % 10;
        Assert.Equal(won, wheel.Children[pointedAt].Find<MyText>("Num")!.Value);
        Assert.Equal(before + int.Parse(won), Belongings);
    }

    [Fact]
    public void Another_turn_costs_a_film_and_then_the_day_is_over()
    {
        StartAds();
        // Uses up the free turn, so that opening the panel starts nothing and the button leads to
        // a film.
        Data<SpinData>().SetFreeSpinTime();
        var before = Belongings;
        UIMgr.S.OpenPanel<SpinPanel>();
        Host.Run(1);
        Host.Tap(UIMgr.S.FindPanel<SpinPanel>()!.Node.FindBelow("SpinBtn")!);
        Host.Run(4);
        Assert.Equal(before, Belongings);
        // Closing HouseCardPanel ends the film, and the prize is booked only after that.
        Host.Tap(UIMgr.S.FindPanel<HouseCardPanel>()!.Node.FindBelow("Close")!);
        Host.Run(0.5f);
        Assert.NotEqual(before, Belongings);
        Assert.False(Data<SpinData>().HasAds());

        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<RewardPanel>() != null));
        Host.Run(0.5f);
        Host.Tap(UIMgr.S.FindPanel<RewardPanel>()!.Node.FindBelow("+ClaimBtn")!);
        Host.Run(2);
        Assert.Null(UIMgr.S.FindPanel<SpinPanel>());
    }

    private sealed class Fixed(int number) : Random
    {
        /// <summary>
        /// Ignores maxValue. SpinSystem has to draw through this overload, or the number would have
        /// no effect.
        /// </summary>
        public override int Next(int maxValue) => number;
    }
}
