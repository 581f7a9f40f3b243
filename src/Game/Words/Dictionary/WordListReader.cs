using System.Text;
using System.Text.Json;

namespace MainGame;

/// <summary>Reads a JSON list of words one by one, each valid until the next is read.</summary>
internal ref struct WordListReader(string json)
{
    private const int LongestEntry = 64;

    private readonly char[] entry = new char[LongestEntry];
    private readonly char[] word = new char[LongestEntry];
    private Utf8JsonReader reader = new(Encoding.UTF8.GetBytes(json));

    /// <summary>The word that was read, in capitals.</summary>
    public ReadOnlySpan<char> Word { get; private set; }

    public bool Read()
    {
        while (reader.Read())
        {
            if (reader.TokenType is JsonTokenType.StartArray or JsonTokenType.EndArray) continue;
            var length = reader.CopyString(entry);
            entry.AsSpan(0, length).ToUpperInvariant(word);
            Word = word.AsSpan(0, length);
            return true;
        }
        return false;
    }
}
