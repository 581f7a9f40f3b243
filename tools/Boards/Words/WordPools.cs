namespace Cardwise.Boards;

/// <summary>The words of each language in which boards are made.</summary>
/// <param name="worn">Words that boards should not have.</param>
internal sealed class WordPools(IReadOnlySet<string>? worn = null)
{
    private readonly Dictionary<string, WordPool> pools = new[] { "EN", "ES", "PT" }.ToDictionary(l => l, l => new WordPool(l, worn));

    public WordPool this[Wish wish] => pools[wish.Language];

    public WordPool this[string language] => pools[language];
}
