/*
 * Pins the exact results of the text, number, list and argument helpers, mostly as tables of input
 * and expected output. The helpers are pure functions here, so the class needs no engine and does
 * not derive from EngineTest. Several helpers look alike but differ in rounding, in letter case or
 * on null, and the tables set those differences side by side.
 */
namespace ZendaFramework.Tests;

public class TextTests
{
    /// <summary>
    /// CapitalFirstAny raises a letter after any non-letter, so "don't" becomes "Don'T", and it
    /// leaves the other letters alone. It also turns null into an empty text, while the other three
    /// hand null back.
    /// </summary>
    [Theory]
    [InlineData("hELLO  wORLD", "HELLO  wORLD", "Hello  world", "Hello  World", "HELLO  WORLD")]
    [InlineData("don't stop", "Don't stop", "Don't stop", "Don't Stop", "Don'T Stop")]
    [InlineData("", "", "", "", "")]
    [InlineData(null, null, null, null, "")]
    public void Capitals(string? text, string? first, string? onlyFirst, string? allWords, string firstAny)
    {
        Assert.Equal(first, text.FirstToUpper());
        Assert.Equal(onlyFirst, text.OnlyFirstToUpper());
        Assert.Equal(allWords, text.AllWordFirstToUpper());
        Assert.Equal(firstAny, text.CapitalFirstAny());
    }

    /// <summary>
    /// The first form rounds to one decimal, so 10999 gives 11.0K; the second cuts off, giving 10K,
    /// and leaves 1250 whole. The third groups the digits and rounds once it shortens, so 9999999
    /// becomes 10,000K.
    /// </summary>
    [Theory]
    [InlineData(999, "999", "999", "999")]
    [InlineData(1250, "1.3K", "1250", "1,250")]
    [InlineData(12000, "12K", "12K", "12,000")]
    [InlineData(10999, "11.0K", "10K", "10,999")]
    [InlineData(9999999, "10000.0K", "9999K", "10,000K")]
    [InlineData(1234567890, "1234567.9K", "1234567K", "1,235M")]
    public void Short_amounts(int amount, string custom, string full, string grouped)
    {
        Assert.Equal(custom, NumberHelper.ToCustomKFormat(amount));
        Assert.Equal(full, Helper.FormatAmount(amount));
        Assert.Equal(grouped, amount.ToString().NumToString());
    }

    /// <summary>
    /// An empty or unreadable piece becomes 0 and keeps its place, so later numbers do not shift;
    /// an empty text or a null splitter gives an empty list.
    /// </summary>
    [Theory]
    [InlineData("1;;x;4", ";", "1 0 0 4")]
    [InlineData("7-8", "-", "7 8")]
    [InlineData("", ";", "")]
    [InlineData("5", null, "")]
    public void Lists_in_configuration(string text, string? splitter, string numbers) =>
        Assert.Equal(numbers, string.Join(' ', Helper.String2ListInt(text, splitter)));

    /// <summary>A float read as an int, or the reverse, is a caller's mistake that must not turn into a value.</summary>
    [Fact]
    public void Arguments_are_read_by_their_exact_type()
    {
        object?[] args = [3, 2.5f, null, "text", DayOfWeek.Friday];
        // Index 4 holds an enumeration member, which is not taken for an int, and indexes 9 and -1
        // lie outside the array; all of them give the fallback 7.
        Assert.Equal((3, 7, 7, 7, 7), (ListHelper.TryGet(args, 0, 7), ListHelper.TryGet(args, 1, 7), ListHelper.TryGet(args, 4, 7),
            ListHelper.TryGet(args, 9, 7), ListHelper.TryGet(args, -1, 7)));
        Assert.Equal(0f, ListHelper.TryGet<float>(args, 0));
        Assert.Equal("none", ListHelper.TryGet(args, 2, "none"));
        Assert.Equal(DayOfWeek.Friday, ListHelper.TryGet<DayOfWeek>(args, 4));
        Assert.Equal(0, ListHelper.TryGet<int>(null, 0));
    }

    /// <summary>The server signs the same text, so order and form matter.</summary>
    [Fact]
    public void Signed_parameters()
    {
        var parameters = new Dictionary<string, object?> { ["userId"] = 5, ["uid"] = null, ["Time"] = 1.5, ["a_b"] = true };
        // Sorting ignores case, or Time would come before a_b, and a null value keeps its key with
        // nothing after the equals sign.
        Assert.Equal("a_b=True&Time=1.5&uid=&userId=5", parameters.SortDictionary().AppendUrlStr());
    }

    [Fact]
    public void Every_ordering_of_letters()
    {
        // The order is part of the result: cba comes before cab, as it does when letters are
        // swapped in place.
        Assert.Equal(["abc", "acb", "bac", "bca", "cba", "cab"], ListHelper.GetPermutations(["a", "b", "c"]));
        Assert.Empty(ListHelper.GetPermutations([]));
    }
}
