using System.Text.RegularExpressions;
using Cardwise.Host;

namespace ZendaFramework.Tests.Localisation;

public sealed class StringsFilesTests
{
    private static readonly string[] Languages = [.. Directory.GetDirectories(PackageFolder.Combine("Localization")).Select(path => Path.GetFileName(path)!)];

    private static readonly Dictionary<LanguageDefine, string> English = Read("English");

    [Fact]
    public void All_languages_but_two_have_their_texts() =>
        Assert.Equal(Enum.GetNames<AllLanguage>().Except(["Unknown", "Thai", "Vietnamese"]).Order(), Languages.Order());

    /// <summary>A key that is missing shows as its name, and a placeholder too many shows no text at all.</summary>
    [Fact]
    public void Every_language_has_every_text_with_the_same_arguments()
    {
        var problems = new List<string>();
        foreach (var language in Languages)
        {
            var texts = Read(language);
            problems.AddRange(Enum.GetValues<LanguageDefine>().Skip(1).Except(texts.Keys).Select(key => $"{language}: {key} is missing"));
            problems.AddRange(texts.Where(text => Arguments(text.Value) != Arguments(English[text.Key])).Select(text => $"{language}: {text}"));
        }
        Assert.Empty(problems);
    }

    /// <summary>Languages may need them in another order.</summary>
    private static string Arguments(string text) => string.Concat(Regex.Matches(text, @"\{\d+\}").Select(found => found.Value).Order());

    private static Dictionary<LanguageDefine, string> Read(string language) =>
        StringsFile.Read(File.ReadAllBytes(PackageFolder.Combine($"Localization/{language}/strings.json")));
}
