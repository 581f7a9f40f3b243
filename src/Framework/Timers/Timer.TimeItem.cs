/*
 * Holds one delayed or repeated call, pooled and found by its id. Allocate takes an item from the
 * pool and Set registers it under a new id; the timer then sets its due time and puts it in a
 * heap. When the item comes due, the timer pops it, calls OnTimeTick, and inserts it again or
 * recycles it. The table of ids is static, so real-time and game-time posts share it.
 */
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class Timer
{
    /// <summary>One post. It is cancelled by taking its callback away, and leaves its heap when it comes to the top.</summary>
    public sealed class TimeItem : IBinaryHeapElement, ICacheAble, ICacheType
    {
        private const int NoId = -1;

        private static readonly Dictionary<int, TimeItem> Active = [];
        private static int lastId;

        private float delay;
        private int repeatsLeft;
        private int firings;

        public int id { get; private set; } = NoId;

        public Run<int>? callback { get; private set; }

        /// <summary>When it is due, on its clock.</summary>
        public float sortScore { get; set; }

        public int heapIndex { get; set; }

        public bool cacheFlag { get; set; }

        public bool IsCancelled => callback == null;

        public static TimeItem Allocate(Run<int> callback, float delayTime, int repeatCount = 1)
        {
            var item = ObjectPool<TimeItem>.S.Allocate();
            item.Set(callback, delayTime, repeatCount);
            return item;
        }

        public static TimeItem? GetTimeItemByID(int id) => Active.GetValueOrDefault(id);

        /// <summary>Gives the item an id that was never used before.</summary>
        public static void RegisterActiveTimeItem(TimeItem item)
        {
            UnRegisterActiveTimeItem(item);
            item.id = ++lastId;
            Active.Add(item.id, item);
        }

        public static void UnRegisterActiveTimeItem(TimeItem item)
        {
            // An item without an id holds -1, while ids count up from 1, so a second call removes
            // nothing.
            Active.Remove(item.id);
            item.id = NoId;
        }

        public void Set(Run<int> callback, float delayTime, int repeatCount)
        {
            this.callback = callback;
            delay = delayTime;
            repeatsLeft = repeatCount;
            firings = 0;
            RegisterActiveTimeItem(this);
        }

        public float DelayTime() => delay;

        /// <summary>
        /// Asked after a tick: a count of 3 goes to 2, 1, 0 and stops, while -1 is not counted down
        /// and goes on.
        /// </summary>
        public bool NeedRepeat() => repeatsLeft != 0;

        /// <summary>
        /// The id can still be looked up until the timer takes the item off its heap.
        /// </summary>
        public void Cancel() => callback = null;

        public void OnTimeTick()
        {
            try
            {
                callback?.Invoke(++firings);
            }
            catch (Exception exception)
            {
                // A failing callback is only logged, so the other due items still run and this
                // firing still counts.
                HostLog.Error(exception.Message);
            }
            if (repeatsLeft > 0) repeatsLeft--;
        }

        public void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement => heap.RebuildAtIndex(heapIndex);

        public void Recycle2Cache() => ObjectPool<TimeItem>.S.Recycle(this);

        public void OnCacheReset()
        {
            Cancel();
            heapIndex = 0;
            UnRegisterActiveTimeItem(this);
        }
    }
}
