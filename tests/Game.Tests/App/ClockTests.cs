/*
 * Checks how time is told: the server clock before and after an answer, the countdown to midnight,
 * and the new day after a pause. The tests set the device's clock through Time.Now, while Host
 * turns the frames.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ClockTests : PlayerTest
{
    [Fact]
    public void The_servers_answer_goes_on_whatever_the_device_says()
    {
        var clock = new ServerClock();
        Assert.Equal(Time.Now, clock.DCServerTime);
        Assert.Equal(Time.Now.AddHours(8), clock.GetServerFixTime(8));

        clock.SetServerTime(DateTime.UnixEpoch.AddSeconds(1_700_000_000));
        Host.Run(60);
        // After 60 seconds of frames the device falls back three days. The clock must still say
        // 1_700_000_060, so it has to count on from the answer without the device.
        Time.Now = Time.Now.AddDays(-3);

        var expected = DateTime.UnixEpoch.AddSeconds(1_700_000_060);
        Assert.Equal(expected, clock.GetServerFixTime(0), TimeSpan.FromSeconds(0.1));
        Assert.Equal(expected, clock.serverTime, TimeSpan.FromSeconds(0.1));
        Assert.Equal(expected.AddHours(-8), clock.DCServerTime, TimeSpan.FromSeconds(0.1));
    }

    /// <summary>
    /// Midnight itself counts as the start of a day, hence a whole day left and not zero.
    /// </summary>
    [Theory]
    [InlineData("23:30:15", "29m 45s")]
    [InlineData("21:00:00", "3h 0m")]
    [InlineData("23:59:59", "0m 1s")]
    [InlineData("00:00:00", "1d 0h")]
    public void A_countdown_ends_at_midnight(string now, string words) =>
        Assert.Equal(words, Countdown.ToMidnight(new DateTime(2025, 8, 6) + TimeSpan.Parse(now)));

    [Fact]
    public void Coming_back_on_another_day_begins_it()
    {
        var days = Listen(EventID.NewDayByLocal);
        var news = Listen(EventID.OnApplicationContinue);
        StartGame();
        Host.Run(5);
        Host.Engine.SetPaused(true);
        // The date changes during the pause, so it can only be noticed on the way back.
        Time.Now = Time.Now.AddDays(1);
        Host.Engine.SetPaused(false);
        Host.Step(2);
        Assert.Equal((1, 1), (news.Count, days.Count));
        Assert.Equal(Time.Now.Date, Data<GameData>().lastRefreshTime);
    }
}
