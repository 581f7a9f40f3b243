/*
 * Checks the level tables of three languages against the board files and their solutions. Levels
 * lead to files through FileOf and FilesOf, Read parses a file, and Deal makes a playable board of
 * it. On this rest the replay of every solution, a search for dead ends in the first levels, and
 * counts of repeated boards and words. Most tests collect their problems as texts and expect none,
 * so a failure names the board.
 */
using System.Text;
using Cardwise.Boards;
using Cardwise.Host;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Every board that a level can reach is there, and its solution wins the levels that are played on it.</summary>
public class SolutionTests
{
    /// <summary>What the game falls back on where a level has no row or no board.</summary>
    private static readonly LevelRow AfterTheTable = new Es_AClass(1001, "lv2072", 0, [], 500, 1, "700", 5);

    /// <summary>
    /// Keyed by the bare file name, whatever the folder. A lookup accepts duplicates here; Read is
    /// what fails on them.
    /// </summary>
    private static readonly ILookup<string, string> Files =
        Directory.GetFiles(PackageFolder.Combine("boards"), "*", SearchOption.AllDirectories).ToLookup(path => Path.GetFileName(path)!);

    /// <summary>
    /// English has three tables whose levels all count. Spanish and Portuguese have one each, plus
    /// the row that is used after its end.
    /// </summary>
    private static (AllLanguage Language, LevelRow Row)[] AllLevels =>
    [
        .. Levels<En_A, En_AClass>(AllLanguage.English), .. Levels<En_B, En_BClass>(AllLanguage.English), .. Levels<En_C, En_CClass>(AllLanguage.English),
        .. Levels<Es_A, Es_AClass>(AllLanguage.Spanish), (AllLanguage.Spanish, AfterTheTable),
        .. Levels<Pt_A, Pt_AClass>(AllLanguage.Portuguese), (AllLanguage.Portuguese, AfterTheTable),
    ];

    [Fact]
    public void Every_board_is_won_by_its_solution()
    {
        // A board can serve several levels, so levels are gathered by file: each file is replayed
        // once and its result is held against all of them.
        var layouts = AllLevels.SelectMany(level => FilesOf(level.Row, level.Language), (level, file) => (level, file))
            .GroupBy(board => board.file, board => board.level);
        var models = new[] { AllLanguage.English, AllLanguage.Spanish, AllLanguage.Portuguese }
            .ToDictionary(language => language, language => new WordMapModel(new NewPlayer(language), TableMgr.S.tableCfg, WordAssets.ReadText, new Random(1)));

        // Problem gives null for a good board, and OfType drops the nulls. The query is lazy, so
        // the boards are played only when the assertion reads it.
        var problems = layouts.Select(layout => Problem(layout.Key, [.. layout], models[layout.First().Language])).OfType<string>();

        Assert.Empty(problems);
    }

    [Fact]
    public void A_level_that_brings_in_a_kind_of_card_has_it_in_every_language()
    {
        // The join finds the level with the lesson's number in each table, so one lesson is
        // checked several times. Except leaves the kinds that the lesson teaches but the board
        // lacks.
        var problems =
            from lesson in new GuideConfig().GetSpecialGuideDic()
            join level in AllLevels on lesson.Value equals level.Row.id
            let board = FileOf(level.Row, level.Language)
            from kind in CardLessons.Get(lesson.Key).Kinds.Except(Read(board).data.Select(card => card.cardType))
            select $"{board}, level {lesson.Value}: no {kind}";

        Assert.Empty(problems);
    }

    /// <summary>Where the thousandth level is the last one, it comes again with others.</summary>
    [Theory]
    [InlineData(AllLanguage.English, 1000)]
    [InlineData(AllLanguage.Spanish, 1029)]
    [InlineData(AllLanguage.Portuguese, 1029)]
    public void No_board_comes_twice_in_the_first_thousand_levels(AllLanguage language, int count)
    {
        var levels = WordLanguage.Of(language).GetLevels(TableMgr.S.tableCfg);

        // A board is known by its cards, sorted and written as layer, place and letters. Two files
        // with the same cards in another order or under another name thus count as one and lower
        // the number.
        var boards = Enumerable.Range(1, 1000).SelectMany(level => FilesOf(levels.Find(level)!, language)).Select(file => Read(file).data)
            .GroupBy(cards => string.Join(' ', cards.Select(card => $"{card.layer} {card.posX} {card.posY} {card.word}").Order()));

        Assert.Equal(count, boards.Count());
    }

