using Cardwise.Host;
using TableDataConfig;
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
    public void ShowNext(bool isFirst)
    {
        if (!UIMgr.S.IsBackHomePanel()) return;
        foreach (var step in Steps(isFirst))
        {
            if (!step()) continue;
            GameLog.log_Home($"popup: {step.Method.Name}");
            return;
        }
    }

    private IEnumerable<Func<bool>> Steps(bool isFirst) =>
    [
        .. isFirst ? [AskForNotifications, push.TryRun] : Array.Empty<Func<bool>>(),
        ShowStarBoxUpgrade,
        () => ShowCompensation(isFirst),
        IntroduceCard,
        .. isFirst ? [home.GetSystem<ShopSystem>().TryShowTodayPopPanel] : Array.Empty<Func<bool>>(),
        AskForRating,
        ExplainBookShelf,
        ExplainJournal,
        ExplainMissions,
        ExplainIslandRush,
        ExplainTopTask,
        ExplainDailyChallenge,
        ExplainStreakGifts,
        ExplainShop,
        PointAtFoundWords,
        PointAtManyWords,
        home.DeepDiveJourney.TryShowGuide,
        home.IslandRush_HomePanel_IslandRush.CheckGuideHand,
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

    private bool OfferNotifications() =>
        home.GetSystem<NotificationSystem>().TakeOpenPushPanel() is { } type && FeaturePanels.Open(nameof(OpenNotificationPanel), type);

    private static bool ShowStarBoxUpgrade()
    {
        var record = Data<StarBoxData>();
        if (!record.NeedShowUpgradeBox || record.HasShownUpgradeBox || !FeaturePanels.Open(nameof(NewBoostPanel))) return false;
        record.SetHasShownUpgradeBox(true);
        return true;
    }

    private bool ShowCompensation(bool isFirst)
    {
        if (home.GetSystem<CompensationSystem>().FindWaiting() is not { } gift) return false;
        SorryPanel.Open(gift, isFirst);
        return true;
    }

    private static bool IntroduceCard()
    {
        var type = Game.GetCanShowNewSpecialCardType();
        if (type == 0) return false;
        UIMgr.S.OpenPanel<NewSpecialCardPanel>(type);
        Game.SetCanShowNewSpecialCard(type, true);
        return true;
    }

    private static bool AskForRating()
    {
        if (HomePanel.CurLevel < RateLevel || !Game.CanShowRate()) return false;
        UIMgr.S.OpenPanel<RatePanel>();
        return true;
    }

    private bool ExplainBookShelf() => home.GetModel<BookShelfModel>().CanGuide() && Explain("guide_bookShelf", nameof(GuideBookShelfPanel));

    private bool ExplainJournal() => home.GetModel<JournalModel>().IsUnlock() && Explain(JournalModel.GuideName, nameof(GuideJournalPanel));

    private bool ExplainMissions() => home.GetModel<DailyTaskModel>().IsUnlock() && Explain(DailyTaskModel.GuideName, nameof(GuideDailyTaskPanel));

    private bool ExplainIslandRush() => home.GetModel<IslandRushModel>().IsActivityUnlocked() && Explain(IslandRushModel.GuideName, nameof(GuideIslandRushPanel));

    private bool ExplainTopTask() => home.GetModel<TopTaskModel>().IsUnlock()
        && Explain(GuideTopTaskPanel.Name, VersionMgr.IsTopTask2() ? nameof(GuideTopTask2Panel) : nameof(GuideTopTaskPanel));

    private bool ExplainDailyChallenge() => DailyChallengeSystem.IsUnlocked && (VersionMgr.IsNewDcGuide()
        ? home.DaiyChallenge_HomePanel_DailyChallenge.CheckGuideHand()
        : home.GetSystem<DailyChallengeSystem>().inited && CustomExtensions.GetInternetState()
            && Explain(DailyChallengeSystem.GuideName, nameof(GuideDailyChallengePanel)));

    private bool ExplainStreakGifts() => !Guides.isShowScoutGiftGuide && home.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift)
        && FeaturePanels.OpenTop(nameof(GuideUnlockScoutGiftPanel), _ => home.noTouch = false);

    private bool ExplainShop() => HasReached("guide_Shop") && Explain("guide_Shop", nameof(GuideShopPanel));

    private bool PointAtFoundWords()
    {
        if (FeaturePanels.IsOpen(nameof(GuideBookShelfPanel)) || Shelf.GetCanClaimWordCount() < 1 || Shelf.isGuideClaimLostWord) return false;
        if (home.homeWithSwitchPanel?.ShowBookWordClaimGuide() != true) return false;
        Shelf.SetIsGuideClaimLostWord(true);
        return true;
    }

    private bool PointAtManyWords()
    {
        if (FeaturePanels.IsOpen(nameof(GuideBookShelfPanel)) || Shelf.GetCanClaimWordCount() < ManyWords || Shelf.isTwentyGuide) return false;
        if (home.homeWithSwitchPanel?.ShowBookWordGuide() != true) return false;
        EventReportMgr.S.ReportEvent("lost_word_reward_guide", EventPlatform.Firebase, single: false);
        Shelf.SetIsTwentyGuide(true);
        return true;
    }

    /// <summary>A player who picked a level from a land's list comes back to that list.</summary>
    private bool GoBackToLand()
    {
        var lands = home.GetModel<LandModel>();
        var land = lands.curLandId;
        lands.curLandId = -1;
        return land >= 0 && FeaturePanels.Open(nameof(LandInfoPanel), land);
    }

    private bool Explain(string guide, string screen) => !Guides.IsComplete(guide) && FeaturePanels.OpenTop(screen, _ => home.noTouch = false);

    private static bool HasReached(string guide) => HomePanel.CurLevel >= TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(guide);

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
