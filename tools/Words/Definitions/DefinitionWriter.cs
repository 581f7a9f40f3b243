using System.IO.Compression;
using System.Text;

namespace WordLists;

/// <summary>
/// Writes what the words of a dictionary mean: one line a word in ordinal order, a tab between fields. The fields are
/// a part of speech and a text by turns, then <c>=WORD</c> for each word that this one is a form of.
/// </summary>
internal static class DefinitionWriter
{
    /// <param name="fields">Says them for a word; nothing when it has no meaning to show.</param>
    public static void Write(string path, IEnumerable<string> words, Func<string, string> fields)
    {
        using var file = new GZipStream(File.Create(path), CompressionLevel.SmallestSize);
        foreach (var word in words.Distinct().Order(StringComparer.Ordinal))
            if (fields(word) is { Length: > 0 } text) file.Write(Encoding.UTF8.GetBytes($"{word}\t{text}\n"));
    }
}
