using Cardwise.Host;
using TableDataConfig;
using WordLists;

var tool = Path.GetFullPath(Path.Combine(PackageFolder.Path, "../tools/Words"));
var modules = Path.Combine(tool, "node_modules");
var writer = new ListWriter(PackageFolder.Combine("words"));
var tables = TableMgr.S.tableCfg;

WriteEnglish();
WriteSpanish();
WritePortuguese();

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
    WriteCommon("EN", list.InOrder().Where(word => wellKnown.Contains(word) && heard.Contains(word)),
        tables.GetDataConfig<WordScoreConfig_EN>().data.Values);

    list.AddNamed(Hand("EN_added").Words);
    list.AddNamed(TableWords.English());
    WriteDictionary("EN", 11, list);

    var definitions = new DefinitionWriter(new WordNet(), OwnDefinitions(), Hand("EN_rude"));
    definitions.Write(PackageFolder.Combine("words/EN_definitions.gz"), list.InOrder().Where(word => word.Length is >= 2 and <= 11));
}

void WriteSpanish()
{
    var spanish = WordFiles.Spanish();
    var list = BeginRomance("ES", "spanish", spanish.Stems, spanish.Words, tables.GetDataConfig<WordScoreConfig_ES>().data.Values);
    var forms = new SpanishForms(spanish, word => list.FrequencyRank(Letters.Base(word)) != null, Hand("ES_feminine"));
    FinishRomance("ES", list, forms.Diminutives().Concat(forms.Infinitives()).Concat(forms.Orders()), TableWords.ShelfOf<BookShelfConfig_ES, BookShelfConfig_ESClass>());
}

void WritePortuguese()
{
    var (brazilian, portuguese) = (WordFiles.Brazilian().ToList(), WordFiles.Portuguese().ToList());
    var list = BeginRomance("PT", "portuguese", portuguese.Intersect(brazilian), brazilian.Concat(portuguese),
        tables.GetDataConfig<WordScoreConfig_PT>().data.Values);
    var known = list.InOrder().ToHashSet();
    var modern = WordFiles.ModernBrazilian(stem => known.Contains(Letters.Base(stem)) || list.FrequencyRank(Letters.Base(stem)) != null);
    FinishRomance("PT", list, modern, TableWords.ShelfOf<BookShelfConfig_PT, BookShelfConfig_PTClass>());
}

// The words of the main sources. Only these are offered: the lists of what not to offer were made by reading them.
WordList BeginRomance(string prefix, string language, IEnumerable<string> ordinary, IEnumerable<string> all, IEnumerable<WordScoreRow> scores)
{
    var list = new WordList(WordFiles.Commonest(modules, language));
    list.AddPlain(ordinary.Where(HasVowel));
    list.AddPlain(all.Where(HasVowel));
    list.Remove(Hand(prefix + "_left_out").Words);
    WriteCommon(prefix, list.InOrder().Where(word => list.FrequencyRank(word) != null), scores);
    return list;
}

void FinishRomance(string prefix, WordList list, IEnumerable<string> further, IEnumerable<string> shelf)
{
    list.AddPlain(further.Where(HasVowel));
    list.Remove(Hand(prefix + "_left_out").Words);
    list.AddNamed(Hand(prefix + "_added").Words);
    list.AddNamed(shelf);
    WriteDictionary(prefix, 9, list);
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
