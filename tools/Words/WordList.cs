namespace WordLists;

/// <summary>
/// The words of one language in the order in which they are offered: by how common they are, then by the source that
/// first named them, then by the alphabet. An accented word stands right behind its plain spelling.
/// </summary>
internal sealed class WordList
{
    private readonly Dictionary<string, int> frequencyRanks = new(StringComparer.Ordinal);
    private readonly Dictionary<string, int> sourceRanks = new(StringComparer.Ordinal);
    private readonly HashSet<string> words = new(StringComparer.Ordinal);
    private int sources;

    /// <param name="commonest">Words with the commonest first; they set the order and add nothing.</param>
    public WordList(IEnumerable<string> commonest)
    {
        foreach (var word in commonest) frequencyRanks.TryAdd(Letters.Base(word), frequencyRanks.Count);
    }

    /// <summary>Adds the plain spelling of each word that cards can spell. Whatever has a capital is a name and left out.</summary>
    public void AddPlain(IEnumerable<string> source)
    {
        foreach (var word in source.Where(word => !word.Any(char.IsUpper)).Select(Letters.Base).Where(Letters.ArePlain)) Add(word);
        sources++;
    }

    /// <summary>Adds words that the game itself names: as they are spelled, and plain.</summary>
    public void AddNamed(IEnumerable<string> source)
    {
        foreach (var word in source.Select(Letters.Capitals))
        {
            Add(Letters.Base(word));
            words.Add(word);
        }
        sources++;
    }

    public void Remove(IEnumerable<string> unwanted) => words.ExceptWith(unwanted);

    public List<string> InOrder() =>
    [
        .. words.Select(word => (word, plain: Letters.Base(word)))
            .OrderBy(entry => frequencyRanks.GetValueOrDefault(entry.plain, int.MaxValue))
            .ThenBy(entry => sourceRanks[entry.plain])
            .ThenBy(entry => entry.plain, StringComparer.Ordinal)
            .ThenBy(entry => entry.word, StringComparer.Ordinal)
            .Select(entry => entry.word),
    ];

    /// <summary>The words that are among the first of those given as commonest.</summary>
    public IEnumerable<string> Commonest(int count) => InOrder().Where(word => IsAmongCommonest(word, count));

    public bool IsAmongCommonest(string plain, int count) => frequencyRanks.TryGetValue(plain, out var rank) && rank < count;

    private void Add(string plain)
    {
        words.Add(plain);
        sourceRanks.TryAdd(plain, sources);
    }
}
