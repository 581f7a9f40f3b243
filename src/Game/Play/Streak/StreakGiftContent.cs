namespace MainGame;

/// <summary>What the next level begins with after so many levels in a row with full stars.</summary>
/// <param name="CoinMethod">Names the gift in reports.</param>
/// <param name="PropId">The multiplier that waits for the first word.</param>
/// <param name="Cards">New cards on the extra pile.</param>
/// <param name="CardsComeFirst">They are seen to arrive before the multiplier.</param>
public sealed record StreakGiftContent(int Coins, int CoinMethod, int PropId, int Cards, bool CardsComeFirst = false)
{
    /// <summary>Of the multiplier.</summary>
    public float Factor => LevelRun.GetFactor(PropId);

    /// <summary>For the deep-dive journey, before any doubling.</summary>
    public int Pearls { get; init; }

    public bool ArePearlsDoubled { get; init; }

    public static StreakGiftContent Of(int grade, bool isDiving = false, bool isDoubled = false) => grade switch
    {
        <= 1 => new(20, ItemReason.FirstStreakGift, ItemId.HalfMore, 0),
        2 => new(25, ItemReason.SecondStreakGift, ItemId.DoubleScore, 2),
        _ => new(30, ItemReason.ThirdStreakGift, ItemId.DoubleScore, 4, CardsComeFirst: true) { Pearls = isDiving ? 10 : 0, ArePearlsDoubled = isDoubled },
    };
}
