/*
 * Checks how whole numbers and fractions are written in each language, and that Spanish follows
 * the country of the device.
 */
using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework.Tests.Localisation;

public sealed class FiguresTests
{
    /// <summary>
    /// French parts thousands with a no-break space, U+00A0, so a number is not split at the end of
    /// a line.
    /// </summary>
    [Theory]
    [InlineData(AllLanguage.English, 999, "999")]
    [InlineData(AllLanguage.English, 4800, "4,800")]
    [InlineData(AllLanguage.English, -1234567, "-1,234,567")]
    [InlineData(AllLanguage.Thai, 4800, "4,800")]
    [InlineData(AllLanguage.Portuguese, 4800, "4.800")]
    [InlineData(AllLanguage.French, 4800, "4\u00A0800")]
    public void Each_language_has_its_own_mark_for_thousands(AllLanguage language, int amount, string text) =>
        Assert.Equal(text, Figures.Write(amount, language));

    /// <summary>
    /// The decimal mark differs from the same language's thousands mark: Portuguese writes 4.800
    /// but 1,78.
    /// </summary>
    [Theory]
    [InlineData(AllLanguage.English, "1.78")]
    [InlineData(AllLanguage.Portuguese, "1,78")]
    [InlineData(AllLanguage.French, "1,78")]
    public void No_fraction_looks_like_thousands(AllLanguage language, string text) => Assert.Equal(text, Figures.WriteFraction(1.78m, language));

    /// <summary>
    /// The country decides even where the device speaks English, as en-US shows; with no country,
    /// or an unknown one such as ZZ, the marks are those of Spain.
    /// </summary>
    [Theory]
    [InlineData("", "28.946 1,78")]
    [InlineData("es", "28.946 1,78")]
    [InlineData("es-AR", "28.946 1,78")]
    [InlineData("es-MX", "28,946 1.78")]
    [InlineData("en-US", "28,946 1.78")]
    [InlineData("es-CR", "28\u00A0946 1,78")]
    [InlineData("es-ZZ", "28.946 1,78")]
    public void Spanish_has_that_of_the_players_country(string device, string text)
    {
        // Without EngineTest as its base, the one test that sets Device.Locale has to bring its
        // own host.
        using var host = new HeadlessHost();
        Device.Locale = CultureInfo.GetCultureInfo(device);
        Assert.Equal(text, $"{Figures.Write(28946, AllLanguage.Spanish)} {Figures.WriteFraction(1.78m, AllLanguage.Spanish)}");
    }
}
