/*
 * Derives a book's colour, title and emblem from its table row. The emblem is looked up by the
 * cleaned title, in a map read from a JSON file at first use and then kept.
 */
using Cardwise.Host;
using Newtonsoft.Json;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>How the books of the shelf look: their colour, their emblem and their title without the breaks of the table.</summary>
public static class BookLooks
{
    private const string UnknownEmblem = "open-book";

    private static readonly string[] Colors = ["red", "blue", "orange", "green", "purple"];
    private static readonly Lazy<Dictionary<string, string>> Emblems = new(ReadEmblems);

    /// <summary>
    /// Icon "1" is red, "5" purple and "6" red again; text that is no number gives red.
    /// </summary>
    public static string GetColor(BookShelfConfig book) =>
        int.TryParse(book.icon, out var number) ? Colors[Math.Abs(number - 1) % Colors.Length] : Colors[0];

    /// <summary>
    /// The order matters: written-out breaks become real ones, a hyphen at a break joins its word,
    /// and only then do the other breaks become spaces.
    /// </summary>
    public static string GetTitle(BookShelfConfig book) => book.name.Replace("\\n", "\n").Replace("-\n", "").Replace('\n', ' ');

    public static string GetEmblem(BookShelfConfig book) =>
        Emblems.Value.GetValueOrDefault(GetTitle(book)) ?? Emblems.Value.GetValueOrDefault(book.name_show, UnknownEmblem);

    private static Dictionary<string, string> ReadEmblems()
    {
        var path = PackageFolder.Combine("books/emblems.json");
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(path)) ?? [];
        }
        catch (Exception problem) when (problem is IOException or JsonException)
        {
            // The empty map is kept too, so after a failure each book shows the open-book emblem
            // until the next start.
            HostLog.Error($"{path}: {problem.Message}");
            return [];
        }
    }
}
