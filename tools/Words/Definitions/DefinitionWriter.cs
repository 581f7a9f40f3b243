using System.IO.Compression;
using System.Text;

namespace WordLists;

/// <summary>
/// Writes what the words of a dictionary mean: one line a word in ordinal order, a tab between fields. The fields are
/// a part of speech and a text by turns, then <c>=WORD</c> for each word that this one is a form of.
/// </summary>
internal sealed class DefinitionWriter(WordNet wordNet, IReadOnlyDictionary<string, string> own)
{
    public void Write(string path, IEnumerable<string> words)
    {
        using var file = new GZipStream(File.Create(path), CompressionLevel.SmallestSize);
        foreach (var word in words.Order(StringComparer.Ordinal))
            if (Fields(word) is { Length: > 0 } fields) file.Write(Encoding.ASCII.GetBytes($"{word}\t{fields}\n"));
    }

    private string Fields(string word)
    {
        if (own.TryGetValue(word, out var definition)) return definition;
        var small = word.ToLowerInvariant();
        var senses = wordNet.Senses(small).Select(sense => $"{sense.Part}\t{sense.Text}");
        var bases = wordNet.Bases(small).Select(form => "=" + form.ToUpperInvariant());
        return string.Join('\t', senses.Concat(bases));
    }
}
