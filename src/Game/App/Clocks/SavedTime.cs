using ZendaFramework;

namespace MainGame;

/// <summary>One of <see cref="SavedTimes"/>. The smallest date stands for none.</summary>
/// <param name="Latest">The latest that it can be now.</param>
internal sealed record SavedTime(IDataClass Record, string Name, DateTime Latest, Func<DateTime> Get, Action<DateTime> Set)
{
    /// <summary>One that is saved in Unix seconds.</summary>
    public static SavedTime OfSeconds(IDataClass record, string name, DateTime latest, Func<long> get, Action<long> set) => new(
        record, name, latest, () => get() is > 0 and var seconds ? DateTime.UnixEpoch.AddSeconds(seconds) : default,
        time => set((long)(time - DateTime.UnixEpoch).TotalSeconds));

    public static IEnumerable<SavedTime> OfMap<TKey>(
        IDataClass record, string name, Func<TKey, DateTime> getLatest, Dictionary<TKey, DateTime> times) where TKey : notnull =>
        times.Keys.Select(key => new SavedTime(record, $"{name} {key}", getLatest(key), () => times[key], time => times[key] = time));

    public static IEnumerable<SavedTime> OfMap<TKey>(IDataClass record, string name, DateTime latest, Dictionary<TKey, long> times) where TKey : notnull =>
        times.Keys.Select(key => OfSeconds(record, $"{name} {key}", latest, () => times[key], time => times[key] = time));

    public void GoBack(ClockSetback setback)
    {
        var before = Get();
        if (before > Latest) Change(Latest);
        setback.times[Name] = (before, Get());
    }

    /// <summary>What has begun since then is as old as it was.</summary>
    public void Return(ClockSetback setback)
    {
        var now = Get();
        if (now == default) return;
        var time = setback.times.TryGetValue(Name, out var known) && known.After == now ? known.Before : now.AddSeconds(setback.seconds);
        if (time != now) Change(time);
    }

    private void Change(DateTime time)
    {
        Set(time);
        Record.SetDataDirty();
    }
}
