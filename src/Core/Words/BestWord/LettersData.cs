namespace MainGame;

/// <summary>How often each letter can be had from a set of cards, by the way in which the cards give it.</summary>
public sealed class LettersData
{
    /// <summary>Cards without a rule for words.</summary>
    public Dictionary<string, int> regulars { get; } = [];

    /// <summary>Pairs of magnet cards, under both orders of their letters.</summary>
    public Dictionary<string, int> magnets { get; } = [];

    public Dictionary<string, int> wildcards { get; } = [];

    public Dictionary<string, int> mirrorcards { get; } = [];

    /// <summary>Cards that only begin a word.</summary>
    public Dictionary<string, int> headcards { get; } = [];

    /// <summary>Cards of which a word holds two or none.</summary>
    public Dictionary<string, int> heartcards { get; } = [];

    public Dictionary<string, int> heartwildcards { get; } = [];

    /// <summary>The number of letters that the cards give together.</summary>
    public int cardCount { get; set; }
}
