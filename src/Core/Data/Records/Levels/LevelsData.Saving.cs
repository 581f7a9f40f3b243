using ZendaFramework;

namespace MainGame;

/// <summary>How the record begins, is repaired and is written.</summary>
public sealed partial class LevelsData : ILargeRecord
{
    private const int ManyResults = 500;

    private readonly Dictionary<int, LevelData> copiedResults = [];

    bool ILargeRecord.IsLarge => lanLevelMap.Values.Sum(results => results.Count) > ManyResults;

    public override void InitWithDefaultData()
    {
        I18NMgr.S.Init();
        InitConfigLanguage();
        Log.i($"首次初始化配置语言{configLanguage}");
    }

    /// <summary>Words follow the language of the interface. One without words of its own gives way to English in both.</summary>
    public void InitConfigLanguage()
    {
        configLanguage = Changed(WordLanguage.Of(I18NMgr.S.language).Id);
        I18NMgr.S.ChangeLanguage(configLanguage);
    }

    public override void OnDataLoadFinish()
    {
        configLanguage = WordLanguage.Of(configLanguage).Id;
        foreach (var (language, level) in lanCheckSaveData)
            if (level is { IsBroken: true }) lanCheckSaveData[language] = null;
        foreach (var replays in lanReplays.Values)
            foreach (var (level, replay) in replays)
            {
                replay.LeaveStreak();
                if (replay.IsBroken) replays.Remove(level);
            }
        foreach (var (language, level) in lanCurLevel) lanCurOpenLevel.TryAdd(language, level);

        var results = TryGetLanLevelMap();
        var current = GetCurLevel();
        foreach (var (number, result) in results)
        {
            if (result.Level <= current) continue;
            results.Remove(number);
            Log.e($"移除关卡{result.Level}");
        }
        SetDataDirty();
    }

    /// <summary>What belongs to the other word languages is at rest, and is shared with the copy.</summary>
    IDataClass ILargeRecord.Copy()
    {
        var copy = (LevelsData)MemberwiseClone();
        copy.lanLevelMap = new(lanLevelMap) { [configLanguage] = CopyResults() };
        copy.lanCurLevel = new(lanCurLevel);
        copy.lanCurOpenLevel = new(lanCurOpenLevel);
        copy.passNumDic = new(passNumDic);
        copy.lanCheckSaveData = new(lanCheckSaveData);
        copy.lanReplays = new(lanReplays) { [configLanguage] = SerializeHelper.Copy(GetReplays()) };
        if (GetSaveData() is { } level) copy.SetSaveData(SerializeHelper.Copy(level));
        return copy;
    }

    /// <summary>Copying thousands of results anew after every word would keep the garbage collector busy.</summary>
    private Dictionary<int, LevelData> CopyResults()
    {
        var results = TryGetLanLevelMap();
        foreach (var level in copiedResults.Keys)
            if (!results.ContainsKey(level)) copiedResults.Remove(level);
        foreach (var (level, result) in results)
            if (!copiedResults.TryGetValue(level, out var copied) || copied != result) copiedResults[level] = result with { };
        return copiedResults;
    }
}
