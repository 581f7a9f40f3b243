/*
 * Moves the clock over midnight and then on by an hour, and checks after each move how often a new
 * day was announced and whether the used free restarts are still counted.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class HourTests : PlayerTest
{
    [Fact]
    public void A_day_begins_once_while_the_game_runs_and_an_hour_brings_free_restarts_back()
    {
        Time.Now = new DateTime(2025, 8, 6, 23, 30, 0);
        SaveDataMgr.S.TryBeginNewDay();
        _ = PlayerArchitecture.S;
        Data<LevelsData>().AddFreeRemakeTimes(3);
        var days = Listen(EventID.NewDayByLocal);
        Host.Run(11);
        Assert.Equal((0, 3), (days.Count, Data<LevelsData>().freeRemakeTimes));

        Time.Now = new DateTime(2025, 8, 7, 0, 10, 0);
        Host.Run(11);
        // Forty minutes after 23:30 the three restarts still count; an hour later they are back to
        // zero.
        Assert.Equal((1, 3), (days.Count, Data<LevelsData>().freeRemakeTimes));

        Time.Now = new DateTime(2025, 8, 7, 1, 10, 0);
        Host.Run(11);
        Assert.Equal((1, 0), (days.Count, Data<LevelsData>().freeRemakeTimes));
    }
}
