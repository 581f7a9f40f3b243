/*
 * Checks two parts of the dictionary without a screen: which words are asked for and how their
 * entries become pages and lines, and how a row of five dots follows the page.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Words;

public sealed class DefinitionTests
{
    [Fact]
    public void The_last_word_played_has_the_first_page()
    {
        var pages = new DictionaryPages(Enumerable.Range(1, 30).Select(number => $"W{number}"));
        // Of 30 words the last 25 are asked for, so the list starts at W6. W1 is left out, and its
        // entry is dropped from the reply below.
        Assert.StartsWith("W6,W7,", pages.RequestWords, StringComparison.Ordinal);

        List<WordInfo> reply = [Entry("W6", 1), Entry("W30", 2), Entry("W1", 0)];

        Assert.Equal(["W30", "W6"], pages.GetWordInfos(reply).Select(info => info.word));
        Assert.Equal([("(noun,feminine)", "a"), ("(verb,feminine)", "b")], DictionaryPages.GetLines(reply[1]));
        // Gender 1 reads masculine and 2 feminine. With gender 0 and no part of speech the label
        // is empty.
        Assert.Equal(("(noun,masculine)", "a"), DictionaryPages.GetLines(reply[0])[0]);
        Assert.Equal(("", "a"), DictionaryPages.GetLines(reply[2] with { content = [new WordDef("a", "")] })[0]);
        Assert.Empty(DictionaryPages.GetLines(reply[2] with { exist = 0 }));
    }

    /// <summary>Turns the pages one by one and back again. A star means that the row of dots slid.</summary>
    [Theory]
    [InlineData(1, "0 0")]
    [InlineData(3, "1 2 2 1 0 0")]
    [InlineData(5, "1 2 3 4 4 3 2 1 0 0")]
    [InlineData(8, "1 2 3 3* 3* 3* 4 4 3 2 1 1* 1* 1* 0 0")]
    public void Five_dots_show_the_place_among_any_number_of_pages(int count, string dots)
    {
        var progress = new PageProgress(count);

        // One turn more than there are pages to reach in each direction, to show that both ends
        // hold.
        var steps = Enumerable.Repeat(1, count).Concat(Enumerable.Repeat(-1, count));

        Assert.Equal(dots, string.Join(' ', steps.Select(Turn)));
        Assert.Equal((false, count > 1), (progress.HasPrevious, progress.HasNext));

        string Turn(int step)
        {
            // Kept before the turn, since Turn may move it. With 8 pages the mark waits on dot 3
            // while the row slides three times.
            var first = progress.FirstDot;
            progress.Turn(step);
            return progress.progressIndex + (progress.FirstDot == first ? "" : "*");
        }
    }

    private static WordInfo Entry(string word, int gender) => new(word, 1, gender, [new WordDef("a", "noun"), new WordDef("b", "verb")]);
}
