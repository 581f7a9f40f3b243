namespace TesselUtility.Utility;

public static class Utilities
{
    /// <summary>The colour of a text such as "#FE0", "#FFEF0080" or "teal".</summary>
    public static Color ParseStringToColor(string? color, Color defColor)
    {
        if (color is ['#', .. { Length: 3 or 4 or 6 or 8 } digits] && digits.All(char.IsAsciiHexDigit)) return ColorHelper.GetColor(color);
        var named = System.Drawing.Color.FromName(color ?? "");
        return named is { IsKnownColor: true, IsSystemColor: false } ? new(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f) : defColor;
    }
}
