namespace MainGame;

/// <summary>
/// Why the number of an item changed, for listeners and reports. Reports have always known these numbers, so none may change,
/// not even where one stands for several things. What is bought for money has the product's key in the store as its reason.
/// </summary>
public static class ItemReason
{
    /// <summary>None in particular.</summary>
    public const int None = -1;

    public const int Recall = 0;
    public const int BuyCards = 1;

    /// <summary>Came with a notification.</summary>
    public const int NotificationGift = 1;

    /// <summary>The test menu turns ads off and on.</summary>
    public const int AdsTest = 1;

    public const int Restart = 2;
    public const int BuyHammer = 3;
    public const int BuyWild = 4;
    public const int FreeCoins = 5;
    public const int CoinsForAd = 6;
    public const int FreeSpin = 7;
    public const int SpinForAd = 8;
    public const int StarBox = 9;
    public const int LandBox = 10;

    /// <summary>All words of a book were found.</summary>
    public const int WholeBook = 11;

    public const int BookWords = 12;

    /// <summary>The bonus goal of a level.</summary>
    public const int LevelGoal = 13;

    public const int BuyShuffle = 14;
    public const int BuyMagicWand = 15;
    public const int BuyDoubleScore = 16;

    /// <summary>The gifts of a win streak, by its grade.</summary>
    public const int FirstStreakGift = 17, SecondStreakGift = 18, ThirdStreakGift = 19;

    public const int BuyAvatar = 20;
    public const int ChallengeRank = 21;
    public const int TopTaskStage = 22;
    public const int Mission = 23;

    /// <summary>A stop of the deep dive: its price and what it holds.</summary>
    public const int DeepDiveStop = 24;

    /// <summary>The price of a journal's photo and the coins for it, and the reward of a full page.</summary>
    public const int Journal = 25;

    public const int IslandRushShare = 26;
    public const int FirstShare = 30;

    /// <summary>A booster is used, is given back, or comes for nothing.</summary>
    public const int BoosterUse = 99;

    /// <summary>A gift of a lesson, of an event or of the game's makers.</summary>
    public const int Gift = 99;

    /// <summary>A wild card for an ad that found no card to change.</summary>
    public const int WildForAd = 500;

    /// <summary>Pearls and cameras for a won level, which the home screen lets fly in.</summary>
    public const int WonLevel = 999;
}
