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

    /// <inheritdoc cref="SaveContent.Earned"/>
    public long earned { get; init; }

    public static ChangeSaveDataPanelData Of(string userId, int level, Dictionary<int, int> items) =>
        new(userId, level, new(ItemHelper.ReportedItems.Select(id => KeyValuePair.Create(id, items.GetValueOrDefault(id)))));

    public ChangeSaveDataPanelData BesideOther(SaveContent own, SaveContent other)
    {
        var (reached, otherReached) = (Reached(own.Levels), Reached(other.Levels));
        // The player may have switched to a language in which he has not played.
        var only = this with { level = reached.Select(level => level.Value).FirstOrDefault(1), earned = own.Earned };
        return reached.Concat(otherReached).Select(level => level.Key).Distinct().Count() < 2 ? only : only with
        {
            levelsByLanguage = string.Join(" · ", reached.Select(level => $"{I18NMgr.GetLanCode(level.Key).ToUpperInvariant()} {Figures.Write(level.Value)}")),
        };

        static List<KeyValuePair<AllLanguage, int>> Reached(LevelsData levels) => [.. levels.lanCurLevel.Where(level => level.Value > 1).OrderBy(level => level.Key)];
    }
}
