/*
 * Checks when features are unlocked and switched on: by level, by dependency, by weekday and by
 * the server's clock. Each test writes save data or moves the clock, tells FeatureSystem through
 * OnLevelPass, UnlockFeature or the new-day event, and reads the flags back. The system is looked
 * up at each use, so checks after Restart reach the one then in place. GameClock.S is static and
 * shared with other tests, which is why Dispose puts a device clock back.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class FeatureFlagTests : PlayerTest
{
    private static readonly DateTime Wednesday = new(2025, 8, 6, 10, 0, 0);
    private static readonly DateTime Friday = Wednesday.AddDays(2);
    private static readonly DateTime Monday = Wednesday.AddDays(5);

    private static FeatureSystem Features => PlayerArchitecture.S.GetSystem<FeatureSystem>();

    [Theory]
    [InlineData(14, false, false)]
    [InlineData(15, true, false)]
    [InlineData(46, true, true)]
    public void Features_come_with_the_levels(int level, bool lostWord, bool treasure)
    {
        Data<LevelsData>().SetCurLevel(level);
        Features.OnLevelPass();
        Assert.Equal(lostWord, Features.IsEnabled(FeatureDefine.LostWord));
        Assert.Equal(treasure, Features.IsEnabled(FeatureDefine.EndlessTreasure));
    }

    [Fact]
    public void A_feature_waits_for_those_it_depends_on()
    {
        var gift = Features.GetFeature("ScoutGift")!;
        // LostWord is still locked, so the unlock below has to be refused although it asks for an
        // enabled gift.
        gift.Dependencies.Add("LostWord");
        List<bool> heard = [];
        gift.OnEnabledChanged += heard.Add;
        Features.UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        Assert.False(gift.IsUnlocked);

        // LostWord is unlocked but left switched off, and that is enough for the gift: a
        // dependency has to be unlocked, not enabled.
        Features.UnlockFeature(FeatureDefine.LostWord, isEnabled: false);
        Features.UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        // The gift is already on, so Enable returns false and raises no event. The list gets true
        // from the unlock and false from Disable.
        Assert.False(gift.Enable());
        gift.Disable();
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void Treasure_and_cart_take_turns_over_the_week()
    {
        Data<LevelsData>().SetCurLevel(46);
        Features.OnLevelPass();
        Assert.Equal((true, false), GetState());
        // From Wednesday 10:00 it is 14 hours to midnight plus 24 for Thursday, so the treasure
        // ends as Friday begins.
        Assert.Equal(TimeSpan.FromHours(38).TotalSeconds, Features.GetFeature("EndlessTreasure")!.GetLeftSec);
        // A marker for progress in this treasure; by Monday a new one has begun and the id must be
        // back at 1.
        Data<EndlessBoxSaveData>().SetUnlockId(9);

        BeginDay(Friday);
        Assert.Equal((false, true), GetState());
        Restart();
        BeginDay(Monday);
        Assert.Equal((true, false), GetState());
        Assert.Equal(1, Data<EndlessBoxSaveData>().unlockId);

        // It is Friday for them before it is for the player.
        Time.Now = Friday.AddDays(7);
        // No new-day event was sent this time: reading the flags has to follow the clock by
        // itself.
        Assert.Equal((false, true), GetState());
    }

    /// <summary>The server's time counts, however wrong the device's is.</summary>
    [Theory]
    [InlineData(-7)]
    [InlineData(3)]
    public void A_device_whose_clock_is_days_off_keeps_the_treasure_until_its_end(int daysOff)
    {
        var clock = new ServerClock();
        clock.SetServerTime(Wednesday);
        GameClock.S = clock;
        Time.Now = Wednesday.AddDays(daysOff);
        Data<LevelsData>().SetCurLevel(46);
        Features.OnLevelPass();
        Data<EndlessBoxSaveData>().SetUnlockId(9);
        // The device announces a day by its own wrong date. The treasure must stay on, and the
        // marker 9 must not be reset.
        BeginDay(Time.Now);
        Assert.Equal((true, false), GetState());
        Assert.Equal(9, Data<EndlessBoxSaveData>().unlockId);
        Assert.InRange(Features.GetFeature("EndlessTreasure")!.GetLeftSec / 3600, 45.9, 46);
    }

    [Fact]
    public void The_scout_gift_rises_with_full_stars_once_it_is_on()
    {
        var gift = PlayerArchitecture.S.GetSystem<ScoutGiftSystem>();
        gift.ResetFullStarLevels();
        Assert.Equal(1, gift.GetCurFullStarGrade());

        Features.UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        gift.ResetFullStarLevels();
        for (var level = 0; level < 4; level++) gift.AddFullStarLevels();
        // Four levels with full stars give grade 3, while the best streak is recorded as 4.
        Assert.Equal(3, gift.GetCurFullStarGrade());
        Assert.Equal(4, Data<GameData>().maxfullStarLevels);
    }

    public override void Dispose()
    {
        GameClock.S = new DeviceClock();
        base.Dispose();
    }

    private void BeginDay(DateTime day)
    {
        Time.Now = day;
        // Fetching the system first makes sure that it is there to hear the event, also right
        // after a Restart.
        _ = Features;
        EnumEventSystem.S.Send(EventID.NewDayByLocal);
    }

    private static (bool Treasure, bool Cart) GetState() =>
        (Features.IsEnabled(FeatureDefine.EndlessTreasure), Features.IsEnabled(FeatureDefine.ShoppingCart));
}
