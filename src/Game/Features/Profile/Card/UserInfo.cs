/*
 * Holds one snapshot of a player's progress, spending, ads and tool use as plain values, with no
 * logic of its own. ProfileSystem.GetUserInfo fills it in a single initializer, and
 * TryPushUserInfo turns it into JSON and posts it. Lists, packs and usage counts start out empty
 * or zero instead of null, so a summary that is only partly filled can still be read through.
 */
namespace MainGame;

/// <summary>How a player plays, for those who balance the game. Names and order are those of its text; times are Unix seconds.</summary>
public sealed partial class UserInfo
{
    public string? userId { get; init; }

    public int platform { get; init; }

    /// <summary>The level to play next, whatever the name says.</summary>
    public int lastWinLevel { get; init; }

    public long firstReportTime { get; init; }

    public long lastReportTime { get; init; }

    public int starMaxLevels { get; init; }

    public int bonusMaxLevels { get; init; }

    /// <summary>Seconds a day.</summary>
    public float Day7totalPlayTime { get; init; }

    /// <summary>Levels a day.</summary>
    public int Day7totalWinCount { get; init; }

    /// <summary>
    /// Comes from the shop's own counter, while the amount below is summed over the stored charges,
    /// so the two have different sources.
    /// </summary>
    public int historicalPaymentCount { get; init; }

    public float historicalPaymentAmount { get; init; }

    /// <summary>
    /// Stays 0 for a player without charges.
    /// </summary>
    public float maxSinglePayment { get; init; }

    public PurchasedPack favoritePurchasedPack { get; init; } = new();

    public long lastPaymentTime { get; init; }

    public WatchedIncentiveAds totalWatchedIncentiveAds { get; init; } = new(0, 0, 0);

    public int totalWatchedInterstitialAds { get; init; }

    public WatchedIncentiveAds watchedIncentiveAdsInLast7Days { get; init; } = new(0, 0, 0);

    public int watchedInterstitialAdsInLast7Days { get; init; }

    public List<int> bookshelfCompletion { get; init; } = [];

    public List<BookProgress> bookshelfProgress { get; init; } = [];

    public PropUsage wildCardUsage { get; init; } = new(0, 0);

    public PropUsage hammerUsage { get; init; } = new(0, 0);

    public PropUsage shuffleUsage { get; init; } = new(0, 0);

    public PropUsage magicWandUsage { get; init; } = new(0, 0);

    public PropUsage doubleCardUsage { get; init; } = new(0, 0);

    public int currentStreakLevel { get; init; }

    public int longestStreakLevel { get; init; }

    public int dailyChallengeCompletionCount { get; init; }

    /// <summary>
    /// A place, so smaller is better; the seven-day value is accordingly built as a minimum.
    /// </summary>
    public int dailyChallengeHighestRank { get; init; }

    public int dailyChallengeHighestRankCount { get; init; }

    public int dailyChallengeCompletionCountInLast7Days { get; init; }

    public int dailyChallengeHighestRankInLast7Days { get; init; }

    public int lastProgressActivityNode { get; init; }

    public int highestProgressActivityNode { get; init; }

    public string? name { get; init; }

    /// <summary>
    /// This and the two counts after it are 0 when no journey is stored.
    /// </summary>
    public int deepDiveGroup { get; init; }

    public int deepDiveTotalNum { get; init; }

    public int deepDiveIAPNum { get; init; }

    /// <summary>
    /// One entry for each stored charge, in the order of the shop's list.
    /// </summary>
    public List<PaymentDetail> paymentDetails { get; init; } = [];
}
