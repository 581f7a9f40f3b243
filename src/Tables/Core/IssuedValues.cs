using Newtonsoft.Json.Linq;
using ZendaFramework;

namespace TableDataConfig;

/// <summary>
/// The settings file's section "issuedValues": store keys and attribution tokens of whoever runs the game, by table, row
/// key and column, in place of the defaults in the tables.
/// </summary>
internal static class IssuedValues
{
    public static JObject Section { get; set; } = Settings.Section<JObject>("issuedValues");

    /// <summary>The value to use for a cell. An empty one stays so; "-1" is a key that has not been issued yet.</summary>
    public static string Replace(string cell, string table, string key, string column) =>
        cell != "" && Find(Find(Find(Section, table), key), column) is { } issued
            ? issued.ToString()
            : cell;

    private static JToken? Find(JToken? values, string name) => (values as JObject)?[name];
}
