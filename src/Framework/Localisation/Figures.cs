using System.Globalization;

namespace ZendaFramework;

/// <summary>
/// How many there are of something, as the player's language writes it: 12,500 or 12.500. Every screen writes its amounts with
/// this. The number of a level is a name and stays as it is.
/// </summary>
public static class Figures
{
    private const long Thousand = 1000;
    private const long TenThousand = 10_000;

    public static string Write(long amount) => Write(amount, I18NMgr.S.language);

    public static string Write(long amount, AllLanguage language)
    {
        // Many languages write four digits in one piece.
        var (mark, smallest) = language switch
        {
            AllLanguage.Portuguese or AllLanguage.Indonesian or AllLanguage.Turkish => (".", Thousand),
            AllLanguage.Spanish or AllLanguage.German or AllLanguage.Italian or AllLanguage.Romanian => (".", TenThousand),
            AllLanguage.French => ("\u00A0", Thousand),
            AllLanguage.Polish or AllLanguage.Russian or AllLanguage.Ukrainian or AllLanguage.Bulgarian => ("\u00A0", TenThousand),
            _ => (",", Thousand),
        };
        return Math.Abs(amount) < smallest
            ? amount.ToString(CultureInfo.InvariantCulture)
            : amount.ToString("N0", CultureInfo.InvariantCulture).Replace(",", mark);
    }
}
