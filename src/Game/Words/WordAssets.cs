using Cardwise.Host;

namespace MainGame;

/// <summary>The text assets of the word rules, as they ship.</summary>
public static class WordAssets
{
    public static string ReadText(string name) => File.ReadAllText(PackageFolder.Combine($"words/{name}.json"));
}
