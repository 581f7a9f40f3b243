using System.Buffers;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The player's records. All of them are read when the manager is made, in the order of <see cref="SavedRecords"/>; what
/// changed is written at the end of each frame, on pause and on quit, and reaches the disk together or not at all.
/// </summary>
public sealed class SaveDataMgr : TSingleton<SaveDataMgr>
{
    private readonly Dictionary<Type, IDataClassHandler> handlers = [];
    private readonly Engine engine = Engine.Current;
    private readonly SaveWriter writer = new(Folder);
    private bool isClosed;

    /// <summary>The folder of the record files.</summary>
    public static string Folder => PrivateFolder.Combine("cache");

    /// <summary>Some change cannot be written, as on a full or read-only disk. It is tried again and again.</summary>
    public bool HasFailed => writer.HasFailed;

    /// <summary>A record began anew although there was a file, which nobody can read. It lies in <see cref="DamagedFolder"/>.</summary>
    public bool HasLostRecord { get; private set; }

    public static string DamagedFolder => Path.Combine(Folder, SaveFile.Damaged);

    /// <summary>
    /// Loading the libraries and getting to know the record classes takes as long as reading the largest save. This does it on
    /// other threads, and touches no file.
    /// </summary>
    public static void Prepare() => Task.Run(() => Parallel.Invoke(
        () => Parallel.ForEach(SavedRecords.Types, SerializeHelper.Prepare),
        () => SerializeHelper.Copy(new LevelsData { lanLevelMap = { [default] = new() { [1] = new() } }, passNumDic = { [default] = 1 } }),
        () => SerializeHelper.Encipher([], new ArrayBufferWriter<byte>())));

    /// <summary>The live record of a class; null for a class that is no save record.</summary>
    public T GetData<T>() where T : IDataClass =>
        handlers.TryGetValue(typeof(T), out var handler) ? (T)handler.GetData() : null!;

    public GameData GetGameData() => GetData<GameData>();

    /// <summary>The records that say that their files hold them as they are.</summary>
    public List<IDataClass> GetUnchanged() => isClosed || !writer.IsSettled
        ? []
        : [.. handlers.Values.Where(handler => !handler.File.HasFailed).Select(handler => handler.GetData()).Where(record => !record.isDirty)];

    /// <summary>Replaces a record, as a restored copy does. Whoever holds the old one keeps the old one.</summary>
    public void InjectData(Type type, IDataClass record)
    {
        Replace(type, record);
        SaveNow();
    }

    public void InjectData<T>(T record) where T : IDataClass => InjectData(typeof(T), record);

    /// <summary>
    /// Replaces several in one save point, so that a kill cannot mix two saves. They may be of an older version, and are completed as
    /// after a load.
    /// </summary>
    public void InjectData(IEnumerable<IDataClass> records)
    {
        foreach (var record in records) Replace(record.GetType(), record);
        foreach (var handler in handlers.Values) handler.FinishLoad();
        SaveNow();
    }

    /// <summary>The name of a record's file as it is spelled here, whatever the case; null for any other name.</summary>
    public static string? FindRecordName(string name) =>
        SavedRecords.Types.FirstOrDefault(type => name.Equals(type.FullName, StringComparison.OrdinalIgnoreCase))?.FullName;

    /// <summary>
    /// The record in a file of some other save, by the file's name; null for a name that is no record's, and for what cannot
    /// be read.
    /// </summary>
    public IDataClass? ReadRecord(string name, byte[] content) =>
        handlers.Values.FirstOrDefault(handler => handler.Type.FullName == name)?.Read(content);

    /// <summary>For developers: gives every record what a new player starts with, on top of what it holds.</summary>
    public void ResetAllData()
    {
        foreach (var handler in handlers.Values) handler.GetData().InitWithDefaultData();
    }

    public void RefreshDataByDay()
    {
        foreach (var handler in handlers.Values) handler.GetData().RefreshDataByDay();
    }

    /// <summary>Begins a new day for all records when the date has changed since the last one; false when it has not.</summary>
    public bool TryBeginNewDay()
    {
        if (GetGameData().HasBegunToday()) return false;
        if (GetGameData().SetLastRefreshTime()) RefreshDataByDay();
        Log.i("新的一天开始了！");
        return true;
    }

