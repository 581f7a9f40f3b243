using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The text assets of the word rules, as they ship.</summary>
public static class WordAssets
{
    public static string ReadText(string name) => Encoding.UTF8.GetString(Bundles.ReadFile("words", name));

    /// <summary>What the names of a language's assets begin with.</summary>
    public static string GetPrefix(AllLanguage language) => language switch
    {
        AllLanguage.Spanish => "ES",
        AllLanguage.Portuguese => "PT",
        _ => "EN",
    };
}
