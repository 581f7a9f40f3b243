/*
 * Looks up one word's forms: the singular gives its plural, the plural and lower case nothing.
 */
namespace TableDataConfig.Tests;

public class Format_ENTests
{
    [Fact]
    public void Only_the_words_of_books_have_forms()
    {
        var words = new Format_EN();

        Assert.Equal(["TEMPERAS"], words.GetWords("TEMPERA"));
        Assert.Empty(words.GetWords("TEMPERAS"));
        Assert.Empty(words.GetWords("tempera"));
    }
}
