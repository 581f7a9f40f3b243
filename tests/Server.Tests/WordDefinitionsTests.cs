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
}
