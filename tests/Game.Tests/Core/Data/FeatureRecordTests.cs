/*
 * Checks the saved records of the player's features: books, daily challenges, island rushes, daily
 * limits, eggs and smaller ones. Data fetches a record, and Listen collects the events raised
 * after it is called, so it has to come before the action. Time.Now is set by hand, which lets a
 * test pass an hour or a day at once.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>
/// The tests read the records back through their own questions, such as IsRedDot or CanBuy, so they
/// check the rules and not just the stored values.
/// </summary>
public sealed class FeatureRecordTests : PlayerTest
{
    [Fact]
    public void Only_the_first_book_ever_is_new_and_found_words_make_progress()
    {
        var shelf = Data<BookShelfData>();
        var (unlocked, found) = (Listen(EventID.BookUnlock), Listen(EventID.BookFindWord));
        var words = PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfig(1)!.words;
        // The red dot stands for an unlocked book that has not been opened yet, and goes out with
        // SetOpened.
        shelf.SetUnlock(1, true);
        Assert.True(shelf.IsRedDot());
        shelf.SetOpened(1, true);
        Assert.False(shelf.IsRedDot());

        Assert.True(shelf.SetFindWord(1, words[0]));
        // A word counts once: the repeat returns false and raises no second event.
        Assert.False(shelf.SetFindWord(1, words[0]));
        shelf.AddFindNewWords(1, words[0]);
        Assert.Equal((1, 1), (unlocked.Count, found.Count));
        Assert.Equal([3, 1], shelf.GetWordsProgress(1).Take(2));
        Assert.Equal(1, shelf.TryGetFirstCanClaimBookId());

        // The first word is set again here, which does no harm. With all words found the dot
        // returns, and it stays until the reward is received.
        foreach (var word in words) shelf.SetFindWord(1, word);
        shelf.ClearFindNewWords(1);
        Assert.Equal(1, shelf.GetProgress(1));
        Assert.True(shelf.IsRedDot());
        shelf.SetReceive(1, true);
        Assert.False(shelf.IsRedDot());
    }

    [Fact]
    public void Daily_challenges_keep_the_best_score_and_forget_old_boards()
    {
        var challenge = Data<DailyChallengeData>();
        foreach (var (day, score) in new[] { ("20250618", 0), ("20250619", 50), ("20250619", 30) }) challenge.SetScore(day, score);
        Assert.Equal(50, challenge.TryGetDateMaxScore("20250619"));
        // A score of 0 is stored as well, so a day that was played without points is still known.
        Assert.Contains("20250618", challenge.dateMaxScore.Keys);

        foreach (var day in new[] { "20250618", "20250619", "day" }) challenge.SetCompleteMap(day);
        // The limit itself is kept and earlier days go. A key that is no date cannot be compared
        // and stays.
        challenge.ClearCompleteMapBefore(new DateTime(2025, 6, 19));
        Assert.Equal(["20250619", "day"], challenge.completeMap.Keys);
    }

    [Theory]
    [InlineData(true, IslandRushActivityStatus.SuccessCooldown, 1)]
    [InlineData(false, IslandRushActivityStatus.FailureCooldown, 0)]
    public void Of_the_island_rushes_the_last_is_kept_until_its_coins_are_claimed(bool wins, IslandRushActivityStatus end, int successes)
    {
        var rush = Data<IslandRushData>();
        // Starting the second run drops the first from the history, though its success still
        // counts towards the total.
        foreach (var run in new[] { "an earlier run", "run" })
        {
            rush.StartParticipation(run, 7, Time.Now, 100, 70);
            if (wins) rush.CompleteTreasureHunt(Time.Now, 300);
            else rush.FailTreasureHunt(Time.Now);
        }
        Assert.Equal(("run", wins ? 300 : 0), (rush.participationHistory.Single().Key, rush.participationHistory["run"].rewardCoins));
        // The claim comes an hour later, yet the end time stays that of the finish, so a late
        // claim does not prolong the cooldown.
        rush.ClaimRewards(Time.Now.AddHours(1));
        Assert.Equal((end, Time.Now), (rush.activityStatus, rush.activityEndTime));

        // The reset empties the history and opens the activity again, but keeps the successes: 2
        // after two wins, 0 after two failures.
        rush.ResetActivityStatus(100);
        Assert.Equal((2 * successes, 0), (rush.totalSuccesses, rush.participationHistory.Count));
        Assert.Equal(IslandRushActivityStatus.Available, rush.activityStatus);
    }

    [Fact]
    public void What_comes_once_a_day_comes_again_the_next_day()
    {
        var (wheel, cart, ads) = (Data<SpinData>(), Data<ShoppingCartData>(), Data<DailyRewardData>());
        wheel.SetFreeSpinTime();
        wheel.AddAdsSpinCount();
        cart.SetLastBuyedTime(GameClock.S.DCServerTime);
        ads.CheckWatchAdCount();
        // Thirty ads are enough to reach the daily limit.
        for (var ad = 0; ad < 30; ad++) ads.AddWatchAdCount();
        Assert.Equal((false, false, false, true), GetState());

        Time.Now = Time.Now.AddDays(1);
        Assert.Equal((true, true, true, false), GetState());

        (bool, bool, bool, bool) GetState()
        {
            // The checks are what notice a new day, so they must run before the counters are read.
            wheel.Check();
            ads.CheckWatchAdCount();
            return (wheel.HasFree(), wheel.HasAds(), cart.CanBuy(), ads.WatchAdMax());
        }
    }

    [Fact]
    public void An_egg_waits_for_its_time_and_is_claimed_once()
    {
        var basket = Data<HalloweenData25>();
        // The three flags tell whether a time is set, whether the egg can be claimed now, and
        // whether it has been claimed.
        Assert.Equal((false, false, false), basket.BonusCanReceive(0, 1));
        basket.SetBonusTime(0, 1, Time.Now.AddHours(1));
        Assert.Equal((true, false, false), basket.BonusCanReceive(0, 1));
        // The egg is ready at the very moment of its time, not just after it.
        Time.Now = Time.Now.AddHours(1);
        Assert.Equal((true, true, false), basket.BonusCanReceive(0, 1));
        basket.RecivedBonus(0, 1);
        Assert.Equal((true, false, true), basket.BonusCanReceive(0, 1));
    }

    [Fact]
    public void Small_records_follow_their_rules()
    {
        var (complete, race) = (Listen(EventID.GuideComplete), Listen(EventID.TopTaskCollectionsChange));
        Data<GuideData>().Complete("x");
        // Completing a lesson again raises no second event.
        Data<GuideData>().Complete("x");
        Assert.Single(complete);

        Data<TopTaskData>().AddCollections(5, 1.5f);
        // 5 times 1.5 is 7.5, and the fraction is dropped, so the event reports 7.
        Assert.Equal(["0 7 1.5"], race);

        Data<NotificationData>().SetUserType(NotificationUserType.OldUserFromUpgrade);
        // Once marked as upgraded from an old version, the player keeps that mark even when the
        // type changes.
        Data<NotificationData>().SetUserType(NotificationUserType.NewUser);
        Assert.True(Data<NotificationData>().isOldUserFromUpgrade);

        Assert.True(Data<JournalData>().AddPhotoById(1, PhotoType.Small, 3));
        Assert.False(Data<JournalData>().AddPhotoById(1, PhotoType.Small, 3));
        Assert.Equal(["small_3"], Data<JournalData>().GetJournalProgress(1).smallPhotoIds);

        Data<ShopData>().SetLimitEndTime(48, 72);
        var end = Data<ShopData>().GetLimitEndTime(48);
        Time.Now = Time.Now.AddHours(1);
        // The second call comes while the first limit still runs and must not extend it.
        Data<ShopData>().SetLimitEndTime(48, 72);
        Assert.Equal(end, Data<ShopData>().GetLimitEndTime(48));
    }

    [Fact]
    public void The_second_request_for_a_rating_needs_a_new_reason()
    {
        var player = Data<GameData>();
        Assert.True(player.CanShowRate());
        player.AddRateCount();
        Assert.False(player.CanShowRate());
        // One request uses up the first permission; this flag gives another.
        player.nextCanShowRate = true;
        Assert.True(player.CanShowRate());
        // A time in the future holds the request back even though the flag is set.
        player.SetNextCanShowRateTime(Time.Now.AddDays(1));
        Assert.False(player.CanShowRate());
    }
}
