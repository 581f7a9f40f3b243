/*
 * Checks what UserLifeReport counts in the saved GameData: days since the installation, days
 * played and seconds of the current day.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class LifeReportTests : ReportTest
{
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 2, 2)]
    [InlineData(2, 3, 2)]
    [InlineData(-1, 1, 1)]
    public void Days_are_counted_since_the_installation_and_when_played(int daysLater, int lifeDays, int activeDays)
    {
        StartReporter();
        var life = new UserLifeReport(Data<GameData>());
        life.AddSeconds();
        Time.Now = Time.Now.AddDays(daysLater);
        life.AddSeconds();
        Assert.Equal($"user_label lifecycle_days={lifeDays}, active_days={activeDays}", Analytics.Heard[^1]);
        // Two calls make 2 seconds while the date does not advance, even if the clock goes back a
        // day; a later day starts from 0.
        Assert.Equal(daysLater > 0 ? 0 : 2, Data<GameData>().OpenSec);
    }

    [Fact]
    public void The_first_day_reports_its_minutes_and_each_milestone_once()
    {
        StartReporter();
        for (var run = 0; run < 2; run++)
        {
            var life = new UserLifeReport(Data<GameData>());
            // Two runs of 1220 seconds make 2440, or 40 full minutes. Neither gets there alone, so
            // the second object has to go on from the saved seconds.
            for (var second = 0; second < 1220; second++) life.AddSeconds();
        }
        Assert.Equal(["Time_Day0_20", "Time_Day0_25", "Time_Day0_30", "Time_Day0_35", "Time_Day0_40"], Analytics.Heard.Where(line => line.StartsWith("Time_")));
        Assert.Equal(40, Analytics.Heard.Count(line => line.StartsWith("daily_play_time") && line.EndsWith("date=20250806")));
    }
}
