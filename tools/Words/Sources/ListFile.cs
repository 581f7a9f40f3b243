namespace WordLists;

/// <summary>The hand-kept lists of this tool: words between blanks, and <c>WORD*</c> for all words that begin so.</summary>
internal sealed class ListFile
{
    private readonly HashSet<string> words = new(StringComparer.Ordinal);
    private readonly List<string> beginnings = [];

    public ListFile(string path)
    {
        foreach (var word in File.ReadAllText(path).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            if (word.EndsWith('*')) beginnings.Add(word[..^1]);
            else words.Add(word);
    }

    public IEnumerable<string> Words => words;

    /// <summary>Whether any of them was new.</summary>
    public bool Add(IEnumerable<string> more) => more.Count(words.Add) > 0;

    public bool Holds(string word) =>
        words.Contains(word) || beginnings.Exists(beginning => word.StartsWith(beginning, StringComparison.Ordinal));
}
