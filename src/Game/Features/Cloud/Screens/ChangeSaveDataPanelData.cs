using ZendaFramework;

namespace MainGame;

/// <summary>What a player knows a save by. The items stand in the order in which they are shown.</summary>
public sealed record ChangeSaveDataPanelData(string userId, int level, OrderedDictionary<int, int> itemDic)
{
    /// <summary>
    /// How far the save is in each word language, as in "EN 308 · PT 316". Empty while there is only one between the two saves:
    /// the levels of two languages must not look as if they could be compared.
    /// </summary>
    public string levelsByLanguage { get; init; } = "";

    /// <summary>Never said of saves that know more than one word language.</summary>
    public bool IsFurtherThan(ChangeSaveDataPanelData other) => levelsByLanguage == "" && other.levelsByLanguage == "" && level > other.level;

    public static ChangeSaveDataPanelData Of(string userId, int level, Dictionary<int, int> items) =>
        new(userId, level, new(ItemHelper.ReportedItems.Select(id => KeyValuePair.Create(id, items.GetValueOrDefault(id)))));

    public ChangeSaveDataPanelData BesideOther(LevelsData own, LevelsData other)
    {
        var (reached, otherReached) = (Reached(own), Reached(other));
        // The player may have switched to a language in which he has not played.
        var only = this with { level = reached.Select(level => level.Value).FirstOrDefault(1) };
        return reached.Concat(otherReached).Select(level => level.Key).Distinct().Count() < 2 ? only : this with
        {
            levelsByLanguage = string.Join(" · ", reached.Select(level => $"{I18NMgr.GetLanCode(level.Key).ToUpperInvariant()} {Figures.Write(level.Value)}")),
        };

        static List<KeyValuePair<AllLanguage, int>> Reached(LevelsData levels) => [.. levels.lanCurLevel.Where(level => level.Value > 1).OrderBy(level => level.Key)];
    }
}
