/*
 * Follows the question for permission to notify: when it is asked, how refusals space it out, and
 * how the switch in the settings keeps in step with the device. The scripted helper plays the
 * device: IsAllowed is its answer and Requests lists what the game asked of it. Time is moved by
 * hand, either while the game runs or, through StartNextDay, while it is closed.
 * VisitDeviceSettings acts out the trip to the device's settings and back.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class NotificationPromptTests : NotificationTest
{
    private static NotificationData Record => Data<NotificationData>();

    [Fact]
    public void Refusals_make_the_question_ever_rarer()
    {
        BeginScripted(new(QuietLevel));
        var rules = Notifications.GetAuthSystem();
        Record.userType = NotificationUserType.OldUserFromUpgrade;
        Record.SetDataDirty();
        Assert.False(rules.ShouldShowCustomAuthPopup());
        // After one refusal the question may return at once, after two it waits 48 hours, after
        // three or four 72 hours. After five it stays away, even 9000 hours later.
        Switches.IsNotificationPreAuth.Turn(true);
        (int Refusals, int HoursAgo, bool Asks)[] cases =
            [(1, 0, true), (2, 47, false), (2, 48, true), (3, 71, false), (3, 72, true), (4, 72, true), (5, 9000, false)];
        Assert.All(cases, each =>
        {
            (Record.totalRejectionCount, Record.lastRejectionTime) = (each.Refusals, DateHelper.GetNow().AddHours(-each.HoursAgo));
            Assert.Equal(each.Asks, rules.ShouldShowCustomAuthPopup());
        });
    }

    [Fact]
    public void A_new_player_is_asked_before_the_game_and_again_from_the_next_day_on()
    {
        // The late hour matters further down: one hour more crosses midnight and makes it the next
        // day.
        BeginScripted(SavedGame.None with { Date = new(2025, 8, 6, 23, 0, 0) });
        Assert.Equal([NotificationRequest.Permission], Helper.Requests);
        Game.Restart();
        Assert.Single(Helper.Requests);

        Switches.IsNotificationPreAuth.Turn(true);
        // Deleting the folder makes the player new again. The game is closed first, so that it is
        // not using the files or writing them back.
        Game.Close();
        Directory.Delete(Game.Folder, recursive: true);
        Game.Launch();
        Game.WaitFor<PushPreAuthPanel>();
        // A long run without an answer shows that the game holds back the home panel while the
        // question is open.
        Game.Run(45);
        Assert.False(Game.IsOpen<HomePanel>());
        Game.Tap<PushPreAuthPanel>("YesBtn");
        Game.WaitFor<GamePanel>();
        Assert.Equal(2, Helper.Requests.Count);

        Assert.False(Notifications.GetAuthSystem().MeetsRecallCriteria());
        Game.Pass(TimeSpan.FromHours(1));
        // One hour is enough because calendar days count here, not spans of 24 hours.
        Assert.True(Notifications.GetAuthSystem().MeetsRecallCriteria());
    }

    [Fact]
    public void The_device_asks_first_and_our_prompt_on_later_days_once_each()
    {
        Switches.IsNotificationPreAuth.Turn(true);
        BeginScripted(new(QuietLevel));
        StartNextDay();
        Game.Run(1);
        // The device's refusal, since IsAllowed starts as false, is the first rejection. Our own
        // panel must not follow on the same day.
        Assert.Equal((1, false), (Record.totalRejectionCount, Game.IsOpen<NotificationPanel>()));

        StartNextDay();
        Game.Tap<NotificationPanel>("Allow");
        // Choosing to allow leads to the settings screen and is no refusal, so the count stays at
        // 1 although the device still forbids.
        Assert.Equal((1, NotificationRequest.SettingsScreen), (Record.totalRejectionCount, Helper.Requests[^1]));
        Game.Restart();
        Assert.False(Game.IsOpen<NotificationPanel>());

        StartNextDay();
        // Installed after the start, so it hears the click on the panel and not what the start
        // itself reported.
        var analytics = ScriptedAnalytics.Install();
        Game.Tap<NotificationPanel>("CancelBtn");
        Assert.Contains($"notification_toast_click notify_type=1, lifetime={Data<GameData>().GetLifeDay()}, btn=0", analytics.Heard);
        Assert.Contains("recall_push_show btn=0", analytics.Heard);
        Assert.Equal(2, Record.totalRejectionCount);
    }

    [Fact]
    public void A_free_turn_of_the_wheel_is_followed_by_the_offer_and_then_by_five_days_of_peace()
    {
        Switches.IsNewPush.Turn(true);
        BeginScripted(new(Level: 15) { Prepare = () => Data<SettingData>().SetReminders(false) });
        Game.Tap<HomePanel>("Spin/Tile");
        Game.Robot.GoOnUntil<OpenNotificationPanel>();
        var analytics = ScriptedAnalytics.Install();
        Game.Tap<OpenNotificationPanel>("AllowBtn");
        VisitDeviceSettings(allows: true);
        Assert.Equal(
            ["notification_pop type=4", "notification_toast_click notify_type=2, btn=1", "notification_pop_click type=1, btn=1"],
            analytics.Heard.Where(line => line.StartsWith("notification_", StringComparison.Ordinal)));
        Assert.True(Data<SettingData>().isReminders);
        Game.WaitUntilClosed<OpenNotificationPanel>();

        Helper.IsAllowed = false;
        // The days add up: the first attempt comes five days after the offer and leaves no panel
        // pending (-1), the second comes on the sixth and is accepted as type 1.
        foreach (var (days, pending) in new[] { (5, -1), (1, 1) })
        {
            Game.Pass(TimeSpan.FromDays(days));
            Notifications.TrySettingOpenPushPanel(1);
            Assert.Equal(pending, Record.lastOpenNotificationPanelType);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_switch_is_on_only_when_the_device_allows_it(bool wasOn)
    {
        // The device forbids at first, so even a switch saved as on has to send the player to the
        // settings when it is tapped.
        BeginScripted(new(QuietLevel) { Prepare = () => Data<SettingData>().SetReminders(wasOn) });
        Game.Tap<HomePanel>("SettingBtn");
        foreach (var allows in new[] { false, true })
        {
            Game.Tap<SettingPanel>("Reminders/Switch");
            VisitDeviceSettings(allows);
            Assert.Equal((allows, allows), (Data<SettingData>().isReminders, Game.Sees<SettingPanel>("Reminders/Switch/On")));
        }
    }

    private void StartNextDay()
    {
        // The day passes while the game is closed, so it meets the new date as it starts and not
        // as a change of day during play.
        Game.Close();
        Game.Pass(TimeSpan.FromDays(1));
        Game.Start();
    }

    private void VisitDeviceSettings(bool allows)
    {
        Game.Tap<PublicMessagePanel>("OkBtn");
        Assert.Equal(NotificationRequest.SettingsScreen, Helper.Requests[^1]);
        Game.Minimise();
        // The answer changes while the game is minimised, as it would on a device, and the game
        // has to pick it up on its return.
        Helper.IsAllowed = allows;
        Game.Restore();
        Game.Run(0.5f);
    }
}
