namespace MainGame;

/// <summary>The items that the rules know by name.</summary>
public static class ItemId
{
    public const int Coin = 1001;

    /// <summary>Owned, no ad comes by itself.</summary>
    public const int NoAds = 1010;

    public const int Wild = 2001;
    public const int Hammer = 2002;
    public const int Shuffle = 2003;
    public const int ShowBest = 2004;

    /// <summary>Turns a card of the board into a multiplier, for an ad.</summary>
    public const int AdMultiplier = 2005;

    /// <summary>Gives a word half its score on top.</summary>
    public const int HalfMore = 2011;

    /// <summary>Doubles a word's score.</summary>
    public const int DoubleScore = 2012;

    /// <summary>The same, where an update has to renew the highest gift of a win streak. The gift itself is a <see cref="DoubleScore"/>.</summary>
    public const int StreakDouble = 2013;

    public const int Heads = 3001;
    public const int EventHeads = 3002;

    /// <summary>Doubles task rewards for a time; its count is minutes.</summary>
    public const int DoubleReward = 4001;

    public const int Pearl = 6001;
    public const int Camera = 7001;
    public const int Star = 10021002;
}
