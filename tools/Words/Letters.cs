using System.Globalization;
using System.Text;

namespace WordLists;

/// <summary>How words are written on cards: composed capitals, and without accents where a card is to spell them.</summary>
internal static class Letters
{
    public static string Capitals(string word) => word.Normalize(NormalizationForm.FormC).ToUpperInvariant();

    public static string Base(string word)
    {
        var letters = word.Normalize(NormalizationForm.FormD)
            .Where(letter => CharUnicodeInfo.GetUnicodeCategory(letter) != UnicodeCategory.NonSpacingMark);
        return string.Concat(letters).ToUpperInvariant();
    }

    /// <summary>Whether cards without accents can spell the word.</summary>
    public static bool ArePlain(string word) => word.Length > 0 && word.All(char.IsAsciiLetterUpper);
}
