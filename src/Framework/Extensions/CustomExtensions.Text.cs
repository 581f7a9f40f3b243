using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    private static readonly string[] MagnitudeSymbols = ["K", "M", "B", "T", "aa", "ab", "ac", "ad"];

    /// <summary>The number in the text whatever the device's language, or 0.</summary>
    public static double StrToDouble(this string str) =>
        double.TryParse(str, NumberStyles.Any, CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>A text of at most 15 digits that <see cref="StrToDouble"/> reads back.</summary>
    public static string DoubleToStr(this double value) => value.ToString("G15", CultureInfo.InvariantCulture);

    /// <summary>Shortens a long amount given in digits: 1234567 becomes 1,235K.</summary>
    public static string NumToString(this string num)
    {
        if (num.Length <= 6) return Group(num);
        var symbol = (num.Length - 6) / 3;
        var kept = num.Length - 3 * symbol - 3;
        var amount = int.Parse(num.AsSpan(0, kept), CultureInfo.InvariantCulture);
        if (num[kept] >= '5') amount++;
        return Group(amount.ToString(CultureInfo.InvariantCulture)) + MagnitudeSymbols[symbol];

        static string Group(string digits) => digits.Length > 3 ? digits.Insert(digits.Length - 3, ",") : digits;
    }

    /// <summary>Carries a value from one range over to another, without limits.</summary>
    public static float Remap(this float value, float oldMin, float oldMax, float outMin, float outMax) =>
        (value - oldMin) * (outMax - outMin) / (oldMax - oldMin) + outMin;

    /// <summary>The first letter in upper case, the rest as it is.</summary>
    public static string? FirstToUpper(this string? str) =>
        string.IsNullOrEmpty(str) ? str : char.ToUpperInvariant(str[0]) + str[1..];

    /// <summary>The first letter in upper case, the rest in lower case.</summary>
    public static string? OnlyFirstToUpper(this string? str) => str?.ToLowerInvariant().FirstToUpper();

    /// <summary>Every word between blanks with a capital first letter and the rest in lower case.</summary>
    public static string? AllWordFirstToUpper(this string? str) =>
        str == null ? null : string.Join(' ', str.Split(' ').Select(OnlyFirstToUpper));

    /// <summary>Every first letter of a word in upper case, the rest as it is.</summary>
    public static string CapitalFirstAny(this string? str) =>
        WordStart().Replace(str ?? "", letter => letter.Value.ToUpperInvariant());

    public static bool HasDuplicateLetters(this string? str) => str != null && str.Distinct().Count() < str.Length;

    /// <summary>Takes a leading character off the text as often as it stands there.</summary>
    public static string TrimHeadChar(this string str, string item) => item.Length == 1 ? str.TrimStart(item[0]) : str;

    public static List<string> ToSplitList(this string str) => [.. str.Select(character => character.ToString())];

    public static void Reverse(this StringBuilder sb)
    {
        for (int i = 0, j = sb.Length - 1; i < j; i++, j--) (sb[i], sb[j]) = (sb[j], sb[i]);
    }

    /// <summary>The entries as a query text, in their order and as they stand: the same text is also signed.</summary>
    public static string AppendUrlStr<T>(this Dictionary<string, T> dic) =>
        string.Join('&', dic.Select(entry => FormattableString.Invariant($"{entry.Key}={entry.Value}")));

    /// <summary>The member of that name; a name that is none is an error.</summary>
    public static T GetStringEnum<T>(this string val) where T : struct, Enum => Enum.Parse<T>(val);

    [GeneratedRegex(@"\b\w")]
    private static partial Regex WordStart();
}
