/*
 * Checks how LevelSystem turns a level number into rules and a dealt board. Tests first write to
 * the player's data (language, test group, current level, save) and then ask, since GetLevelConfig
 * and GetCardData answer from that state. Two tests pass hand-made cards to FillGridData instead,
 * to see which letters it puts on them. GetAndTrySaveGridData is tested for the tie between a deal
 * and the save: one deal belongs to the current level until that level changes.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Which board, goals and letters a level gets.</summary>
public class LevelContentTests : PlayerTest
{
    /// <summary>
    /// The level whose letters stay hard until the guide "guide_propShuffle" is complete.
    /// </summary>
    private const int ShuffleLesson = 36;

    private static LevelSystem Levels => PlayerArchitecture.S.GetSystem<LevelSystem>();

    [Fact]
    public void A_downloaded_row_counts_for_its_own_test_group()
    {
        Data<HotFixData>().SetConfig("C", 12, new LevelConfig_HotFix { id = 12, levelConfigName = "Level_1_A", orangeAmount = 3 });
        var shipped = Levels.GetLevelConfig(12);
        // The downloaded orangeAmount comes out as extraNum. The shipped value has to differ from
        // 3, or the second half would pass without the download.
        Assert.NotEqual(3, shipped.extraNum);

        Data<HotFixData>().SetGroup(HotFixGroup.C, isReport: false);
        Assert.Equal(("Level_1_A", 3), (Levels.GetLevelConfig(12).levelConfigName, Levels.GetLevelConfig(12).extraNum));
    }

    [Theory]
    [InlineData(AllLanguage.English, 99999)]
    [InlineData(AllLanguage.Spanish, 99999)]
    [InlineData(AllLanguage.English, 12)]
    public void A_level_without_board_is_played_on_the_default_one(AllLanguage language, int level)
    {
        Data<LevelsData>().configLanguage = language;
        // Matters to the third case alone: level 12 gets a row that names a board which does not
        // exist. The other two cases ask for 99999, which this row does not touch.
        Data<HotFixData>().SetConfig("A", 12, new LevelConfig_HotFix { id = 12, levelConfigName = "never made" });
        var config = Levels.GetLevelConfig(level);
        // The id stays the one asked for, 99999 or 12, while the rest is the default's. The name
        // is the same in Spanish; the language shows only in the uid of the dealt board.
        Assert.Equal((level, "lv2072", 500, 1, "700", 5),
            (config.id, config.levelConfigName, config.wordScoreValue, config.bonusType, config.bonusNum, config.extraNum));
        Assert.NotEmpty(Levels.GetCardData(config).data);
    }

    [Fact]
    public void A_level_in_progress_keeps_its_rules_and_one_only_looked_at_does_not()
    {
        var begun = new LevelConfig { id = 57, wordScoreValue = 1 };
        // This save has no baseCardDataList yet, which marks a level that was only looked at, so
        // its rules are worked out anew.
        Data<LevelsData>().SetSaveData(new LevelSaveData { level = 57, config = begun });
        Assert.NotSame(begun, Levels.GetLevelConfig(57));
        // An empty list is enough to mark the level as begun. What counts is that the list is
        // there, not that it holds cards.
        Data<LevelsData>().GetSaveData()!.baseCardDataList = [];
        Assert.Same(begun, Levels.GetLevelConfig(57));
        Assert.NotSame(begun, Levels.GetLevelConfig(58));
    }

    [Theory]
    [ClassData(typeof(WordLanguages))]
    public void Every_level_is_dealt_with_letters_and_ids_of_its_own(AllLanguage language)
    {
        Data<LevelsData>().configLanguage = language;
        // One set for all 340 levels: Add returns false on a repeated UID, so ids may not recur in
        // a later level either.
        var ids = new HashSet<long>();
        for (var level = 1; level <= 340; level++)
        {
            var config = Levels.GetLevelConfig(level);
            Assert.Equal(level, config.id);
            var deal = Levels.GetCardData(config);
            Assert.All(deal.data, card => Assert.True(ids.Add(card.UID)));
            Assert.All(deal.data, card => Assert.True(card.word.Length > 0 || card.rule == LetterRule.Balance || card.IsMirror));
        }
    }

    [Theory]
    [InlineData(AllLanguage.Spanish, 22, "Level_22_A")]
    [InlineData(AllLanguage.Portuguese, 22, "Level_22_A_PT")]
    [InlineData(AllLanguage.English, 99999, "lv2072")]
    [InlineData(AllLanguage.Spanish, 99999, "lv2072_ES")]
    public void Languages_that_share_a_layout_have_boards_of_their_own(AllLanguage language, int level, string board)
    {
        Data<LevelsData>().configLanguage = language;
        // The suffix does not follow from the language alone: Spanish has the plain name on level
        // 22 but "_ES" on the default board.
        Assert.Equal(board, Levels.GetCardData(Levels.GetLevelConfig(level)).uid);
    }

    [Fact]
    public void Groups_spell_one_of_their_words_and_fill_up_with_s()
    {
        // Cards 11 to 14 belong to the group and 15 is Fixed without a letter. The group also
        // lists 99, which no card has and which must do no harm.
        var deal = new GridData
        {
            data = [.. Enumerable.Range(11, 5).Select(id => new CardData(1, id, 0, "", CardType.Normal, "", id, id == 15 ? LetterRule.Fixed : LetterRule.Group))],
            group2RuleDatas = [new() { cardIds = [11, 12, 13, 14, 99], wordList = ["QUIT"] }],
        };
        Levels.FillGridData(deal);
        // QUIT takes three cards, as QU is one tile, so the fourth gets the S. The letters are
        // sorted because the test does not care which card gets which.
        Assert.Equal(["I", "QU", "S", "T"], deal.data[..4].Select(card => card.word).Order());
        Assert.Equal(LetterRule.Balance, deal.data[4].rule);
    }

    /// <summary>Cards a layer; how many letters of each frequency come, fill letters among the first.</summary>
    [Theory]
    [InlineData("10", "6 2 1 1 0 0 0")]
    [InlineData("12 7 21", "18 8 6 4 2 1 1")]
    [InlineData("50 50", "43 20 15 10 5 4 3")]
    public void A_board_that_is_only_a_shape_gets_a_balanced_mix(string layers, string mix)
    {
        var deal = new GridData();
        foreach (var (layer, count) in layers.Split(' ').Select(int.Parse).Index())
            for (var i = 0; i < count; i++)
                deal.data.Add(new CardData(layer + 1, i, 0, "", CardType.Normal, "", i, LetterRule.Random));
        Levels.FillGridData(deal);

        string[][] groups = [["A", "E", "I", "O", "R", "T"], ["H", "N", "S"], ["D", "L", "M", "C", "U"], ["B", "P", "F", "G", "Y"],
            ["K", "V", "W", "$"], ["J", "X"], ["QU", "Z"]];
        // Each number belongs to the group at the same place. For 12 + 7 + 21 = 40 cards, 18 come
        // from the first group, 8 from the second and so on. The numbers add up to the number of
        // cards, so a letter outside the groups would show as a shortfall.
        Assert.Equal(mix, string.Join(' ', groups.Select(group => deal.data.Count(card => group.Contains(card.word)))));
        Assert.Equal(deal.data.Count, deal.data.Select(card => card.UID).Distinct().Count());
    }

    [Fact]
    public void Cards_come_layer_by_layer_by_kind_from_the_left_and_from_the_top()
    {
        var cards = new List<CardData>
        {
            Card("a", 2, CardType.Lock, 0, 0), Card("b", 1, 0, 0, 0), Card("c", 2, 0, 10.7f, 5), Card("d", 2, 0, 10.2f, 9), Card("e", 3, 0, 0, 0),
        };
        // Layers come as 2, 1, 3, the order in which they turn up in the list, not by number.
        // Within layer 2 the Lock card a comes last although it lies furthest left, because kind
        // goes before place.
        Assert.Equal("dcabe", string.Concat(LevelSystem.SortCardByPosition(cards).Select(card => card.word)));

        static CardData Card(string word, int layer, CardType kind, float x, float y) => new(layer, x, y, word, kind, "", 0, 0);
    }

    [Fact]
    public void The_current_level_shows_the_letters_that_will_be_played()
    {
        Data<LevelsData>().SetCurLevel(12);
        var deal = Levels.GetAndTrySaveGridData(12);
        Assert.Same(deal, Levels.GetAndTrySaveGridData(12));
        // Asking for a level that is not the current one gives another deal, and the save keeps
        // the first, as the next line shows.
        Assert.NotSame(deal, Levels.GetAndTrySaveGridData(11));
        Assert.Same(deal, Data<LevelsData>().GetSaveData()!.gridData);

        Data<LevelsData>().SetCurLevel(13);
        Assert.NotSame(deal, Levels.GetAndTrySaveGridData(13));
    }

    [Fact]
    public void The_shuffle_lesson_deals_hard_letters_until_it_is_done()
    {
        Data<LevelsData>().SetCurLevel(ShuffleLesson);
        var config = Levels.GetLevelConfig(ShuffleLesson);
        Assert.All(Levels.GetAndTrySaveGridData(ShuffleLesson).data, card => Assert.Contains(card.word, "ZGJX"));
        Assert.Contains(Levels.GetCardData(config, shuffleFix: false).data, card => !"ZGJX".Contains(card.word));

        Data<GuideData>().Complete("guide_propShuffle");
        // With baseCardDataList set this is a level in progress. Its deal must come back as the
        // same object, and the save must not be replaced by a fresh one.
        var playing = new LevelSaveData { level = ShuffleLesson, config = config, gridData = Levels.GetCardData(config), baseCardDataList = [] };
        Data<LevelsData>().SetSaveData(playing);
        Assert.Same(playing.gridData, Levels.GetAndTrySaveGridData(ShuffleLesson));
        Assert.Same(playing, Data<LevelsData>().GetSaveData());
    }
}
