namespace MainGame;

/// <summary>The player's avatars, for which a count is an avatar's id. All that he has a number of is in <see cref="ItemModel"/>.</summary>
public sealed class InventorySystem : ISystem
{
    private GameData gameData = null!;

    public void OnInit() => gameData = SaveDataMgr.S.GetGameData();

    public void AddItem(int id, int count)
    {
        if (gameData.propItems.TryGetValue(id, out var item)) item.Add(count);
        else gameData.propItems[id] = GetPropItem(id, count);
        gameData.SetDataDirty();
    }

    public bool IsEnough(int id, int count) => gameData.propItems.GetValueOrDefault(id)?.IsEnough(count) ?? false;

    public List<int> GetHeadIds() => gameData.propItems.GetValueOrDefault(ItemId.Heads) is HeadPropItem heads ? heads.headIds : [];

    public static PropItemBase GetPropItem(int id, int count) =>
        id is ItemId.Heads or ItemId.EventHeads ? new HeadPropItem { headIds = [count] } : new PropItemBase { id = id, count = Math.Max(0, count) };
}
