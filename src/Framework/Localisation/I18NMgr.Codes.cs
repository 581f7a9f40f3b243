namespace ZendaFramework;

/// <summary>The languages' codes, as devices tell them.</summary>
public sealed partial class I18NMgr
{
    private static readonly Dictionary<AllLanguage, string> Codes = new()
    {
        [AllLanguage.English] = "en",
        [AllLanguage.Spanish] = "es",
        [AllLanguage.Indonesian] = "id",
        [AllLanguage.Portuguese] = "pt",
        [AllLanguage.French] = "fr",
        [AllLanguage.Vietnamese] = "vi",
        [AllLanguage.Malaysia] = "ms",
        [AllLanguage.Turkish] = "tr",
        [AllLanguage.Russian] = "ru",
        [AllLanguage.Thai] = "th",
        [AllLanguage.Polish] = "pl",
        [AllLanguage.Ukrainian] = "uk",
        [AllLanguage.German] = "de",
        [AllLanguage.Romanian] = "ro",
        [AllLanguage.Bulgarian] = "bg",
        [AllLanguage.Italian] = "it",
    };

    /// <summary>Empty for a language without texts.</summary>
    public static string GetLanCode(AllLanguage lan) => Codes.GetValueOrDefault(lan, "");

    /// <summary>Unknown for a code that no language has.</summary>
    public static AllLanguage GetLanguageByCode(string code)
    {
        // The former code of Indonesian is still in use.
        if (code == "in") return AllLanguage.Indonesian;
        return Codes.FirstOrDefault(pair => pair.Value == code).Key;
    }
}
