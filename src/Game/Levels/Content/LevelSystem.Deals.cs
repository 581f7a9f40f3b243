using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>From a level's board to a deal with letters.</remarks>
public sealed partial class LevelSystem
{
    private const string ShortWordLetter = "S";
    private const string HammerLesson = "guide_propHammer";
    private const string ShuffleLesson = "guide_propShuffle";

    /// <summary>Nobody finds a word among these, which is what the shuffle booster is for.</summary>
    private static readonly string[] HardLetters = ["Z", "G", "J", "X"];

    private static WordMapModel Words => PlayerArchitecture.S.GetModel<WordMapModel>();

    private static bool IsEnglish => WordHelper.GetConfigLanguage() == AllLanguage.English;

    /// <summary>A fresh deal of the level.</summary>
    /// <param name="shuffleFix">False for the letters that the shuffle booster deals in its lesson.</param>
    public GridData GetCardData(LevelConfig curConfig, bool shuffleFix = true)
    {
        if (ReadBoard(curConfig) is not { } deal) return FillGridData(GetDefaultGriddata());
        FixFor(deal, curConfig.id);
        deal.data = SortCardByPosition(deal.data);
        if (shuffleFix && HasHardLetters(curConfig.id)) return FillHardLetters(deal);
        return IsEnglish ? FillGridData(deal) : FillBaseLetters(deal);
    }

    /// <summary>The level's own letters wait for the shuffle booster's lesson. In the other languages they are there from the start.</summary>
    public static bool HasHardLetters(int level) =>
        IsEnglish && level == GetGuideLevel(ShuffleLesson) && !SaveDataMgr.S.GetData<GuideData>().IsComplete(ShuffleLesson);

    /// <summary>
    /// The deal that is shown before the level begins. That of the player's current level is kept, so that the same letters
    /// come however often one looks; so is that of every replay he has paid something for.
    /// </summary>
    public GridData GetAndTrySaveGridData(int level)
    {
        var config = GetLevelConfig(level);
        var current = Levels.GetRoadLevel();
        if (Levels.GetSaveData() is { } other && other.level != current) RunStore.DropLevel();
        RunStore.UnloadReplays();
        if (level != current) return RunStore.Find(GamePlayType.Normal, level, day: null)?.gridData ?? GetCardData(config);

        if (Levels.GetSaveData()?.gridData is { } kept && !HasHardLetters(level))
        {
            if (FixFor(kept, level)) Levels.SetDataDirty();
            return kept;
        }
        var deal = GetCardData(config);
        RunStore.DropLevel();
        Levels.SetSaveData(new LevelSaveData { level = level, gridData = deal });
        return deal;
    }

    /// <summary>Without the cards that the level in progress has cleared, and without those that may stay.</summary>
    public static int CountCardsToClear(GridData deal)
    {
        var begun = Levels.GetReplays().Values.Append(Levels.GetSaveData()).SelectMany(level => level?.baseCardDataList ?? []);
        var cleared = begun.Where(card => card.cleared).Select(card => card.uid).ToHashSet();
        return deal.data.Count(card => card.cardType is not (CardType.Golden or CardType.Silver) && !cleared.Contains(card.UID));
    }

    /// <summary>Keeps what a level is before it is dealt. Only the player's current level takes the place of another.</summary>
    public void TrySaveLevelConfigToData(LevelConfig config, int level)
    {
        if (Levels.GetSaveData() is { } kept && (kept.level == level || level != Levels.GetCurLevel())) return;
        RunStore.DropLevel();
        Levels.SetSaveData(new LevelSaveData { level = level, config = config });
    }

    /// <summary>The board that every level can fall back on, without letters.</summary>
    public GridData GetDefaultGriddata() =>
        ReadBoard(new() { levelConfigName = DefaultBoard }) ?? throw new FileNotFoundException("The default board is missing.", DefaultBoard);

    /// <summary>Gives every card a letter by its rule, and an id.</summary>
    public GridData FillGridData(GridData gridData)
    {
        gridData.Fix();
        if (gridData.data.TrueForAll(card => card.rule == LetterRule.Random)) CreateBoardByAutoCreate1(gridData.data, cardRate: null, hasWild: true);
        else FillByRules(gridData);
        return GiveIds(gridData);
    }

    /// <summary>Layer by layer; in each by kind, then from left to right and from the top down.</summary>
    public static List<CardData> SortCardByPosition(List<CardData> cards) =>
    [
        .. cards.GroupBy(card => card.layer)
            .SelectMany(layer => layer.OrderBy(card => card.cardType).ThenBy(card => (int)card.posX).ThenByDescending(card => (int)card.posY)),
    ];

    private static GridData? ReadBoard(LevelConfig config)
    {
        if (Downloads.GetGridData(config.levelConfigName) is { } downloaded) return downloaded.Clone(static () => 0);
        var files = LayoutText.NamesFor(WordLanguage.Of(WordHelper.GetConfigLanguage()), config.levelConfigName, config.id, config.wins);
        return files.FirstOrDefault(file => AssetDataTable.S.GetAssetData(file) != null) is { } found
            ? LayoutText.Read(TextAssets.Read(found))
            : null;
    }

    private static bool FixFor(GridData deal, int level) => deal.Fix(hammerLessonDone:
        level == GetGuideLevel(HammerLesson) && SaveDataMgr.S.GetData<GuideData>().IsComplete(HammerLesson));

    private static int GetGuideLevel(string guide) => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(guide);

    private void FillByRules(GridData deal)
    {
        var golden = deal.data.Find(card => card.cardType == CardType.Golden);
        var grouped = new Dictionary<int, CardData>();
        foreach (var card in deal.data)
        {
            switch (card.rule)
            {
                case LetterRule.Fixed when string.IsNullOrWhiteSpace(card.word):
                    card.rule = LetterRule.Balance;
                    break;
                case LetterRule.Random or LetterRule.Difficulty:
                    card.word = Words.GetRandomWordByDiff(golden == null ? null : [golden.word]);
                    break;
                case LetterRule.Group when !grouped.TryAdd(card.cardId, card):
                    (card.rule, card.word) = (LetterRule.Fixed, Words.GetRandomWordByDiff(null));
                    break;
            }
        }
        foreach (var group in deal.group2RuleDatas.Where(group => group.wordList.Count > 0)) SpellWord(group, grouped);
    }

    private void SpellWord(Group2RuleData group, Dictionary<int, CardData> grouped)
    {
        var letters = GameHelper.SplitString(random.Pick(group.wordList)).ToArray();
        random.Shuffle(letters);
        for (var i = 0; i < group.cardIds.Count; i++)
            if (grouped.TryGetValue(group.cardIds[i], out var card)) card.word = i < letters.Length ? letters[i] : ShortWordLetter;
    }

    private GridData FillHardLetters(GridData deal)
    {
        foreach (var card in deal.data) card.word = random.Pick(HardLetters);
        return GiveIds(deal);
    }

    /// <summary>Boards of the other languages are written with base letters; what is missing is made up.</summary>
    private static GridData FillBaseLetters(GridData deal)
    {
        foreach (var card in deal.data)
            card.word = Words.ResetWord(card.word.Length == 0 ? Words.GetRandomWordByDiff(null) : card.word);
        return GiveIds(deal);
    }

    private static GridData GiveIds(GridData deal)
    {
        deal.data.ForEach(card => card.UID = Levels.GetUID());
        return deal;
    }
}
