using Cardwise.Host;
using WordLists;

var tool = Path.GetFullPath(Path.Combine(PackageFolder.Path, "../tools/Words"));
var modules = Path.Combine(tool, "node_modules");
var writer = new ListWriter(PackageFolder.Combine("words"));

WriteEnglish();
var spanish = new HunspellDictionary("/usr/share/hunspell", "es_ES");
WriteRomance("ES", "spanish", spanish.Stems, spanish.Words);
WriteRomance("PT", "portuguese", WordFiles.Portuguese().Intersect(WordFiles.Brazilian()), [.. WordFiles.Brazilian(), .. WordFiles.Portuguese()]);

void WriteEnglish()
{
    var spoken = WordFiles.SpokenEnglish(modules).ToList();
    var list = new WordList(spoken.Select(entry => entry.Word));
    list.AddPlain(WordFiles.English(50));
    list.AddPlain(WordFiles.English(80));
    list.Remove(Hand("EN_left_out").Words);

    // Short words are learnt early: a rare one of three letters is known to few.
    var wellKnown = WordFiles.English(50).Select(Letters.Base).Where(word => word.Length > 4)
        .Concat(WordFiles.English(35).Select(Letters.Base)).ToHashSet();
    var heard = spoken.Where(entry => entry.Count >= 20).Select(entry => Letters.Base(entry.Word)).ToHashSet();
    WriteCommon("EN", list.InOrder().Where(word => wellKnown.Contains(word) && heard.Contains(word)));

    list.AddNamed(Hand("EN_added").Words);
    list.AddNamed(TableWords.English());
    writer.WriteDictionary("EN", 11, list.InOrder());

    var definitions = new DefinitionWriter(new WordNet(), OwnDefinitions());
    definitions.Write(PackageFolder.Combine("words/EN_definitions.gz"), list.InOrder().Where(word => word.Length <= 11));
}

void WriteRomance(string prefix, string language, IEnumerable<string> ordinary, IEnumerable<string> all)
{
    var list = new WordList(WordFiles.Commonest(modules, language));
    list.AddPlain(ordinary.Where(HasVowel));
    list.AddPlain(all.Where(HasVowel));
    list.Remove(Hand(prefix + "_left_out").Words);
    WriteCommon(prefix, list.InOrder().Where(word => list.FrequencyRank(word) != null));

    list.AddNamed(Hand(prefix + "_added").Words);
    list.AddNamed(TableWords.Shelf(prefix));
    writer.WriteDictionary(prefix, 9, list.InOrder());
}

void WriteCommon(string prefix, IEnumerable<string> words)
{
    var rude = Hand(prefix + "_rude");
    writer.Write(prefix + "_common", [.. words.Where(word => Letters.CardCount(word) is >= 2 and <= 9 && !rude.Holds(word))]);
}

// Pronouns, articles and other small words that WordNet does not explain.
Dictionary<string, string> OwnDefinitions() =>
    File.ReadLines(Path.Combine(tool, "Lists/EN_definitions.txt")).Select(line => line.Split(": ", 2))
        .GroupBy(parts => parts[0].Split(' ')[0], parts => $"{parts[0].Split(' ')[1]}\t{parts[1]}")
        .ToDictionary(word => word.Key, word => string.Join('\t', word));

ListFile Hand(string name) => new(Path.Combine(tool, "Lists", name + ".txt"));

static bool HasVowel(string word) => Letters.Base(word).AsSpan().ContainsAny("AEIOUY");
