/*
 * Checks the home screen by calling Arrive for a level, changing the player's data directly,
 * letting the host run on and then reading panels and nodes. Home looks the open panel up at each
 * use and Part searches below its start button, so both need an Arrive first. The tests of column
 * shares, notification hours, masked ids and red dots call static functions and need no screen.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The home screen as a player of some level finds it.</summary>
public sealed class HomeTests : PlayerTest
{
    private HomePanel Home => UIMgr.S.FindPanel<HomePanel>()!;

    [Theory]
    [InlineData(31, "main-button green", true)]
    [InlineData(35, "main-button red", false)]
    [InlineData(40, "main-button purple", false)]
    public void The_start_button_tells_how_hard_the_level_is(int level, string style, bool hintsAtNextLand)
    {
        Arrive(level);
        Assert.Equal(style, Part("Btn").Get<Shape>()!.StyleName);
        Assert.Equal(hintsAtNextLand, Part("NextLand").Active);
    }

    [Fact]
    public void Doubled_rewards_are_announced_as_long_as_they_last()
    {
        Arrive(12);
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.DoubleReward, 1);
        Assert.Equal((true, false), (Part("DoubleReward").Active, Part("NextLand").Active));
        // Moving the clock by a minute ends the effect of the one item; the run after it gives the
        // screen time to notice.
        Time.Now = Time.Now.AddMinutes(1);
        Host.Run(2);
        Assert.Equal((false, true), (Part("DoubleReward").Active, Part("NextLand").Active));
    }

    [Fact]
    public void Stars_fly_into_the_box_and_a_full_one_opens()
    {
        Data<GuideData>().Complete("guide_starBox");
        Arrive(12);
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        var coins = items.GetCoinNum();
        items.AddStar(3);
        Home.HomeRefreshAnim();
        Host.Run(5);
        Assert.Equal("3/9", Label(Home.Box_HomePanel_Box));
        Assert.False(Home.noTouch);

        // 3 + 6 stars fill the box of 9. The refresh is asked for twice in a row, yet the box may
        // pay only once: 50 coins and a count of 1.
        items.AddStar(6);
        Home.HomeRefreshAnim();
        Home.HomeRefreshAnim();
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<RewardPanel>() != null));
        Assert.Equal((coins + 50, 1), (items.GetCoinNum(), Data<StarBoxData>().GetBoxReviewCount()));
        // However long the reward stays open, touch stays locked; closing the panel is what
        // releases it.
        Host.Run(20);
        Assert.True(Home.noTouch);
        UIMgr.S.ClosePanel<RewardPanel>();
        Host.Run(1);
        Assert.False(Home.noTouch);
        Assert.Equal(1, Data<StarBoxData>().GetBoxReviewCount());
    }

    [Fact]
    public void A_tab_opens_its_screen_until_another_one_is_chosen()
    {
        Arrive(12);
        var tabs = Home.homeWithSwitchPanel!;
        var chosen = new List<HomeTab>();
        tabs.AddSwitchCallback(chosen.Add);
        Host.Tap(tabs.GetSwitch(HomeTab.Landscapes).Node);
        Host.Run(1);
        Assert.NotNull(UIMgr.S.FindPanel<LandPanel>());
        Assert.Equal(Host.Root.Width, Enum.GetValues<HomeTab>().Sum(tab => tabs.GetSwitch(tab).Node.Width), 0.1f);

        // No tab is tapped here, but the callback must still hear of Home, and the screen of the
        // former tab must close.
        Home.ForceOpenLevelPanel(null);
        Host.Run(1);
        Assert.Null(UIMgr.S.FindPanel<LandPanel>());
        Assert.NotNull(UIMgr.S.FindPanel<SelectLevelPanel>());
        Assert.Equal([HomeTab.Landscapes, HomeTab.Home], chosen);
    }

    /// <summary>
    /// Five offers fit into 1000 at full size; a sixth shrinks them to 0.92 unless the column is
    /// 1200 high.
    /// </summary>
    [Theory]
    [InlineData(5, 1000, 1)]
    [InlineData(6, 1000, 0.92f)]
    [InlineData(6, 1200, 1)]
    public void Many_offers_share_the_column(int count, float height, float share) => Assert.Equal(share, HomeColumn.GetShare(count, height));

    [Theory]
    [InlineData("101", 9, 15)]
    [InlineData("101", 12, 10)]
    [InlineData("101", 21, 20)]
    [InlineData("201", 21, 10)]
    [InlineData("301", 9, 15)]
    [InlineData("401", 9, 20)]
    public void A_notification_is_reported_with_its_hour(string notification, int hour, int expected) =>
        Assert.Equal(expected, PushAction.GetPushTime(notification, hour));

    /// <summary>
    /// Nine digits lose their middle three. Eight digits stay whole, and so do nine characters that
    /// are not all digits.
    /// </summary>
    [Theory]
    [InlineData("123456789", "123***789")]
    [InlineData("12345678", "12345678")]
    [InlineData("12345678a", "12345678a")]
    public void Ids_of_others_are_shown_in_part(string id, string shown) => Assert.Equal(shown, ProfileHelper.MaskMiddleThree(id));

    [Fact]
    public void A_holiday_packs_red_dot_comes_back_in_the_morning()
    {
        // Ten hours after 21:00 is 7:00, too early for the dot; twelve hours after is 9:00, and it
        // is back. So it does not take a full 24 hours. A default date stands for a pack not seen
        // yet.
        var evening = new DateTime(2025, 8, 6, 21, 0, 0);
        Assert.True(HolidayPackEntry.IsNewSince(default, evening));
        Assert.False(HolidayPackEntry.IsNewSince(evening, evening.AddHours(10)));
        Assert.True(HolidayPackEntry.IsNewSince(evening, evening.AddHours(12)));
    }

    private static string Label(HomeEntry entry) => entry.Node.Find("Root/Tile/Label/Text")!.Get<MyText>()!.Value;

    private Node Part(string name) => Home.StartBtn.Node.FindBelow(name)!;
}
