/*
 * Fills the records in memory so that loading and saving them can be measured at their largest.
 * Fill does the levels, then the books, then the days, and each step writes straight into the
 * objects that the record manager hands out. Nothing is saved here: the caller has to bring the
 * records to disk.
 */
using MainGame;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>The records of a player who has done everything there is, after two years of play.</summary>
public static class FullSave
{
    private const int Days = 700;

    public static void Fill(SaveDataMgr records)
    {
        FillLevels(records.GetData<LevelsData>());
        FillBooks(records.GetData<BookShelfData>());
        FillDays(records);
    }

    private static void FillLevels(LevelsData levels)
    {
        // English comes last and so stays the configured language after the loop.
        foreach (var language in new[] { AllLanguage.Portuguese, AllLanguage.Spanish, AllLanguage.English })
        {
            // The calls below are not told a language, so it has to be set before them.
            levels.configLanguage = language;
            // One past the last level, as for a player who has won them all.
            levels.lanCurLevel[language] = levels.GetMaxLevel() + 1;
            for (var level = 1; level <= levels.GetMaxLevel(); level++)
            {
                levels.SetStartTime(level);
                levels.SetMaxScore(level, 1000 + level);
                // Changed in place and not set back, so this relies on GetLevelData handing out
                // the stored object.
                var result = levels.GetLevelData(level);
                result.Star = 3;
                result.Bonus = result.ReceiveBonus = result.Win = true;
                result.CostExtraNum = 2;
            }
            levels.SetSaveData(CreateLevelInProgress());
        }
    }

    /// <summary>
    /// A board of 80 cards, 20 to a layer: uid 45 lies in layer 2 at 450, 540. Each card stands
    /// both in the deal and in the list of card states, and the shared uid ties the two together.
    /// </summary>
    private static LevelSaveData CreateLevelInProgress()
    {
        var deal = new GridData { name = "100" };
        var level = new LevelSaveData { level = 100, gridData = deal, baseCardDataList = [], extraSaveData = new ExtraSaveData() };
        for (var uid = 0; uid < 80; uid++)
        {
            deal.data.Add(new CardData(uid / 20, uid * 10, uid * 12, "E", CardType.Normal, "", uid, LetterRule.Fixed) { UID = uid });
            level.baseCardDataList.Add(new BaseCardData { uid = uid, word = "E", remain = 1, unlock = true });
        }
        return level;
    }

    /// <summary>
    /// Three languages with 100 books of 30 words each make 9000 additions.
    /// </summary>
    private static void FillBooks(BookShelfData shelf)
    {
        foreach (var language in new[] { AllLanguage.English, AllLanguage.Spanish, AllLanguage.Portuguese })
            for (var book = 1; book <= 100; book++)
            {
                var data = shelf.GetData(language, book);
                data.unlock = data.opened = data.receiveAllFind = true;
                for (var word = 0; word < 30; word++) data.findWords.Add($"WORD{word}");
            }
    }

    private static void FillDays(SaveDataMgr records)
    {
        var (player, items, challenge) = (records.GetGameData(), records.GetData<ItemData>(), records.GetData<DailyChallengeData>());
        var levels = records.GetData<LevelsData>();
        // Both ends are included, so 700 days back and today make 701 rounds.
        for (var day = DateHelper.GetToday().AddDays(-Days); day <= DateHelper.GetToday(); day = day.AddDays(1))
        {
            player.SetOpenSecDic(day, 3600);
            player.watchInterDic[day] = player.watchRewardAdDic[day] = levels.passNumDic[day] = 5;
            items.itemUsedDateMaps[day] = new() { [ItemId.Coin] = 300, [ItemId.Wild] = 2, [ItemId.Hammer] = 1 };
            // The daily challenge is keyed by text, eight digits of year, month and day, while the
            // other records are keyed by the day itself.
            var key = $"{day:yyyyMMdd}";
            challenge.SetScore(key, 900);
            challenge.AddChallengeCount(key);
            challenge.SetDateClickPlayBtn(key);
            challenge.SetCompleteMap(key);
        }
    }
}
