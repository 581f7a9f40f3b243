using System.Collections;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Keeps one record for each name that was asked for, until nobody holds it, and runs their loads, a few at a time.
/// </summary>
[TBehaviourSingletonName("[Tools]/ResMgr")]
public sealed partial class ResMgr : TBehaviourSingleton<ResMgr>, IEnumeratorTaskMgr
{
    private const int MaxRoutineCount = 8;

    private readonly OrderedDictionary<string, IRes> records = [];
    private readonly Queue<IEnumeratorTask> waiting = [];
    private int running;
    private bool isDirty;

    public int totalResCount => records.Count;

    /// <summary>Reads which assets there are. Nothing can be loaded by name before.</summary>
    public void Init()
    {
        Log.Log_FrameWork("[ResMgr] init");
        ReloadABTable();
    }

    /// <summary>The shared record of a name; without <paramref name="createNew"/> only one that somebody asked for before.</summary>
    public IRes? GetRes(string name, bool createNew)
    {
        if (records.TryGetValue(name, out var record)) return record;
        if (!createNew || ResFactory.Create(name) is not { } made) return null;
        records.Add(name, made);
        return made;
    }

    public T? GetRes<T>(string name) where T : class, IRes => GetRes(name, createNew: false) as T;

    public T? GetAsset<T>(string name) where T : class => GetRes(name, createNew: false)?.asset as T;

    /// <summary>Asks for a look, in the next frame, at the records that nobody holds any more.</summary>
    public void SetResMapDirty() => isDirty = true;

    public void PostIEnumeratorTask(IEnumeratorTask task)
    {
        waiting.Enqueue(task);
        TryStartNextIEnumeratorTask();
    }

    /// <summary>Begins the work at once, beside those that wait for their turn.</summary>
    public void PostEnumeratorTask(Func<IEnumerator> task) => PostIEnumerator(task());

    /// <summary>Takes one step of the routine now and one in every frame after.</summary>
    public void PostIEnumerator(IEnumerator routine)
    {
        Run().Forget();

        async Task Run()
        {
            while (routine.MoveNext()) await Wait.NextFrame();
        }
    }

    public void Dump()
    {
        var bundles = records.Values.OfType<AssetBundleRes>().Select(res => "    #ABName:" + res.name);
        Log.i($"## BEGIN DUMP ALL AssetBundle State# ActiveCount:{AssetBundleRes.s_ActiveCount}\n"
            + string.Join('\n', bundles.Append("## END DUMP ALL AssetBundle State")));
    }

    protected override void OnFrame()
    {
        if (!isDirty) return;
        isDirty = false;
        RemoveUnusedRes();
    }

    private void RemoveUnusedRes()
    {
        for (var i = records.Count - 1; i >= 0; i--)
        {
            var record = records.GetAt(i).Value;
            if (record.refCount > 0) continue;
            if (!record.ReleaseRes())
            {
                // It is still being loaded and is looked at again.
                isDirty = true;
                continue;
            }
            records.RemoveAt(i);
            record.Recycle2Cache();
        }
    }

    private void TryStartNextIEnumeratorTask()
    {
        if (running >= MaxRoutineCount || !waiting.TryDequeue(out var task)) return;
        running++;
        task.StartIEnumeratorTask(OnIEnumeratorTaskFinish).Forget();
    }

    private void OnIEnumeratorTaskFinish()
    {
        running--;
        TryStartNextIEnumeratorTask();
    }
}
