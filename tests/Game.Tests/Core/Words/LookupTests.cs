/*
 * Tests how WordMapModel finds the dictionary words that a tray can stand for. A test puts word
 * lists into Assets, named by language and word length, and asks a model from CreateModel. Besides
 * wild letters and accents the tests cover damaged lists, a change of language and the search
 * through loose letters.
 */
using MainGame;
using Xunit;
using ZendaFramework;

namespace Game.Tests.Words;

public sealed class LookupTests : WordTest
{
    /// <summary>
    /// The words CAX to CZX: none fits a tray below, they only make a list long.
    /// </summary>
    private static readonly string ManyWords = string.Join(' ', Enumerable.Range('A', 26).Select(letter => $"C{(char)letter}X"));

    /// <summary>Few words are looked through in their order; where there are many, a wild letter tries the alphabet.</summary>
    [Theory]
    [InlineData("EN_dic_3", "cut COT CAT bat", "cat", "CAT")]
    [InlineData("EN_dic_3", "CUT COT CAT BAT", "C$T", "CUT COT CAT")]
    [InlineData("EN_dic_3", "CUT COT CAT BAT", "$AT", "CAT BAT")]
    [InlineData("EN_dic_3", "CUT COT CAT +", "C$T", "CAT COT CUT")]
    [InlineData("EN_dic_3", "CUT", "DOG", "")]
    [InlineData("EN_dic_3", "CUT", "D$G", "")]
    [InlineData("EN_dic_3", "CUT LATE", "LATE", "")]
    [InlineData("EN_dic_7", "LETTERS", "$$$$$$$", "LETTERS")]
    [InlineData("EN_dic_11", "PROGRESSION", "PROGRES$ION", "PROGRESSION")]
    [InlineData("EN_dic_3", "CUT", "$", "")]
    [InlineData("EN_dic_3", "CUT", "", "")]
    [InlineData("EN_dic_11", "PROGRESSION", "PROGRESSIONS", "")]
    public void A_tray_word_stands_for_dictionary_words(string list, string words, string tray, string expected)
    {
        // For C$T the short list gives CUT COT CAT as written, the long one CAT COT CUT by the
        // alphabet. LATE in the list for three letters is not found, as its length is wrong.
        Assets[list] = List(words.Replace("+", ManyWords, StringComparison.Ordinal));

        Assert.Equal(expected, string.Join(' ', CreateModel().GetTrueWords(tray)));
    }

    [Theory]
    [InlineData("NINO", "NINO NIÑO")]
    [InlineData("NI$O", "NINO NIÑO")]
    [InlineData("N$NO", "NINO NIÑO")]
    [InlineData("NIÑO", "NIÑO")]
    public void Plain_cards_also_spell_words_with_accents(string tray, string expected)
    {
        Assets["ES_dic_4"] = """[ "NINO" , "ni\u00f1o", "CASA" ]""";

        // A plain N also stands for Ñ, but an Ñ in the tray does not stand for N.
        Assert.Equal(expected, string.Join(' ', CreateModel(AllLanguage.Spanish).GetTrueWords(tray)));
    }

    [Theory]
    [InlineData("""["CAT", "DOG""")]
    [InlineData("""["CAT", "DOG\""")]
    [InlineData("""["CAT", 7, "DOG"]""")]
    [InlineData("""["CAT", ["DOG"]]""")]
    public void A_broken_list_costs_the_words_behind_the_fault_only(string list)
    {
        Assets["EN_dic_3"] = list;
        Assets["EN_dic_4"] = List("BIRD");
        var model = CreateModel();

        // CAT stands before the fault and survives, DOG is lost, and BIRD shows that the other
        // lists still load.
        Assert.Equal(["CAT", "BIRD"], new[] { "CAT", "DOG", "BIRD" }.SelectMany(model.GetTrueWords));
    }

    [Fact]
    public void The_dictionary_follows_the_word_language()
    {
        Assets["EN_dic_4"] = List("BIRD");
        Assets["ES_dic_4"] = List("CASA");
        var model = CreateModel();

        Player.configLanguage = AllLanguage.Spanish;
        // The model already exists and has to be told, or it would not learn of the new setting.
        EnumEventSystem.S.Send(EventID.ChangeConfigLanguage);

        Assert.Equal(["CASA"], new[] { "BIRD", "CASA" }.SelectMany(model.GetTrueWords));
    }

    [Theory]
    [InlineData("T A C B", "CAT")]
    [InlineData("QU I T S", "QUIT")]
    [InlineData("A B", null)]
    public async Task Finds_a_long_word_from_loose_letters(string letters, string? expected)
    {
        Assets["EN_dic_3"] = List("CAT");
        Assets["EN_dic_4"] = List("QUIT");

        // QU is one loose card but two letters of QUIT. Cards may be left over, as the S is, and
        // null means that no word was found.
        Assert.Equal(expected, await CreateModel().TryGetTrueWordAsync([.. letters.Split(' ')], CancellationToken.None));
    }
}
