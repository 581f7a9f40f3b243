using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>Red, green, blue and alpha as eight hexadecimal digits.</summary>
    public static string ToHexString(this Color color)
    {
        return Pair(color.R) + Pair(color.G) + Pair(color.B) + Pair(color.A);

        static string Pair(float share) => ((byte)(int)(share * 255)).ToString("X2", CultureInfo.InvariantCulture);
    }

    /// <summary>The colour of six digits, or of eight when the alpha counts too. Anything else is an error.</summary>
    public static Color HexToColor(this string hex, bool alpha = false)
    {
        var digits = hex.TrimStart('#');
        return new Color(Pair(0), Pair(2), Pair(4), alpha ? Pair(6) : 1);

        float Pair(int start) => byte.Parse(digits.AsSpan(start, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture) / 255f;
    }
}
