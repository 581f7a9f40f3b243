/*
 * Loads the word lists of three languages once into static sets and holds the words and letters of
 * the tables against them. The tests mostly subtract what is allowed from what is needed and
 * expect nothing to be left, so a failure prints the missing words themselves. The comparison is
 * exact: case and accents must agree.
 */
using System.Text.Json;
using Cardwise.Host;

namespace TableDataConfig.Tests;

/// <summary>A word that the dictionary lacks can never be played, so no book or lesson with it could be finished.</summary>
public class DictionaryTests
{
    private static readonly HashSet<string> English = Dictionary("EN");
    private static readonly HashSet<string> Spanish = Dictionary("ES");
    private static readonly HashSet<string> Portuguese = Dictionary("PT");

    [Fact]
    public void The_words_of_the_tables_can_be_played()
    {
        Assert.Empty(new Extra_CommonWordsConfig().data.Values.Select(row => row.word).Except(English));
        // The base word is appended because deform holds only the other forms and may be empty, as
        // in row 401 with IRAN.
        Assert.Empty(new ENWordGroup().data.Values.SelectMany(row => row.deform.Append(row.words)).Except(English));
        Assert.Empty(new ENWordGroupMore().data.Values.SelectMany(row => row.words).Except(English));
        Assert.Empty(new Format_EN().data.Values.SelectMany(row => row.formats.Append(row.word)).Except(English));
    }

    [Fact]
    public void Every_letter_has_its_points_and_comes_up()
    {
        Assert.Empty(Letters(English).Except(new WordScoreConfig_EN().data.Keys));
        Assert.Empty(Letters(Spanish).Except(new WordScoreConfig_ES().data.Keys));
        Assert.Empty(Letters(Portuguese).Except(new WordScoreConfig_PT().data.Keys));
        // Here Q has to come as the pair QU: the pair is added and the single Q taken out, so the
        // table needs a QU row and may lack one for Q.
        Assert.Empty(Letters(English).Append("QU").Except(["Q"]).Except(new AutoCreateDataConfig().data.Keys));
        Assert.Empty(Letters(English).Append("QU").Except(["Q"]).Except(new ExtraCardProbaDataConfig().data.Keys));
    }

    [Fact]
    public void The_books_can_be_finished()
    {
        Assert.Empty(new BookShelfConfig_EN().data.Values.SelectMany(row => row.words).Except(English));
        // Only ids below FirstEnglish must be in the table's own language; rows from that id on
        // are not compared with any word list here.
        Assert.Empty(new BookShelfConfig_ES().data.Values.Where(row => row.id < BookShelfConfig.FirstEnglish).SelectMany(row => row.words).Except(Spanish));
        Assert.Empty(new BookShelfConfig_PT().data.Values.Where(row => row.id < BookShelfConfig.FirstEnglish).SelectMany(row => row.words).Except(Portuguese));
    }

    [Fact]
    public void The_words_that_the_first_lessons_ask_for_can_be_played()
    {
        // Levels 1, 3 and 5 must exist and have words, level 1 at least two, or LessonWords throws
        // before anything is compared.
        Assert.Empty(LessonWords(new En_A()).Except(English));
        Assert.Empty(LessonWords(new En_C()).Except(English));
        Assert.Empty(LessonWords(new Es_A()).Except(Spanish));
        Assert.Empty(LessonWords(new Pt_A()).Except(Portuguese));
    }

    /// <summary>
    /// The feminine, the plural and the forms of a verb, of words that few sources have in more than one form. Nobody says "agredo" for
    /// "agrido".
    /// </summary>
    [Fact]
    public void A_Portuguese_word_counts_in_all_its_forms_and_no_others()
    {
        Assert.Empty("EPIDEMICA COMATOSAS PROATIVA VIENESAS QUASARES FLAMBADO DESLOGUEI VAPEIAM AGRIDO SIGO".Split(' ').Except(Portuguese));
        // Intersect instead of Except: these forms must be absent, so any match fails.
        Assert.Empty("AGREDO SEGUO SACUDE".Split(' ').Intersect(Portuguese));
    }

    /// <summary>The first level teaches two words, the third and the fifth one each.</summary>
    private static string[] LessonWords<TRow>(LevelTable<TRow> levels) where TRow : LevelRow =>
        [levels.Get(1)!.words[0], levels.Get(1)!.words[1], levels.Get(3)!.words[0], levels.Get(5)!.words[0]];

    /// <summary>
    /// Gives each distinct char as a string, because the tables are keyed by strings. An accented
    /// letter stays apart from its plain one.
    /// </summary>
    private static IEnumerable<string> Letters(IEnumerable<string> words) => words.SelectMany(word => word).Distinct().Select(letter => letter.ToString());

    /// <summary>
    /// Merges all files of the language into one set, so a word that stands in several files is
    /// kept once. Each file must be a JSON array of strings.
    /// </summary>
    private static HashSet<string> Dictionary(string language) =>
        [.. Directory.GetFiles(PackageFolder.Combine("words"), $"{language}_dic_*.json")
            .SelectMany(file => JsonSerializer.Deserialize<string[]>(File.ReadAllText(file))!)];
}
