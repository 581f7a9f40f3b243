/*
 * Pins values read from the tables of global numbers and of lessons. Each test creates the config
 * it reads, so an edit to the table data can fail these tests as well.
 */
using Cardwise.Host;

namespace TableDataConfig.Tests;

public class SettingsTablesTests
{
    [Fact]
    public void Global_numbers_come_in_the_type_asked_for()
    {
        var numbers = new GlobalVarConfig();

        Assert.Equal(50, numbers.GetInt("game_restartCost"));
        Assert.Equal([150, 300, 600, 1000], numbers.GetInts("extraCard_AddCost"));
        Assert.Equal(["2001", "2012"], numbers.GetStrs("subscribe_items_day3"));
    }

    [Fact]
    public void An_unknown_global_number_is_logged_and_neutral()
    {
        var numbers = new GlobalVarConfig();
        var logged = new List<string>();
        void Note(HostLogLevel level, string text) => logged.Add(text);
        // The event is static, so this handler would go on hearing the messages of later tests if
        // it were not removed below.
        HostLog.Written += Note;

        Assert.Equal(0, numbers.GetInt("FbCoinNum"));
        Assert.Empty(numbers.GetInts("FbCoinNum"));
        Assert.Equal("", numbers.GetStr("FbCoinNum"));

        HostLog.Written -= Note;
        // Each of the three lookups logs its own message, even for the same key; other messages
        // are not counted.
        Assert.Equal(3, logged.Count(text => text == "GlobalVarConfig没找到对应的KEY :FbCoinNum"));
    }

    [Fact]
    public void Lessons_give_the_unlock_level_of_their_feature()
    {
        var lessons = new GuideConfig();

        Assert.Equal((68, 999), (lessons.GetGuideLevel("guide_islandRush"), lessons.GetGuideLevel("guide_unknown")));
    }

    [Fact]
    public void Lessons_about_cards_are_told_from_others_and_never_meet_on_one_level()
    {
        var lessons = new GuideConfig().GetSpecialGuideDic();

        Assert.Equal(71, lessons["guide_seal"]);
        Assert.DoesNotContain("guide_islandRush", lessons.Keys);
        // Equal counts mean that no two of these lessons share a level.
        Assert.Equal(lessons.Count, lessons.Values.Distinct().Count());
    }
}
