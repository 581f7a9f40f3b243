namespace Cardwise.Server;

/// <summary>What the ranks down to a bound win, on every day.</summary>
/// <param name="ShownAs">The top share of all players that such a rank is shown as; 0 shows the rank itself.</param>
/// <param name="Items">Pairs of an item and its count.</param>
/// <param name="Pearls">They count only during a deep dive.</param>
internal sealed record RewardTier(int LastRank, double ShownAs, int[][] Items, int Pearls)
{
    public const int Pearl = 6001;

    private const int Coin = 1001, Wild = 2001, Hammer = 2002, Shuffle = 2003, BestWord = 2004;

    public static readonly RewardTier[] All =
    [
        new(1, 0, [[Coin, 1000], [Wild, 2], [BestWord, 2], [Hammer, 2]], 100),
        new(2, 0, [[Coin, 800], [Wild, 1], [BestWord, 2], [Hammer, 1]], 80),
        new(3, 0, [[Coin, 600], [Wild, 1], [BestWord, 1], [Hammer, 1]], 60),
        new(10, 0, [[Coin, 400], [BestWord, 1], [Hammer, 1]], 50),
        new(20, 0, [[Coin, 300], [Hammer, 1], [Shuffle, 1]], 40),
        new(50, 0, [[Coin, 200], [Shuffle, 1]], 30),
        new(100, 0.1, [[Coin, 150]], 20),
        new(200, 0.2, [[Coin, 100]], 15),
        new(500, 0.5, [[Coin, 75]], 10),
        new(999999, 0, [[Coin, 50]], 5),
    ];
}
