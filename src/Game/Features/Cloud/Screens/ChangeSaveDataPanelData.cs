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

    /// <summary><see cref="SaveContent.Earned"/>, without what it owes to an earlier choice.</summary>
    public long earned { get; init; }

    /// <param name="other">The save that it is shown beside; null when that cannot be read.</param>
    public static ChangeSaveDataPanelData Of(SaveContent save, SaveContent? other)
    {
        var reached = Reached(save);
        var isOneLanguage = reached.Concat(Reached(other)).Select(level => level.Key).Distinct().Count() < 2;
        // The player may have switched to a language in which he has not played.
        var only = reached.Select(level => level.Value).FirstOrDefault(1);
        return new(save.Player.uid, only, new(ItemHelper.ReportedItems.Select(id => KeyValuePair.Create(id, save.Items.itemMaps.GetValueOrDefault(id)))))
        {
            levelsByLanguage = isOneLanguage
                ? ""
                : string.Join(" · ", reached.Select(level => $"{I18NMgr.GetLanCode(level.Key).ToUpperInvariant()} {level.Value}")),
            earned = save.Earned - save.Items.unearnedGains,
        };

        static List<KeyValuePair<AllLanguage, int>> Reached(SaveContent? save) =>
            [.. (save?.Levels.lanCurLevel ?? []).Where(level => level.Value > 1).OrderBy(level => level.Key)];
    }
}
