using ZendaFramework;

namespace MainGame;

/// <summary>What an archive holds: whose save it is, how far it is, its items, and its records by the full names of their classes.</summary>
public sealed record CloudCopy(string uid, int curLevel, Dictionary<int, int> itemDic, Dictionary<string, IDataClass> result)
{
    /// <summary>All languages count: somebody who has just begun another one is at level 1, and no less far than before.</summary>
    public bool IsFurtherThan(LevelsData levels) =>
        result.Values.OfType<LevelsData>().FirstOrDefault()?.CountPassedInAllLanguages() > levels.CountPassedInAllLanguages();
}
