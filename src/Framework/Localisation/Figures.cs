using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// How many there are of something, as the player's language writes it: 12,500 or 12.500. Every screen writes its amounts with
/// this. The number of a level is a name and stays as it is.
/// </summary>
public static class Figures
{
    public static string Write(long amount) => Write(amount, I18NMgr.S.language);

    public static string Write(long amount, AllLanguage language) =>
        amount.ToString("N0", CultureInfo.InvariantCulture).Replace(",", GetMark(language));

    /// <summary>With its fraction, if it has one: 1.5 or 1,5.</summary>
    public static string WriteFraction(decimal amount, string format = "0.##") => WriteFraction(amount, I18NMgr.S.language, format);

    public static string WriteFraction(decimal amount, AllLanguage language, string format = "0.##") =>
        amount.ToString(format, CultureInfo.InvariantCulture).Replace('.', GetMark(language) == "," ? '.' : ',');

    /// <summary>So many or more: 4+, or in words where that reads better.</summary>
    public static string WriteLeast(int count) => I18NMgr.GetCurStr(LanguageDefine.or_more, count);

    /// <summary>How often something counts: ×1.5 or ×1,5.</summary>
    public static string WriteTimes(float factor) => "×" + WriteFraction((decimal)factor);

    /// <summary>
    /// What stands between thousands. Prose in some languages writes four digits in one piece, but amounts stand below each other.
    /// </summary>
    private static string GetMark(AllLanguage language) => language switch
    {
        // Half of the countries that speak it write 12,500.
        AllLanguage.Spanish when Device.Country is { Length: > 0 } country => CultureInfo.GetCultureInfo("es-" + country).NumberFormat.NumberGroupSeparator,
        AllLanguage.Spanish or AllLanguage.Portuguese or AllLanguage.Indonesian or AllLanguage.Turkish => ".",
        AllLanguage.German or AllLanguage.Italian or AllLanguage.Romanian => ".",
        AllLanguage.French or AllLanguage.Polish or AllLanguage.Russian or AllLanguage.Ukrainian or AllLanguage.Bulgarian => "\u00A0",
        _ => ",",
    };
}
