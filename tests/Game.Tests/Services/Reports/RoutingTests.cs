/*
 * Checks the way of an event from EventReportMgr through the adapters to the services, as seen by
 * the scripted analytics and in the event file. The cases cover which services hear an event, what
 * once-only means, how parameters are converted and what happens to reports made before a service
 * is ready. Most begin with StartReporter; where something is reported before it, that order is
 * the point of the test.
 */
using System.Globalization;
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class RoutingTests : ReportTest
{
    /// <summary>
    /// Once-only depends on the form of the call: Pass_Level_5 by name arrives once everywhere,
    /// with a map its token is sent twice, and with a single pair event and token both come twice.
    /// </summary>
    [Theory]
    [InlineData("Pass_Level_5", "name", 1, 1)]
    [InlineData("Pass_Level_5", "map", 1, 2)]
    [InlineData("Pass_Level_5", "pair", 2, 2)]
    [InlineData("play_time", "name", 1, 0)]
    [InlineData("TEST_toptask2_OLDDelay", "name", 0, 0)]
    public void A_once_only_event_that_is_sent_twice_arrives_as_its_form_says(string name, string form, int events, int tokens)
    {
        StartReporter();
        for (var i = 0; i < 2; i++)
        {
            if (form == "name") Reporter.ReportEventByConfig(name, single: true);
            else if (form == "map") Reporter.ReportEventByConfig(name, new() { ["a"] = 1 }, single: true);
            else Reporter.ReportEventByConfig(name, "a", 1, single: true);
        }
        var file = ReadEventFile();
        // The number of events is compared twice, because analytics and the file have to agree.
        Assert.Equal(
            (events, events, tokens),
            (Analytics.Events.Count, file.Count(line => (string?)line["name"] == name), file.Count(line => (string?)line["service"] == FileAttribution.Service)));
    }

    /// <summary>
    /// Platform names are compared with regard to case, entries that are null or nameless are
    /// passed over, and a service listed twice still hears an event once.
    /// </summary>
    [Theory]
    [InlineData("[{ \"enable\": tr", 0)]
    [InlineData("", 0)]
    [InlineData("""[{ "enable": false, "platformName": "Firebase" }, { "enable": true, "platformName": "firebase" }]""", 0)]
    [InlineData("""[null, { "enable": true }, { "enable": true, "platformName": "Firebase" }, { "enable": true, "platformName": "Firebase" }]""", 1)]
    public void Only_services_that_the_file_names_and_enables_hear_of_an_event(string file, int heard)
    {
        var name = PrivateFolder.Combine("services");
        File.WriteAllText(name + ".json", file);
        FirebaseMgr.S.Init();
        Reporter.Init(name, ReportAdapters.Create);
        Reporter.ReportEventByConfig("Pass_Level_5");
        Assert.Equal(heard, Analytics.Heard.Count);
    }

    [Fact]
    public void A_failure_is_reported_once_the_service_is_ready()
    {
        // Nothing is ready to take this one, and it is not kept for later: the file has to hold
        // the late failure alone.
        FirebaseMgr.S.LogException(new InvalidOperationException("early"));
        StartReporter();
        FirebaseMgr.S.LogException(new InvalidOperationException("late"));
        var crash = Assert.Single(ReadEventFile(), line => (string?)line["service"] == FileCrashReports.Service);
        Assert.EndsWith("late", (string?)crash["parameters"]!["text"]);
    }

    [Theory]
    [InlineData("the same", 200, 1)]
    [InlineData("number {0}", 200, 100)]
    public void Errors_of_the_log_are_in_the_file_and_leave_room_for_all_else(string text, int errors, int told)
    {
        StartReporter();
        // The errors come from several threads at once. Equal texts are written once, and of 200
        // different ones only 100 get in.
        Parallel.For(0, errors, i => HostLog.Error(string.Format(CultureInfo.InvariantCulture, text, i)));
        HostLog.Warning("no error");
        Assert.Equal(told, ReadEventFile().Count(line => (string?)line["service"] == FileCrashReports.Service));
    }

    [Fact]
    public void An_event_that_nobody_took_is_not_marked_as_sent()
    {
        // No adapter takes this event yet. If it were marked as sent all the same, the second call
        // would be swallowed.
        Reporter.ReportEvent("early", EventPlatform.Firebase, single: true);
        StartReporter();
        Reporter.ReportEvent("early", EventPlatform.Firebase, single: true);
        Assert.Equal(["early"], Analytics.Heard);
    }

    /// <summary>
    /// A double without a fraction becomes a whole number, a float keeps its short form 0.99
    /// instead of its longer double value, and null or an unsupported type becomes an empty text.
    /// </summary>
    [Theory]
    [InlineData(12, 12L)]
    [InlineData(3.0, 3L)]
    [InlineData(0.99f, 0.99)]
    [InlineData("12", "12")]
    [InlineData(null, "")]
    [InlineData(true, "")]
    public void Parameters_become_texts_whole_numbers_or_fractions(object? given, object sent)
    {
        StartReporter();
        Reporter.ReportEvent("typed", new() { ["a"] = given }, EventPlatform.Firebase, single: false);
        Assert.Equal([sent, "0"], Analytics.Events.Single().Parameters.Select(pair => pair.Value));
    }

    [Fact]
    public void A_service_that_is_late_gets_the_newest_thousand_with_the_bare_names_first()
    {
        // As long as this task is open the service is not ready, and events have to wait.
        var check = new TaskCompletionSource<string?>();
        Analytics.Check = check.Task;
        StartReporter();
        for (var i = 0; i < 1200; i++) Reporter.ReportEvent($"e{i}", EventPlatform.Firebase, single: false);
        Reporter.GetEventReportAdapter(EventPlatform.Firebase)!.ReportEvent("bare");
        Assert.Empty(Analytics.Heard);
        check.SetResult(null);
        Host.Step(3);
        // Of e0 to e1199 and bare, 1201 in all, 1000 are kept: bare, moved to the front, and the
        // 999 from e201 to e1199.
        Assert.Equal((1000, "bare", "e201"), (Analytics.Heard.Count, Analytics.Heard[0], Analytics.Heard[1]));
    }

    [Fact]
    public void The_file_keeps_the_newest_events_within_its_size_and_survives_a_disk_that_refuses()
    {
        // A folder with the name of the event file makes each attempt to open that file fail until
        // it is deleted.
        var blocked = Directory.CreateDirectory(PrivateFolder.Combine(EventFile.Name));
        EventFile.S.Write("test", "lost");
        EventFile.S.Flush();
        blocked.Delete();
        // At 10,000 characters each, the events come to 2.5 million, enough to need the second
        // file. NaN has no JSON number, yet its line has to remain readable.
        for (var i = 0; i < 250; i++) EventFile.S.Write("test", $"e{i}", new("text", new string('x', 10_000)), new("odd", double.NaN));
        Assert.Equal("e249", (string?)ReadEventFile()[^1]["name"]);
        var files = new DirectoryInfo(PrivateFolder.Path).GetFiles("events*");
        Assert.Equal(2, files.Count(file => file.Length <= EventFile.MostBytes));
    }
}
