/*
 * Measures the word model and the search for the best word on a board. It times the loading of
 * three languages, then look-ups with no, one and two wild letters, each beside a simple method
 * over one word list, and at last the search on two boards and its garbage. Load and CreateBoard
 * prepare the input, and the small helpers at the end turn repeated runs into averages or bytes.
 */
using System.Diagnostics;
using System.Text.Json;
using System.Text.RegularExpressions;
using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Bench;

public static class WordFigures
{
    private sealed record Records(AllLanguage configLanguage) : IWordRecords
    {
        public IEnumerable<BookData> GetBooks() => [];
    }

    private static readonly LettersData FullBoard = CreateBoard("AABCDEEEFGHIIKLMNNOOPQRRSSTTUVWY");
    private static readonly LettersData HardBoard = CreateBoard("BBCCDDFFGGHHJJKKLLMMNNPPQQRRSSTTVVWWXXZZ");

    public static IEnumerable<Figure> Measure()
    {
        foreach (var language in new[] { AllLanguage.Spanish, AllLanguage.Portuguese, AllLanguage.English })
            yield return new Figure($"load {language}", MillisecondsOf(1, () => Load(language)), 150, "ms");

        var model = Load(AllLanguage.English);
        var words = JsonSerializer.Deserialize<string[]>(WordAssets.ReadText("EN_dic_7"))!;
        var set = words.ToHashSet();
        yield return Look("a word", 1, () => model.GetTrueWords("KITCHEN"));
        // An infinite bound makes this a figure to compare with, not one that can be exceeded.
        yield return Look("  in a plain HashSet", double.PositiveInfinity, () => set.Contains("KITCHEN"));
        yield return Look("a word with one wild letter", 20, () => model.GetTrueWords("$ITCHEN"));
        yield return Look("  by a plain scan", double.PositiveInfinity, () => Scan(words, "^.ITCHEN$"));
        yield return Look("a word with two wild letters", 500, () => model.GetTrueWords("$ITCH$N"));
        yield return Look("  by a plain scan", double.PositiveInfinity, () => Scan(words, "^.ITCH.N$"));

        List<string> nothingIgnored = [];
        var wand = new MagicWandModel(new Records(AllLanguage.English), WordAssets.ReadText);
        wand.OnInit();
        yield return new Figure("best word of a full board", MillisecondsOf(100, () => Find(FullBoard)), 2, "ms");
        yield return new Figure("  of one without vowels", MillisecondsOf(100, () => Find(HardBoard)), 2, "ms");
        var answer = Find(HardBoard);
        // The search has to allocate its answer, so the cost of an equal copy is taken off; zero
        // means that it allocates no more than that.
        yield return new Figure("garbage of the search beside its answer", GarbageOf(() => Find(HardBoard)) - GarbageOf(() => Copy(answer)), 0, "bytes");

        MagicWandFoundData Find(LettersData letters) => wand.FindBestMatch(letters, nothingIgnored);
    }

    private static WordMapModel Load(AllLanguage language)
    {
        var model = new WordMapModel(new Records(language), TableMgr.S.tableCfg, WordAssets.ReadText, new Random(1));
        // Asks for one word of each length from 2 to 11, so that work done at the first use of a
        // length falls into the load and not into later look-ups.
        for (var length = 2; length <= 11; length++) model.GetTrueWords(new string('A', length));
        return model;
    }

    private static List<string> Scan(string[] words, string pattern)
    {
        // Built on each call, so its construction is part of the scan's time.
        var regex = new Regex(pattern);
        return [.. words.Where(word => regex.IsMatch(word))];
    }

    /// <summary>Open cards with these letters, and a wild card, two mirrors, two hearts and a pair of magnets.</summary>
    private static LettersData CreateBoard(string letters)
    {
        // The seven are one wild card, two mirrors, two hearts and two magnets, and must change
        // with the lines below.
        var data = new LettersData { cardCount = letters.Length + 7 };
        // Counts repeats: "AAB" gives A two and B one.
        foreach (var letter in letters) data.regulars[letter.ToString()] = data.regulars.GetValueOrDefault(letter.ToString()) + 1;
        data.wildcards[CardData.Wild] = 1;
        data.mirrorcards["@"] = 2;
        data.heartcards["K"] = data.heartcards["D"] = 1;
        data.magnets["ST"] = data.magnets["TS"] = 1;
        return data;
    }

    private static MagicWandFoundData Copy(MagicWandFoundData data) => new()
    {
        isFind = data.isFind,
        enery = data.enery,
        letterDatas = [.. data.letterDatas],
        typeCount = new Dictionary<CardType, int>(data.typeCount),
    };

    private static Figure Look(string name, double bound, Action lookUp)
    {
        // An unrecorded round first, so that compiling and first use do not weigh on the average;
        // then milliseconds times 1000 give microseconds, 0.002 becoming 2.
        MillisecondsOf(2000, lookUp);
        return new Figure(name, MillisecondsOf(2000, lookUp) * 1000, bound, "us");
    }

    /// <summary>
    /// The mean of all runs under one clock, as a single look-up would be too short to time well.
    /// </summary>
    private static double MillisecondsOf(int times, Action action)
    {
        var time = Stopwatch.StartNew();
        for (var i = 0; i < times; i++) action();
        return time.Elapsed.TotalMilliseconds / times;
    }

    /// <summary>
    /// Bytes allocated by the second call, on this thread alone; the first call takes what is set
    /// up once.
    /// </summary>
    private static long GarbageOf(Action action)
    {
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
