using Cardwise.Host;

namespace WordLists;

/// <summary>The words that the config tables name. The player is asked for them, so the dictionaries must hold them.</summary>
internal static class TableWords
{
    public static IEnumerable<string> English() =>
        [.. Shelf("EN"), .. Column("Format_EN", 1), .. Column("Format_EN", 4), .. Column("ENWordGroup", 1), .. Column("ENWordGroup", 3),
            .. Column("Extra_CommonWordsConfig", 1)];

    /// <summary>The words of the books of one word language, in their own spelling.</summary>
    public static IEnumerable<string> Shelf(string language) => Column("BookShelfConfig_" + language, 9);

    private static IEnumerable<string> Column(string table, int index) =>
        File.ReadLines(PackageFolder.Combine($"tables/{table}.tsv"))
            .SelectMany(line => line.Split('\t')[index].Split(';', StringSplitOptions.RemoveEmptyEntries));
}
