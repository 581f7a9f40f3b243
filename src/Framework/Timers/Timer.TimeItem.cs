using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class Timer
{
    /// <summary>One post. It is cancelled by taking its callback away, and leaves its heap when it comes to the top.</summary>
    private sealed class TimeItem : IBinaryHeapElement, ICacheAble
    {
        private int repeatsLeft;
        private int firings;

        public int Id { get; private set; }

        public Run<int>? Callback { get; set; }

        public float Delay { get; private set; }

        public float sortScore { get; set; }

        public int heapIndex { get; set; }

        public bool cacheFlag { get; set; }

        public bool IsCancelled => Callback == null;

        public bool IsOver => repeatsLeft == 0;

        public void Set(int id, Run<int> callback, float delay, int repeat, float now)
        {
            Id = id;
            Callback = callback;
            Delay = delay;
            repeatsLeft = repeat;
            firings = 0;
            sortScore = now + delay;
        }

        public void Fire()
        {
            try
            {
                Callback?.Invoke(++firings);
            }
            catch (Exception exception)
            {
                HostLog.Error(exception.Message);
            }
            if (repeatsLeft > 0) repeatsLeft--;
        }

        public void OnCacheReset() => Callback = null;
    }
}
