/*
 * Moves the device's clock ahead, behind or away from the server's, with the game running or
 * closed meanwhile, and checks that saved times neither stretch a wait nor cost the player
 * anything. BeginAll and GetAll are a pair: the first starts what a date may end, the second puts
 * what is left into one string, which is compared before and after the clock moves. The last test
 * walks the saved records by reflection and looks for times that SavedTimes.PutRight leaves far in
 * the future.
 */
using System.Collections;
using System.Reflection;
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A device whose clock is years wrong for a while, and is put right.</summary>
public sealed class SavedTimeTests : PlayedTest
{
    /// <summary>
    /// Nobody waits for these: they are told in reports or name a day that is only compared with today. Those of features and of offers in
    /// a level are put right by whoever reads them. A time that is new here belongs into <see cref="SavedTimes"/>, or needs such a reason.
    /// </summary>
    private static readonly string[] Harmless =
    [
        "DailyChallengeData.challengeSaveData.levelSaveData.lastTriggerTime",
        "DeepDiveJourneyLastData.journeyData.CurrentPeriodStartTimeTicks",
        "FeatureData.featureDic.enableTime",
        "FeatureData.featureDic.unlockTime",
        "GameData.deviceClockSetbacks.end",
        "GameData.deviceClockSetbacks.times",
        "GameData.fristReportTime",
        "GameData.lastOpenTimeStamp",
        "GameData.lastRefreshTime",
        "GameData.serverClockSetbacks.end",
        "GameData.serverClockSetbacks.times",
        "IAPSaveData.chargeDatas.time",
        "IAPSaveData.lastPurchaseTime",
        "IslandRushData.participationHistory.endTime",
        "IslandRushData.participationHistory.startTime",
        "JournalData.journalProgressDic.unlockTime",
        "LevelsData.lanCheckSaveData.lastTriggerTime",
        "LevelsData.lanLevelMap.startTime",
        "LevelsData.lanReplays.lastTriggerTime",
        "NotificationData.lastCustomAuthShowDate",
        "NotificationData.lastOpenNotificationPanel",
        "SubscribeData.buyTime",
        "TemporaryEventsData.EventExtraParamsDat",
        "TemporaryEventsData.EventPurchaseTimeMap",
    ];

    private static IslandRushModel Race => PlayerArchitecture.S.GetModel<IslandRushModel>();

    private static DeepDiveJourneySystem Dive => PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>();

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void After_years_ahead_no_wait_is_longer_than_it_can_be(bool isRaceLost, bool isClosedMeanwhile)
    {
        Begin(new(Level: 82));
        var now = Game.Now;
        Game.MoveClockTo(now.AddYears(4));
        Race.StartParticipation("race", IslandRushModel.DEFAULT_REQUIRED_LEVELS);
        // A lost race is over and its cooldown runs instead, so the two race limits below change
        // places.
        if (isRaceLost) Race.OnLevelFailed();
        Dive.ManualRefresh();
        Items.AddItem(ItemId.DoubleReward, 15);
        CoinBox.TryTakeFreeCoins();

        // In this case the jump happens while the game is closed, so the next start has to deal
        // with it and not the running game.
        if (isClosedMeanwhile) Game.Close();
        Game.MoveClockTo(now);
        if (isClosedMeanwhile) Game.Start();
        Game.Robot.GoHome();
        Game.Run(2);
        var features = PlayerArchitecture.S.GetSystem<FeatureSystem>();
        (string What, double Seconds, double Most)[] waits =
        [
            ("race", Race.GetRemainingActivitySeconds(), isRaceLost ? 0 : 24 * 3600),
            ("next race", Race.GetRemainingCooldownSeconds(), isRaceLost ? 30 * 60 : 0),
            ("deep dive", Dive.GetEndTimeFormatted().Seconds, 7 * 24 * 3600),
            ("double rewards", Items.GetTaskDounlleRemainTime(), 15 * 60),
            ("free coins", (CoinBox.Data.lastReviewFreeTime.AddHours(1) - GameClock.S.DailyRewardTime).TotalSeconds, 3600),
            ("treasure", features.GetFeature(nameof(FeatureDefine.EndlessTreasure))!.GetLeftSec, 4 * 24 * 3600),
            ("daily challenge", PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().GetLeftTime(), 24 * 3600),
        ];
        // No wait may be longer than its feature allows, and none may be lost: the running race
        // must lie between 8,640 and 86,400 seconds. A limit of zero leaves zero as the one
        // accepted value.
        Assert.All(waits, wait => Assert.InRange(wait.Seconds, wait.Most * 0.1, wait.Most));
        // Three times nine hours make 27, more than the race's 24 hours, the cooldown's 30 minutes
        // and the 15 minutes of double rewards, so these three must have run out.
        for (var i = 0; i < 3; i++)
        {
            Game.Pass(TimeSpan.FromHours(9));
            Game.Restart();
        }
        Assert.Equal((0, 0, 0), (Race.GetRemainingActivitySeconds(), Race.GetRemainingCooldownSeconds(), Items.GetTaskDounlleRemainTime()));
    }

