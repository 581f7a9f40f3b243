using System.Text.Json;
using Cardwise.Host;
using Cardwise.Server;
using TableDataConfig;
using WordLists;

if (args.Length > 0)
{
    Console.WriteLine("Writes the word lists in content/words anew, without arguments. tools/Words/README.md says from what.");
    return args is ["--help"] ? 0 : 2;
}

var tool = Path.GetFullPath(Path.Combine(PackageFolder.Path, "../tools/Words"));
var modules = Path.Combine(tool, "node_modules");
var writer = new ListWriter(PackageFolder.Combine("words"));
var tables = TableMgr.S.tableCfg;

// Verbs have so many forms in Spanish and Portuguese that rarer ones are mostly forms of words that nobody would think of.
const int RomanceCommon = 15_000;

// A rarer synonym explains nothing.
const int KnownSynonyms = 20_000;

try
{
    WriteEnglish();
    WriteSpanish();
    WritePortuguese();
    return 0;
}
catch (Exception missing) when (missing is FileNotFoundException or DirectoryNotFoundException)
{
    Console.Error.WriteLine($"{missing.Message} tools/Words/README.md says what to install first.");
    return 1;
}

void WriteEnglish()
{
    var list = new WordList(WordFiles.Spoken(modules, "en"));
    list.AddPlain(WordFiles.English(50));
    list.AddPlain(WordFiles.English(80));
    list.Remove(Hand("EN_left_out").Words);

    // Short words are learnt early: a rare one of three letters is known to few.
    var wellKnown = WordFiles.English(50).Select(Letters.Base).Where(word => word.Length > 4)
        .Concat(WordFiles.English(35).Select(Letters.Base)).ToHashSet();
    var rude = Hand("EN_rude");
    WriteCommon("EN", list.Commonest(45_000).Where(wellKnown.Contains), rude, tables.GetDataConfig<WordScoreConfig_EN>().data.Values);

    list.AddNamed(Hand("EN_added").Words);
    list.AddNamed(TableWords.English());
    WriteDictionary("EN", 11, list, rude);

    var definitions = new EnglishDefinitions(new WordNet(), OwnDefinitions("EN", kind => kind));
    WriteDefinitions("EN", list.InOrder().Where(word => word.Length is >= 2 and <= 11), definitions.Fields);
}

void WriteSpanish()
{
    var spanish = WordFiles.Spanish(Hand("ES_stems").Words);
    var spoken = WordFiles.Spoken(modules, "es-es").ToList();
    var list = new WordList(spoken);
    list.AddPlain(spanish.Stems.Where(HasVowel));
    list.AddPlain(spanish.Words.Where(HasVowel));

    var kinds = OwnDefinitions("ES", kind => kind).ToDictionary(word => word.Key, word => word.Select(sense => sense.Split('\t')[0]).ToList());
    var forms = new SpanishForms(
        spanish, word => list.IsAmongCommonest(Letters.Base(word), RomanceCommon), IsNoun, IsExplained, Hand("ES_feminine")).All().ToList();
    var rude = RudeWords("ES", spanish, list, forms);
    WriteRomanceCommon("ES", list, rude, tables.GetDataConfig<WordScoreConfig_ES>().data.Values);

    list.AddPlain(forms.Select(entry => entry.Form));
    // To the spelling dictionary "chequeo" is a form of its verb and nothing else, so it has no "chequeos".
    list.AddPlain(kinds.Where(word => word.Key[^1] == 'O' && word.Value.Contains("m")).Select(word => word.Key.ToLowerInvariant() + "s"));
    list.Remove(Hand("ES_left_out").Words);
    list.AddNamed(TableWords.ShelfOf<BookShelfConfig_ES, BookShelfConfig_ESClass>());
    WriteDictionary("ES", 9, list, rude);
    WriteRomanceDefinitions("ES", RomanceGrammar.Spanish, spanish, spoken, list, rude, _ => forms, new Thesaurus("th_es_ES_v2"));

    // Common words of other kinds are all explained by hand.
    bool IsNoun(string word) => !kinds.TryGetValue(Letters.Base(word), out var own) || own.Exists(kind => kind is "n" or "m" or "f" or "adj" or "");

    bool IsExplained(string word) => kinds.TryGetValue(Letters.Base(word), out var own) && own.Exists(kind => kind is "n" or "m" or "f");
}

