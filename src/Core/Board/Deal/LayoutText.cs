using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>The text of a layout file: the deal as JSON, plain or packed.</summary>
public static class LayoutText
{
    /// <summary>So many deals has a last level, in the languages that end early.</summary>
    public const int MostDeals = 30;

    /// <summary>
    /// Where the levels of two languages name the same layout, the second has a board of its own in the file of this name.
    /// </summary>
    public static string NameIn(WordLanguage language, string layout) => $"{layout}_{language.Prefix}";

    /// <summary>Where a layout comes again in a later level, that level has a deal of its own in the file of this name.</summary>
    public static string NameAt(WordLanguage language, string layout, int level) => $"{layout}_{language.Prefix}{level}";

    /// <summary>The last level comes again for ever. Each of its further deals is in a file of this name.</summary>
    public static string NameAgain(WordLanguage language, string layout, int level, int deal) => $"{NameAt(language, layout, level)}_{deal}";

    /// <summary>The files that may hold a level's board. The first one that is there does.</summary>
    /// <param name="wins">How often the level was won before. Its deals come one after the other, then the first one again.</param>
    public static string[] NamesFor(WordLanguage language, string layout, int level, int wins = 0) =>
        [NameAgain(language, layout, level, wins % MostDeals), NameAt(language, layout, level), NameIn(language, layout), layout];

    /// <summary>A text that is no layout throws.</summary>
    public static GridData Read(string text) =>
        JsonConvert.DeserializeObject<GridData>(ZipHelper.DeZipStr(text))
        ?? throw new InvalidDataException("The layout is empty");

    public static string Write(GridData deal) => JsonConvert.SerializeObject(deal);

    public static string WritePacked(GridData deal) => ZipHelper.ZipStr(Write(deal));
}