    /// <summary>They have neither pile nor boosters, so the obvious word must not be a trap.</summary>
    [Fact]
    public void Who_always_takes_a_longest_word_wins_the_first_levels()
    {
        var first = Levels<En_A, En_AClass>(AllLanguage.English).Concat(Levels<Es_A, Es_AClass>(AllLanguage.Spanish))
            .Concat(Levels<Pt_A, Pt_AClass>(AllLanguage.Portuguese)).Where(level => level.Row.id <= 4);

        // Grouped by language so that the word model and the known words are built once for all
        // layouts of it.
        var stuck = first.GroupBy(level => level.Language, level => level.Row.levelConfigName).SelectMany(layouts =>
        {
            var model = new WordMapModel(new NewPlayer(layouts.Key), TableMgr.S.tableCfg, WordAssets.ReadText, new Random(1));
            var known = new[] { "common", "dic_3", "dic_4", "dic_5" }.SelectMany(list => ReadKnown(WordLanguage.Of(layouts.Key), list)).Distinct().ToArray();
            return layouts.SelectMany(layout => DeadEnds(layout, model, known, []));
        });

        Assert.Empty(stuck);
    }

    /// <summary>Most players take the first word that they see, and a beginner does not find a rare one.</summary>
    [Fact]
    public void Hardly_any_player_of_the_first_levels_comes_to_letters_without_an_everyday_word()
    {
        // Only the first deal of a layout is judged here.
        var first = WishList.Read().ConvertAll(layout => layout.Deals[0]).FindAll(OpeningDesigner.IsWished);

        // Without this count a filter that found nothing would let the checks below pass on an
        // empty list.
        Assert.Equal(12, first.Count);
        Assert.All(first.GroupBy(level => level.Language), levels =>
        {
            var players = Prospects.OfAll(new WordPool(levels.Key));
            // The limit holds for each kind of player on each level by itself, not for an average:
            // at most a tenth may be lost.
            Assert.All(levels, level => Assert.All(players, player => Assert.InRange(player.Lost(level), 0, 0.1)));
        });
    }

    /// <summary>Who has just learned to play should not have to hit on the only word, unless a lesson leads him to it.</summary>
    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    [InlineData("PT")]
    public void Boards_for_beginners_begin_with_a_choice_of_well_known_words(string language)
    {
        var pool = new WordPool(language);
        // Leaves out the openings, which have their own test above, and levels whose lesson sets
        // the first word.
        var levels = WishList.Read().SelectMany(layout => layout.Deals).Where(level => level.Language == language && level.IsForBeginners
            && !OpeningDesigner.IsWished(level) && Lesson.For(level, pool).FirstWord == null);

        Assert.All(levels, level =>
        {
            var hand = new Hand(Deal(Read(level.Name), pool.PlayWith(new Random(1))), _ => 0);
            Assert.InRange(hand.Find(pool.KnownWords).Count, 10, int.MaxValue);
        });
    }

    [Theory]
    [InlineData(AllLanguage.Spanish)]
    [InlineData(AllLanguage.Portuguese)]
    public void The_thousand_boards_of_a_language_have_many_words_and_none_often(AllLanguage language)
    {
        var levels = WordLanguage.Of(language).GetLevels(TableMgr.S.tableCfg);
        // Takes the deal for no wins, so one board stands for each level.
        var boards = Enumerable.Range(1, 1000).Select(level => SolutionFiles.ByBoard[FileOf(levels.Find(level)!, language)]);

        // Distinct works within one solution, so the number is that of boards with the word. A
        // word in 15 of the thousand boards still passes, one in 16 does not.
        var words = boards.SelectMany(solution => solution.Select(word => word.ToUpperInvariant()).Distinct()).CountBy(word => word).ToList();

        Assert.InRange(words.Count, 1800, int.MaxValue);
        Assert.DoesNotContain(words, word => word.Value > 15);
    }

    /// <summary>The dictionaries begin with the commonest words, and nobody tries the rarer half.</summary>
    private static IEnumerable<string> ReadKnown(WordLanguage language, string list)
    {
        var words = JsonHelper.ToObject<string[]>(WordAssets.ReadText($"{language.Prefix}_{list}"))!;
        // The common list is taken whole, the others up to half their length, rounded down: of 5
        // words, 2 remain. This relies on the order of the files, with frequent words first.
        return words.Take(list == "common" ? words.Length : words.Length / 2).Select(Plain);
    }

    /// <summary>In the letters of the cards.</summary>
    private static string Plain(string word) => string.Concat(word.Normalize(NormalizationForm.FormD).Where(char.IsAsciiLetter));

