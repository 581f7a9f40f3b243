using System.IO.Compression;
using System.Text;

namespace WordLists;

/// <summary>
/// Writes what the words of a dictionary mean: one line a word in ordinal order, a tab between fields. The fields are
/// a part of speech and a text by turns, then <c>=WORD</c> for each word that this one is a form of.
/// </summary>
internal sealed class DefinitionWriter(WordNet wordNet, IReadOnlyDictionary<string, string> own, ListFile rude)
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
        var senses = wordNet.Senses(small, HasOnlyRudeSenses(small)).Select(sense => $"{sense.Part}\t{sense.Text}");
        var bases = wordNet.Bases(small).Where(form => rude.Holds(word) || !HasOnlyRudeSenses(form)).Select(form => "=" + form.ToUpperInvariant());
        return string.Join('\t', senses.Concat(bases));
    }

    /// <summary>A word of the rude list that means nothing else says what it means.</summary>
    private bool HasOnlyRudeSenses(string word) => rude.Holds(word.ToUpperInvariant()) && !wordNet.Senses(word, withRude: false).Any();
}
