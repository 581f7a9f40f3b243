using System.Globalization;
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Turns configuration texts into values, and small chores around texts, arguments, nodes and angles.</summary>
/// <remarks>Numbers are read the same way on every device; a text that is no number counts as 0.</remarks>
public static partial class Helper
{
    public static List<string> String2ListString(string? value, string? splitter = ";") =>
        string.IsNullOrEmpty(value) || string.IsNullOrEmpty(splitter) ? [] : [.. value.Split(splitter[0])];

    public static List<int> String2ListInt(string? value, string? splitter = ";") =>
        String2ListString(value, splitter).ConvertAll(String2Int);

    public static List<float> String2ListFloat(string? value, string? splitter = ";") =>
        String2ListString(value, splitter).ConvertAll(String2Float);

    public static List<bool> String2ListBool(string? value, string? splitter = ";") =>
        String2ListString(value, splitter).ConvertAll(String2Bool);

    public static object[] String2ObjectArray(string? value, string? splitter = ";") => [.. String2ListString(value, splitter)];

    public static int[] String2IntArray(string data, string split = "-") => [.. String2ListInt(data, split)];

    public static int String2Int(string? value) =>
        int.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static long String2Int64(string? value) =>
        long.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static float String2Float(string? value) =>
        float.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static double String2Double(string? value) =>
        double.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>True for a number above 0 and for "true" in any letter case.</summary>
    public static bool String2Bool(string? value) => String2Int(value) > 0 || (bool.TryParse(value, out var flag) && flag);

    public static Vector2 String2Vector2(string? pos, char split = ',')
    {
        var parts = pos?.Split(split) ?? [];
        return new Vector2(Part(parts, 0), Part(parts, 1));
    }

    public static Vector3 String2Vector3(string? pos, char split = ',')
    {
        var parts = pos?.Split(split) ?? [];
        return new Vector3(Part(parts, 0), Part(parts, 1), Part(parts, 2));
    }

    /// <summary>A colour of three or four numbers up to 255; white for an empty text.</summary>
    public static Color String2Color(string? value, char split)
    {
        if (string.IsNullOrEmpty(value)) return Color.White;
        var shares = value.Split(split).Select(part => String2Int(part) / 255f).ToArray();
        return new Color(shares[0], shares.ElementAtOrDefault(1), shares.ElementAtOrDefault(2), shares.Length > 3 ? shares[3] : 1);
    }

    /// <summary>Two hexadecimal digits each for red, green, blue and alpha, as far as they go. Anything else, a "#" too, gives white.</summary>
    public static Color String2ColorHex(string? value)
    {
        if (string.IsNullOrEmpty(value)) return Color.White;
        if (!value.All(char.IsAsciiHexDigit))
        {
            HostLog.Error($"'{value}' is no colour in hexadecimal digits.");
            return Color.White;
        }
        var parts = value.Chunk(2).Select(digits => int.Parse(digits, NumberStyles.HexNumber) / 255f).ToArray();
        return new(parts[0], parts.ElementAtOrDefault(1), parts.ElementAtOrDefault(2), parts.Length > 3 ? parts[3] : 1);
    }

    /// <summary>False for the texts by which configuration says "nothing".</summary>
    public static bool IsConfigStringValid(string? value) => value is not (null or "" or "-1" or "null" or "Null" or "NULL");

    private static float Part(string[] parts, int index) => String2Float(parts.ElementAtOrDefault(index));
}
