namespace Cardwise.Boards;

/// <summary>The words of each language in which boards are made.</summary>
internal sealed class WordPools
{
    private readonly Dictionary<string, WordPool> pools = new[] { "EN", "ES", "PT" }.ToDictionary(l => l, l => new WordPool(l));

    public WordPool this[Wish wish] => pools[wish.Language];

    public WordPool this[string language] => pools[language];
}
