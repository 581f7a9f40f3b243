namespace MainGame;

/// <remarks>What the summary is made of.</remarks>
public sealed partial class UserInfo
{
    /// <param name="key">"Book" and the book's id.</param>
    /// <param name="value">The found part in percent.</param>
    /// <param name="wordProgress">For each word: 1 missing, 2 found, 3 found and its reward waits.</param>
    public sealed record BookProgress(string key, int value, List<int> wordProgress);

    /// <param name="amount">In <paramref name="currency"/>.</param>
    public sealed record PaymentDetail(string paymentId, float amount, string currency, long timestamp, string? transactionID);

    /// <summary>An entry of the shop and how often it was bought.</summary>
    public sealed record PurchasedPack(string id = "", int count = 0);

    /// <summary>Films watched for coins, for a new start and for help in a level.</summary>
    public sealed record WatchedIncentiveAds(int gold, int reopen, int inGame)
    {
        public int total => gold + reopen + inGame;
    }

    /// <param name="day7">Today's uses, whatever the name says.</param>
    public sealed record PropUsage(int total, int day7);
}
