/*
 * Tests the card that greets a returning player with the message whose slot passed while he was
 * away. The pattern is to prepare a star box or push a row, leave with StayAway or by closing the
 * game, and look for ReminderCardPanel or Notifications.HasReminder on return. The slots lie at
 * 10, 15 and 20 o'clock and the games begin at noon, so the hours in the tests are chosen to pass
 * a certain slot or to miss it. ChangePreferences edits the saved plan between two runs.
 */
using Newtonsoft.Json.Linq;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ReminderCardTests : NotificationTest
{
    /// <summary>
    /// From noon this leads to 15:30, just beyond the slot at 15:00.
    /// </summary>
    private static readonly TimeSpan PastNextSlot = TimeSpan.FromHours(3.5);

    [Theory]
    [InlineData("closed")]
    [InlineData("minimised")]
    [InlineData("minimised, later closed")]
    public void A_nearly_full_star_box_calls_the_player_back_once(string window)
    {
        // The zone decides the result: 1.5 hours from noon would end at 13:30, before the slot,
        // but two hours further east they end at 15:30.
        Begin(new(QuietLevel) { Prepare = Prepare, Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(2), "", "") });
        if (window == "closed") Game.Close();
        else Game.Minimise();
        Game.Pass(TimeSpan.FromHours(1.5));
        if (window == "minimised, later closed") Game.Close();
        // In the third case the game was minimised when the slot passed and closed after it, so it
        // has to start anew and still find the reminder.
        if (Game.IsRunning) Game.Restore();
        else Game.Start();

        Assert.Equal("Stars to go: 2", Game.Read<ReminderCardPanel>("Title"));
        Assert.True(Game.CanTap<HomePanel>("StartBtn/Btn"));
        Game.Tap<ReminderCardPanel>("Card");
        Game.WaitFor<SelectLevelPanel>();
        Game.KillAndStart();
        AssertNoCard();
        Assert.True(Notifications.IsPushSpecial());

        static void Prepare()
        {
            TakeLandBoxes();
            FillStarBox(missing: 2);
        }
    }

    [Fact]
    public void Only_the_latest_slot_that_passed_while_the_player_was_away_is_shown()
    {
        Begin(new(QuietLevel));
        Notifications.RefreshNotification();
        // The slot at 15:00 passes while the game is running, so the player was not away and no
        // card is due.
        Game.Pass(PastNextSlot);
        Game.KillAndStart();
        AssertNoCard();
        StayAway(TimeSpan.FromHours(1));
        AssertNoCard();

        Notifications.SetIsPushSpecial(true);
        // From 16:30 to 11:30 the next day both the slot at 20:00 and the one at 10:00 pass. Rows
        // 201 to 204 belong to the morning; the evening would give 401 to 404.
        StayAway(TimeSpan.FromHours(19));
        Assert.InRange(Notifications.TakeReminder()!.RowId, 201, 204);
    }

    /// <summary>He leaves at noon and again when he has seen the card, or still plays a level and has not.</summary>
    [Theory]
    [InlineData(false, false, 9, true, false)]
    [InlineData(false, true, 9, true, false)]
    [InlineData(false, false, 20, false, false)]
    [InlineData(true, false, 20, true, true)]
    [InlineData(true, true, 20, true, true)]
    public void An_everyday_message_greets_for_two_hours_and_news_of_the_players_game_wait_for_him(
        bool isNews, bool isInLevel, int hours, bool greets, bool greetsLater)
    {
        Begin(new(QuietLevel) { Prepare = () => FillStarBox(missing: 2) });
        if (isInLevel) Game.Robot.GoToLevel();
        else Game.Robot.GoHome();
        // Marking the special as already pushed leaves everyday messages, otherwise the star box
        // takes the next slot.
        Notifications.SetIsPushSpecial(!isNews);
        // The two absences follow each other. Nine hours end at 21:00, one hour after a slot, and
        // 1.5 more at 22:30, too late. Twenty hours end at 08:00, twelve hours after the slot,
        // where news alone still counts.
        Assert.Equal((greets, greetsLater), (IsGreetedAfter(hours), IsGreetedAfter(1.5)));

        bool IsGreetedAfter(double time)
        {
            StayAway(TimeSpan.FromHours(time));
            Game.Run(2);
            // No card opens during a level, so there the reminder kept for later is the sign.
            return isInLevel ? Notifications.HasReminder : Game.IsOpen<ReminderCardPanel>();
        }
    }

    [Fact]
    public void A_star_box_that_was_opened_before_he_came_home_is_no_news()
    {
        Begin(new(Level: 12)
        {
            Prepare = () =>
            {
                TakeLandBoxes();
                FillStarBox(missing: 2);
            },
        });
        Game.Robot.GoToLevel();
        StayAway(PastNextSlot);
        Assert.True(Notifications.HasReminder);
        // Three stars cover the two that are missing, so the box is opened on the way home and the
        // waiting reminder loses its point.
        Game.Robot.WinLevel(threeStars: true);
        Game.Robot.GoHome();
        AssertNoCard();
    }

    [Fact]
    public void With_reminders_off_nothing_shows()
    {
        Begin(new(QuietLevel));
        Game.Tap<HomePanel>("SettingBtn");
        Game.Tap<SettingPanel>("Reminders/Switch");
        Game.Close();
        Game.Pass(PastNextSlot);
        Game.Start();
        AssertNoCard();
    }

    [Fact]
    public void Every_card_leads_where_it_says()
    {
        Begin(new(Level: 30));
        var wilds = Items.GetItemNum(ItemId.Wild);
        (int Row, Func<bool> IsThere)[] ways =
        [
            (103, Game.IsOpen<RewardPanel>), (102, Game.IsOpen<LandPanel>), (202, Game.IsOpen<ShopPanel>), (203, Game.IsOpen<SelectLevelPanel>),
            (201, Game.IsOpen<SpinPanel>), (105, IsToldWhenTheChallengeOpens),
        ];
        foreach (var (row, isThere) in ways)
        {
            Game.Robot.GoHome();
            Notifications.PushAllNoti("en", row);
            // No time has to pass: a row that was pushed directly is shown on the next return.
            StayAway(TimeSpan.Zero);
            Assert.DoesNotContain("Open the app", Game.Read<ReminderCardPanel>("Body"));
            Game.Tap<ReminderCardPanel>("Card");
            // A second click while the card is leaving must not act twice. For row 103 the wild
            // card would then be given twice and the count below would be off.
            Game.Find<ReminderCardPanel>()!.Node.FindBelow("Card")!.Get<MyButton>()!.Click();
            Game.WaitUntil($"the place of row {row}", isThere);
            Game.WaitUntilClosed<ReminderCardPanel>();
            if (row != 103) continue;
            // The game is killed before the reward is claimed, so the wild card must have been
            // saved when the card was tapped.
            Game.KillAndStart();
            Assert.Equal(wilds + 1, Items.GetItemNum(ItemId.Wild));
        }

        // At level 30 the challenge is still locked, so a tip appears in place of its panel.
        bool IsToldWhenTheChallengeOpens() => Game.Host.Root.AllBelow<BaseTipPanel>().Any();
    }

    [Fact]
    public void The_card_speaks_the_players_language()
    {
        Begin(new(QuietLevel) { Language = AllLanguage.Spanish, Prepare = () => FillStarBox(missing: 2) });
        Game.Robot.GoHome();
        // Pushed in English on purpose: the card has to make its text from the row in the player's
        // language.
        Notifications.PushAllNoti("en", 101);
        StayAway(TimeSpan.Zero);
        Assert.Equal("Estrellas que faltan: 2", Game.Read<ReminderCardPanel>("Title"));
    }

    [Fact]
    public void The_card_of_the_daily_challenge_opens_it()
    {
        Begin(new(Level: 90));
        Game.Robot.GoHome();
        Notifications.PushAllNoti("en", 105);
        StayAway(TimeSpan.Zero);
        Game.Tap<ReminderCardPanel>("Card");
        Game.WaitFor<DailyChallengePanel>();
    }

    [Theory]
    [InlineData("{\"Slots\":")]
    [InlineData("{\"IsAway\":true,\"Slots\":{\"1001\":{\"DueAt\":1}}}")]
    public void A_plan_that_cannot_be_read_is_logged_once_and_counts_as_none(string plan)
    {
        Begin(new(QuietLevel));
        Game.AllowError("plan of notifications");
        Game.Close();
        // Done while the game is closed, since a running game could write its own plan over it.
        ChangePreferences(kept => kept["notifications"] = plan);
        Game.Start();
        AssertNoCard();
        Game.KillAndStart();
        // One line after two starts means the unreadable plan was given up after the first and not
        // read again.
        Assert.Single(Game.LogLines, line => line.Contains("plan of notifications"));
    }

    [Fact]
    public void A_plan_in_the_file_of_an_older_version_still_counts()
    {
        Begin(new(QuietLevel) { Prepare = () => FillStarBox(missing: 2) });
        Game.Close();
        ChangePreferences(kept =>
        {
            // Moves the plan out of the preferences into a file of its own, so that the game can
            // find it nowhere else.
            File.WriteAllText(Path.Combine(Game.Folder, "notifications.json"), (string)kept["notifications"]!);
            kept.Remove("notifications");
        });
        Game.Pass(PastNextSlot);
        Game.Start();
        Assert.NotNull(Game.Read<ReminderCardPanel>("Title"));
    }

    private void ChangePreferences(Action<JObject> change)
    {
        var file = Path.Combine(Game.Folder, "preferences.json");
        var kept = JObject.Parse(File.ReadAllText(file));
        change(kept);
        File.WriteAllText(file, kept.ToString());
    }

    private void StayAway(TimeSpan time)
    {
        Game.Minimise();
        Game.Pass(time);
        Game.Restore();
    }

    private void AssertNoCard()
    {
        Game.Run(2);
        // HasReminder is checked too, because a reminder may be waiting without a card on the
        // screen.
        Assert.False(Game.IsOpen<ReminderCardPanel>() || Notifications.HasReminder);
    }
}
