namespace MainGame;

/// <summary>A level in progress, with all that is needed to go on with it.</summary>
public sealed class LevelSaveData
{
    public int level { get; set; }

    public int score { get; set; }

    /// <summary>Lost words of the book shelf that were found in this level.</summary>
    public List<string> findLostWords { get; set; } = [];

    /// <summary>Words of the book shelf that were found in this level.</summary>
    public List<string> findWords { get; set; } = [];

    public int costCoinNum { get; set; }

    public int costHammerNum { get; set; }

    public int shuffleNum { get; set; }

    public int showBestNum { get; set; }

    public int multipleNum { get; set; }

    public int costWildNum { get; set; }

    /// <summary>Cards of the extra pile used.</summary>
    public int costExtraNum { get; set; }

    public int buyExtraNum { get; set; }

    public int recallExtraNum { get; set; }

    public bool afkReported { get; set; }

    /// <summary>The timed save happened.</summary>
    public bool autoSaved { get; set; }

    public bool bonusCompleteEffect { get; set; }

    /// <summary>Carried in the file, read by nothing.</summary>
    public bool joinIslandRush { get; set; }

    public int scoutGiftGrade { get; set; }

    /// <summary>The scout gift's grade when the level began.</summary>
    public int joinScoutGiftGrade { get; set; }

    /// <summary>Set for a free retry that was left open.</summary>
    public RetryInfo retryInfo { get; set; }

    /// <summary>Item ids of the boosters that are active.</summary>
    public List<int> activeProps { get; set; } = [];

    public List<string> submitWordList { get; set; } = [];

    public List<int> usedGoldenList { get; set; } = [];

    public List<int> usedSilverList { get; set; } = [];

    public List<int> useHeadList { get; set; } = [];

    /// <summary>Words that began with a head card.</summary>
    public List<string> useHeadWordList { get; set; } = [];

    /// <summary>The level's clock, in seconds.</summary>
    public float time { get; set; }

    /// <summary>Seconds of play.</summary>
    public float useTime { get; set; }

    public GridData? gridData { get; set; }

    public LevelConfig? config { get; set; }

    public List<BaseCardData>? baseCardDataList { get; set; }

    public ExtraSaveData? extraSaveData { get; set; }

    /// <summary>By kind of help: how often this level offered it.</summary>
    public Dictionary<int, int> triggeredDic { get; set; } = [];

    public Dictionary<int, DateTime> lastTriggerTime { get; set; } = [];

    /// <summary>Cards mean nothing without the deal they came from.</summary>
    internal bool IsBroken => baseCardDataList is { Count: > 0 } && gridData == null;

    /// <summary>Takes a level that was won before out of the win streak. Free retries were once kept as such, with their gift.</summary>
    internal void LeaveStreak()
    {
        if (joinScoutGiftGrade == 0) return;
        // A double score can be bought only when that of the gift is used.
        activeProps.RemoveAll(item => item != ItemId.DoubleScore || multipleNum == 0);
        scoutGiftGrade = joinScoutGiftGrade = 0;
    }

    /// <summary>A record with lists of its own, which the level in play no longer changes.</summary>
    public LevelSaveData Copy()
    {
        var copy = (LevelSaveData)MemberwiseClone();
        copy.findLostWords = [.. findLostWords];
        copy.findWords = [.. findWords];
        copy.activeProps = [.. activeProps];
        copy.submitWordList = [.. submitWordList];
        copy.usedGoldenList = [.. usedGoldenList];
        copy.usedSilverList = [.. usedSilverList];
        copy.useHeadList = [.. useHeadList];
        copy.useHeadWordList = [.. useHeadWordList];
        copy.triggeredDic = new(triggeredDic);
        copy.lastTriggerTime = new(lastTriggerTime);
        return copy;
    }
}
