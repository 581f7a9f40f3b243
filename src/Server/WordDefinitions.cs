using System.IO.Compression;
using System.Text;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>
/// A dictionary that ships with the game: a packed text with one line a word in ordinal order. Tabs part the word, then a
/// part of speech and a definition by turns, then <c>=WORD</c> for each word that this one is a form of.
/// </summary>
public sealed class WordDefinitions
{
    private const char Form = '=';

    private static readonly Dictionary<string, WordDefinitions> All = new()
    {
        ["en"] = new("EN_definitions"),
        ["es"] = new("ES_definitions"),
        ["pt"] = new("PT_definitions"),
    };

    private readonly Lazy<byte[]> lines;

    internal WordDefinitions(string file) => lines = new(() => Read(file));

    /// <param name="language">A code such as "en".</param>
    public static WordDefinitions? In(string language) => All.GetValueOrDefault(language);

    public bool Explain(string word) => Define(word).Count > 0;

    /// <summary>Its own senses and those of the words that it is a form of; none for a word that is not there.</summary>
    internal List<WordSense> Define(string word)
    {
        var fields = GetFields(word.ToUpperInvariant());
        var forms = fields.Where(field => field.StartsWith(Form)).Select(field => field[1..]);
        // "Converge" belongs to "converger" and to "convergir", which are the same.
        return [.. GetSenses(fields).Concat(forms.SelectMany(form => GetSenses(GetFields(form)))).Distinct()];
    }

    private static IEnumerable<WordSense> GetSenses(string[] fields) =>
        fields.TakeWhile(field => !field.StartsWith(Form)).Chunk(2).Select(sense => new WordSense(sense[0], sense[1]));

    /// <summary>What stands behind a word on its line; nothing when it has none.</summary>
    private string[] GetFields(string word)
    {
        var text = lines.Value.AsSpan();
        var wanted = Encoding.UTF8.GetBytes(word + "\t");
        while (!text.IsEmpty)
        {
            var start = text[..(text.Length / 2)].LastIndexOf((byte)'\n') + 1;
            var end = start + text[start..].IndexOf((byte)'\n');
            var line = text[start..end];
            if (line.StartsWith(wanted)) return Encoding.UTF8.GetString(line[wanted.Length..]).Split('\t');
            text = line.SequenceCompareTo(wanted) < 0 ? text[(end + 1)..] : text[..start];
        }
        return [];
    }

    /// <summary>A dictionary that is missing or damaged explains nothing. No level's result is to fail for it.</summary>
    private static byte[] Read(string file)
    {
        try
        {
            return Unpack(Bundles.ReadFile("words", file));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            HostLog.Error($"The dictionary {file} cannot be read: {error.Message}");
            return [];
        }
    }

    internal static byte[] Unpack(byte[] packed)
    {
        using var content = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var text = new MemoryStream();
        content.CopyTo(text);
        var lines = text.ToArray();
        // The library takes a file that was cut off for a whole one.
        return lines is [.., (byte)'\n'] ? lines : throw new InvalidDataException("Its end is missing.");
    }
}