    public override void OnSingletonInit()
    {
        foreach (var handler in SavedRecords.CreateHandlers(writer))
        {
            handler.EnableAutoSave();
            handlers.Add(handler.Type, handler);
        }
        if (!TryLoad())
        {
            engine.Fail(
                $"The save in {Folder} cannot be opened. Another program, such as a backup, may be holding it, or it belongs to another user. " +
                "The save is left as it is; please start the game again in a moment.");
        }
        else if (HasOtherKey())
        {
            engine.Fail($"The save in {Folder} was written with other \"saveFiles\" texts than those of {Settings.FileName} and is left as it is.");
        }
        // A game that has to end plays its last frame on records that no file hears of.
        isClosed = engine.Failure != null;
        foreach (var handler in handlers.Values)
        {
            HasLostRecord |= handler.GetData() == null && handler.File.IsDamaged;
            if (!isClosed) handler.File.SetUnreadableAside();
            handler.FinishLoad();
        }
        if (HasLostRecord) GetGameData().ForgetCopies();

        GameUtility.InstallTimeStamp = () => GetGameData().installTimeStamp;
        if (isClosed) return;

        // Straight at the engine, where no failing listener can keep a save from being written.
        engine.Late.Add(Save);
        engine.PauseChanged += OnPause;
        engine.Quitting += OnQuit;
    }

    /// <summary>What is still unsaved is written; after that nothing of these records reaches a file any more.</summary>
    public override void OnSingletonRelease()
    {
        SaveForGood();
        Close();
    }

    /// <summary>Writes what has changed without waiting for the end of the frame; false when some of it is not in its file.</summary>
    public bool TrySaveNow()
    {
        SaveNow();
        return !isClosed && writer.IsSettled && !handlers.Values.Any(handler => handler.File.HasFailed);
    }

    /// <summary>What is on its way to the disk gets there, and nothing after it: the end of a program that is killed.</summary>
    public void Abandon()
    {
        writer.Wait();
        Close();
    }

    /// <summary>
    /// Deletes everything that is kept of the player. These records reach no file any more; the next manager starts anew. When it
    /// throws the game goes on with them, and what was deleted is written again.
    /// </summary>
    public void DeleteAll()
    {
        SaveNow();
        try
        {
            if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
        }
        catch
        {
            foreach (var handler in handlers.Values) handler.GetData().SetDataDirty();
            throw;
        }
        Close();
    }

    private void Replace(Type type, IDataClass record)
    {
        if (!handlers.TryGetValue(type, out var handler))
        {
            GameLog.log_FB($"InjectData：未找到类型 {type.FullName} 的 handler，跳过");
            return;
        }
        handler.SetData(record);
        GameLog.log_FB($"成功注入类型 {type.FullName} 的新数据");
    }

    /// <summary>All other records together take no longer than a large one, which therefore goes first.</summary>
    private static void DoSideBySide(IEnumerable<IDataClassHandler> all, Action<IDataClassHandler> work) =>
        Parallel.ForEach(all.OrderBy(handler => !handler.Type.IsAssignableTo(typeof(ILargeRecord))), work);

    /// <summary>Damage does not strike all files at once and leave them looking whole.</summary>
    private bool HasOtherKey() =>
        handlers.Values.All(handler => handler.GetData() == null) && handlers.Values.Count(handler => handler.File.IsLocked) > handlers.Count / 2;

    /// <summary>False when some record does not open.</summary>
    private bool TryLoad() => HeldFile.Outwait(() =>
    {
        writer.Settle();
        DoSideBySide(handlers.Values, handler => handler.Load());
        return !handlers.Values.Any(handler => handler.File.IsHeld) && (handlers.Values.Any(handler => handler.GetData() != null) || writer.CanLook());
    });

    private void Save()
    {
        if (engine.IsQuitting) SaveNow();
        else if (writer.IsReady(engine.Clock.UnscaledTime)) WriteChanges();
        // On a display a save is over a few frames later. Stepped frames do not give it that time.
        if (engine.IsStepped) writer.Wait();
    }

    private void SaveNow()
    {
        if (isClosed) return;
        writer.Wait();
        WriteChanges();
        writer.Wait();
        if (!writer.IsSettled) writer.Settle();
    }

    /// <summary>Nobody is there to try again later. What another program holds up is no matter: the next start completes it.</summary>
    private void SaveForGood() => HeldFile.Outwait(() =>
    {
        SaveNow();
        return isClosed || writer.IsWritten;
    });

    private void WriteChanges()
    {
        List<SaveFile>? changed = null;
        foreach (var handler in handlers.Values)
            if (handler.autoSave && handler.TakeChanges() is { } file) (changed ??= []).Add(file);
        if (changed != null) writer.Write(changed);
    }

    private void OnPause(bool paused)
    {
        if (paused) OnQuit();
    }

    /// <summary>Those who hear of the pause or the end after this may still write something down, hence the second save.</summary>
    private void OnQuit()
    {
        SaveNow();
        SynchronizationContext.Current?.Post(_ => SaveAgain(), null);

        void SaveAgain()
        {
            if (engine.IsQuitting) SaveForGood();
            else SaveNow();
        }
    }

    private void Close()
    {
        isClosed = true;
        engine.Late.Remove(Save);
        engine.PauseChanged -= OnPause;
        engine.Quitting -= OnQuit;
    }
}