    /// <param name="hours">How far the clock is behind, one after the other, until it is right.</param>
    [Theory]
    [InlineData(false, false, "0.05")]
    [InlineData(false, true, "5")]
    [InlineData(false, false, "240")]
    [InlineData(true, false, "240")]
    [InlineData(true, true, "240 240 240")]
    [InlineData(false, false, "3 240 20")]
    [InlineData(false, true, "131400")]
    public void A_clock_that_is_behind_for_a_while_costs_nothing_that_runs(bool wasAheadBefore, bool isClosedMeanwhile, string hours)
    {
        Begin(new(Level: 82));
        var now = Game.Now;
        if (wasAheadBefore)
        {
            // Sends the clock ahead and back before anything begins, so that the save has already
            // been through one correction.
            Game.MoveClockTo(now.AddYears(2));
            Game.MoveClockTo(now);
        }
        BeginAll();
        // Stores a challenge under today's date, so that GetAll can tell whether it was dropped.
        Data<DailyChallengeData>().SetChallengeData(new() { date = GameClock.S.DailyChallengeTime.ToString("yyyyMMdd"), levelSaveData = new() });
        var before = GetAll();
        // Each figure counts back from the same right time, not from the step before: "3 240 20"
        // means three hours, ten days and twenty hours behind. The zero at the end puts the clock
        // right.
        foreach (var behind in hours.Split(' ').Select(double.Parse).Append(0))
        {
            if (isClosedMeanwhile) Game.Close();
            Game.MoveClockTo(now.AddHours(-behind));
            if (isClosedMeanwhile) Game.Start();
            Game.Robot.GoHome();
            Game.Run(2);
        }
        Assert.Equal(before, GetAll());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_begins_while_the_clock_is_behind_lasts_as_long_as_ever(bool isClosedMeanwhile)
    {
        Begin(new(Level: 82));
        var now = Game.Now;
        Game.MoveClockTo(now.AddDays(-10));
        BeginAll();
        var begun = GetAll();
        if (isClosedMeanwhile) Game.Close();
        // No frames are run on purpose between the move and the check, so in the case that stays
        // open the values must be right as soon as the clock is.
        Game.MoveClockTo(now);
        if (isClosedMeanwhile) Game.Start();
        Assert.Equal(begun, GetAll());
    }

    /// <summary>At each start the game goes by the device's clock until the server has answered.</summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(50)]
    [InlineData(-50)]
    public void A_device_whose_clock_differs_from_the_servers_gains_and_loses_nothing(double hoursAhead)
    {
        // The old server is read before the new one takes its place, so OtherClock wraps the
        // built-in server and not itself.
        Begin(new(Level: 82) { BeforeStart = () => OutsideServices.Server = new OtherClock(TimeSpan.FromHours(hoursAhead), OutsideServices.Server) });
        // The built-in server itself still goes by the device.
        Game.AllowError("The server gave no player id.");
        Race.StartParticipation("race", IslandRushModel.DEFAULT_REQUIRED_LEVELS);
        for (var start = 1; start <= 4; start++)
        {
            Game.Pass(TimeSpan.FromHours(5));
            Game.Restart();
            // After the fourth round 24 - 20 = 4 hours must be left. Up to 0.05 hours, three
            // minutes, may be missing for the time spent starting, but not a second may be gained.
            Assert.InRange(Race.GetRemainingActivitySeconds() / 3600.0, 24 - 5 * start - 0.05, 24 - 5 * start);
        }
        for (var day = 1; day <= 4; day++)
        {
            // Uses up a gift, so that the next day has something to restore to the count of a new
            // GameData.
            Data<GameData>().ReduceFreeRewardCount();
            Game.Close();
            Game.Pass(TimeSpan.FromDays(1));
            Game.Start();
            Assert.Equal(new GameData().freeRewardCount, Data<GameData>().freeRewardCount);
        }
    }

    [Fact]
    public void Every_time_in_the_save_is_put_right_or_harms_nobody()
    {
        Begin(new(Level: 82));
        // The times set below lie four years ahead, so whatever is still beyond these fifteen days
        // was not put right.
        var limit = Game.Now.AddDays(15);
        List<(string Name, Func<object?> Read)> times = [];
        // A type belongs to the save if it has a record name. GetData is generic, so it has to be
        // built for each type by reflection.
        foreach (var type in typeof(GameData).Assembly.GetTypes().Where(type => SaveDataMgr.FindRecordName(type.FullName!) != null))
        {
            var record = (IDataClass)typeof(SaveDataMgr).GetMethod(nameof(SaveDataMgr.GetData))!.MakeGenericMethod(type).Invoke(SaveDataMgr.S, null)!;
            Fill(type, type.Name, () => record, _ => { });
            record.SetDataDirty();
        }
        SavedTimes.PutRight();
        // Calls the stored readers again after PutRight, so they see the corrected values. Names
        // are compared without regard to case, and many entries of one name count once.
        var left = times.Where(time => ToDate(time.Read()) > limit).Select(time => time.Name).Distinct(StringComparer.OrdinalIgnoreCase);
        Assert.Empty(left.Except(Harmless, StringComparer.OrdinalIgnoreCase));

        // Sets every time, also in maps and lists and what they hold, to one in four years.
        void Fill(Type type, string name, Func<object?> read, Action<object> write)
        {
            // Makes missing objects, so that the times inside them are reached even in an empty
            // save. A type without a parameterless constructor stays null.
            if (type.IsClass && type.GetConstructor([]) != null && read() == null) write(Activator.CreateInstance(type)!);
            // A long has nothing to mark it as a time but its name, and the whole path counts, so
            // a holder with Time in its name is enough.
            if (type == typeof(DateTime) || type == typeof(long) && name.Contains("Time"))
            {
                var ahead = Game.Now.AddYears(4);
                // Longs are set in seconds, but in milliseconds where the name ends in TimeStamp,
                // as with GameData.lastOpenTimeStamp.
                write(type == typeof(DateTime) ? ahead : DateHelper.GetTimeStampSec(ahead) * (name.EndsWith("TimeStamp") ? 1000 : 1));
                times.Add((name, read));
            }
            else if (read() is IDictionary map)
            {
                // One made-up key is enough to reach the value type. The non-generic indexer gives
                // null for a missing key, so Fill creates the value and writes it into the map.
                object key = type.GenericTypeArguments[0] == typeof(string) ? "" : Activator.CreateInstance(type.GenericTypeArguments[0])!;
                Fill(type.GenericTypeArguments[1], name, () => map[key], value => map[key] = value);
            }
            else if (read() is IList list && type.IsGenericType)
            {
                // An empty list reads as null, which makes Fill create an element. Writing inserts
                // at the front, where the reader looks.
                Fill(type.GenericTypeArguments[0], name, () => list.Count > 0 ? list[0] : null, value => list.Insert(0, value));
            }
            else if (type.Namespace == "MainGame" && type.IsClass && read() is { } holder)
            {
                // Goes only into properties that are saved. The path grows by a name at each level
                // and so gives the dotted names used in Harmless.
                foreach (var member in SerializeHelper.GetSavedNames(type).Select(type.GetProperty).OfType<PropertyInfo>())
                    Fill(member.PropertyType, $"{name}.{member.Name}", () => member.GetValue(holder), value => member.SetValue(holder, value));
            }
        }

        // Tells milliseconds from seconds by size: a present time is about 1.7 billion in seconds
        // and 1.7 trillion in milliseconds, with the border at 100 billion. Null becomes the
        // earliest date, which never exceeds the limit.
        static DateTime ToDate(object? time) => time switch
        {
            DateTime date => date,
            long stamp and > 100_000_000_000 => DateTime.UnixEpoch.AddMilliseconds(stamp),
            long stamp => DateTime.UnixEpoch.AddSeconds(stamp),
            _ => default,
        };
    }

    /// <summary>Everything that a date may end: each has gone some way, and what comes once a day has been had.</summary>
    private static void BeginAll()
    {
        Race.StartParticipation("race", IslandRushModel.DEFAULT_REQUIRED_LEVELS);
        // Gives the race some progress, so that a restarted race would differ from this one.
        Race.OnLevelPassed();
        Dive.AddCollections(500, ItemReason.None, 1);
        Items.AddItem(ItemId.DoubleReward, 15);
        Items.AddItem(ItemId.NoAds, 1);
        Data<ShopData>().SetNoAdsEndTime(DateHelper.GetNow().AddDays(7));
        Data<LevelsData>().AddFreeRemakeTimes(3);
        Data<TopTaskData>().AddCollections(100, 1);
        Data<EndlessBoxSaveData>().SetUnlockId(9);
        // This and the free coins use up gifts of the day, so a day wrongly begun anew would show
        // in GetAll as well.
        Data<GameData>().ReduceFreeRewardCount();
        CoinBox.TryTakeFreeCoins();
    }

    /// <summary>What is left of it, and of its time to the next five minutes.</summary>
    private static string GetAll() => string.Join(", ",
        $"race {Race.GetActivityStatus()} {Race.GetCurrentProgress()} {Round(Race.GetRemainingActivitySeconds())}",
        $"dive {Dive.IsActive()} {Dive.GetCollections()}",
        $"double {Round(Items.GetTaskDounlleRemainTime())}",
        $"no ads {GameIAPMgr.S.IsRemovedAd()}",
        $"restarts {Data<LevelsData>().freeRemakeTimes}",
        $"top task {Data<TopTaskData>().Collections}",
        $"treasure {Data<EndlessBoxSaveData>().unlockId}",
        $"challenge {Data<DailyChallengeData>().challengeSaveData != null}",
        $"gifts {Data<GameData>().freeRewardCount} {Data<DailyRewardData>().HasFreeCoins()}");

    /// <summary>
    /// Gives minutes, rounded up in steps of five: 871 seconds become 15 and 901 become 20. The few
    /// seconds that a test itself takes thus seldom show, while zero stays zero.
    /// </summary>
    private static int Round(double seconds) => (int)Math.Ceiling(seconds / 300) * 5;

    /// <summary>A server on another machine, which takes some frames to tell its time.</summary>
    private sealed class OtherClock(TimeSpan deviceIsAhead, HttpMessageHandler server) : HttpMessageHandler
    {
        /// <summary>
        /// A handler's own SendAsync is not open to other classes, so the wrapped server is called
        /// through an invoker.
        /// </summary>
        private readonly HttpMessageInvoker way = new(server);

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (!request.RequestUri!.AbsolutePath.Contains("timestamp")) return await way.SendAsync(request, cancellationToken);
            // Leaves some frames in which the game has only the device's clock to go by.
            await Wait.Seconds(0.1f);
            // With the device 50 hours ahead, the answer is the device's time less 50 hours; a
            // negative figure puts the server ahead.
            var seconds = DateHelper.GetNowTimeStampSec() - (long)deviceIsAhead.TotalSeconds;
            return new() { Content = new StringContent(JsonHelper.ToJson(new { code = MirthNetHelper.Success, result = new { timestamp = seconds } })) };
        }
    }
}
