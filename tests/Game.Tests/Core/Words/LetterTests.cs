/*
 * Tests what WordMapModel knows of single letters: their score in each language, the plain letters
 * that stand for accented ones, and the random draws for boards, the pile and gloves. Each test
 * makes its own model, and draws by chance are checked as sets or ranges over many samples.
 */
using MainGame;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace Game.Tests.Words;

public sealed class LetterTests : WordTest
{
    [Theory]
    [InlineData(AllLanguage.English, "QU", 13)]
    [InlineData(AllLanguage.English, "$", 1)]
    [InlineData(AllLanguage.Spanish, "Ñ", 10)]
    [InlineData(AllLanguage.Spanish, "QU", 1)]
    [InlineData(AllLanguage.Portuguese, "J", 10)]
    [InlineData(AllLanguage.French, "J", 1)]
    public void Letters_are_worth_what_their_language_says(AllLanguage language, string letter, int score) =>
        Assert.Equal(score, CreateModel(language).GetWordScore(letter));

    [Theory]
    [InlineData(AllLanguage.Spanish, "PINGÜINO", "PINGUINO")]
    [InlineData(AllLanguage.Spanish, "FAÇADE", "FAÇADE")]
    [InlineData(AllLanguage.Portuguese, "CORAÇÃO", "CORACAO")]
    [InlineData(AllLanguage.English, "CAFÉ", "CAFÉ")]
    public void Cards_carry_plain_letters(AllLanguage language, string word, string plain) =>
        Assert.Equal(plain, CreateModel(language).ResetWord(word));

    /// <summary>
    /// The plain word comes first, then one accent at a time from left to right. Spellings with
    /// two, such as ÑIÑO, are not made.
    /// </summary>
    [Fact]
    public void Spellings_have_one_accent_each() =>
        Assert.Equal(["NINO", "ÑINO", "NÍNO", "NIÑO", "NINÓ"], CreateModel(AllLanguage.Spanish).GetWordVariants("NIÑO"));

    [Fact]
    public void Letters_for_boards_come_by_weight()
    {
        var model = CreateModel();
        var letters = Tables.GetDataConfig<WordScoreConfig_EN>().data.Keys.ToList();

        // The argument lists the letters to avoid. With all of them barred only the wild card is
        // left; with all but K barred, K.
        Assert.Equal("$", model.GetRandomWordByDiff(letters));
        Assert.Equal("K", model.GetRandomWordByDiff([.. letters.Where(letter => letter != "K")]));
        var drawn = Enumerable.Range(0, 10_000).CountBy(_ => model.GetRandomWordByDiff(["A"])).ToDictionary();
        Assert.False(drawn.ContainsKey("Z") || drawn.ContainsKey("A"));
        // A wide range, as chance moves the counts even over 10,000 draws.
        Assert.InRange(drawn["S"], 5 * drawn["X"], 12 * drawn["X"]);
    }

    [Theory]
    [InlineData(AllLanguage.Spanish, "KW")]
    [InlineData(AllLanguage.Portuguese, "KWY")]
    public void No_letter_is_drawn_that_the_language_hardly_has(AllLanguage language, string strange)
    {
        var model = CreateModel(language);

        var drawn = Enumerable.Range(0, 10_000).Select(_ => model.GetRandomWordByDiff(null)).Distinct();

        // Q and Z are missing from this alphabet, so they must not be drawn in either language.
        Assert.Equal("ABCDEFGHIJKLMNOPRSTUVWXY".Except(strange).Select(letter => $"{letter}"), drawn.Order());
        // K and W weigh nine times as much as V, so V comes reliably only if the strange letters
        // are left out of the tier.
        var gloves = new Dictionary<int, (List<string> Letters, List<float> Weights)> { [5] = (["K", "V", "W"], [9, 1, 9]) };
        Assert.Equal("V", model.GetWordByScore("Y", gloves));
        Assert.DoesNotContain(Enumerable.Range(0, 1000).Select(_ => model.GetRandomWord()), strange.Contains);
    }

    [Fact]
    public void Letters_for_the_pile_come_by_score()
    {
        var model = CreateModel();

        Assert.Contains(model.GetRandomWordByExtraWord([5], "V"), new[] { "K", "W" });
        // QU is the only letter worth 13, so barring it leaves nothing to draw.
        Assert.Null(model.GetRandomWordByExtraWord([13], "QU"));
        // No letter is worth 99; the draw then falls back to the whole table and does not fail.
        Assert.Contains(model.GetRandomWordByExtraWord([99], "QU"), Tables.GetDataConfig<WordScoreConfig_EN>().data.Keys);
    }

    [Theory]
    [InlineData("Q", "Z")]
    [InlineData("QU", "QU")]
    [InlineData("$", "$")]
    [InlineData("J", "X")]
    [InlineData("K", "K")]
    public void Gloves_swap_letters_of_one_score(string letter, string expected)
    {
        // Only score 8 has a tier, so J can become X, while K, QU and the wild card come back
        // unchanged. Q turns into Z without a tier.
        var tiers = new Dictionary<int, (List<string> Letters, List<float> Weights)> { [8] = (["J", "X"], [1, 4]) };

        Assert.Equal(expected, CreateModel().GetWordByScore(letter, tiers));
        // Drawing X lowers its weight from 4 to 2 in the caller's own list, so it is less likely
        // next time. The other letters leave the tier as it was.
        Assert.Equal(letter == "J" ? [1, 2] : [1, 4], tiers[8].Weights);
    }
}
