using System.Text.Json;
using MainGame;

namespace WordLists;

/// <summary>Writes word lists as JSON, one entry a line, so that a changed list reads well in a comparison.</summary>
internal sealed class ListWriter(string folder)
{
    public void Write(string name, IEnumerable<string> words) => WriteLines(name, words.Select(word => $"\"{word}\""));

    public void WriteBestWords(string name, IEnumerable<Lengthx> entries) =>
        WriteLines(name, entries.Select(entry => JsonSerializer.Serialize(entry)));

    /// <summary>Writes the dictionary of a language, one list for each length from 2 up.</summary>
    public void WriteDictionary(string language, int longest, IEnumerable<string> words)
    {
        var byLength = words.ToLookup(word => word.Length);
        for (var length = 2; length <= longest; length++) Write($"{language}_dic_{length}", byLength[length]);
    }

    private void WriteLines(string name, IEnumerable<string> entries) =>
        File.WriteAllText(Path.Combine(folder, name + ".json"), $"[\n{string.Join(",\n", entries)}\n]\n");
}
