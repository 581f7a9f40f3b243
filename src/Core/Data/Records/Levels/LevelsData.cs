using Newtonsoft.Json;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>How far the player is, for each word language. Everything here is about <see cref="configLanguage"/>.</summary>
public sealed partial class LevelsData : IDataClass
{
    private const int UnlockInterstitialsByDeepLink = 6;
    private const int UnlockInterstitialsDelayed = 27;
    private const int LastLevelOfOldTables = 285;
    private const int LevelsWithoutTable = 1000;

    /// <summary>The next id of a card or deal.</summary>
    public long uid { get; set; }

    /// <summary>The language of words and levels: English, Spanish or Portuguese.</summary>
    public AllLanguage configLanguage { get; set; } = AllLanguage.English;

    [JsonProperty(ItemConverterType = typeof(ResultTexts))]
    public Dictionary<AllLanguage, Dictionary<int, LevelData>> lanLevelMap { get; set; } = [];

    /// <summary>The level to play next. After the last one it lies beyond the table.</summary>
    public Dictionary<AllLanguage, int> lanCurLevel { get; set; } = [];

    public Dictionary<AllLanguage, int> lanCurOpenLevel { get; set; } = [];

    public Dictionary<AllLanguage, LevelSaveData?> lanCheckSaveData { get; set; } = [];

    /// <summary>By level: the replays in progress for which the player has paid something.</summary>
    public Dictionary<AllLanguage, Dictionary<int, LevelSaveData>> lanReplays { get; set; } = [];

    public Dictionary<DateTime, int> passNumDic { get; set; } = [];

    public int lastWinLevel { get; set; }

    /// <summary>The level to play next; the last one again when all are done.</summary>
    public int GetCurLevel() => TryGetLanCurLevel();

    /// <summary>Whether the player has come to the level that starts a lesson and unlocks what it introduces.</summary>
    public bool HasReached(string guide) => GetCurLevel() >= TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(guide);

    /// <summary>It is the player's next level. The last one comes again as that, but not when a game of it that was won is replayed.</summary>
    public bool IsNext(LevelConfig config) => config.id == GetCurLevel() && config.wins == (GetLevelDataInfo(config.id)?.Wins ?? 0);

    /// <summary>The level that the player goes on with: the one before his next while its free retry is open.</summary>
    public int GetRoadLevel() => GetSaveData() is { retryInfo.isRetry: true } retry ? retry.level : GetCurLevel();

    /// <summary>The saved level, kept within the table of the word language.</summary>
    public int TryGetLanCurLevel() => Math.Clamp(lanCurLevel.GetValueOrDefault(configLanguage), 1, GetMaxLevel());

    public int GetMaxLevel() => WordLanguage.Find(configLanguage)?.GetLevels(TableMgr.S.tableCfg).Count ?? LevelsWithoutTable;

    /// <summary>The word language goes on as far as this level.</summary>
    public bool HasLevel(int level) => level <= GetMaxLevel();

    /// <summary>Goes on to a level, never back. A test keeps the passed level out of the reports.</summary>
    public void SetCurLevel(int level, bool test = false)
    {
        lanCurLevel[configLanguage] = Changed(Math.Max(level, GetCurLevel()));
        var current = GetCurLevel();
        if (!test) GameReportHelper.ReportPassLevel(current - 1);
        if (current - 1 > LastLevelOfOldTables)
            EventReportMgr.S.ReportEvent("TEST_levels_0703_ALL", EventPlatform.Firebase, single: true);

        var player = SaveDataMgr.S.GetGameData();
        player.SetShowInter(current >= GetInterstitialLevel(player));
        player.nextCanShowRate = true;

        if (current == TravelGuideLevel)
        {
            SaveDataMgr.S.GetData<GuideData>().SetIsShowTravelGuide(true);
            EnumEventSystem.S.Send(EventID.HandGuideRefresh);
        }
    }

    /// <summary>The level that was opened last; the one to play next before any was.</summary>
    public int GetCurOpenLevel() => lanCurOpenLevel.TryGetValue(configLanguage, out var level) ? level : GetCurLevel();

    public void SetCurOpenLevel(int level) => lanCurOpenLevel[configLanguage] = Changed(Math.Min(level, GetCurLevel()));

    public void AddPassNum()
    {
        var today = DateHelper.GetToday();
        passNumDic[today] = Changed(Counts.Add(passNumDic.GetValueOrDefault(today), 1));
    }

    public void SetLastWinLevel(int level) => lastWinLevel = Changed(level);

    /// <summary>An id that no card or deal has had before.</summary>
    public long GetUID()
    {
        SetDataDirty();
        return uid++;
    }

    public void SetSaveData(LevelSaveData? level) => lanCheckSaveData[configLanguage] = Changed(level);

    /// <summary>The level in progress, or null.</summary>
    public LevelSaveData? GetSaveData() => lanCheckSaveData.GetValueOrDefault(configLanguage);

    public void ClearLevelSaveData() => SetSaveData(null);

    /// <summary>A free retry that the player has left open, in whichever word language; null when there is none.</summary>
    public LevelSaveData? FindRetry() => lanCheckSaveData.Values.FirstOrDefault(level => level is { retryInfo.isRetry: true });

    public Dictionary<int, LevelSaveData> GetReplays() =>
        lanReplays.TryGetValue(configLanguage, out var replays) ? replays : lanReplays[configLanguage] = [];

    public void SetReplay(LevelSaveData replay) => GetReplays()[replay.level] = Changed(replay);

    public void ClearReplay(int level)
    {
        if (GetReplays().Remove(level)) SetDataDirty();
    }

    private static int TravelGuideLevel => Switches.IsNewGuide ? 11 : 6;

    private static int GetInterstitialLevel(GameData player) => player.deepLinkPlayer
        ? UnlockInterstitialsByDeepLink
        : Switches.IsInterDelay ? UnlockInterstitialsDelayed
        : TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("interstitial_unlock1");
}
