using System.Globalization;

namespace TableDataConfig;

/// <param name="value">A whole number, or several with commas between them.</param>
public sealed record GlobalVarConfigClass(string key, string value);

/// <summary>
/// The game's named tuning numbers. Asking for a key that is not there gives the neutral value of the type asked for.
/// </summary>
public sealed class GlobalVarConfig : ConfigTable<string, GlobalVarConfigClass>
{
    public string GetValue(string key) => Get(key)?.value ?? "";

    public int GetInt(string key) => GetValue(key) is { Length: > 0 } value ? Parse(value) : 0;

    public List<int> GetInts(string key) => GetStrs(key).ConvertAll(Parse);

    public string GetStr(string key) => GetValue(key);

    public List<string> GetStrs(string key) => GetValue(key) is { Length: > 0 } value ? [.. value.Split(',')] : [];

    private static int Parse(string value) => int.Parse(value, CultureInfo.InvariantCulture);
}
