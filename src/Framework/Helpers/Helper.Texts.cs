using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class Helper
{
    public static string ListInt2String(List<int>? list, char split = ';') => string.Join(split, list ?? []);

    /// <summary>Full thousands with a "K", from 10000 on.</summary>
    public static string FormatAmount(long count) =>
        count < 10000 ? count.ToString(CultureInfo.InvariantCulture) : FormattableString.Invariant($"{count / 1000}K");

    /// <summary>The filled-in text, or the format itself when it does not fit its arguments.</summary>
    public static string SafeFormat(string format, params object?[] args)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format, args);
        }
        catch (FormatException exception)
        {
            HostLog.Error(exception.ToString());
            return format;
        }
    }

    /// <summary>The arguments are the pieces of a list such as "3;coins".</summary>
    public static string SafeFormat(string format, string? paramList) => SafeFormat(format, String2ObjectArray(paramList));

    public static string StringClone(string? value) => new(value.AsSpan());

    public static bool StringStartWith(string? str, string? value) =>
        str != null && value != null && str.StartsWith(value, StringComparison.Ordinal);

    /// <summary>The width of a text in which every character beyond ASCII takes two places.</summary>
    public static int GetCharacterCount(string str) => str.Sum(character => character > 127 ? 2 : 1);

    /// <summary>The "name=value" pieces between "&amp;"; other pieces are skipped, and the last one of a name counts.</summary>
    public static Dictionary<string, string> GetUrlParmDict(string parmStr)
    {
        var values = new Dictionary<string, string>();
        foreach (var piece in parmStr.Split('&'))
            if (piece.Split('=') is [var name, var value]) values[name] = value;
        return values;
    }

    /// <summary>The file's name without its ending; empty when it has none.</summary>
    public static string GetFileNameFromPath(string url)
    {
        var name = url[(url.LastIndexOfAny(['/', '\\']) + 1)..];
        return name[..Math.Max(name.LastIndexOf('.'), 0)];
    }

    public static string GetDirFromPath(string url) => BackDir(url.Replace('\\', '/'));

    /// <summary>The path without its last segments. One that has too few is an error.</summary>
    public static string BackDir(string dir, int floor = 1)
    {
        for (; floor > 0; floor--) dir = dir[..dir.LastIndexOf('/')];
        return dir;
    }

    /// <summary>The file's bytes, or null when it cannot be read.</summary>
    public static byte[]? LoadDataFromFile(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error(exception.Message);
            return null;
        }
    }

    /// <summary>The name in a call such as "Move (1, 2)".</summary>
    public static string GetFuncName(string? func) => (func ?? "").Split('(', ')')[0].Replace(" ", "");

    /// <summary>The arguments in a call such as "Move (1, 2)".</summary>
    public static string[] GetFuncParams(string? func)
    {
        var start = func?.IndexOf('(') ?? -1;
        if (start < 0) return [];
        var inside = func![(start + 1)..].Split(')')[0].Replace("(", "");
        return inside.Length == 0 ? [] : inside.Split(',', StringSplitOptions.TrimEntries);
    }

    /// <summary>The name of a numbered copy without its number: "Card_#12.png" is "Card.png". Empty for any other name.</summary>
    public static string GetClassName(string name)
    {
        var number = name.IndexOf("_#", StringComparison.Ordinal);
        if (number < 0) return "";
        return name.IndexOf('.') is >= 0 and var dot ? name[..number] + name[dot..] : name[..number];
    }

    /// <summary>Seconds since the year 1, in UTC.</summary>
    public static long GetCurrentTimeSecond() => DateHelper.GetNowTimeStampSec() + DateTime.UnixEpoch.Ticks / TimeSpan.TicksPerSecond;
}
