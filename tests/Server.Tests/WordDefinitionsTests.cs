using System.Text.Json;
using Cardwise.Host;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class WordDefinitionsTests
{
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
        Assert.Throws<InvalidDataException>(() => WordDefinitions.Unpack(packed[..(packed.Length / 2)]));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("pt")]
    public void The_commonest_words_that_the_game_offers_are_explained(string language)
    {
        var common = JsonSerializer.Deserialize<string[]>(Bundles.ReadFile("words", $"{language.ToUpperInvariant()}_common"))!;
        var unexplained = common.Take(4000).Where(word => !WordDefinitions.In(language)!.Explain(word)).ToList();

        Assert.True(unexplained.Count <= 20, string.Join(' ', unexplained));
    }

    [Theory]
    [InlineData("FELT", "verb", "feel: ")]
    [InlineData("PAID", "verb", "pay: ")]
    [InlineData("BARKED", "verb", "bark: ")]
    [InlineData("HOPING", "verb", "hope: ")]
    [InlineData("TAPES", "noun", "tape: ")]
    [InlineData("AMERICANS", "noun", "American: ")]
    public void An_English_form_is_explained_by_the_headword_that_people_mean(string form, string kind, string headword)
    {
        var first = WordDefinitions.In("en")!.Define(form)[0];

        Assert.Equal(kind, first.POS);
        Assert.StartsWith(headword, first.definition, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("GOING", "go: ")]
    [InlineData("WIVES", "wife: ")]
    [InlineData("LAID", "put ")]
    public void Nothing_far_fetched_explains_a_common_English_form(string form, string start) =>
        Assert.All(WordDefinitions.In("en")!.Define(form), sense => Assert.StartsWith(start, sense.definition, StringComparison.Ordinal));

    [Theory]
    [InlineData("es", "GESTION", "sustantivo femenino")]
    [InlineData("es", "ESCUADRON", "sustantivo masculino")]
    [InlineData("pt", "REFLEXAO", "substantivo feminino")]
    public void Nouns_have_their_gender(string language, string noun, string kind) =>
        Assert.Equal(kind, WordDefinitions.In(language)!.Define(noun)[0].POS);
}
