using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The player's records. All of them are read when the manager is made, in the order in which they stand here; what
/// changed is written at the end of each frame, on pause and on quit.
/// </summary>
public sealed class SaveDataMgr : TSingleton<SaveDataMgr>
{
    private readonly Dictionary<Type, IDataClassHandler> handlers = [];
    private readonly Engine engine = Engine.Current;
    private bool isClosed;

    /// <summary>The folder of the record files.</summary>
    public static string Folder => PrivateFolder.Combine("cache");

    /// <summary>The live record of a class; null for a class that is no save record.</summary>
    public T GetData<T>() where T : IDataClass =>
        handlers.TryGetValue(typeof(T), out var handler) ? (T)handler.GetData() : null!;

    public GameData GetGameData() => GetData<GameData>();

    /// <summary>Replaces a record, as a restored copy does. Whoever holds the old one keeps the old one.</summary>
    public void InjectData(Type type, IDataClass record)
    {
        if (!handlers.TryGetValue(type, out var handler))
        {
            GameLog.log_FB($"InjectData：未找到类型 {type.FullName} 的 handler，跳过");
            return;
        }
        handler.SetData(record);
        GameLog.log_FB($"成功注入类型 {type.FullName} 的新数据");
    }

    /// <summary>
    /// The record in a file of some other save, by the file's name; null for a name that is no record's, and for what cannot
    /// be read.
    /// </summary>
    public IDataClass? ReadRecord(string name, byte[] content) =>
        handlers.Values.FirstOrDefault(handler => handler.GetData().GetType().FullName == name)?.Read(content);

    public void RefreshDataByDay()
    {
        foreach (var handler in handlers.Values) handler.GetData().RefreshDataByDay();
    }

    /// <summary>Begins a new day for all records when the date has changed since the last one; false when it has not.</summary>
    public bool TryBeginNewDay()
    {
        if (!GetGameData().TrySetLastRefreshTime()) return false;
        RefreshDataByDay();
        Log.i("新的一天开始了！");
        return true;
    }

    public override void OnSingletonInit()
    {
        Bind<GameData>();
        Bind<BookShelfData>();
        Bind<CompensationData>();
        Bind<DailyChallengeData>();
        Bind<DailyRewardData>();
        Bind<DailyTaskData>();
        Bind<DeepDiveJourneyData>();
        Bind<DeepDiveJourneyLastData>();
        Bind<HalloweenData25>();
        Bind<EndlessBoxSaveData>();
        Bind<FeatureData>();
        Bind<LaborDay25Data>();
        Bind<GuideData>();
        Bind<HotFixData>();
        Bind<IslandRushData>();
        Bind<ItemData>();
        Bind<JournalData>();
        Bind<LandData>();
        Bind<LevelsData>();
        Bind<NotificationData>();
        Bind<SettingData>();
        Bind<ShareData>();
        Bind<ShopData>();
        Bind<ShoppingCartData>();
        Bind<SpinData>();
        Bind<StarBoxData>();
        Bind<SubscribeData>();
        Bind<TemporaryEventsData>();
        Bind<TopTaskData>();
        Bind<UserInfoData>();
        Bind<IAPSaveData>();
        Parallel.ForEach(handlers.Values, handler => handler.Load());
        foreach (var handler in handlers.Values) handler.FinishLoad();

        GameUtility.InstallTimeStamp = () => GetGameData().installTimeStamp;

        // Straight at the engine, where no failing listener can keep a save from being written.
        engine.Late.Add(Save);
        engine.PauseChanged += OnPause;
        engine.Quitting += OnQuit;
    }

    /// <summary>What is still unsaved is written; after that nothing of these records reaches a file any more.</summary>
    public override void OnSingletonRelease()
    {
        SaveNow();
        Close();
    }

    /// <summary>Deletes everything that is kept of the player. These records reach no file any more; the next manager starts anew.</summary>
    public void DeleteAll()
    {
        SaveNow();
        Close();
        Directory.Delete(Folder, recursive: true);
    }

    private void Bind<T>() where T : IDataClass, new() => handlers.Add(typeof(T), new DataClassHandler<T>(Folder));

    private void Save()
    {
        if (engine.IsQuitting)
        {
            SaveNow();
            return;
        }
        foreach (var handler in handlers.Values) handler.Save();
    }

    private void SaveNow()
    {
        if (isClosed) return;
        foreach (var handler in handlers.Values) handler.SaveNow();
    }

    private void OnPause(bool paused)
    {
        if (paused) OnQuit();
    }

    /// <summary>Those who hear of the pause or the end after this may still write something down, hence the second save.</summary>
    private void OnQuit()
    {
        SaveNow();
        SynchronizationContext.Current?.Post(_ => SaveNow(), null);
    }

    private void Close()
    {
        isClosed = true;
        engine.Late.Remove(Save);
        engine.PauseChanged -= OnPause;
        engine.Quitting -= OnQuit;
    }
}
