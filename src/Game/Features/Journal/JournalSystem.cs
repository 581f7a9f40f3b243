using TableDataConfig;

namespace MainGame;

/// <summary>The rules of the travel journals.</summary>
public sealed class JournalSystem : ISystem
{
    private const int LevelReason = 999;

    /// <summary>The cameras that photos cost.</summary>
    public int GetCameras() => this.GetModel<ItemModel>().GetItemNum(ItemId.Camera);

    /// <summary>The first win of a level gives cameras, a hard one more.</summary>
    public void AddCamerasAfterGame(int gameDifficulty)
    {
        if (!this.GetModel<JournalModel>().IsUnlock()) return;
        var key = gameDifficulty switch { 0 => "get_camera_normal", 1 => "get_camera_hard", 2 => "get_camera_veryhard", _ => "" };
        AddCameras(TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt(key), LevelReason, 1);
    }

    public void AddCameras(int num, int reason, float multiple) =>
        this.GetModel<ItemModel>().AddItem(ItemId.Camera, num, reason, multiple);
}
