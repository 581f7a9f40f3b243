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
}
