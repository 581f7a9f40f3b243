/*
 * Checks the strings files in the package folder itself, not samples, so a translation mistake
 * fails here. The languages are taken from the folder names under Localization, and English, read
 * once, is what the others are measured against. Read goes through the same StringsFile reader for
 * all of them.
 */
using System.Text.RegularExpressions;
using Cardwise.Host;

namespace ZendaFramework.Tests.Localisation;

public sealed class StringsFilesTests
{
    private static readonly string[] Languages = [.. Directory.GetDirectories(PackageFolder.Combine("Localization")).Select(path => Path.GetFileName(path)!)];

    private static readonly Dictionary<LanguageDefine, string> English = Read("English");

    /// <summary>Names, and what is called the same in English, Spanish and Portuguese.</summary>
    private const string SameWords =
        "Arizona, Avatar, Bali, Bangkok, Barcelona, Burj Khalifa, Cardwise VIP, Chichén Itzá, English, Español, Grossmünster, "
        + "Hallgrímskirkja, Hong Kong, Honshu, Kiyomizu-dera, Las Vegas, London Eye, Louvre, Machu Picchu, Manneken Pis, Marrakech, "
        + "Monument Valley, Nevada, Ponte Vecchio, Popular, Português, Queenstown, Santorini, Space Needle, Stonehenge, Taj Mahal, "
        + "Tanah Lot, Tegallalang, The Shard, Times Square, Tsutenkaku, VIP, Wyoming, Yellowstone, ";

    /// <summary>
    /// Both sides are sorted because the comparison goes item by item; a folder that matches no
    /// language fails as well as a language without a folder.
    /// </summary>
    [Fact]
    public void All_languages_but_two_have_their_texts() =>
        Assert.Equal(Enum.GetNames<AllLanguage>().Except(["Unknown", "Thai", "Vietnamese"]).Order(), Languages.Order());

    /// <summary>A key that is missing shows as its name, and a placeholder too many shows no text at all.</summary>
    [Fact]
    public void Every_language_has_every_text_with_the_same_arguments()
    {
        // Problems are gathered rather than asserted one by one, so a single run lists them for
        // all languages.
        var problems = new List<string>();
        foreach (var language in Languages)
        {
            var texts = Read(language);
            // Enum.GetValues sorts by value, so Skip(1) leaves out the member with the lowest one,
            // which needs no text.
            problems.AddRange(Enum.GetValues<LanguageDefine>().Skip(1).Except(texts.Keys).Select(key => $"{language}: {key} is missing"));
            // "{1} of {0}" and "{0} of {1}" both come down to "{0}{1}" and so match, while a
            // placeholder used twice differs from one used once.
            problems.AddRange(texts.Where(text => Arguments(text.Value) != Arguments(English[text.Key])).Select(text => $"{language}: {text}"));
        }
        Assert.Empty(problems);
    }

    /// <summary>In the languages that a player can choose.</summary>
    [Theory]
    [InlineData("Spanish", "Aurora, Australia, India, Neuschwanstein, Patagonia, Seychelles")]
    [InlineData("Portuguese", "Bravo!, Grand Canyon, Notre-Dame, Paris, Peru, Rio de Janeiro, Sagrada Família, Sydney, Tower Bridge")]
    public void No_text_was_left_in_English(string language, string sameWords)
    {
        // SameWords ends with a comma and a space, so the two lists join cleanly before they are
        // split.
        var same = (SameWords + sameWords).Split(", ");
        // A text counts as untranslated if it equals the English one, holds at least one letter
        // and is not listed; a text of mere digits and placeholders may be the same everywhere.
        Assert.DoesNotContain(Read(language), text => text.Value == English[text.Key] && text.Value.Any(char.IsLetter) && !same.Contains(text.Value));
    }

    /// <summary>Languages may need them in another order.</summary>
    private static string Arguments(string text) => string.Concat(Regex.Matches(text, @"\{\d+\}").Select(found => found.Value).Order());

    private static Dictionary<LanguageDefine, string> Read(string language) =>
        StringsFile.Read(File.ReadAllBytes(PackageFolder.Combine($"Localization/{language}/strings.json")));
}
