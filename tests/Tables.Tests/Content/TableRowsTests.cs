/*
 * Compares one chosen row of each listed table with a text written out in full, which shows that
 * every cell of that row landed in its column with the right value. TableData.Rows loads the
 * table, RowText.Of writes each row as its constructor parameters joined by " | ", and Key cuts
 * out the first of them. The expected text thus serves twice: its first column finds the row, then
 * the whole text is compared. When a row type gains, loses or moves a column, or the data of a
 * listed row changes, its text must change too.
 */
namespace TableDataConfig.Tests;

/// <summary>For each table one row whose every column tells.</summary>
public class TableRowsTests
{
    /// <summary>
    /// Arrays stand in brackets with blanks between the elements, an empty one as [], and an empty
    /// text leaves nothing between the bars, as in row 14 of DailyTaskConfig. A two-dimensional
    /// array is written flat: the reward of product 36 begins 1001 18000 2001 10, which is two
    /// pairs, so the text says nothing about its shape. Numbers are written in the invariant
    /// culture, so 2.99 has a point on every machine. For a new table, choose a row whose cells are
    /// filled and differ from each other, since two equal cells would read the same if they were
    /// swapped.
    /// </summary>
    [Theory]
    [InlineData(typeof(ABDefineConfig),
        "0 | Assets/GameScripts/GameABModule/GameData.AB.cs | Assets/GameScripts/GameABModule/GameVersionMgr.AB.cs | " +
        "Assets/GameScripts/GameABModule/GameReportEvents.AB.cs | Assets/GameScripts/GameABModule/reportEvents.AB.cs")]
    [InlineData(typeof(AutoCreateDataConfig), "QU | 7 | 0.2969")]
    [InlineData(typeof(BookShelfConfig_EN),
        "65 | 65 | 1484 | Deroga-\ntory Term | Derogatory Term | 5 | 2 | 4 | 0 | [FOOL IDIOT LIAR COWARD BULLY CLOWN " +
        "JERK LOSER SNOB BRAT STUPID DUMB SILLY LAZY UGLY SELFISH CRUEL GREEDY NASTY AWFUL TERRIBLE HORRIBLE WORTHLESS " +
        "WICKED] | [2002 6] | 25")]
    [InlineData(typeof(BookShelfConfig_ES),
        "1 | 1 | 14 | Clima | Number | 1 | 1 | 2 | 1 | [SOLEADO LLUVIOSO NUBLADO VIENTO NUBE RELÁMPAGO FRÍO CALOR " +
        "HUMEDAD PREVISIÓN TIFÓN NEVADA TORMENTA NIEBLA BRISA ARCOÍRIS] | [1001 300] | 10")]
    [InlineData(typeof(BookShelfConfig_PT),
        "16 | 16 | 124 | Sentidos | Time | 1 | 1 | 1 | 0 | [VISÃO AUDIÇÃO OLFATO PALADAR TATO OLHO OUVIDO NARIZ LÍNGUA " +
        "PELE TOQUE] | [2001 2] | 20")]
    [InlineData(typeof(BoxConfig), "1001 | [1001] | [50] | [1000]")]
    [InlineData(typeof(DDJInitialGroup), "3 | [6 15] | 3")]
    [InlineData(typeof(DDJMain), "103 | 1 | 1 | [65] | [1001 1000] | [] | []")]
    [InlineData(typeof(DDJPurchasePrice), "3 | 2 | 2")]
    [InlineData(typeof(DailyChallengeQuestConfig), "804 | 8 | 4 | 4 | 50")]
    [InlineData(typeof(DailyTaskConfig),
        "14 | 1 | 3 | 38 | 7 | 4 |  | 5 | [1] | [word_mission_task7 word_mission_task13] | [1001 200]")]
    [InlineData(typeof(ENWordGroup), "401 | IRAN | 4 | []")]
    [InlineData(typeof(ENWordGroupMore), "4 | [BRASIL HOLLAND KIRGHIZ SOUDAN UK USA WALES ZAIRE]")]
    [InlineData(typeof(EasterBasketBonusConfig),
        "34 | 1001 | [800 3000] | [900 1100 1300 1500 1800 2200 2900] | [20 45 70 120 100 40 5] | 100 | 0 | [] | [] | []")]
    [InlineData(typeof(EasterBasketEggConfig), "3 | [1 2 2 3 3 4]")]
    [InlineData(typeof(EasterBasketPackConfig), "90803 | 91 | [39 40 41 42]")]
    [InlineData(typeof(EasterBasketStrategyConfig), "3 | [100 200] | [11 23] | [90803 90803 90803 90804 90804]")]
    [InlineData(typeof(En_A), "1001 | lv2432 | 0 | [NONE] | 490 | 2 | 5_4 | 5")]
    [InlineData(typeof(En_B), "597 | lv2462 | 0 | [NONE] | 700 | 6 | 10 | 6")]
    [InlineData(typeof(En_C), "1001 | lv2083 | 0 | [NONE] | 500 | 4 | 2 | 5")]
    [InlineData(typeof(En_D), "5001 | lv2211 | 0 | [NONE] | 410 | 6 | 5 | 5")]
    [InlineData(typeof(En_Test), "272 | lv2072 | 1 | [43 20 15 10 5 4 3] | 4 | 1 | 1.25")]
    [InlineData(typeof(EndlessBoxConfig), "3 | 1 | 30 | 2.99 | 0 | 5 | 1001,300 | 2001,3 | ")]
    [InlineData(typeof(Es_A),
        "912 | Level_90_A | 2 | [BATIRÁ REGÍS CARIÑO HERRÉ CRUEL HUESO AMAÑA GANSO] | 240 | 2 | 5_3 | 6")]
    [InlineData(typeof(EventDataConfig), "Pass_Level_5 | ea0048 | ei0048 | [1 2]")]
    [InlineData(typeof(ExtraCardConfig_A), "150 | [1 2 3] | [4 3 3]")]
    [InlineData(typeof(ExtraCardConfig_B), "51 | [1 2 3 4] | [4 3 2 1]")]
    [InlineData(typeof(ExtraCardProbaDataConfig), "QU | 0.0019 | 0.0019")]
    [InlineData(typeof(Extra_CommonWordsConfig), "3439 | TECHNIQUE | B1 | 8")]
    [InlineData(typeof(Extra_LastWordConfig), "3 | 1 | [C] | [A O] | R,N,T,P|W,D | ")]
    [InlineData(typeof(Extra_LongWordConfig), "34 | [1000 1999] | 8 | [30 60 100]")]
    [InlineData(typeof(Extra_WildConfig), "[100 199] | 25 | 2")]
    [InlineData(typeof(FoolDayBonusConfig),
        "28 | 2002 | [9] | [9] | [100] | 0 | 0 | 2003 | [9] | [9] | [100] | 2012 | [18] | [18] | [100]")]
    [InlineData(typeof(FoolDayPackConfig), "90103 | 81 | 3 | [1001 3600] | [2001 12] | [2004 12] | 28")]
    [InlineData(typeof(FoolDayStrategyConfig), "3 | [80 160] | [10 15] | [90103 90103 90103 90103 90103]")]
    [InlineData(typeof(Format_EN),
        "1158 | REALIZE | 74 | Start with \"Re\" | [REALIZES REALIZED REALIZING REALISE REALISED REALISING]")]
    [InlineData(typeof(GlobalVarConfig), "extraCard_AddCost | 150,300,600,1000")]
    [InlineData(typeof(GuideConfig), "guide_bookShelf | 99999 | 0 | 20")]
    [InlineData(typeof(HeadDataConfig), "14 | ic_head12 | 300")]
    [InlineData(typeof(HeadFrameDataConfig), "2 | ic_head_bg4 | 3")]
    [InlineData(typeof(IslandRushConfig),
        "6 | 0 | 5000 | [54 62] | [46 52] | [36 40] | [28 31] | [22 25] | [15 16] | [11 12] | [6 8] | [4 5] | 18")]
    [InlineData(typeof(ItemConfig), "4001 | itemicon_toptaskx2 | itemicon_toptaskx2 | 999 | 900")]
    [InlineData(typeof(JournalConfig), "6 | Pyramid of Khufu | 1 | 11 | 2 | 6 | 3 | 3 | 32 | [1001 600] | []")]
    [InlineData(typeof(JournalResConfig), "6 | Pyramid of Khufu | PyramidofKhufu | 1b2m3s_1")]
    [InlineData(typeof(LandConfig),
        "26 | 851-900 | landscape_V3_26 | turtle_tour_pop_25 | landicon_26 | langspace_SagradaFamília | 12")]
    [InlineData(typeof(LevelPreviewDataConfig), "10 | 1 | 44 | 2")]
    [InlineData(typeof(MagicGIftDataConfig), "lv2177")]
    [InlineData(typeof(MagnetCardConfig), "27 | [I B]")]
    [InlineData(typeof(NewStarBoxConfig), "119 | 26 | 90 | 1 | boxicon_2 | [6001 45]")]
    [InlineData(typeof(NotificationDataConfig),
        "102 | 🎉Landscape Chest Unlocked! | 🔑Your Landscape Chest is open! See what’s inside! 🌄 | 2")]
    [InlineData(typeof(OnceDayPack),
        "91403 | 914 | 97 | 10.99 | 32.99 | 3 | [1001 6000] | [2001 8] | [2004 8] | [2002 8]")]
    [InlineData(typeof(OnceDayStrategy), "3 | 914 | [40 160] | [14 28] | [91403]")]
    [InlineData(typeof(ProductDataConfig),
        "36 | 100000036 | 200000036 | 0 | -1 | [1001 18000 2001 10 2002 10 2003 6 2004 10 2012 12] | pa0036 | pi0036 | " +
        "29.99 | 0 | 300000036 | pj0036 | 0 | 0 | 400000036 | pk0036 | 38.99 | 38.99")]
    [InlineData(typeof(Pt_A), "301 | Level_16_A | 2 | [NOITE SERRA ALUDIR REUNIR CALAM] | 240 | 1 | 300 | 7")]
    [InlineData(typeof(ReplacedBookWords), "REEVE | [ALGUACIL MEIRINHO]")]
    [InlineData(typeof(Rule3CreateConfig), "6 | R | [P]")]
    [InlineData(typeof(ShopDataConfig),
        "2 | 2 | bundle_starter | shop_ribbon2 | 1 | 400 | LongShopItem1 | -1 | []")]
    [InlineData(typeof(ShopPopDataConfig), "6 | -4 | 1 | 1")]
    [InlineData(typeof(ShoppingCartConfig), "7 | 2 | 1001 | 3200")]
    [InlineData(typeof(ShoppingCartPriceConfig), "9 | 2 | 3 | 26 | 35")]
    [InlineData(typeof(SpinConfig), "1 | 1001 | 50 | 0 | 800 | itemicon_coin4")]
    [InlineData(typeof(StPatricksDayPack),
        "72003 | 720 | 86 | 10.99 | 32.99 | 3 | [1001 6000] | [2001 8] | [2004 8] | [2002 8]")]
    [InlineData(typeof(StPatricksDayStrategy), "3 | 720 | [40 100] | [13 20] | [72003 72003 72003 72004 72004]")]
    [InlineData(typeof(StarFishBoxConfig), "8 | 70 | 1 | 2001,6")]
    [InlineData(typeof(TopTaskRewardConfig),
        "97 | 4 | 22 | 2 | 630 | 4460 | 0 | [2001 2] | [] | [] | [6001 200]")]
    [InlineData(typeof(TopTaskRewardGroup), "4 | 4 | [60 124] | 2")]
    [InlineData(typeof(WordLengthConfig), "6 | 5")]
    [InlineData(typeof(WordScoreConfig_EN), "QU | 13 | 0")]
    [InlineData(typeof(WordScoreConfig_ES), "Ñ | 10 | 10")]
    [InlineData(typeof(WordScoreConfig_PT), "Ü | 2 | 2")]
    [InlineData(typeof(WordVariantConfig_ES), "U | [U Ú Ü]")]
    [InlineData(typeof(WordVariantConfig_PT), "A | [A Á Â Ã À]")]
    public void Every_column_is_read(Type table, string telling) =>
        Assert.Equal(telling, TableData.Rows(table).Select(RowText.Of).Single(row => Key(row) == Key(telling)));

    /// <summary>
    /// The first column must be unique for the chosen row, because Single throws when no row or
    /// more than one has the key. It need not be a number: Extra_WildConfig is found by its range
    /// [100 199] and EventDataConfig by Pass_Level_5. A row of one column, such as lv2177, has no
    /// separator, and Split then gives back the whole text as the key. Whole keys are compared, not
    /// beginnings, so the 1 of SpinConfig cannot match a row 10.
    /// </summary>
    private static string Key(string row) => row.Split(" | ")[0];
}
