using Cardwise.Host;

namespace ZendaFramework;

public static class ColorHelper
{
    /// <summary>The colour of a text such as "#FFEF00", "#FFEF0080" or "#FE0"; clear for a text that is none.</summary>
    public static Color GetColor(string hexColorStr)
    {
        var isShort = hexColorStr.Length is 4 or 5 && hexColorStr[0] == '#';
        var digits = isShort ? string.Concat(hexColorStr[1..].Select(digit => new string(digit, 2))) : hexColorStr;
        return Color.Parse(digits) ?? Color.Clear;
    }
}
