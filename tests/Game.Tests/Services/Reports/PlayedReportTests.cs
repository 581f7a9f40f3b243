/*
 * Plays the whole game and reads the event file afterwards, to see that reports get through the
 * real start, play and restart. BeforeStart changes the outside services or settings before the
 * game comes up, and what has to outlast a restart is compared on both sides of it. Revenue, play
 * time, ad thresholds and remote values are covered this way.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedReportTests : PlayedTest
{
    [Fact]
    public void Ten_levels_leave_their_events_in_the_file()
    {
        Begin(SavedGame.None);
        Game.Robot.PlayUntil("level 11", () => Data<LevelsData>().GetCurLevel() > 10, mostLevels: 11);
        // Grouped by service and event name, since the same event has to be there once for
        // analytics and once for app events, each with a player id.
        var file = ReportTest.ReadEventFile().ToLookup(line => $"{line["service"]} {line["name"]}");
        foreach (var name in new[] { "loading_page_finish", "user_label", "Game_Start", "Game_Finish", "Pass_Level_10", "play_time" })
            foreach (var service in new[] { FileAnalytics.Service, FileAppEvents.Service })
                Assert.Contains(file[$"{service} {name}"], line => (string?)line["parameters"]!["player_id"] is { Length: > 0 });
        Assert.Equal(Data<GameData>().uid, (string?)file["analytics Pass_Level_10"].Single()["parameters"]!["player_id"]);
        Assert.Single(file["attribution ea0049"]);
    }

    [Fact]
    public void Restarts_lose_no_revenue_or_play_time_and_repeat_nothing()
    {
        ScriptedAttribution service = null!;
        // The lambda assigns the local variable, so the test talks to the service that the game
        // was started with.
        Begin(new(Level: 5) { BeforeStart = () => OutsideServices.Attribution = service = new() });
        var token = ReportSettings.S.lifetimeValueToken;
        service.Listener.DeferredDeeplinkCallback("link");
        Assert.Single(ReportTest.ReadEventFile(), line => (string?)line["name"] == "user_playwell");
        EventReportMgr.S.TrySubmitRevenue(0.75);
        Game.Run(3);
        // At ten cents a report, 0.75 makes seven reports, of which five are sent at first.
        Assert.Equal(5, service.Tokens.Count);

        ApplicationMgr.S.RestartGame();
        // Only this success with the right token settles a report. The foreign token settles none,
        // and the failed report stays pending, so of the numbers 1 to 7 only 1 is gone below.
        service.Listener.EventSuccessDelegate(token, "");
        service.Listener.EventSuccessDelegate("other", "");
        service.Listener.EventFailureDelegate(token, "");
        Game.Run(5);
        Assert.Equal(7, service.Tokens.Count);

        var seconds = Data<GameData>().OpenSec;
        Game.Restart();
        // A lost count would fall below the range, and seconds added twice would soon rise above
        // it.
        Assert.InRange(Data<GameData>().OpenSec, seconds + 1, seconds + 10);
        Assert.Equal([2, 3, 4, 5, 6, 7], RevenueReports.S.Pending.Select(report => report.reportId));
        // Counted from zero on a new service, the five show that pending reports are sent again
        // after the restart.
        Assert.Equal(5, service.Tokens.Count);
        Assert.Single(ReportTest.ReadEventFile(), line => (string?)line["name"] == "user_playwell");
    }

    [Fact]
    public void The_first_days_ads_are_counted_and_held_against_the_thresholds_that_are_known()
    {
        Begin(new(Level: 5));
        var country = LocationMgr.S.GetCountryCode().ToUpperInvariant();
        // In the US the names of the thresholds carry the language as well, so they are built from
        // whatever country the game finds here.
        if (country == "US") country += AndroidNativeHelper.S.GetLanguageFromResources();
        File.WriteAllText(PrivateFolder.Combine(FileRemoteValues.FileName), $$"""{ "NewUserAdLTVTOP10_{{country}}": "0.5", "NewUserAdLTVTOP20_{{country}}": "0.5" }""");
        Game.Restart();
        // The thresholds concern the first day, so the installation is moved to now.
        Data<GameData>().SetInstallTimeStamp(DateHelper.GetNowTimeStampMil());
        foreach (var format in new[] { AdType.Reward, AdType.Banner, AdType.Interstitial, AdType.Reward }) GameReportHelper.TryAddAdShow(format);
        AdsMgr.S.OnAdRevenue(0.5, "USD", AdPlatform.Max, "test", "test", nameof(AdType.Reward));
        Game.Run(0.1f);
        // Repeats are dropped, so the check below is about which names come and in what order, not
        // how often.
        var names = ReportTest.ReadEventFile().Select(line => (string)line["name"]!).Distinct();
        Assert.Equal(["Value_01_3", "AdLTV_OneDay_Top10Percent"], names.Where(name => name.Contains("Value_01") || name.Contains("AdLTV")));
        Assert.DoesNotContain(Game.LogLines, line => line.Contains("is no number"));
    }

    [Fact]
    public void Without_the_event_file_a_changed_remote_value_still_comes_at_the_next_start()
    {
        Begin(new(Level: 5) { BeforeStart = () => ReportSettings.S.eventFile = false });
        File.WriteAllText(PrivateFolder.Combine(FileRemoteValues.FileName), """{ "open_inter_delay": "true" }""");
        // The file has changed under the running game, which keeps its value until the restart.
        Assert.False(GlobalVar.OpenInterDelay);
        Game.Restart();
        Assert.True(GlobalVar.OpenInterDelay);
        Assert.Empty(Directory.GetFiles(Game.Folder, "events*"));
    }
}
