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
    private readonly Dictionary<int, TimeItem> posts = [];
    private Engine engine = null!;
    private int lastId;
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
        if (!posts.TryGetValue(id, out var item)) return false;
        item.Callback = null;
        return true;
    }

    public override void OnSingletonInit()
    {
        engine = Engine.Current;
        ReadClock();
        lastDay = engine.Clock.Now.DayOfYear;
        Post2Really(_ => CheckDay(), DayCheckSeconds, -1);
        engine.Timers.Add(Step);
    }

    protected override void OnDestroy() => engine.Timers.Remove(Step);

    private int Post(BinaryHeap<TimeItem> heap, float now, Run<int> callback, float delay, int repeat)
    {
        var item = ObjectPool<TimeItem>.S.Allocate();
        item.Set(++lastId, callback, delay, repeat, now);
        posts.Add(item.Id, item);
        heap.Insert(item);
        return item.Id;
    }

    private void Step()
    {
        ReadClock();
        FireDue(realTime, currentUnScaleTime);
        FireDue(gameTime, currentScaleTime);
    }

    private void ReadClock()
    {
        currentUnScaleTime = engine.Clock.UnscaledTime;
        currentScaleTime = engine.Clock.Time;
    }

    private void FireDue(BinaryHeap<TimeItem> heap, float now)
    {
        while (heap.Top() is { } item && (item.IsCancelled || now > item.sortScore))
        {
            heap.Pop();
            item.Fire();
            if (item.IsCancelled || item.IsOver)
            {
                posts.Remove(item.Id);
                ObjectPool<TimeItem>.S.Recycle(item);
                continue;
            }
            item.sortScore = now + item.Delay;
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
