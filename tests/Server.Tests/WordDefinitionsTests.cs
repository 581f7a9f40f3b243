/*
 * Checks the packed dictionaries of the three languages: that a missing or broken one does no
 * harm, that common words are covered, and that an inflected form leads to the right headwords.
 * The tests look words up through WordDefinitions.In and compare the senses from Define by their
 * text, kind and order. The expected texts come from the packed data, so new dictionaries can
 * change them without any change in the code.
 */
using System.Text.Json;
using Cardwise.Host;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class WordDefinitionsTests
{
    /// <summary>
    /// A file that is missing or cannot be unpacked has to give false, not an exception.
    /// </summary>
    [Theory]
    [InlineData("EN_definitions", true)]
    [InlineData("EN_missing", false)]
    [InlineData("EN_Lengthx", false)] // No packed file, like one that is damaged.
    public void A_dictionary_that_cannot_be_read_explains_nothing(string file, bool isExplained) =>
        Assert.Equal(isExplained, new WordDefinitions(file).Explain("card"));

    [Fact]
    public void A_dictionary_that_was_cut_off_is_not_taken_for_whole()
    {
        var packed = Bundles.ReadFile("words", "EN_definitions");
        // Half a file still begins like a good one, so unpacking has to notice the missing end and
        // throw instead of returning what it has.
        Assert.Throws<InvalidDataException>(() => WordDefinitions.Unpack(packed[..(packed.Length / 2)]));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("pt")]
    public void The_commonest_words_and_all_short_ones_are_explained_but_for_some_insults(string language)
    {
        // The 4000 commonest words, then the whole lists dic_2 and dic_3. A word in more than one
        // list counts each time.
        var words = Read("common").Take(4000).Concat(Read("dic_2")).Concat(Read("dic_3"));
        var unexplained = words.Where(word => !WordDefinitions.In(language)!.Explain(word)).ToList();

        // Up to 20 words may stay without a meaning, and the message lists them.
        Assert.True(unexplained.Count <= 20, string.Join(' ', unexplained));

        // The files carry the language in capitals, as in EN_common.
        string[] Read(string list) => JsonSerializer.Deserialize<string[]>(Bundles.ReadFile("words", $"{language.ToUpperInvariant()}_{list}"))!;
    }

    [Theory]
    [InlineData("FELT", "verb", "feel: ")]
    [InlineData("PAID", "verb", "pay: ")]
    [InlineData("BARKED", "verb", "bark: ")]
    [InlineData("HOPING", "verb", "hope: ")]
    [InlineData("TAPES", "noun", "tape: ")]
    [InlineData("AMERICANS", "noun", "American: ")]
    [InlineData("BABYSITS", "verb", "babysit: ")]
    [InlineData("VLOGGED", "verb", "vlog: ")]
    [InlineData("CRINGIER", "adjective", "cringy: ")]
    public void An_English_form_is_explained_by_the_headword_that_people_mean(string form, string kind, string headword)
    {
        // Only the first sense is looked at, since that is the one shown first; others may follow
        // it.
        var first = WordDefinitions.In("en")!.Define(form)[0];

        Assert.Equal(kind, first.POS);
        Assert.StartsWith(headword, first.definition, StringComparison.Ordinal);
    }

    /// <summary>
    /// Here every sense has to begin as given, so one from an unlikely headword fails even at the
    /// end. LAID is explained by a text of its own, without a headword in front.
    /// </summary>
    [Theory]
    [InlineData("GOING", "go: ")]
    [InlineData("WIVES", "wife: ")]
    [InlineData("LAID", "put ")]
    public void Nothing_far_fetched_explains_a_common_English_form(string form, string start) =>
        Assert.All(WordDefinitions.In("en")!.Define(form), sense => Assert.StartsWith(start, sense.definition, StringComparison.Ordinal));

    /// <summary>
    /// The form has to give the senses of the listed headwords, one after the other and nothing
    /// else. PODAS gives those of PODA and then of PODAR, while CORTADAS gives only those of
    /// CORTADA.
    /// </summary>
    [Theory]
    [InlineData("es", "PODAS", "PODA PODAR")]
    [InlineData("es", "PESAJES", "PESAJE")]
    [InlineData("es", "CONVERGE", "CONVERGER")]
    [InlineData("es", "TACITA", "TAZA TACITO")]
    [InlineData("es", "DUERME", "DORMIR")]
    [InlineData("es", "HICIESE", "HACER")]
    [InlineData("pt", "REVIDA", "REVIDAR")]
    [InlineData("pt", "CORTADAS", "CORTADA")]
    [InlineData("es", "PELONA", "PELON")]
    [InlineData("es", "VIEJITA", "VIEJO")]
    [InlineData("es", "UVITAS", "UVA")]
    [InlineData("pt", "GORDINHO", "GORDO")]
    [InlineData("pt", "BOQUINHA", "BOCA")]
    [InlineData("pt", "FOGUINHO", "FOGO")]
    [InlineData("pt", "NARIZINHO", "NARIZ")]
    [InlineData("pt", "CHAZINHO", "CHA")]
    [InlineData("pt", "VIZINHOS", "VIZINHO")]
    public void A_form_is_explained_by_its_own_headwords_and_by_none_that_it_only_looks_like(string language, string form, string headwords) =>
        Assert.Equal(headwords.Split(' ').SelectMany(WordDefinitions.In(language)!.Define), WordDefinitions.In(language)!.Define(form));

    /// <summary>
    /// Exactly one meaning may come back: for HACERLO the one that goes with the pronoun, and none
    /// of the others that the bare verb has.
    /// </summary>
    [Theory]
    [InlineData("RETIRARSE", "irse")]
    [InlineData("RETIRENSE", "irse")]
    [InlineData("HACERLO", "crear algo o llevarlo a cabo")]
    public void A_verb_with_a_pronoun_says_only_what_it_means_with_it(string form, string meaning) =>
        Assert.Equal([meaning], WordDefinitions.In("es")!.Define(form).Select(sense => sense.definition));

    /// <summary>
    /// The words are written without accents, as in GESTION. Only the kind of the first sense
    /// counts, so MIRAS has to begin with the verb and LUCES with the noun, whatever follows.
    /// </summary>
    [Theory]
    [InlineData("es", "GESTION", "sustantivo femenino")]
    [InlineData("es", "ESCUADRON", "sustantivo masculino")]
    [InlineData("pt", "REFLEXAO", "substantivo feminino")]
    [InlineData("es", "MIRAS", "verbo")]
    [InlineData("es", "TOMADA", "verbo")]
    [InlineData("es", "LUCES", "sustantivo femenino")]
    [InlineData("pt", "CHAMAS", "substantivo feminino")]
    [InlineData("pt", "PORTARIA", "substantivo feminino")]
    public void A_word_is_first_what_people_mean_and_nouns_have_their_gender(string language, string word, string kind) =>
        Assert.Equal(kind, WordDefinitions.In(language)!.Define(word)[0].POS);
}