void WritePortuguese()
{
    var spoken = WordFiles.Spoken(modules, "pt-br").ToList();
    var portuguese = WordFiles.Portuguese().ToList();
    var known = portuguese.Concat(spoken).Concat(WordFiles.BrazilianSynonyms()).ToHashSet();
    var brazilian = WordFiles.Brazilian(known.Contains).ToList();
    var list = new WordList(spoken);
    list.AddPlain(portuguese.Intersect(brazilian).Where(HasVowel));
    list.AddPlain(portuguese.Concat(brazilian).Where(HasVowel));
    var spelling = WordFiles.BrazilianSpelling();
    var rude = RudeWords("PT", spelling, list, []);
    WriteRomanceCommon("PT", list, rude, tables.GetDataConfig<WordScoreConfig_PT>().data.Values);

    list.AddPlain(WordFiles.BrazilianVerbs(Hand("PT_verbs").Words.Select(verb => verb.ToLowerInvariant())));
    list.AddNamed(TableWords.ShelfOf<BookShelfConfig_PT, BookShelfConfig_PTClass>());
    WriteDictionary("PT", 9, list, rude);
    WriteRomanceDefinitions(
        "PT", RomanceGrammar.Portuguese, spelling, spoken, list, rude, Diminutives, new Thesaurus("th_pt_PT_v2"), new Thesaurus("th_pt_BR"));

    // Of each the likeliest headword: once that explains it, no other does. "Vizinho" and "caminha" need none.
    IEnumerable<(string Word, string Form)> Diminutives(RomanceDefinitions definitions) =>
        PortugueseForms.Diminutives(list.InOrder()).Where(entry => definitions.IsNoun(entry.Word) && definitions.Fields(entry.Form).Length == 0);
}

// The hand-kept ones, their forms and the forms of these, except for words that only look like one.
ListFile RudeWords(string prefix, HunspellDictionary dictionary, WordList list, IEnumerable<(string Word, string Form)> further)
{
    var rude = Hand(prefix + "_rude");
    var polite = Hand(prefix + "_polite").Words;
    // The dictionaries know many a word only as a form of another, and so not its plural.
    var plurals = list.InOrder().Where(word => word.EndsWith('S')).Select(word => (Word: word[..^1], Form: word));
    var pairs = further.Concat(plurals).ToList();
    while (rude.Add(Forms().Select(Letters.Base).Except(polite).ToList())) { }
    return rude;

    IEnumerable<string> Forms() =>
        dictionary.Families(IsRude).SelectMany(family => family.Forms).Concat(pairs.Where(pair => IsRude(pair.Word)).Select(pair => pair.Form));

    bool IsRude(string word) => rude.Holds(Letters.Base(word));
}

void WriteRomanceCommon(string prefix, WordList list, ListFile rude, IEnumerable<WordScoreRow> scores)
{
    list.Remove(Hand(prefix + "_left_out").Words);
    list.AddNamed(Hand(prefix + "_added").Words);
    WriteCommon(prefix, list.Commonest(RomanceCommon), rude, scores);
}

// All that counts, and which of it a wild card should not be read as.
void WriteDictionary(string prefix, int longest, WordList list, ListFile rude)
{
    var words = list.InOrder().FindAll(word => word.Length <= longest);
    var rare = Hand(prefix + "_rare");
    writer.WriteDictionary(prefix, longest, words);
    writer.Write(prefix + "_rude", words.Where(word => rude.Holds(Letters.Base(word)) || rare.Holds(word)).Order(StringComparer.Ordinal));
}

// The words that the game may offer: on boards in this order, as a best word by length and points.
void WriteCommon(string prefix, IEnumerable<string> words, ListFile rude, IEnumerable<WordScoreRow> scores)
{
    var cards = new CardScores(scores);
    var unoffered = Hand(prefix + "_unoffered");
    var polite = words.Where(word => !rude.Holds(word) && !unoffered.Holds(word) && cards.CountCards(word) is >= 2 and <= 9).ToList();
    writer.Write(prefix + "_common", polite);
    writer.WriteBestWords(prefix + "_Lengthx", cards.Rank(polite));
}

