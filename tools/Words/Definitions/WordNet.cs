using System.Globalization;

namespace WordLists;

/// <summary>What English words mean, from the files of the WordNet package.</summary>
internal sealed class WordNet
{
    private sealed record Part(string File, string Name, int[] SenseTypes, (string Ending, string Base)[] Endings);

    private sealed record Entry(Part Part, string Word, string Definition, bool IsRude);

    private const string Folder = "/usr/share/wordnet/";
    private const int MostSensesOfAPart = 3;

    private static readonly Part[] Parts =
    [
        new("noun", "noun", [1],
            [("s", ""), ("ses", "s"), ("xes", "x"), ("zes", "z"), ("ches", "ch"), ("shes", "sh"), ("men", "man"), ("ies", "y")]),
        new("verb", "verb", [2], [("s", ""), ("ies", "y"), ("es", "e"), ("es", ""), ("ied", "y"), ("ed", "e"), ("ed", ""), ("ing", "e"), ("ing", "")]),
        new("adj", "adjective", [3, 5], [("er", ""), ("est", ""), ("er", "e"), ("est", "e")]),
        new("adv", "adverb", [4], []),
    ];

    private readonly Dictionary<string, List<Entry>> entries = new(StringComparer.Ordinal);
    private readonly Dictionary<string, List<string>> irregular = new(StringComparer.Ordinal);
    private readonly Dictionary<(string Word, Part Part), int> uses = [];

    public WordNet()
    {
        ReadUses();
        foreach (var part in Parts)
        {
            ReadEntries(part);
            foreach (var line in File.ReadLines(Folder + part.File + ".exc"))
            {
                var words = line.Split(' ');
                if (!irregular.TryGetValue(words[0], out var bases)) irregular.Add(words[0], bases = []);
                bases.AddRange(words[1..]);
            }
        }
    }

    /// <summary>The senses of a word in small letters, the part of speech it is most used as first. Names count only when nothing else does.</summary>
    public IEnumerable<(string Part, string Text)> Senses(string word, bool withRude)
    {
        if (!entries.TryGetValue(word, out var senses)) return [];
        var common = senses.FindAll(sense => sense.Word == word);
        return (common.Count > 0 ? common : senses)
            .Where(sense => withRude || !sense.IsRude)
            .GroupBy(sense => sense.Part)
            .OrderByDescending(group => uses.GetValueOrDefault((word, group.Key)))
            .SelectMany(group => group.Take(MostSensesOfAPart))
            .Select(sense => (sense.Part.Name, sense.Definition));
    }

    /// <summary>The words that this one is a form of: the plural of a noun, the past of a verb and so on.</summary>
    public IEnumerable<string> Bases(string form)
    {
        if (irregular.TryGetValue(form, out var bases)) return bases.Where(word => word != form && IsWord(word)).Distinct();
        var candidates = Parts
            .SelectMany(part => part.Endings, (part, ending) => (part, ending))
            .Where(rule => form.EndsWith(rule.ending.Ending, StringComparison.Ordinal))
            .Select(rule => (word: form[..^rule.ending.Ending.Length] + rule.ending.Base, rule.part))
            .ToList();
        var words = candidates.FindAll(candidate => candidate.word.Length > 1 && IsWord(candidate.word, candidate.part));
        if (words.Count == 0 && !entries.ContainsKey(form))
            words = candidates.FindAll(candidate => candidate.word.Length > 3 && entries.ContainsKey(candidate.word));
        return words.Select(candidate => candidate.word).Distinct();
    }

    /// <summary>Whether the word has a sense in small letters, which a name has not.</summary>
    private bool IsWord(string word, Part? part = null) =>
        entries.TryGetValue(word, out var senses) && senses.Exists(sense => sense.Word == word && (part == null || sense.Part == part));

    /// <summary>Reads the index (word, part, number of senses, pointers, two counts, senses by how common they are) and what it points to.</summary>
    private void ReadEntries(Part part)
    {
        var synsets = File.ReadLines(Folder + "data." + part.File).Where(line => line[0] != ' ').ToDictionary(line => line[..8]);
        foreach (var line in File.ReadLines(Folder + "index." + part.File).Where(line => line[0] != ' '))
        {
            var columns = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var word = columns[0];
            if (!word.All(char.IsAsciiLetterLower)) continue;
            var count = int.Parse(columns[2], CultureInfo.InvariantCulture);
            if (!entries.TryGetValue(word, out var senses)) entries.Add(word, senses = []);
            senses.AddRange(columns[^count..].Select(synset => ReadSense(part, word, synsets[synset])).Where(sense => IsPrintable(sense.Definition)));
        }
    }

    /// <summary>A sense names its words as they are written and ends with the definition and examples in quotes.</summary>
    private static Entry ReadSense(Part part, string word, string synset)
    {
        var bar = synset.IndexOf('|');
        var written = synset[..bar].Split(' ').Select(name => name.Split('(')[0]);
        var text = synset[(bar + 1)..];
        var example = text.IndexOf('"');
        var definition = (example < 0 ? text : text[..example]).Trim(' ', ';', ':').Replace('`', '\'');
        var spelling = written.First(name => name.Equals(word, StringComparison.OrdinalIgnoreCase));
        return new Entry(part, spelling, definition, RudeSenses.Hold(synset[..bar], definition));
    }

    /// <summary>The coarsest senses are not even given for rude words.</summary>
    private static bool IsPrintable(string definition) =>
        definition.Length > 0 && !definition.StartsWith("obscene ", StringComparison.Ordinal) &&
        !definition.Contains("slur)", StringComparison.Ordinal) && !definition.Contains("vulgar", StringComparison.Ordinal);

    /// <summary>How often each word was met in marked texts: lines of "word%type:more sense count".</summary>
    private void ReadUses()
    {
        foreach (var line in File.ReadLines(Folder + "cntlist.rev"))
        {
            var type = line.IndexOf('%') + 1;
            var part = Parts.First(part => part.SenseTypes.Contains(line[type] - '0'));
            var key = (line[..(type - 1)], part);
            uses[key] = uses.GetValueOrDefault(key) + int.Parse(line[(line.LastIndexOf(' ') + 1)..], CultureInfo.InvariantCulture);
        }
    }
}
