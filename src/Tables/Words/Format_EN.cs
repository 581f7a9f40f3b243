namespace TableDataConfig;

/// <param name="word">A word of the book.</param>
/// <param name="book">Read by nothing.</param>
/// <param name="formats">Its other forms.</param>
public sealed record Format_ENClass(int id, string word, int book_id, string book, string[] formats);

/// <summary>The other forms of the words on the English book shelf.</summary>
public sealed class Format_EN : ConfigTable<int, Format_ENClass>
{
    private readonly Dictionary<string, List<string>> formatMap = [];

    /// <summary>The other forms of a word, empty for a word that is on no shelf. For reading only.</summary>
    public List<string> GetWords(string word) => formatMap.GetValueOrDefault(word) ?? [];

    public override void InitCustomer()
    {
        foreach (var row in Rows) formatMap.TryAdd(row.word, [.. row.formats]);
    }
}
