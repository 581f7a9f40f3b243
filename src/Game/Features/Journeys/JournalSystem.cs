namespace MainGame;

/// <summary>The rules of the travel journals.</summary>
public sealed class JournalSystem : ISystem
{
    /// <summary>The cameras that photos cost.</summary>
    public int GetCameras() => this.GetModel<ItemModel>().GetItemNum(ItemId.Camera);

    public void AddCameras(int num, int reason, float multiple) =>
        this.GetModel<ItemModel>().AddItem(ItemId.Camera, num, reason, multiple);
}
