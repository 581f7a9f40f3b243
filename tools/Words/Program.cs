using Cardwise.Host;
using TableDataConfig;
using WordLists;

var tool = Path.GetFullPath(Path.Combine(PackageFolder.Path, "../tools/Words"));
var modules = Path.Combine(tool, "node_modules");
var writer = new ListWriter(PackageFolder.Combine("words"));
var tables = TableMgr.S.tableCfg;

// Verbs have so many forms in Spanish and Portuguese that rarer ones are mostly forms of words that nobody would think of.
const int RomanceCommon = 15_000;

WriteEnglish();
WriteSpanish();
WritePortuguese();

void WriteEnglish()
{
    var list = new WordList(WordFiles.Spoken(modules, "en"));
    list.AddPlain(WordFiles.English(50));
    list.AddPlain(WordFiles.English(80));
    list.Remove(Hand("EN_left_out").Words);

    // Short words are learnt early: a rare one of three letters is known to few.
    var wellKnown = WordFiles.English(50).Select(Letters.Base).Where(word => word.Length > 4)
        .Concat(WordFiles.English(35).Select(Letters.Base)).ToHashSet();
    WriteCommon("EN", list.Commonest(45_000).Where(wellKnown.Contains), tables.GetDataConfig<WordScoreConfig_EN>().data.Values);

    list.AddNamed(Hand("EN_added").Words);
    list.AddNamed(TableWords.English());
    WriteDictionary("EN", 11, list);

    var definitions = new DefinitionWriter(new WordNet(), OwnDefinitions(), Hand("EN_rude"));
    definitions.Write(PackageFolder.Combine("words/EN_definitions.gz"), list.InOrder().Where(word => word.Length is >= 2 and <= 11));
}

void WriteSpanish()
{
    var spanish = WordFiles.Spanish();
    var list = new WordList(WordFiles.Spoken(modules, "es-es"));
    list.AddPlain(spanish.Stems.Where(HasVowel));
    list.AddPlain(spanish.Words.Where(HasVowel));
    WriteRomanceCommon("ES", list, tables.GetDataConfig<WordScoreConfig_ES>().data.Values);

    var forms = new SpanishForms(spanish, word => list.IsAmongCommonest(Letters.Base(word), RomanceCommon), Hand("ES_feminine"));
    list.AddPlain(forms.Diminutives().Concat(forms.Infinitives()).Concat(forms.Orders()));
    list.Remove(Hand("ES_left_out").Words);
    list.AddNamed(TableWords.ShelfOf<BookShelfConfig_ES, BookShelfConfig_ESClass>());
    WriteDictionary("ES", 9, list);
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
    WriteRomanceCommon("PT", list, tables.GetDataConfig<WordScoreConfig_PT>().data.Values);

    list.AddNamed(TableWords.ShelfOf<BookShelfConfig_PT, BookShelfConfig_PTClass>());
    WriteDictionary("PT", 9, list);
}

void WriteRomanceCommon(string prefix, WordList list, IEnumerable<WordScoreRow> scores)
{
    list.Remove(Hand(prefix + "_left_out").Words);
    list.AddNamed(Hand(prefix + "_added").Words);
    WriteCommon(prefix, list.Commonest(RomanceCommon), scores);
}

// All that counts, and which of it a wild card should not be read as.
void WriteDictionary(string prefix, int longest, WordList list)
{
    var words = list.InOrder().FindAll(word => word.Length <= longest);
    var rude = Hand(prefix + "_rude");
    writer.WriteDictionary(prefix, longest, words);
    writer.Write(prefix + "_rude", words.Where(word => rude.Holds(Letters.Base(word))).Order(StringComparer.Ordinal));
}

// The words that the game may offer: on boards in this order, as a best word by length and points.
void WriteCommon(string prefix, IEnumerable<string> words, IEnumerable<WordScoreRow> scores)
{
    var cards = new CardScores(scores);
    var (rude, unoffered) = (Hand(prefix + "_rude"), Hand(prefix + "_unoffered"));
    var polite = words.Where(word => !rude.Holds(word) && !unoffered.Holds(word) && cards.CountCards(word) is >= 2 and <= 9).ToList();
    writer.Write(prefix + "_common", polite);
    writer.WriteBestWords(prefix + "_Lengthx", cards.Rank(polite));
}

// Pronouns, articles and other small words that WordNet does not explain.
Dictionary<string, string> OwnDefinitions() =>
    File.ReadLines(Path.Combine(tool, "Lists/EN_definitions.txt")).Select(line => line.Split(": ", 2))
        .GroupBy(parts => parts[0].Split(' ')[0], parts => $"{parts[0].Split(' ')[1]}\t{parts[1]}")
        .ToDictionary(word => word.Key, word => string.Join('\t', word));

ListFile Hand(string name) => new(Path.Combine(tool, "Lists", name + ".txt"));

static bool HasVowel(string word) => Letters.Base(word).AsSpan().ContainsAny("AEIOUY");
