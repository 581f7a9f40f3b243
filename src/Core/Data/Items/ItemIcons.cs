namespace MainGame;

/// <summary>
/// The picture of each item where it is given or flies. The shop and some lists take that of the table
/// <see cref="TableDataConfig.ItemConfig"/>.
/// </summary>
public static class ItemIcons
{
    public static string SpriteOf(int itemId) => itemId switch
    {
        ItemId.Coin => "coin",
        ItemId.NoAds => "no-ads",
        ItemId.Wild => "booster-wild",
        ItemId.Hammer => "hammer",
        ItemId.Shuffle => "booster-shuffle",
        ItemId.ShowBest => "magic-wand",
        ItemId.DoubleScore => "mul1",
        ItemId.AdMultiplier or ItemId.HalfMore or ItemId.StreakDouble => "booster-multiplier",
        ItemId.Heads or ItemId.EventHeads => "identification-card",
        ItemId.DoubleReward => "alarm-clock",
        ItemId.Pearl => "pearl",
        ItemId.Camera => "camera",
        ItemId.Star => "star",
        _ => "wrapped-gift",
    };
}
