/*
 * Connects the lower layers with the game's own models, systems and reactions through the
 * IUpperGame interface. Install puts an instance into UpperGame.S, where those layers can reach it
 * without naming anything up here. InitModel and InitSystem fill the architecture they are handed,
 * and the On methods pass single events on to the manager or system concerned. The class keeps no
 * state of its own.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>What the whole game consists of, told to the layers below it, which know none of it by name.</summary>
public sealed class GameParts : IUpperGame
{
    /// <summary>Comes before any record is read or any screen is built. Doing it again changes nothing.</summary>
    public static void Install()
    {
        // A second call swaps in an equal object, as there are no fields to lose.
        UpperGame.S = new GameParts();
        Layouts.Types.AddAround(typeof(PlayerArchitecture));
        Layouts.Types.AddAround(typeof(GameParts));
    }

    /// <summary>
    /// A link that becomes known before the start is over is not lost: ReportStart sets the flag
    /// and then reports the source itself.
    /// </summary>
    public void OnUserSourceKnown()
    {
        if (ApplicationMgr.S.isCanReportUserSource) ApplicationMgr.ReportUserSource();
    }

    public void OnNoAdsGained() => AdsMgr.S.HideBanner();

    public void OnNewNotificationDay() => PlayerArchitecture.S.GetSystem<NotificationSystem>().SetIsPushSpecial(false);

    /// <summary>
    /// The start fetches TopTaskModel and ItemModel from the architecture by type, so their entries
    /// here must stay as long as it does.
    /// </summary>
    public void InitModel(PlayerArchitecture root)
    {
        root.RegisterModel<WordMapModel>();
        root.RegisterModel<ItemModel>();
        root.RegisterModel<SpinModel>();
        root.RegisterModel<LevelModel>();
        root.RegisterModel<LandModel>();
        root.RegisterModel<BookShelfModel>();
        root.RegisterModel<ShopModel>();
        root.RegisterModel<MagicWandModel>();
        root.RegisterModel<TopTaskModel>();
        root.RegisterModel<DailyTaskModel>();
        root.RegisterModel<DeepDiveJourneyModel>();
        root.RegisterModel<JournalModel>();
        root.RegisterModel<TemporaryEventsModel>();
    }

    /// <summary>
    /// HourlyTriggerSystem does its work through timers: its OnInit reads LevelsData and starts
    /// three of them, which run until OnDeinit cancels them. The start itself asks for LevelSystem
    /// and HotFixSystem.
    /// </summary>
    public void InitSystem(PlayerArchitecture root)
    {
        root.RegisterSystem<HourlyTriggerSystem>();
        root.RegisterSystem<InternetSystem>();
        root.RegisterSystem<SpinSystem>();
        root.RegisterSystem<BoxSystem>();
        root.RegisterSystem<StarBoxSystem>();
        root.RegisterSystem<LevelSystem>();
        root.RegisterSystem<BookShelfSystem>();
        root.RegisterSystem<HotFixSystem>();
        root.RegisterSystem<ShopSystem>();
        root.RegisterSystem<ShoppingCartSystem>();
        root.RegisterSystem<EndlessTreasureSystem>();
        root.RegisterSystem<DailyChallengeSystem>();
        root.RegisterSystem<TopTaskSystem>();
        root.RegisterSystem<DailyTaskSystem>();
        root.RegisterSystem<CompensationSystem>();
        root.RegisterSystem<DeepDiveJourneySystem>();
        root.RegisterSystem<JournalSystem>();
        root.RegisterSystem<SubscribeSystem>();
        root.RegisterSystem<FoolDaySystem>();
        root.RegisterSystem<EasterBasketSystem>();
        root.RegisterSystem<FaceBookSystem>();
    }
}
