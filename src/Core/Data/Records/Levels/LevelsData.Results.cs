using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The results of the levels played.</summary>
public sealed partial class LevelsData
{
    public Dictionary<int, LevelData> TryGetLanLevelMap()
    {
        if (!lanLevelMap.TryGetValue(configLanguage, out var results)) lanLevelMap[configLanguage] = results = Changed(new Dictionary<int, LevelData>());
        return results;
    }

    /// <summary>The result of a level; an empty one joins the record when there is none.</summary>
    public LevelData GetLevelData(int level)
    {
        if (GetLevelDataInfo(level) is { } known) return known;
        return TryGetLanLevelMap()[level] = Changed(new LevelData { Level = level });
    }

    /// <summary>The result of a level, or null.</summary>
    public LevelData? GetLevelDataInfo(int level) => TryGetLanLevelMap().GetValueOrDefault(level);

    /// <summary>Some level of some word language still has a star to give.</summary>
    public bool HasStarsLeft() => WordLanguage.All.Any(language =>
        !lanLevelMap.TryGetValue(language.Id, out var results)
        || results.Values.Count(result => result.StarMax) < language.GetLevels(TableMgr.S.tableCfg).Count);

    /// <summary>Records a finish. A win unlocks the next level.</summary>
    public void SetData(int level, int star, bool bonus, bool win, int costExtraNum, bool test = false)
    {
        var result = GetLevelData(level);
        result.Star = Math.Max(result.Star, star);
        result.Bonus |= bonus;
        result.Win = win;
        result.CostExtraNum = Changed(costExtraNum);
        if (!win) return;
        SetCurLevel(level + 1, test);
    }

    public void SetHasReceive(int level) => GetLevelData(level).ReceiveBonus = Changed(true);

    public bool GetHasReceive(int level) => GetLevelData(level).ReceiveBonus;

    public void SetReportNewStart(int level) => GetLevelData(level).ReportNewStart = Changed(true);

    public void SetReportNewSuccess(int level) => GetLevelData(level).ReportNewSuccess = Changed(true);

    public void SetStartTime(int level) => GetLevelData(level).startTime = Changed(DateHelper.GetNow());

    public void SetMaxScore(int level, int score)
    {
        var result = GetLevelData(level);
        result.maxScore = Changed(Math.Max(result.maxScore, score));
    }

    public void AddRemaketimes(int level)
    {
        var result = GetLevelData(level);
        result.remakeTimes = Changed(Counts.Add(result.remakeTimes, 1));
    }
}
