using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// What the home screen has to say to a player who has arrived: of everything that is due only the first in this order. When
/// that has been closed, the next one gets its turn.
/// </summary>
internal sealed class HomePopups(HomePanel home)
{
    private const int RateLevel = 7;
    private const int ManyWords = 21;

    private readonly PushAction push = new(home);

    private static GameData Game => Data<GameData>();

    private static GuideData Guides => Data<GuideData>();

    private static BookShelfData Shelf => Data<BookShelfData>();

    /// <param name="isFirst">The game has just started.</param>
    /// <param name="isLevelWanted">The player is about to leave. What only points at something waits for him.</param>
    /// <returns>Whether the player has something else to do now.</returns>
    public bool Exclusive(bool isFirst, bool isLevelWanted)
    {
        // Before the buttons answer, an arrival is under way that ends with this, or the player has gone.
        if (home.noTouch || !UIMgr.S.IsBackHomePanel()) return true;
        foreach (var step in Steps(isFirst, isLevelWanted))
        {
            if (!step()) continue;
            GameLog.log_Home($"popup: {step.Method.Name}");
            return true;
        }
        return false;
    }

    /// <summary>Before anything can be earned or bought that the other save lacks.</summary>
    public static bool AskWhichGame(bool isFirst)
    {
        if (CloudSession.Current is not { HasQuestion: true }) return false;
        Ask().Forget();
        return true;

        async Task Ask()
        {
            await FaceBookHelper.OfferCloudCopy();
            new TryHomepanelGuide(isFirst).Send();
        }
    }

    private IEnumerable<Func<bool>> Steps(bool isFirst, bool isLevelWanted) =>
    [
        () => AskWhichGame(isFirst),
        .. isFirst ? [AskForNotifications, push.OnNotificationReceived] : Array.Empty<Func<bool>>(),
        ShowStarBoxUpgrade,
        () => ShowCompensation(isFirst),
        () => ShowLateRewards(isFirst),
        IntroduceCard,
        .. isFirst ? [home.GetSystem<ShopSystem>().TryShowTodayPopPanel] : Array.Empty<Func<bool>>(),
        AskForRating,
        ExplainBookShelf,
        ExplainJournal,
        ExplainMissions,
        ExplainIslandRush,
        ExplainTopTask,
        () => ExplainDailyChallenge(isLevelWanted),
        ExplainStreakGifts,
        ExplainShop,
        .. isLevelWanted ? Array.Empty<Func<bool>>() :
        [
            PointAtFoundWords, PointAtManyWords, home.DeepDiveJourney.TryShowGuide, home.IslandRush_HomePanel_IslandRush.CheckGuideHand,
        ],
        OfferNotifications,
        GoBackToLand,
    ];

    private bool AskForNotifications()
    {
        var permission = home.GetSystem<NotficationAuthSystem>();
        if (!permission.ShouldShowCustomAuthPopup()) return false;
        permission.ShowCustomAuthPopup();
        return true;
    }

    private bool OfferNotifications()
    {
        if (home.GetSystem<NotificationSystem>().TakeOpenPushPanel() is not { } type) return false;
        OpenNotificationPanel.Open(type);
        return true;
    }

    private static bool ShowStarBoxUpgrade()
    {
        var record = Data<StarBoxData>();
        if (!record.NeedShowUpgradeBox || record.HasShownUpgradeBox) return false;
        UIMgr.S.OpenPanel<NewBoostPanel>();
        record.SetHasShownUpgradeBox(true);
        return true;
    }

    private bool ShowCompensation(bool isFirst)
    {
        if (home.GetSystem<CompensationSystem>().FindWaiting() is not { } gift) return false;
        SorryPanel.Open(gift, isFirst);
        return true;
    }

