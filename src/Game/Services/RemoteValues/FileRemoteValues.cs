/*
 * Serves remote values in two steps: Fetch reads the whole file into one dictionary, and Activate
 * makes that dictionary the one GetText looks in. Until Activate is called, readers keep seeing
 * the earlier values.
 */
using Cardwise.Host;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>Remote values from a JSON file of keys and texts in the player's folder. What is no text counts as absent.</summary>
public sealed class FileRemoteValues : IRemoteValues
{
    public const string FileName = "remote-values.json";

    /// <summary>
    /// Without this, Json.NET would turn a text that looks like an ISO date into a DateTime, and
    /// the filter in Read would drop it.
    /// </summary>
    private static readonly JsonSerializerSettings PlainTexts = new() { DateParseHandling = DateParseHandling.None };

    private Dictionary<string, string> fetched = [];
    private Dictionary<string, string> active = [];

    public Task Fetch(TimeSpan cacheExpiration)
    {
        // Reads the file on each call, whatever the expiration. A failed read also completes
        // normally, with an empty set that the next Activate puts in force.
        fetched = Read(PrivateFolder.Combine(FileName));
        return Task.CompletedTask;
    }

    public Task Activate()
    {
        active = fetched;
        return Task.CompletedTask;
    }

    public string GetText(string key) => active.GetValueOrDefault(key, "");

    private static Dictionary<string, string> Read(string path)
    {
        if (!File.Exists(path)) return [];
        try
        {
            var values = JsonConvert.DeserializeObject<Dictionary<string, object?>>(File.ReadAllText(path), PlainTexts) ?? [];
            // For example, "5" in quotes is kept, while a bare 5, true or null is left out.
            return values.Where(entry => entry.Value is string).ToDictionary(entry => entry.Key, entry => (string)entry.Value!);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            HostLog.Error($"{path} cannot be read: {exception.Message}");
            return [];
        }
    }
}
