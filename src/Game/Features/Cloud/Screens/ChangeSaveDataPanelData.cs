namespace MainGame;

/// <summary>What a player knows a save by. The items stand in the order in which they are shown.</summary>
public sealed record ChangeSaveDataPanelData(string userId, int level, OrderedDictionary<int, int> itemDic)
{
    private static readonly int[] Shown = [ItemId.Coin, ItemId.Wild, ItemId.Hammer, ItemId.Shuffle, ItemId.ShowBest, ItemId.DoubleScore];

    public static ChangeSaveDataPanelData Of(string userId, int level, Dictionary<int, int> items) =>
        new(userId, level, new(Shown.Select(id => KeyValuePair.Create(id, items.GetValueOrDefault(id)))));
}
