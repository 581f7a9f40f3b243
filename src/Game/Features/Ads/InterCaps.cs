using System.Globalization;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>In the levels from min to max an interstitial needs more than so many seconds since the last full-screen ad.</summary>
public readonly record struct InterCapConfig(int min, int max, int caps);

/// <summary>How far apart interstitials are, by level.</summary>
internal sealed class InterCaps
{
    private readonly List<InterCapConfig> ranges = [new(23, 100, 70), new(101, 9999, 60)];

    /// <param name="json">Such as {"23_100": 70}. What cannot be read at all changes nothing.</param>
    public void Replace(string? json)
    {
        if (string.IsNullOrEmpty(json) || JsonHelper.ToObject<Dictionary<string, int>>(json) is not { } remote) return;
        ranges.Clear();
        foreach (var (levels, seconds) in remote)
        {
            if (levels.Split('_') is [var first, var last]
                && int.TryParse(first, CultureInfo.InvariantCulture, out var min) && int.TryParse(last, CultureInfo.InvariantCulture, out var max))
                ranges.Add(new(min, max, seconds));
        }
    }

    public int GetSeconds(int level)
    {
        if (ranges is [.., var last] && level > last.max) return last.caps;
        foreach (var range in ranges)
            if (range.min <= level && level <= range.max) return range.caps;
        return TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("interstitial_interval3");
    }
}