    /// <param name="played">The words so far, each as the numbers of its cards.</param>
    private static IEnumerable<string> DeadEnds(string layout, WordMapModel model, string[] known, int[][] played)
    {
        // Tapping and submitting change a board, so each branch of the search deals a new one and
        // repeats the words that lead to its position. The same seed keeps the repetitions alike.
        var level = Deal(Read(layout), model);
        foreach (var word in played)
        {
            // Cards are followed by number because letters may occur twice. Single throws if a
            // card is not playable at this point, so a path that no longer fits does not pass
            // quietly.
            foreach (var id in word) level.Tap(level.GetPlayable().Single(card => card.data.cardId == id));
            level.Submit(_ => true);
        }
        if (level.IsWon) return [];
        var open = level.GetPlayable();
        // Groups the words by number of cards, not letters, and takes the largest group. If no
        // known word can be laid, MaxBy gives null and the board is reported with the letters left
        // open.
        var longest = known.SelectMany(word => Spellings(word, open)).GroupBy(cards => cards.Length).MaxBy(words => words.Key);
        // Follows each of the longest words, not just one, so the result is empty only if all
        // these ways lead to a win.
        return longest?.SelectMany(word => DeadEnds(layout, model, known, [.. played, word]))
            ?? [$"{layout}: {string.Concat(open.Select(card => card.data.word))} is left"];
    }

    /// <summary>
    /// Finds the ways to lay a word with the cards, each used once. A card may carry several
    /// letters: with C, A, T and AT, "CAT" gives C-A-T and C-AT. A finished word yields one empty
    /// way, which ends the recursion, whereas a word that cannot be laid yields none.
    /// </summary>
    private static IEnumerable<int[]> Spellings(string word, List<BaseCard> cards) => word.Length == 0 ? [[]] :
        from card in cards
        where word.StartsWith(card.data.word, StringComparison.Ordinal)
        from rest in Spellings(word[card.data.word.Length..], cards.FindAll(other => other != card))
        select (int[])[card.data.cardId, .. rest];

    /// <summary>
    /// Takes the first candidate name that has a file. If none has one, First throws, and this is
    /// how a level without a board is noticed.
    /// </summary>
    private static string FileOf(LevelRow row, AllLanguage language, int wins = 0) =>
        LayoutText.NamesFor(WordLanguage.Of(language), row.levelConfigName, row.id, wins).First(Files.Contains);

    /// <summary>Of all deals that the level has, however often it is won.</summary>
    private static IEnumerable<string> FilesOf(LevelRow row, AllLanguage language) =>
        Enumerable.Range(0, LayoutText.MostDeals).Select(wins => FileOf(row, language, wins)).Distinct();

    /// <summary>
    /// Single throws when a name is missing or lies in two folders, so it is never left to chance
    /// which board is tested.
    /// </summary>
    private static GridData Read(string name) => LayoutText.Read(File.ReadAllText(Files[name].Single()));

    /// <summary>
    /// Writes numbers into the cards of the given deal, so callers pass one that was just read.
    /// Cards made during play go on from there: after 50 dealt cards the next gets 51.
    /// </summary>
    private static LevelBoard Deal(GridData deal, IBoardWords words)
    {
        var uid = 0L;
        deal.data.ForEach(card => card.UID = ++uid);
        return new LevelBoard(deal, new BoardServices(words, () => ++uid, new Random(1)));
    }

    /// <summary>
    /// Each table has its own row type; the cast to the common one lets all of them stand in one
    /// list.
    /// </summary>
    private static IEnumerable<(AllLanguage Language, LevelRow Row)> Levels<TTable, TRow>(AllLanguage language)
        where TTable : ConfigTable<int, TRow>, new() where TRow : LevelRow =>
        new TTable().data.Values.Select(row => (language, (LevelRow)row));

    /// <summary>
    /// Returns the first thing wrong with a board, or null. The later checks need the earlier ones:
    /// score and goal mean something only after a complete replay.
    /// </summary>
    private static string? Problem(string layout, List<(AllLanguage Language, LevelRow Row)> levels, WordMapModel model)
    {
        var deal = Read(layout);
        // A board may lack a solution only if none of its cards has fixed letters.
        if (!SolutionFiles.ByBoard.TryGetValue(layout, out var words))
            return deal.data.TrueForAll(card => card.word == "") ? null : $"{layout}: no solution";
        if (words.DistinctBy(word => word.ToUpperInvariant()).Count() < words.Length) return $"{layout}: a word comes twice";

        var level = Deal(deal, model);
        var played = new PlayedWords();
        // The order matters: a word is noted for the goal only after the dictionary has accepted
        // it, and while it is still in the tray.
        var problem = Replay.Play(level, words, word => model.GetTrueWords(word).Count > 0 && played.Add(level.Grid));
        if (problem != null) return $"{layout}: {problem}";
        if (!level.IsWon) return $"{layout}: {level.Grid.GetRemainCardCount()} cards are left";
        // One replay has to satisfy all levels on the board. Find gives a default tuple when no
        // level is missed, and its Row is null, which is what the next line tests.
        var missed = levels.Find(l => level.Score < l.Row.wordScoreValue || !played.Meet(l.Row.bonusType, l.Row.bonusNum, level.Score)).Row;
        return missed == null ? null : $"{layout}: {level.Score} points or the goal {missed.bonusType}:{missed.bonusNum} miss level {missed.id}";
    }
}
