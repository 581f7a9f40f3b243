/*
 * Checks how the level record chooses its language, moves the current level on, keeps the best
 * results and tidies itself on loading. Tests change LevelsData directly and use Restart where the
 * outcome depends on reading the file again. After a Restart the record has to be fetched anew
 * with Data, as the old object belongs to the session before.
 */
using System.Globalization;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class LevelRecordTests : PlayerTest
{
    [Theory]
    [InlineData("es", AllLanguage.Spanish)]
    [InlineData("pt", AllLanguage.Portuguese)]
    [InlineData("fr", AllLanguage.English)]
    public void Words_and_texts_begin_in_the_same_language(string device, AllLanguage language)
    {
        // The locale has to be set before the record is first asked for, because its first
        // language comes from there. French has no texts of its own here and falls back to
        // English.
        Device.Locale = CultureInfo.GetCultureInfo(device);
        Assert.Equal(language, Data<LevelsData>().configLanguage);
        Assert.Equal(language, I18NMgr.S.language);
    }

    [Fact]
    public void The_best_of_all_finishes_counts_and_only_a_win_leads_on()
    {
        var levels = Data<LevelsData>();
        levels.SetData(1, 3, bonus: true, win: false, costExtraNum: 0);
        Assert.Equal(1, levels.GetCurLevel());
        // Stars and bonus come from the lost try, the win and the 4 from this one. IsMax holds
        // only when the best of both is kept.
        levels.SetData(1, 1, bonus: false, win: true, costExtraNum: 4);
        Assert.Equal(2, levels.GetCurLevel());
        Assert.True(levels.GetLevelData(1).IsMax());
        // Going back is refused: the current level stays at 2.
        levels.SetCurLevel(1);
        Assert.Equal(2, levels.GetCurLevel());
    }

    [Fact]
    public void After_the_last_level_the_last_one_stays()
    {
        var levels = Data<LevelsData>();
        var last = levels.GetMaxLevel();
        levels.SetData(last, 3, bonus: true, win: true, costExtraNum: 0);
        Assert.Equal(last, levels.GetCurLevel());
        Host.Step();
        Restart();
        Assert.Equal(3, Data<LevelsData>().GetLevelData(last).Star);
    }

    [Fact]
    public void Loading_drops_results_that_cannot_be_and_boards_without_their_deal()
    {
        var levels = Data<LevelsData>();
        levels.SetCurLevel(30);
        // Asking for a level makes its row, so there are 40 rows, and those above the current
        // level 30 are gone after loading.
        for (var level = 1; level <= 40; level++) levels.GetLevelData(level);
        levels.SetSaveData(new LevelSaveData { baseCardDataList = [new BaseCardData()] });
        levels.SetReplay(new LevelSaveData { level = 7, baseCardDataList = [new BaseCardData()] });
        Restart();
        Assert.Equal(30, Data<LevelsData>().TryGetLanLevelMap().Count);
        Assert.Null(Data<LevelsData>().GetSaveData());
        Assert.Empty(Data<LevelsData>().GetReplays());
    }

    [Fact]
    public void Each_language_has_its_own_progress()
    {
        var levels = Data<LevelsData>();
        levels.SetCurLevel(5);
        levels.SetSaveData(new LevelSaveData());
        // The setter switches to another set of progress. The English one is kept aside, as the 5
        // further down shows.
        levels.configLanguage = AllLanguage.Spanish;
        Assert.Equal(1, levels.GetCurLevel());
        Assert.Null(levels.GetSaveData());
        levels.configLanguage = AllLanguage.English;
        Assert.Equal(5, levels.GetCurLevel());
    }
}
