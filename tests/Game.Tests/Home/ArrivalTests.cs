/*
 * Wins a level, returns home and checks which popups and lessons greet the player, in which order
 * and over what. WinLevelBefore stops at the result screen, LeaveResult goes on to the moment when
 * rewards still fly, and Watch notes every greeting from then on. Watch must therefore be called
 * before the step whose greetings are to be seen. Other tests tap during the flight and check that
 * the home screen reacts at once and comes to rest properly.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Coming home from a won level, with offers and the question for a rating left on.</summary>
public sealed class ArrivalTests : PlayedTest
{
    private const int BoxLevel = 10;

    /// <summary>
    /// Filled by Watch during frames, in the order in which the panels were first seen.
    /// </summary>
    private readonly List<string> greetings = [];

    private HomePanel Home => Game.Find<HomePanel>()!;

    /// <summary>
    /// The names are compared as one text. A popup that opens over another panel is noted as "A
    /// over B" and so fails, as does a wrong order.
    /// </summary>
    [Theory]
    [InlineData(4, "GuideStarBoxPanel, BoxPanel")]
    [InlineData(22, "RatePanel, GuideShopPanel")]
    [InlineData(39, "RatePanel, GuideTopTaskPanel")]
    [InlineData(68, "RatePanel, GuideIslandRushPanel")]
    [InlineData(81, "RatePanel, GuideDailyChallengePanel")]
    public void Popups_and_lessons_come_one_at_a_time_and_over_no_other_screen(int level, string expected)
    {
        WinLevelBefore(level);
        // Lets the question for a rating come up again, which the expected lists from level 22 on
        // begin with.
        Data<GameData>().SetShowRate(false);
        Watch();
        Game.Robot.GoHome();
        Assert.Equal(expected, string.Join(", ", greetings));
    }

    [Fact]
    public void After_a_week_away_the_offers_come_one_at_a_time()
    {
        WinLevelBefore(46);
        Game.Close();
        Game.Pass(TimeSpan.FromDays(7));
        Game.Launch();
        // Watch hooks into the current engine, so it has to come after the launch.
        Watch();
        // Word of the race's rewards comes before them.
        Game.Robot.GoOnUntil<StarterPanel>();
        Game.Robot.GoHome();
        Assert.Equal("StarterPanel, TourGiftPanel", string.Join(", ", greetings));
    }

    [Theory]
    [InlineData(4, "GuideStarBoxPanel, BoxPanel")]
    [InlineData(BoxLevel, "BoxPanel")]
    [InlineData(68, "GuideIslandRushPanel")]
    public void A_player_who_turns_to_the_shop_while_his_stars_fly_is_greeted_when_he_is_back(int level, string expected)
    {
        WinLevelBefore(level);
        Watch();
        LeaveResult();
        // The player leaves for the shop while the home screen is still locked by the flying
        // stars.
        Home.homeWithSwitchPanel!.SetSwitch(HomeTab.Shop);
        Game.Run(10);
        Assert.True(Game.IsOpen<ShopPanel>());
        // Nothing may open over the shop, however long the player stays. What was due is held back
        // until he returns.
        Assert.Empty(greetings);
        Game.Robot.GoHome();
        Assert.Equal(expected, string.Join(", ", greetings));
    }

    [Theory]
    [InlineData(4, "GuideStarBoxPanel")]
    [InlineData(39, "GuideTopTaskPanel")]
    public void A_player_who_keeps_tapping_the_start_button_does_not_get_past_a_lesson(int level, string expected)
    {
        WinLevelBefore(level);
        Watch();
        LeaveResult();
        var start = Home.StartBtn.Node.Find("Btn")!;
        // Taps until the lesson is noted or the level choice has wrongly opened. The limit of 500
        // keeps a lesson that never comes from hanging the test.
        for (var taps = 0; taps < 500 && !greetings.Contains(expected) && !Game.IsOpen<SelectLevelPanel>(); taps++) Game.Host.Tap(start);
        // One more tap, now with the lesson open, must not reach the button below it.
        Game.Host.Tap(start);
        Game.Run(1);
        Assert.False(Game.IsOpen<SelectLevelPanel>());
        Assert.Equal([expected], greetings);
    }

    [Theory]
    [InlineData(47)]
    [InlineData(81)]
    public void A_click_on_the_next_level_while_rewards_fly_opens_it_at_once(int level)
    {
        WinLevelBefore(level);
        LeaveResult();
        Game.Run(1.5f);
        // Makes sure that the click really falls into the flight, or the test would prove nothing.
        Assert.True(Home.noTouch);
        // The hint to a race is due, and at 81 that to the daily challenge. Both can wait.
        Switches.IsNewDcGuide.Turn(true);
        GlobalVar.NeedShowIslandRushWearGuide = true;
        Game.Host.Tap(Home.StartBtn.Node.Find("Btn")!);
        Game.WaitUntil("the level", () => Game.IsOpen<SelectLevelPanel>(), atMost: 0.5f);
        // After the jump the clock must run at its normal rate and no progress may be left waiting
        // to be shown.
        Assert.Equal((1, false), (Game.Host.Engine.Clock.Scale, Home.TopTask.HasProgress()));
    }

    [Fact]
    public void After_a_level_every_tile_comes_in_from_its_own_side()
    {
        WinLevelBefore(47);
        LeaveResult();
        // Taken right at the arrival, when each button is still on its way to the place where its
        // entry stands.
        var places = Home.Node.AllBelow<HomeEntry>().Where(entry => entry.IsShown).Select(entry => (Stands: entry.Node.Position.X, Comes: entry.Button.Node.Position.X)).ToList();
        // Without a tile on the left, the check below would cover one side only.
        Assert.Contains(places, place => place.Stands < 0);
        // A tile that stands at -400 must start further out than -480. A start on the opposite
        // side gives a negative quotient and fails too.
        Assert.All(places, place => Assert.True(place.Comes / place.Stands > 1.2f));
    }

    [Fact]
    public void Nothing_is_said_while_the_screen_is_away()
    {
        WinLevelBefore(39);
        Watch();
        LeaveResult();
        // No level follows, as when it cannot be dealt.
        EnumEventSystem.S.Send(EventID.CloseHomePanel);
        Game.Run(2.5f);
        // Even a direct request for a lesson must open nothing while the home screen is away. It
        // is due again once the screen is back.
        new TryHomepanelGuide().Send();
        Assert.Empty(greetings);
        Game.WaitFor<GuideTopTaskPanel>();
    }

    [Fact]
    public void A_click_hurries_what_flies_in_and_nothing_after_it()
    {
        WinLevelBefore(47);
        LeaveResult();
        Game.Run(1.5f);
        Assert.True(Home.noTouch);
        // Taps the root and no button, so the click can only hurry the arrival.
        Game.Host.Tap(Game.Host.Root);
        Game.WaitUntil("the buttons", () => !Home.noTouch, atMost: 1.2f);
        Game.Step(2);
        // The hurry must end with the arrival: two steps later the clock is back at its normal
        // rate.
        Assert.Equal(1, Game.Host.Engine.Clock.Scale);
        Assert.False(Home.TopTask.HasProgress());
    }

    private void WinLevelBefore(int level)
    {
        // Levels 4 and 10 get 8 stars beforehand, since a box is due there. The level played is
        // one below the one asked for, so that winning it reaches that level.
        Begin(new(level - 1) { LooksAtOffers = true, Prepare = () => Items.AddStar(level is 4 or BoxLevel ? 8 : 0) });
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<SettlePanel>();
    }

    /// <summary>
    /// Stops in the short time when the result is closed but the home screen still refuses touches.
    /// Callers count on things being in flight.
    /// </summary>
    private void LeaveResult() => Game.Robot.GoOnUntil("the arrival", () => !Game.IsOpen<SettlePanel>() && Home.noTouch);

    /// <summary>Notes everything that opens unasked, with whatever lay below it in that frame.</summary>
    private void Watch()
    {
        // The check runs every frame, so each panel object is remembered and noted only once.
        var seen = new HashSet<AbstractPanel>();
        Engine.Current.Late.Add(() =>
        {
            // Permanent panels are left out, or every greeting would seem to lie over something.
            var open = UIMgr.S.activePanelInfoList.Where(info => !UIDataTable.IsPermanentPanel(info.uiID)).ToList();
            // Only panels of the listed kinds are noted. All other open panels follow the word
            // "over", so a RatePanel with the shop open becomes "RatePanel over ShopPanel".
            foreach (var info in open)
                if (info.abstractPanel is HomeGuide or OfferPanel or RatePanel or NewSpecialCardPanel or BoxPanel && seen.Add(info.abstractPanel))
                    greetings.Add(string.Join(" over ", open.Where(other => other != info).Prepend(info).Select(other => other.name)));
        });
    }
}
