namespace Cardwise.Boards;

/// <summary>The words of each language in which boards are made.</summary>
internal sealed class WordPools
{
    private readonly Dictionary<string, WordPool> pools = new[] { "EN", "ES", "PT" }.ToDictionary(l => l, l => new WordPool(l));

    /// <summary>The words of a wish; a board that several languages share is tried with Spanish ones.</summary>
    public WordPool this[Wish wish] => pools[wish.HasLetters ? wish.Language : "ES"];
}
