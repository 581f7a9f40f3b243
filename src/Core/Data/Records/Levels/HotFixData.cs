using ZendaFramework;

namespace MainGame;

/// <summary>Levels that were downloaded, and the player's test group.</summary>
public sealed class HotFixData : IDataClass
{
    private const int GroupNumbers = 10;

    /// <summary>Rows by the name of their table and the number of their level.</summary>
    public Dictionary<string, Dictionary<int, LevelConfig_HotFix>> ConfigMap { get; set; } = [];

    /// <summary>Deals by the name of their board.</summary>
    public Dictionary<string, GridData> GridDataMap { get; set; } = [];

    public HotFixLevelInfo? Info { get; set; }

    public HotFixGroup Group { get; set; }

    /// <summary>0 to 9, drawn once for an installation; -1 before.</summary>
    public int GroupNum { get; set; } = -1;

    /// <summary>The versions that were loaded already.</summary>
    public Dictionary<int, bool> ConfigLoaded { get; set; } = [];

    public void SetConfig(string sheetName, int level, LevelConfig_HotFix row)
    {
        if (!ConfigMap.TryGetValue(sheetName, out var sheet)) ConfigMap[sheetName] = sheet = [];
        var change = sheet.ContainsKey(level) ? "替换" : "新增";
        sheet[level] = Changed(row);
        Log.i($"[热更]{change}关卡配置:[{sheetName}]-[{level}]");
    }

    public LevelConfig? GetConfig(string sheetName, int level) =>
        ConfigMap.GetValueOrDefault(sheetName)?.GetValueOrDefault(level)?.ToLevelConfig();

    public void SetGridData(string name, GridData grid)
    {
        var change = GridDataMap.ContainsKey(name) ? "替换" : "新增";
        GridDataMap[name] = Changed(grid);
        Log.i($"[热更]{change}题版配置:[{name}]");
    }

    public GridData? GetGridData(string name) => GridDataMap.GetValueOrDefault(name);

    public void SetInfo(HotFixLevelInfo info)
    {
        if (Info?.Version != info.Version) Info = Changed(info);
    }

    public void SetLoaded(int version) => ConfigLoaded[version] = Changed(true);

    public bool GetLoaded(int version) => ConfigLoaded.GetValueOrDefault(version);

    /// <summary>Drops rows and deals for a download that fills them again and saves the result.</summary>
    public void ClearConfigs()
    {
        ConfigMap.Clear();
        GridDataMap.Clear();
    }

    public void ClearAll()
    {
        ClearConfigs();
        ConfigLoaded.Clear();
        Info = Changed<HotFixLevelInfo?>(null);
    }

    public int GetGroupNum()
    {
        if (GroupNum == -1) GroupNum = Changed(RandomHelper.Range(0, GroupNumbers));
        return GroupNum;
    }

    public void SetGroupNum(int number) => GroupNum = Changed(number);

    /// <summary>Puts the player in a test group; a report names the version of <see cref="Info"/>.</summary>
    public void SetGroup(HotFixGroup group, bool isReport)
    {
        Group = Changed(group);
        if (isReport && Info != null)
        {
            var report = $"{Info.Version}_Test_{group}";
            Log.i($"[热更][设置分组]:{group} 发送埋点:{report}");
            EventReportMgr.S.ReportEvent(report, EventPlatform.Firebase, single: false);
        }
        Log.i($"[设置分组]:{group}");
    }

    /// <summary>Puts a new player in one of the first two test groups, by the player's number.</summary>
    public void CheckGroupByGroupNum()
    {
        var number = GetGroupNum();
        if (number >= GroupNumbers)
        {
            SetGroup(HotFixGroup.A, isReport: false);
            return;
        }
        var group = number % 2 == 0 ? HotFixGroup.A : HotFixGroup.B;
        SetGroup(group, isReport: false);
        var report = group == HotFixGroup.A ? "LEVEL_0731_NORMAL" : "LEVEL_0731_TEST";
        EventReportMgr.S.ReportEvent(report, EventPlatform.Firebase, single: true);
    }
}
