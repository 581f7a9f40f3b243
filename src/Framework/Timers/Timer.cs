using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Runs delayed and repeated calls on the main thread, on real time or on game time, which follows the clock's scale.
/// A callback gets the number of its firing, from 1. It fires at most once a frame; missed intervals are not made up.
/// </summary>
[TBehaviourSingletonName("[Tools]/Timer")]
public sealed partial class Timer : TBehaviourSingleton<Timer>
{
    private const float DayCheckSeconds = 60;

    private readonly BinaryHeap<TimeItem> realTime = new(128, eBinaryHeapSortMode.kMin);
    private readonly BinaryHeap<TimeItem> gameTime = new(128, eBinaryHeapSortMode.kMin);
    private Engine engine = null!;
    private int lastDay;

    /// <summary>Real seconds since the start, as of this frame.</summary>
    public float currentUnScaleTime { get; private set; }

    /// <summary>Game seconds since the start, as of this frame.</summary>
    public float currentScaleTime { get; private set; }

    /// <summary>
    /// Posts a call on real time and returns its id for <see cref="Cancel"/>. A repeat of 0 or 1 fires once, a negative one
    /// until it is cancelled. It never fires in the frame of the post.
    /// </summary>
    public int Post2Really(Run<int> callback, float delay, int repeat = 1) =>
        Post(realTime, currentUnScaleTime, callback, delay, repeat);

    /// <summary>Posts a call for a point in local time; one in the past fires in the next frame.</summary>
    public int Post2Really(Run<int> callback, DateTime toTime)
    {
        var seconds = Math.Truncate((toTime - engine.Clock.Now.DateTime).TotalSeconds);
        if (seconds < 0) Log.w("Timer Set Pass Time...");
        return Post2Really(callback, (float)Math.Max(seconds, 0));
    }

    /// <summary>Like <see cref="Post2Really(Run{int},float,int)"/>, on game time.</summary>
    public int Post2Scale(Run<int> callback, float delay, int repeat = 1) =>
        Post(gameTime, currentScaleTime, callback, delay, repeat);

    /// <summary>False when the id is unknown or its last call was made.</summary>
    public bool Cancel(int id)
    {
        var item = TimeItem.GetTimeItemByID(id);
        item?.Cancel();
        return item != null;
    }

    /// <summary>Reads both clocks; posts count their delay from there.</summary>
    public void StartMgr()
    {
        currentUnScaleTime = engine.Clock.UnscaledTime;
        currentScaleTime = engine.Clock.Time;
    }

    /// <summary>Drops every post, the watch on the date among them.</summary>
    public void ResetMgr()
    {
        while ((realTime.Pop() ?? gameTime.Pop()) is { } item) TimeItem.UnRegisterActiveTimeItem(item);
    }

    /// <summary>The timer has no state worth a line in the log.</summary>
    public void Dump()
    {
    }

    public override void OnSingletonInit()
    {
        engine = Engine.Current;
        StartMgr();
        lastDay = engine.Clock.Now.DayOfYear;
        Post2Really(_ => CheckDay(), DayCheckSeconds, -1);
        engine.Timers.Add(Step);
    }

    protected override void OnDestroy()
    {
        engine.Timers.Remove(Step);
        ResetMgr();
    }

    private static int Post(BinaryHeap<TimeItem> heap, float now, Run<int> callback, float delay, int repeat)
    {
        var item = TimeItem.Allocate(callback, delay, repeat);
        item.sortScore = now + delay;
        heap.Insert(item);
        return item.id;
    }

    private void Step()
    {
        StartMgr();
        FireDue(realTime, currentUnScaleTime);
        FireDue(gameTime, currentScaleTime);
    }

    private static void FireDue(BinaryHeap<TimeItem> heap, float now)
    {
        while (heap.Top() is { } item && (item.IsCancelled || now > item.sortScore))
        {
            heap.Pop();
            item.OnTimeTick();
            if (item.IsCancelled || !item.NeedRepeat())
            {
                item.Recycle2Cache();
                continue;
            }
            item.sortScore = now + item.DelayTime();
            heap.Insert(item);
        }
    }

    private void CheckDay()
    {
        var today = engine.Clock.Now.DayOfYear;
        if (today == lastDay) return;
        lastDay = today;
        EnumEventSystem.S.Send(EngineEventID.OnDateUpdate);
    }
}
