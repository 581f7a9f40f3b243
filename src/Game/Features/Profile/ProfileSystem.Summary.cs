/*
 * Builds the balancing summary from save data and from the level, book and item code, all read at
 * the moment of the call. GetUserInfo does the gathering, and the small helpers below turn item
 * counts, packs and charge ids into the shapes that UserInfo wants. Nothing is stored or changed
 * here; TryPushUserInfo in the same class sends the result.
 */
using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <remarks>The summary for those who balance the game.</remarks>
public sealed partial class ProfileSystem
{
    private const int Platform = 1;

    /// <summary>
    /// Makes a new summary on each call. Exceptions are not caught here; TryPushUserInfo does that
    /// for its callers.
    /// </summary>
    public UserInfo GetUserInfo()
    {
        var levels = this.GetSystem<LevelSystem>();
        var shop = SaveDataMgr.S.GetData<IAPSaveData>();
        var race = SaveDataMgr.S.GetData<TopTaskData>();
        // May be null, which is why the three deepDive values below fall back to 0.
        var journey = SaveDataMgr.S.GetData<DeepDiveJourneyLastData>().journeyData;
        var (finishedBooks, bookProgress) = this.GetSystem<BookShelfSystem>().GetBookShelfData_UserInfo();
        // Charges of 0.99 and 4.99 give an amount of 5.98 and a largest payment of 4.99; without
        // charges DefaultIfEmpty supplies a 0, because Max would throw on an empty list. The Day7
        // values are averages per day, whereas the ad counts over seven days are sums. The best
        // rank of the last seven days is a minimum, so places 12 and 3 give 3. Each payment detail
        // is labelled USD, whatever the charge.
        return new()
        {
            userId = Player.uid,
            platform = Platform,
            lastWinLevel = Levels.GetCurLevel(),
            firstReportTime = DateHelper.GetTimeStampSec(Player.fristReportTime),
            lastReportTime = DateHelper.GetTimeStampSec(Player.lastReportTime),
            starMaxLevels = levels.GetMaxStarLevelCount(),
            bonusMaxLevels = levels.GetBounsLevelCount(),
            Day7totalPlayTime = DateHelper.GetLast7DaysAverageFloat(Player.openSecDic),
            Day7totalWinCount = DateHelper.GetLast7DaysAverageInt(Levels.passNumDic),
            historicalPaymentCount = shop.totalPurchaseTimes,
            historicalPaymentAmount = shop.chargeDatas.Sum(charge => charge.price),
            maxSinglePayment = shop.chargeDatas.Select(charge => charge.price).DefaultIfEmpty().Max(),
            favoritePurchasedPack = ToPack(shop.GetMaxChargeData()),
            lastPaymentTime = DateHelper.GetTimeStampSec(shop.lastPurchaseTime),
            totalWatchedIncentiveAds = new(Player.watchRewardAd_Gold, Player.watchRewardAd_Restart, Player.watchRewardAd_AdHelp),
            totalWatchedInterstitialAds = Player.watchInter_GameOver + Player.watchInter_OpenApp + Player.watchInter_Other,
            watchedIncentiveAdsInLast7Days = new(
                DateHelper.GetLast7DaysSumInt(Player.watchRewardAd_GoldDic), DateHelper.GetLast7DaysSumInt(Player.watchRewardAd_RestartDic),
                DateHelper.GetLast7DaysSumInt(Player.watchRewardAd_AdHelpDic)),
            watchedInterstitialAdsInLast7Days = DateHelper.GetLast7DaysSumInt(Player.watchInterDic),
            bookshelfCompletion = finishedBooks,
            bookshelfProgress = bookProgress,
            wildCardUsage = GetUsage(ItemId.Wild),
            hammerUsage = GetUsage(ItemId.Hammer),
            shuffleUsage = GetUsage(ItemId.Shuffle),
            magicWandUsage = GetUsage(ItemId.ShowBest),
            doubleCardUsage = GetUsage(ItemId.DoubleScore),
            currentStreakLevel = Player.fullStarLevels,
            longestStreakLevel = Player.maxfullStarLevels,
            dailyChallengeCompletionCount = Challenge.completeMap.Count,
            dailyChallengeHighestRank = Challenge.bestRankInt,
            dailyChallengeHighestRankCount = Challenge.dc1stMap.Count,
            dailyChallengeCompletionCountInLast7Days = DateHelper.GetCountInLast7Days(Challenge.completeMap),
            dailyChallengeHighestRankInLast7Days = DateHelper.GetMinValueInLast7Days(Challenge.bestRankMap),
            lastProgressActivityNode = race.LastProgressActivityNode,
            highestProgressActivityNode = race.MaxProgressActivityNode,
            name = Player.userName,
            deepDiveGroup = journey?.Group ?? 0,
            deepDiveTotalNum = journey?.DeepDiveTotalNum ?? 0,
            deepDiveIAPNum = journey?.PurchasedThisPeriodNum ?? 0,
            paymentDetails = shop.chargeDatas.ConvertAll(charge => new UserInfo.PaymentDetail(
                IdOf(charge), charge.price, "USD", DateHelper.GetTimeStampSec(charge.time), charge.transactionID)),
        };
    }

    /// <summary>
    /// Pairs the item's total uses with today's. The order matters, since both are plain integers
    /// and a swap would still compile.
    /// </summary>
    private UserInfo.PropUsage GetUsage(int item)
    {
        var items = this.GetModel<ItemModel>();
        return new(items.GetUsedItemNum(item), items.GetUsedItemNumByToday(item));
    }

    /// <summary>
    /// Turns the shop's pair into the record, so that the summary carries the names id and count.
    /// </summary>
    private static UserInfo.PurchasedPack ToPack((string id, int count) pack) => new(pack.id, pack.count);

    /// <summary>
    /// The invariant culture keeps the id's text the same whatever language the device is set to.
    /// </summary>
    private static string IdOf(ChargeData charge) => charge.id.ToString(CultureInfo.InvariantCulture);
}
