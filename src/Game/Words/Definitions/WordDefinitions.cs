using System.IO.Compression;
using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The dictionary that ships with the game: a packed text with one line a word in ordinal order. Tabs part the word, then a
/// part of speech and a definition by turns, then <c>=WORD</c> for each word that this one is a form of.
/// </summary>
public sealed class WordDefinitions(Func<Stream> open)
{
    private const char Form = '=';

    private readonly Lazy<byte[]> lines = new(() => Unpack(open));

    public WordDefinitions() : this(() => new MemoryStream(Bundles.ReadFile("words", "EN_definitions")))
    {
    }

    /// <summary>An entry for every word asked for. Only English words have definitions.</summary>
    public WordInfoList Find(IEnumerable<string> words, AllLanguage language) => new(
    [
        .. words.Select(word => (word, definitions: language == AllLanguage.English ? Define(word.ToUpperInvariant()) : []))
            .Select(entry => new WordInfo(entry.word, entry.definitions.Count > 0 ? 1 : 0, 0, entry.definitions)),
    ]);

    private List<WordDef> Define(string word)
    {
        var fields = GetFields(word);
        var forms = fields.Where(field => field.StartsWith(Form)).Select(field => field[1..]);
        return [.. GetSenses(fields), .. forms.SelectMany(form => GetSenses(GetFields(form)))];
    }

    private static IEnumerable<WordDef> GetSenses(string[] fields) =>
        fields.TakeWhile(field => !field.StartsWith(Form)).Chunk(2).Select(sense => new WordDef(sense[1], sense[0]));

    /// <summary>What stands behind a word on its line; nothing when it has none.</summary>
    private string[] GetFields(string word)
    {
        var text = lines.Value.AsSpan();
        var wanted = Encoding.ASCII.GetBytes(word + "\t");
        while (!text.IsEmpty)
        {
            var start = text[..(text.Length / 2)].LastIndexOf((byte)'\n') + 1;
            var end = start + text[start..].IndexOf((byte)'\n');
            var line = text[start..end];
            if (line.StartsWith(wanted)) return Encoding.ASCII.GetString(line[wanted.Length..]).Split('\t');
            text = line.SequenceCompareTo(wanted) < 0 ? text[(end + 1)..] : text[..start];
        }
        return [];
    }

    private static byte[] Unpack(Func<Stream> open)
    {
        using var packed = new GZipStream(open(), CompressionMode.Decompress);
        using var text = new MemoryStream();
        packed.CopyTo(text);
        return text.ToArray();
    }
}
