namespace MainGame;

/// <summary>The rules of the deep-dive journey, which does not run yet.</summary>
public sealed class DeepDiveJourneySystem : ISystem
{
    public bool IsActive() => false;

    /// <summary>The pearls that the player has collected.</summary>
    public int GetCollections() => this.GetModel<ItemModel>().GetItemNum(ItemId.Pearl);

    /// <summary>Adds pearls while the journey runs.</summary>
    public void AddCollections(int amount, int reason, float multiple)
    {
        if (IsActive()) this.GetModel<ItemModel>().AddItem(ItemId.Pearl, amount, reason, multiple);
    }
}
