namespace MainGame;

/// <summary>
/// The root of the game's models and systems. What others build on is registered here in order; anything else joins when
/// it is first asked for.
/// </summary>
public sealed class PlayerArchitecture
{
    private static PlayerArchitecture? current;

    private readonly MemberList<IModel> models = new();
    private readonly MemberList<ISystem> systems = new();

    private PlayerArchitecture()
    {
    }

    /// <summary>The root, built on first use.</summary>
    public static PlayerArchitecture S
    {
        get
        {
            if (current != null) return current;
            current = new PlayerArchitecture();
            current.Init();
            return current;
        }
    }

    /// <summary>Takes the root down with everything in it; the next use builds a new one.</summary>
    public static void Release()
    {
        current?.systems.Deinit();
        current?.models.Deinit();
        current = null;
    }

    public T GetModel<T>() where T : class, IModel, new() => models.Get<T>();

    public T GetSystem<T>() where T : class, ISystem, new() => systems.Get<T>();

    private void Init()
    {
        InitModel();
        InitSystem();
        models.Init();
        systems.Init();
    }

    private void InitModel()
    {
        models.Register<WordMapModel>();
        models.Register<ItemModel>();
        models.Register<SpinModel>();
        models.Register<LevelModel>();
        models.Register<LandModel>();
        models.Register<BookShelfModel>();
        models.Register<ShopModel>();
        models.Register<MagicWandModel>();
        models.Register<TopTaskModel>();
        models.Register<DailyTaskModel>();
        models.Register<DeepDiveJourneyModel>();
        models.Register<JournalModel>();
    }

    private void InitSystem()
    {
        systems.Register<HourlyTriggerSystem>();
        systems.Register<InternetSystem>();
        systems.Register<SpinSystem>();
        systems.Register<BoxSystem>();
        systems.Register<StarBoxSystem>();
        systems.Register<LevelSystem>();
        systems.Register<BookShelfSystem>();
        systems.Register<HotFixSystem>();
        systems.Register<ShoppingCartSystem>();
        systems.Register<DailyChallengeSystem>();
        systems.Register<TopTaskSystem>();
        systems.Register<DailyTaskSystem>();
        systems.Register<CompensationSystem>();
        systems.Register<DeepDiveJourneySystem>();
        systems.Register<JournalSystem>();
        systems.Register<SubscribeSystem>();
        systems.Register<FoolDaySystem>();
        systems.Register<EasterBasketSystem>();
        systems.Register<FaceBookSystem>();
    }
}
