namespace MainGame;

/// <summary>Why the number of an item changed, for listeners and reports.</summary>
internal static class ItemReason
{
    public const int Recall = 0;
    public const int BuyCards = 1;
    public const int Restart = 2;
    public const int BuyHammer = 3;
    public const int BuyWild = 4;
    public const int BuyShuffle = 14;
    public const int BuyMagicWand = 15;
    public const int BuyDoubleScore = 16;
    public const int ChallengeRank = 21;
    public const int BoosterUse = 99;
}