    /// <summary>What the player was given while nobody looked on, and what he can no longer collect himself.</summary>
    private bool ShowLateRewards(bool isFirst)
    {
        Func<List<(int, int)>>[] sources = [
            home.GetSystem<SpinSystem>().TakeUntold, home.GetModel<TopTaskModel>().TakeUntold,
            home.GetSystem<FoolDaySystem>().GiveRest, home.GetSystem<EasterBasketSystem>().GiveRest,
        ];
        // One after the other: together they would not fit into a popup.
        if (sources.Select(take => take()).FirstOrDefault(taken => taken.Count > 0) is not { } rewards) return false;
        RewardPanel.Open(Prize.Sum(rewards), () => home.AfterHomeAnim(isFirst));
        return true;
    }

    private static bool IntroduceCard()
    {
        var type = Game.GetCanShowNewSpecialCardType();
        if (type == 0) return false;
        NewSpecialCardPanel.Open(type);
        Game.SetCanShowNewSpecialCard(type, true);
        return true;
    }

    private static bool AskForRating()
    {
        if (HomePanel.CurLevel < RateLevel || !Game.CanShowRate()) return false;
        UIMgr.S.OpenPanel<RatePanel>();
        return true;
    }

    private bool ExplainBookShelf() => home.GetModel<BookShelfModel>().CanGuide() && Explain<GuideBookShelfPanel>("guide_bookShelf");

    /// <summary>Only the tabs lead to the journal.</summary>
    private bool ExplainJournal() =>
        Switches.IsHomeSwitch && home.GetModel<JournalModel>().IsUnlock() && Explain<GuideJournalPanel>(JournalModel.GuideName);

    private bool ExplainMissions() => home.GetModel<DailyTaskModel>().IsUnlock() && Explain<GuideDailyTaskPanel>(DailyTaskModel.GuideName);

    private bool ExplainIslandRush() => home.GetModel<IslandRushModel>().IsActivityUnlocked() && Explain<GuideIslandRushPanel>(IslandRushModel.GuideName);

    private bool ExplainTopTask() => home.GetModel<TopTaskModel>().IsUnlock()
        && (Switches.IsTopTask2 ? Explain<GuideTopTask2Panel>(GuideTopTaskPanel.Name) : Explain<GuideTopTaskPanel>(GuideTopTaskPanel.Name));

    /// <summary>The newer lesson only points at the challenge's tile.</summary>
    private bool ExplainDailyChallenge(bool isLevelWanted) => DailyChallengeSystem.IsUnlocked && (Switches.IsNewDcGuide
        ? !isLevelWanted && home.DaiyChallenge_HomePanel_DailyChallenge.CheckGuideHand()
        : home.GetSystem<DailyChallengeSystem>().inited && CustomExtensions.GetInternetState()
            && Explain<GuideDailyChallengePanel>(DailyChallengeSystem.GuideName));

    private bool ExplainStreakGifts() => !Guides.isShowScoutGiftGuide && home.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift)
        && Teach<GuideUnlockScoutGiftPanel>();

    private bool ExplainShop() => Data<LevelsData>().HasReached("guide_Shop") && Explain<GuideShopPanel>("guide_Shop");

    private bool PointAtFoundWords()
    {
        if (Shelf.GetCanClaimWordCount() < 1 || Shelf.isGuideClaimLostWord) return false;
        home.ShowBookWordClaimGuide();
        Shelf.SetIsGuideClaimLostWord(true);
        return true;
    }

    private bool PointAtManyWords()
    {
        if (Shelf.GetCanClaimWordCount() < ManyWords || Shelf.isTwentyGuide) return false;
        home.ShowBookWordGuide();
        EventReportMgr.S.ReportEvent(GameReportEvents.lost_word_reward_guide, EventPlatform.Firebase, single: false);
        Shelf.SetIsTwentyGuide(true);
        return true;
    }

    /// <summary>A player who picked a level from a land's list comes back to that list.</summary>
    private bool GoBackToLand()
    {
        var lands = home.GetModel<LandModel>();
        if (lands.curLandId < 0) return false;
        LandInfoPanel.Open(lands.curLandId);
        lands.curLandId = -1;
        return true;
    }

    private bool Explain<T>(string guide) where T : HomeGuide => !Guides.IsComplete(guide) && Teach<T>();

    private bool Teach<T>() where T : HomeGuide
    {
        home.Teach<T>().Forget();
        return true;
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
