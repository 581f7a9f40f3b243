/*
 * Checks when a running game begins a new day while the clocks of device and server differ, jump
 * or sleep. The scripted server answers from Time.Now and serverAhead, or with 503 while
 * isServerDown is set. It reads both fields at each request, so a test may change them midway.
 * ArriveAt starts the game and returns the list of new-day events, and Pass then moves frames and
 * device clock together.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The new day in a game that is left running.</summary>
public sealed class NewDayTests : PlayerTest
{
    private static readonly DateTime Midnight = new(2025, 8, 7);

    private readonly ScriptedServer server;
    private TimeSpan serverAhead;
    private bool isServerDown;

    public NewDayTests() => server = new ScriptedServer(path => isServerDown || !path.Contains("timestamp")
        ? ScriptedServer.Say("", 503)
        : ScriptedServer.Say($$$"""{"code":200,"result":{"timestamp":{{{(long)(Time.Now + serverAhead - DateTime.UnixEpoch).TotalSeconds}}}}}"""));

    private int TimesAsked => server.Asked.Count(address => address.AbsolutePath.Contains("timestamp"));

    [Theory]
    [InlineData(0)]
    [InlineData(-20)]
    [InlineData(20)]
    public void It_begins_once_and_within_seconds_of_the_servers_midnight(int secondsAhead)
    {
        serverAhead = TimeSpan.FromSeconds(secondsAhead);
        // The server drops the fraction, so the game's clock is that much behind.
        var days = ArriveAt(Midnight.AddSeconds(-29.1));
        // With the server 20 seconds ahead, its midnight is 23:59:40 on the device. This stops one
        // second earlier, and the next three seconds must bring the day.
        PassUntil(Midnight - serverAhead - TimeSpan.FromSeconds(1));
        Assert.Empty(days);
        Pass(3);
        Assert.Single(days);
        // Where the server is ahead, this also crosses the device's own midnight, which must not
        // begin a second day.
        Pass(25);
        Assert.Equal((1, 1), (days.Count, TimesAsked));
    }

    /// <summary>
    /// Three days asleep still make one new day, not three.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(15, 1)]
    [InlineData(72, 1)]
    public void After_a_sleep_the_clocks_catch_up_with_the_built_in_server(int hours, int newDays)
    {
        Arrive(level: 20);
        var days = Listen(EventID.NewDayByLocal);
        Time.Now = Time.Now.AddHours(hours);
        Host.Run(1);
        Assert.Equal(Time.Now, GameClock.S.serverTime, TimeSpan.FromSeconds(2));
        Assert.Equal(Time.Now.AddHours(-8), GameClock.S.SpinTime, TimeSpan.FromSeconds(2));
        Assert.Equal((newDays, Time.Now.Date), (days.Count, Data<GameData>().lastRefreshTime));
    }

    [Fact]
    public void A_server_that_is_out_of_reach_after_a_sleep_is_asked_until_it_answers()
    {
        var days = ArriveAt(Midnight.AddHours(-2));
        isServerDown = true;
        Time.Now = Midnight.AddHours(7);
        Pass(5);
        // The device already says seven in the morning, but without the server's word no day
        // begins.
        Assert.Empty(days);
        isServerDown = false;
        Pass(30);
        // One question came at the start and two after the sleep.
        Assert.Equal((1, 3), (days.Count, TimesAsked));
    }

    [Fact]
    public void Setting_the_devices_clock_wins_no_day_from_a_server_elsewhere()
    {
        var days = ArriveAt(Midnight.AddHours(-2));
        Time.Now = Time.Now.AddDays(1);
        // The two shifts cancel out: the server's time is the same as before the device was set.
        serverAhead = TimeSpan.FromDays(-1);
        Pass(2);
        Assert.Equal((0, 2), (days.Count, TimesAsked));
    }

    [Fact]
    public void An_answer_that_sets_the_clock_back_over_midnight_does_not_begin_the_day_again()
    {
        var days = ArriveAt(Midnight.AddSeconds(-10));
        PassUntil(Midnight.AddSeconds(2));
        Host.Engine.SetPaused(true);
        // The device now says 00:00:07 and the server 23:59:57, so the server's midnight comes a
        // second time within the next six seconds.
        Time.Now = Time.Now.AddSeconds(5);
        serverAhead = TimeSpan.FromSeconds(-10);
        Host.Engine.SetPaused(false);
        Pass(6);
        Assert.Equal((1, 2), (days.Count, TimesAsked));
    }

    private List<string> ArriveAt(DateTime time)
    {
        OutsideServices.Server = server;
        Time.Now = time;
        Data<LevelsData>().SetCurLevel(20);
        // Listens before the start, so a day begun during arrival is counted too.
        var days = Listen(EventID.NewDayByLocal);
        StartGame();
        Pass(5);
        return days;
    }

    private void Pass(double seconds) => PassUntil(Time.Now.AddSeconds(seconds));

    /// <summary>The device's clock goes along with the frames, as a real one does.</summary>
    private void PassUntil(DateTime end)
    {
        while (Time.Now < end)
        {
            Host.Step();
            Time.Now = Time.Now.AddSeconds(Host.Engine.Clock.UnscaledDeltaTime);
        }
    }
}
