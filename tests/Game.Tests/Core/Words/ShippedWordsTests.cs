/*
 * Holds the shipped word lists and config tables against each other. Load sets the language and
 * builds a WordMapModel from the real texts, so a changed list or table can fail a test without
 * any change of code. GetTrueWords gives all words a tray can stand for, GetShownWords the
 * readings fit to be shown, best first, and the lengthxList of MagicWandModel the best words.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Tests;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace Game.Tests.Words;

/// <summary>The word lists that ship hold what players are asked for.</summary>
public sealed class ShippedWordsTests : WordTest
{
    [Fact]
    public void The_English_shelf_is_in_the_dictionary() => Assert.True(new GameSearchHelper(Load(AllLanguage.English), Tables).SearchBookShelf());

    [Fact]
    public void So_are_the_words_of_groups_and_of_the_extra_pile()
    {
        var model = Load(AllLanguage.English);
        // A group brings its own word and all its forms.
        var groups = Tables.GetDataConfig<ENWordGroup>().data.Values.SelectMany(row => row.deform.Append(row.words));
        var common = Tables.GetDataConfig<Extra_CommonWordsConfig>().data.Values.Select(row => row.word);

        // Words of one letter or of more than 11 are left out. A tray without a wild card must
        // yield exactly the word itself, hence the list of one.
        Assert.All(groups.Concat(common).Where(word => word.Length is > 1 and <= 11), word => Assert.Equal([word], model.GetTrueWords(word)));
    }

    [Theory]
    [InlineData(AllLanguage.Spanish)]
    [InlineData(AllLanguage.Portuguese)]
    public void Books_in_other_languages_can_be_filled_with_plain_cards(AllLanguage language)
    {
        var model = Load(language);
        IEnumerable<BookShelfConfig> books = language == AllLanguage.Spanish
            ? Tables.GetDataConfig<BookShelfConfig_ES>().data.Values
            : Tables.GetDataConfig<BookShelfConfig_PT>().data.Values;

        // Books from FirstEnglish on are left out. ResetWord gives the plain letters that the
        // cards carry, and from these the dictionary must lead back to the word as the book spells
        // it.
        Assert.All(books.Where(book => book.id < BookShelfConfig.FirstEnglish).SelectMany(book => book.words), word => Assert.Contains(word, model.GetTrueWords(model.ResetWord(word))));
    }

    [Theory]
    [ClassData(typeof(WordLanguages))]
    public void The_best_words_count_and_fit_into_the_tray(AllLanguage language)
    {
        var model = Load(language);
        var wand = new MagicWandModel(Player, WordAssets.ReadText);
        wand.OnInit();
        // The list that OnInit has read remains after OnDeinit.
        wand.OnDeinit();

        var words = wand.lengthxList;

        // Also guards the next check, which would pass on an empty list.
        Assert.InRange(words.Count, 5000, 50_000);
        // The length counts cards, so a word with QU may have ten letters. The word itself is the
        // message, to name the one that fails.
        Assert.All(words, entry => Assert.True(entry.length <= 9 && model.GetTrueWords(entry.word).Contains(entry.word), entry.word));
        // The sort is stable, so entries of equal length and score keep their places, and the
        // comparison fails only if the list itself is out of order.
        Assert.Equal(words.OrderByDescending(entry => entry.length).ThenByDescending(entry => entry.score), words);
    }

    [Theory]
    [InlineData(AllLanguage.English, "SEC ECO CYBER VLOG HM EMOJI KENYAN CUBAN ISLAM CHRISTMAS", "NY KY KHZ")]
    [InlineData(AllLanguage.Spanish, "CAFECITO VAQUITA LUCECITA PERMITEME SIGANME HAGAMOSLO LLEVATELO APAGARLO PINGUINO PAPI SUSHI " +
        "KIWI CEVICHE POLVORON GOMINOLA PIRULETA ID LEONCITO POQUITA TODITO KOALA PANGOLIN RALLY ZOMBIE OID SONREID " +
        "VISON SUPERNOVA ROCKERO GRITONA FLIPADO CHECAN GUGLEE RAPEAMOS VIRALICE HACKEALO ICONICAS EXEGESIS CRAYON JUGAS " +
        "PANECITO PANCITO FLORCITA SOLCITO CHEQUEOS UVITA CHANCHITO JIRAFITA VIEJITA",
        "CAFECITA VACITA QUECITO AYERCITO OTRITA CADITA REPENTITO GOLACITO LUCITA SRTA MICHAEL HOUSE SOMETIMES DER")]
    [InlineData(AllLanguage.Portuguese, "GARCONETE HEIN BLOG NINJA CAMPISMO METRONOMO CONTATO CAMERA CARONA " +
        "COALA ACARAJE KEBAB ION SET RALLY UKULELE WAFFLE WAFFLES QUIZ POKER LED FLA WEBCAM COLINHO", "TREPIDAMO LIMENTO IDINHO KM SRTA MICHAEL HOUSE SOMETIMES")]
    public void Everyday_words_count_and_scraps_do_not(AllLanguage language, string words, string scraps)
    {
        var model = Load(language);

        // Words and scraps go through one filter. The result equals the words only if each of them
        // is known and no scrap is, and a failure shows which one differs.
        Assert.Equal(words.Split(' '), $"{words} {scraps}".Split(' ').Where(word => model.GetTrueWords(word).Count > 0));
    }

    [Theory]
    [InlineData(AllLanguage.English, "ORIENTAL IMBECILE INBRED BEHEADED JIMMY PHOEBE HES")]
    [InlineData(AllLanguage.Spanish, "CARAJO ESTUPIDO MIN CIA DANA")]
    [InlineData(AllLanguage.Portuguese, "CADELA ESTUPIDO JAMES HAVE SABRINA ASIA")]
    public void Insults_and_names_count_but_are_never_the_best_word(AllLanguage language, string words)
    {
        var model = Load(language);
        var wand = new MagicWandModel(Player, WordAssets.ReadText);
        wand.OnInit();
        wand.OnDeinit();

        // Such words must stay in the dictionary, so that a player who lays one has it counted.
        // Only the list of best words has to do without them.
        Assert.All(words.Split(' '), word => Assert.NotEmpty(model.GetTrueWords(word)));
        Assert.Empty(wand.lengthxList.Select(entry => entry.word).Intersect(words.Split(' ')));
    }

    [Theory]
    [InlineData(AllLanguage.English, "$UCK", "FUCK", false)]
    [InlineData(AllLanguage.English, "ASSHOL$", "ASSHOLE", true)]
    [InlineData(AllLanguage.Spanish, "$UTA", "PUTA", false)]
    [InlineData(AllLanguage.Spanish, "$ETITA", "TETITA", false)]
    [InlineData(AllLanguage.Spanish, "PILIL$S", "PILILAS", false)]
    [InlineData(AllLanguage.Spanish, "$UDIADAS", "JUDIADAS", false)]
    [InlineData(AllLanguage.Portuguese, "$ERDA", "MERDA", false)]
    [InlineData(AllLanguage.Portuguese, "EN$ABAR", "ENRABAR", false)]
    [InlineData(AllLanguage.Portuguese, "PIN$OS", "PINTOS", false)]
    [InlineData(AllLanguage.Portuguese, "$EGUINHOS", "NEGUINHOS", false)]
    public void A_wild_letter_is_read_as_a_rude_word_only_when_no_other_fits(AllLanguage language, string tray, string rude, bool isShown)
    {
        var model = Load(language);

        // The rude word stays a valid reading in every row; the rows differ only in whether it is
        // shown. $UCK has other readings, so the rude one is hidden, while ASSHOL$ has no other
        // and must show it.
        Assert.Contains(rude, model.GetTrueWords(tray));
        Assert.Equal(isShown, model.GetShownWords(tray).Contains(rude));
    }

    /// <summary>
    /// Several words may fit, as CAMA and CARA also do for CA$A, so the test looks at the first
    /// entry, where the best known word has to stand.
    /// </summary>
    [Theory]
    [InlineData(AllLanguage.English, "$ILD", "WILD")]
    [InlineData(AllLanguage.English, "$OH", "DOH")]
    [InlineData(AllLanguage.English, "T$PO", "TYPO")]
    [InlineData(AllLanguage.Spanish, "CA$A", "CASA")]
    [InlineData(AllLanguage.Spanish, "JUG$S", "JUGOS")]
    [InlineData(AllLanguage.Spanish, "POR$UE", "PORQUE")]
    [InlineData(AllLanguage.Portuguese, "GA$O", "GATO")]
    [InlineData(AllLanguage.Portuguese, "R$XA", "ROXA")]
    public void A_wild_letter_is_read_as_the_best_known_word_that_has_a_meaning(AllLanguage language, string tray, string word) =>
        Assert.Equal(word, Load(language).GetShownWords(tray)[0]);

    [Theory]
    [ClassData(typeof(WordLanguages))]
    public void A_word_of_a_book_that_opens_is_never_too_rare_for_a_wild_card(AllLanguage language)
    {
        var model = Load(language);
        // The Spanish and Portuguese tables count only up to FirstEnglish, the English one as a
        // whole. The last arm also takes any language not named here, with the English list.
        var (prefix, books) = language switch
        {
            AllLanguage.Spanish => ("ES", Tables.GetDataConfig<BookShelfConfig_ES>().data.Values.Where(book => book.id < BookShelfConfig.FirstEnglish)),
            AllLanguage.Portuguese => ("PT", Tables.GetDataConfig<BookShelfConfig_PT>().data.Values.Where(book => book.id < BookShelfConfig.FirstEnglish)),
            _ => ("EN", (IEnumerable<BookShelfConfig>)Tables.GetDataConfig<BookShelfConfig_EN>().data.Values),
        };
        // Read from the tools folder beside the package. Words may be parted by spaces or by line
        // ends.
        var rare = File.ReadAllText(Path.Combine(PackageFolder.Path, $"../tools/Words/Lists/{prefix}_rare.txt")).Split([' ', '\n']);

        // Book words are made plain first: with its accents a word would miss a plain entry in the
        // rare list, and the check would pass unnoticed.
        Assert.Empty(books.SelectMany(book => book.words).Select(model.ResetWord).Intersect(rare));
    }

    private WordMapModel Load(AllLanguage language)
    {
        // Must come before the model is built, as the model takes its language from the player.
        Player.configLanguage = language;
        // The fixed seed makes each run draw alike.
        return new WordMapModel(Player, Tables, WordAssets.ReadText, new Random(1));
    }
}
