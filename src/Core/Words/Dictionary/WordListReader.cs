using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>
/// Reads a JSON list of words one by one. The game reads hundreds of thousands while it starts, so a word is copied only when
/// it is written otherwise than it is used.
/// </summary>
internal ref struct WordListReader
{
    private ReadOnlySpan<char> rest;

    public WordListReader(string json)
    {
        rest = json.AsSpan().TrimStart();
        if (rest is not ['[', ..]) throw new JsonException("This is no list.");
        rest = rest[1..].TrimStart();
    }

    /// <summary>The word that was read, in capitals.</summary>
    public ReadOnlySpan<char> Word { get; private set; }

    /// <summary>Every word as a text of its own.</summary>
    public static List<string> ReadAll(string json)
    {
        var list = new WordListReader(json);
        List<string> words = [];
        while (list.Read()) words.Add(list.Word.ToString());
        return words;
    }

    /// <summary>False at the end of the list. Whatever is no word throws when its turn comes.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public bool Read()
    {
        if (rest is [']', ..]) return false;
        var end = rest is ['"', ..] ? rest[1..].IndexOfAny('"', '\\') + 1 : 0;
        if (end == 0) throw new JsonException("Here should be a word.");
        Word = rest[1..end];
        if (rest[end] == '\\') end = ReadEscaped(end);
        else if (Word.ContainsAnyExceptInRange('A', 'Z')) Word = Word.ToString().ToUpperInvariant();
        rest = rest[(end + 1)..];
        if (rest is [',', '"', ..]) rest = rest[1..];
        else SkipComma();
        return true;
    }

    /// <summary>Returns where the word ends.</summary>
    private int ReadEscaped(int end)
    {
        while (rest[end] != '"') end += rest[end] == '\\' ? 2 : 1;
        Word = JsonConvert.DeserializeObject<string>(rest[..(end + 1)].ToString())!.ToUpperInvariant();
        return end;
    }

    private void SkipComma()
    {
        rest = rest.TrimStart();
        if (rest is [',', ..]) rest = rest[1..].TrimStart();
        else if (rest is not [']', ..]) throw new JsonException("A comma is missing.");
    }
}
