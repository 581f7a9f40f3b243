using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>The text of a layout file: the deal as JSON, plain or packed.</summary>
public static class LayoutText
{
    /// <summary>
    /// Where the levels of two languages name the same layout, the second has a board of its own in the file of this name.
    /// </summary>
    public static string NameIn(WordLanguage language, string layout) => $"{layout}_{language.Prefix}";

    /// <summary>Where a layout comes again in a later level, that level has a deal of its own in the file of this name.</summary>
    public static string NameAt(WordLanguage language, string layout, int level) => $"{layout}_{language.Prefix}{level}";

    /// <summary>The files that may hold a level's board. The first one that is there does.</summary>
    public static string[] NamesFor(WordLanguage language, string layout, int level) => [NameAt(language, layout, level), NameIn(language, layout), layout];

    /// <summary>A text that is no layout throws.</summary>
    public static GridData Read(string text) =>
        JsonConvert.DeserializeObject<GridData>(ZipHelper.DeZipStr(text))
        ?? throw new InvalidDataException("The layout is empty");

    public static string Write(GridData deal) => JsonConvert.SerializeObject(deal);

    public static string WritePacked(GridData deal) => ZipHelper.ZipStr(Write(deal));
}
