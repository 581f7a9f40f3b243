using System.Text;

namespace WordLists;

/// <summary>Writes word lists as JSON, one word a line, so that a changed list reads well in a comparison.</summary>
internal sealed class ListWriter(string folder)
{
    public void Write(string name, IReadOnlyList<string> words)
    {
        var text = new StringBuilder("[\n");
        text.AppendJoin(",\n", words.Select(word => $"\"{word}\"")).Append("\n]\n");
        File.WriteAllText(Path.Combine(folder, name + ".json"), text.ToString());
        Console.WriteLine($"{name}: {words.Count}");
    }

    /// <summary>Writes the dictionary of a language, one list for each length from 2 up.</summary>
    public void WriteDictionary(string language, int longest, IEnumerable<string> words)
    {
        var byLength = words.ToLookup(word => word.Length);
        for (var length = 2; length <= longest; length++) Write($"{language}_dic_{length}", [.. byLength[length]]);
    }
}
