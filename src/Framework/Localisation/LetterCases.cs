/*
 * Changes a text's letter case with the culture found through the language's code, because the
 * rules differ: Turkish makes İ of i where English makes I.
 */
using System.Globalization;

namespace ZendaFramework;

public static class LetterCases
{
    /// <summary>Changes the letters of a text by the rules of its language.</summary>
    public static string Apply(this TransTxtPostType type, string text, AllLanguage lan)
    {
        var letters = CultureInfo.GetCultureInfo(I18NMgr.GetLanCode(lan)).TextInfo;
        // Both capital forms lower the whole text first, so capitals inside it are lost.
        return type switch
        {
            TransTxtPostType.ToUpper => letters.ToUpper(text),
            TransTxtPostType.ToLower => letters.ToLower(text),
            TransTxtPostType.Capital1st => letters.ToLower(text).FirstToUpper() ?? "",
            TransTxtPostType.Capital1stAny => letters.ToLower(text).CapitalFirstAny(),
            _ => text,
        };
    }
}
