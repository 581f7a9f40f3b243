namespace MainGame;

/// <summary>Words that the extra pile leads the player to.</summary>
internal sealed class WordPool
{
    private readonly Dictionary<int, WordsByLetter> wordsByLength = [];

    public WordPool(IEnumerable<string> source)
    {
        foreach (var word in source)
        {
            if (!wordsByLength.TryGetValue(word.Length, out var words)) wordsByLength.Add(word.Length, words = new WordsByLetter(word.Length));
            words.Add(word);
        }
    }

    /// <summary>The first word that fits for each first letter that the pattern leaves open.</summary>
    public List<string> Find(string word)
    {
        var pattern = word.ToUpperInvariant();
        if (!wordsByLength.TryGetValue(word.Length, out var words)) return [];
        if (!pattern.Contains(WordPattern.Wild)) return words.Contains(pattern) ? [pattern] : [];
        return [.. words.ListsFor(pattern).Select(list => list.FindFitting(pattern).FirstOrDefault()).OfType<string>()];
    }
}
