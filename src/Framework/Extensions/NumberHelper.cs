using System.Globalization;

namespace ZendaFramework;

public static class NumberHelper
{
    /// <summary>Thousands with a "K" and at most one decimal: 1250 gives 1.3K. Smaller and negative numbers stay as they are.</summary>
    public static string ToCustomKFormat(int number)
    {
        if (number < 1000) return number.ToString(CultureInfo.InvariantCulture);
        // Decimals round half away from zero as people expect; a double's format would turn 1.25 into 1.2.
        var thousands = Math.Round(number / 1000m, 1, MidpointRounding.AwayFromZero);
        return Figures.WriteFraction(thousands, number % 1000 == 0 ? "F0" : "F1") + "K";
    }
}
