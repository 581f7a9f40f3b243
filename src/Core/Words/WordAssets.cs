using System.Text;
using Cardwise.Host;

namespace MainGame;

/// <summary>The text assets of the word rules, as they ship.</summary>
public static class WordAssets
{
    public static string ReadText(string name) => Encoding.UTF8.GetString(Bundles.ReadFile("words", name));
}
