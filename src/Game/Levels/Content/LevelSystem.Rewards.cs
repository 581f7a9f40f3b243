namespace MainGame;

/// <remarks>
/// The coins for a bonus goal are paid as soon as the level is won, before anybody hears of it. The result screen only shows it,
/// so closing the game or skipping the screen loses nothing and pays nothing twice. That holds for a free retry, too: its first
/// run has been paid.
/// </remarks>
public sealed partial class LevelSystem
{
    public void PayGoal(SettlePanelData result)
    {
        if (!result.bonus || Levels.GetHasReceive(result.level)) return;
        Levels.SetHasReceive(result.level);
        result.paidCoins = result.bonusValue;
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, result.bonusValue, ItemReason.LevelGoal);
    }
}