void WriteRomanceDefinitions(
    string prefix, RomanceGrammar grammar, HunspellDictionary dictionary, List<string> spoken, WordList list, ListFile rude,
    Func<RomanceDefinitions, IEnumerable<(string Word, string Form)>> forms, params Thesaurus[] thesauri)
{
    var unoffered = Hand(prefix + "_unoffered");
    var known = spoken.Take(KnownSynonyms).Where(word => !IsRude(word) && !unoffered.Holds(Letters.Base(word))).Distinct();
    var nearest = new NearestMeanings(thesauri[0], thesauri[1..], known, IsRude);
    var isWord = dictionary.Words.ToHashSet().Contains;
    // Stems come first, for "pasó" is said more than "paso".
    var spellings = spoken.Intersect(dictionary.Stems).Concat(spoken.Where(isWord)).Concat(dictionary.Stems)
        .Concat(dictionary.Words.Order(StringComparer.Ordinal)).Where(word => word.All(char.IsLower)).ToLookup(Letters.Base);
    var own = OwnDefinitions(prefix, kind => grammar.Kinds[kind], spellings);
    var headwords = spoken.Where(word => word.All(char.IsLower) && !IsRude(word)).Select(word => (word, nearest.Of(word)
        .Select(line => Sense(grammar.GetKind(word, line.Part, line.Words, isWord, IsOther), word, string.Join(", ", line.Words)))));
    var irregular = File.ReadLines(Path.Combine(tool, $"Lists/{prefix}_forms.txt")).Select(line => line.Split(' '));
    var definitions = new RomanceDefinitions(grammar, dictionary, headwords, own, irregular, rude);
    // A diminutive that is explained itself, such as "señorita", also explains its plural.
    foreach (var (word, form) in forms(definitions).Where(entry => entry.Form[^1] != 's' || !own.Contains(Letters.Base(entry.Form[..^1]))))
        definitions.AddForm(Letters.Base(form), Letters.Base(word));
    WriteDefinitions(prefix, list.InOrder().Where(word => word.Length <= 9).Concat(definitions.Headwords), definitions.Fields);

    bool IsRude(string word) => rude.Holds(Letters.Base(word));

    bool IsOther(string word) => own[Letters.Base(word)].FirstOrDefault("") is { Length: > 0 } sense && !sense.StartsWith(grammar.Kinds["v"], StringComparison.Ordinal);
}

// A line or a rule may change what many words say first, and only somebody who reads these can tell whether people mean that.
void WriteDefinitions(string prefix, IEnumerable<string> words, Func<string, string> fields)
{
    var offered = JsonSerializer.Deserialize<string[]>(Bundles.ReadFile("words", prefix + "_common"))!;
    var before = Beginnings();
    DefinitionWriter.Write(PackageFolder.Combine($"words/{prefix}_definitions.gz"), words, fields);
    foreach (var (word, old, now) in offered.Zip(before, Beginnings()))
        if (old != null && old != now) Console.WriteLine($"{prefix} {word}: {old} → {now ?? "nothing"}");

    List<string?> Beginnings()
    {
        var written = new WordDefinitions(prefix + "_definitions");
        return [.. offered.Select(word => written.Define(word).FirstOrDefault()?.definition)];
    }
}

// Words that the sources do not explain, or not well: lines of "WORD kind: text", or of "word kind: text" for one in its own spelling.
ILookup<string, string> OwnDefinitions(string prefix, Func<string, string> nameKind, ILookup<string, string>? spellings = null) =>
    File.ReadLines(Path.Combine(tool, $"Lists/{prefix}_definitions.txt")).Select(line => line.Split([' ', ':'], 3))
        .ToLookup(parts => Letters.Base(parts[0]), parts => parts.Length > 1
            ? Sense(nameKind(parts[1]), spellings?[parts[0]].FirstOrDefault() ?? parts[0], parts[2].Trim()) : "");

// Cards have no accents, so a meaning begins with the spelling where that has some.
static string Sense(string kind, string word, string text) =>
    $"{kind}\t{(Letters.ArePlain(word.ToUpperInvariant()) ? "" : word + ": ")}{text}";

ListFile Hand(string name) => new(Path.Combine(tool, "Lists", name + ".txt"));

static bool HasVowel(string word) => Letters.Base(word).AsSpan().ContainsAny("AEIOUY");
