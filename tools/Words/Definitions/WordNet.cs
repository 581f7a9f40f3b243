using System.Globalization;

namespace WordLists;

/// <summary>What English words mean, from the files of the WordNet package.</summary>
internal sealed class WordNet
{
    private sealed record Part(string File, string Name, int[] SenseTypes, (string Ending, string Base)[] Endings);

    private sealed record Entry(Part Part, string Word, string Definition, bool IsRude);

    private const string Folder = "/usr/share/wordnet/";
    private const int MostSensesOfAPart = 3;
    private const int LongDefinition = 100;

    private static readonly (string, string)[] Plurals =
        [("s", ""), ("ses", "s"), ("xes", "x"), ("zes", "z"), ("ches", "ch"), ("shes", "sh"), ("oes", "o"), ("ies", "y")];

    private static readonly Part[] Parts =
    [
        new("noun", "noun", [1], [.. Plurals, ("men", "man")]),
        new("verb", "verb", [2], [.. Plurals, ("ied", "y"), ("ed", "e"), ("ed", ""), ("ing", "e"), ("ing", "")]),
        new("adj", "adjective", [3, 5], [("er", ""), ("est", ""), ("er", "e"), ("est", "e")]),
        new("adv", "adverb", [4], []),
    ];

    private readonly Dictionary<string, List<Entry>> entries = new(StringComparer.Ordinal);
    private readonly Dictionary<(string Form, Part Part), string[]> irregular = [];
    private readonly HashSet<(string Word, string Ending)> irregularEndings = [];
    private readonly Dictionary<(string Word, string Part), int> uses = [];

    public WordNet()
    {
        ReadUses();
        foreach (var part in Parts)
        {
            ReadEntries(part);
            foreach (var words in File.ReadLines(Folder + part.File + ".exc").Select(line => line.Split(' ')))
            {
                irregular[(words[0], part)] = words[1..];
                irregularEndings.UnionWith(words[1..].Select(word => (word, EndingOf(words[0]))));
            }
        }
    }

    /// <summary>What a word in small letters means as each part of speech. Names count only when nothing else does, and come last.</summary>
    public IEnumerable<Meaning> Meanings(string word)
    {
        if (!entries.TryGetValue(word, out var senses)) return [];
        var common = senses.FindAll(sense => sense.Word == word);
        return (common.Count > 0 ? common : senses)
            .Where(sense => !sense.IsRude)
            .GroupBy(sense => sense.Part.Name, sense => Shorten(sense.Definition))
            .Select(group => new Meaning(group.Key, [.. group.Take(MostSensesOfAPart)], common.Count > 0 ? CountUses(word, group.Key) : -1));
    }

    /// <summary>Behind the first clause of a long definition stands only what scholars want to know.</summary>
    private static string Shorten(string definition) => definition.Length > LongDefinition ? definition.Split("; ")[0] : definition;

    /// <summary>How often marked texts have the word as this part of speech.</summary>
    public int CountUses(string word, string part) => uses.GetValueOrDefault((word, part));

    /// <summary>With a capital when it is nothing but a name.</summary>
    public string Spell(string word) =>
        entries.GetValueOrDefault(word) is [var first, ..] senses && senses.TrueForAll(sense => sense.Word != word) ? first.Word : word;

    /// <summary>
    /// The words that this one is a form of, and as which part of speech: the plural of a noun, the past of a verb and so on. What
    /// would mean nothing else may come of a name or of any part, too: "Sundays", "texted".
    /// </summary>
    public IEnumerable<(string Word, string? Part)> Bases(string form)
    {
        var known = Parts.SelectMany(part => KnownBases(form, part), (part, word) => (word, (string?)part.Name)).ToList();
        if (known.Count > 0 || entries.ContainsKey(form)) return known;
        var others = Parts.SelectMany(part => Candidates(form, part), (part, word) => (word, part))
            .Where(other => other.word.Length > 2 && entries.ContainsKey(other.word)).ToList();
        var names = others.FindAll(other => entries[other.word].Exists(sense => sense.Part == other.part));
        return names.Count > 0 ? names.Select(name => (name.word, (string?)name.part.Name)) : others.Select(other => (other.word, (string?)null)).Distinct();
    }

    /// <summary>What it may be a form of, whether WordNet has that or not: "vaping", "vlogged", "fizzier".</summary>
    public IEnumerable<(string Word, string? Part)> RegularBases(string form) =>
        from part in Parts
        from stem in Candidates(form, part)
        from word in stem switch
        {
            [.., 'i'] => [stem[..^1] + "y"],
            [.., var last, var same] when last == same => [stem, stem[..^1]],
            _ => new[] { stem },
        }
        select (word, (string?)part.Name);

    /// <summary>Of two words that could make it, it belongs to the one that has no other such form: "hoping" to "hope", as "hop" has "hopping".</summary>
    private IEnumerable<string> KnownBases(string form, Part part)
    {
        var words = Candidates(form, part).Where(word => IsWord(word, part)).ToList();
        var regular = words.FindAll(word => !irregularEndings.Contains((word, EndingOf(form))));
        return regular.Count > 0 ? regular : words;
    }

    private IEnumerable<string> Candidates(string form, Part part) =>
        (irregular.GetValueOrDefault((form, part)) ?? part.Endings.Where(rule => form.EndsWith(rule.Ending, StringComparison.Ordinal))
            .Select(rule => form[..^rule.Ending.Length] + rule.Base)).Where(word => word.Length > 1 && word != form).Distinct();

    private static string EndingOf(string form) => form.EndsWith("ing", StringComparison.Ordinal) ? "ing" : form[^1] == 's' ? "s" : "";

    /// <summary>Whether the word has a sense in small letters, which a name has not.</summary>
    private bool IsWord(string word, Part part) =>
        entries.TryGetValue(word, out var senses) && senses.Exists(sense => sense.Word == word && sense.Part == part);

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
        var definition = (example < 0 ? text : text[..example]).Trim(' ', ';', ':').TrimEnd(' ', ',', '(').Replace('`', '\'');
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
            var key = (line[..(type - 1)], part.Name);
            uses[key] = uses.GetValueOrDefault(key) + int.Parse(line[(line.LastIndexOf(' ') + 1)..], CultureInfo.InvariantCulture);
        }
    }
}
