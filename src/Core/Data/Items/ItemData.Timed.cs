using ZendaFramework;

namespace MainGame;

/// <summary>Items that last: their number is minutes from a start. Nothing counts down, what is left follows from the clock.</summary>
public sealed partial class ItemData
{
    private const int Minute = 60;

    /// <summary>The start of each running item, in Unix seconds.</summary>
    public Dictionary<int, long> LimitedItemStartTime { get; set; } = [];

    public bool InDuration(int id) => GetDuration(id) > 0;

    /// <summary>The seconds that are left. An item whose time is over is taken away here.</summary>
    public long GetDuration(int id)
    {
        if (itemMaps.GetValueOrDefault(id) == 0) return 0;
        var now = DateHelper.GetNowTimeStampSec();
        if (!LimitedItemStartTime.TryGetValue(id, out var start)) LimitedItemStartTime[id] = start = Changed(now);
        var left = start + (long)itemMaps[id] * Minute - now;
        if (left > 0) return left;
        LimitedItemStartTime.Remove(id);
        RemoveItem(id, itemMaps[id]);
        return left;
    }

    /// <summary>Comes before minutes are added: they join those that run, else they count from now on.</summary>
    public void SetOrAppendStartTiming(int id)
    {
        if (!InDuration(id)) LimitedItemStartTime[id] = Changed(DateHelper.GetNowTimeStampSec());
    }
}
