using System.Globalization;
using ZendaFramework;

namespace TableDataConfig;

/// <param name="value">A whole number, or several with commas between them.</param>
public sealed record GlobalVarConfigClass(string key, string value);

/// <summary>
/// The game's named tuning numbers. Asking for a key that is not there logs an error and gives 0 or nothing.
/// </summary>
/// <remarks>
/// Read by nothing: gameAds_UnlockMCardLevel, interstitial_interval1 and 2, interstitial_unlock2 and 3, subscribe_spintimes,
/// subscribe_2xitemid.
/// </remarks>
public sealed class GlobalVarConfig : ConfigTable<string, GlobalVarConfigClass>
{
    public string GetValue(string key)
    {
        if (CheckAndGet(key, out var row)) return row.value;
        Log.logError("GlobalVarConfig没找到对应的KEY :" + key);
        return "";
    }

    public int GetInt(string key) => GetValue(key) is { Length: > 0 } value ? Parse(value) : 0;

    public List<int> GetInts(string key) => GetStrs(key).ConvertAll(Parse);

    public string GetStr(string key) => GetValue(key);

    public List<string> GetStrs(string key) => GetValue(key) is { Length: > 0 } value ? [.. value.Split(',')] : [];

    private static int Parse(string value) => int.Parse(value, CultureInfo.InvariantCulture);
}
