using System.Text.Json;
using Cardwise.Host;

namespace MainGame;

/// <summary>Remote values from a JSON file of keys and texts in the player's folder. What is no text counts as absent.</summary>
public sealed class FileRemoteValues : IRemoteValues
{
    public const string FileName = "remote-values.json";

    private static readonly JsonDocumentOptions Readable = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private Dictionary<string, string> fetched = [];
    private Dictionary<string, string> active = [];

    public Task Fetch(TimeSpan cacheExpiration)
    {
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
            var values = new Dictionary<string, string>();
            foreach (var entry in JsonElement.Parse(File.ReadAllText(path), Readable).EnumerateObject())
                if (entry.Value.ValueKind == JsonValueKind.String) values[entry.Name] = entry.Value.GetString()!;
            return values;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            HostLog.Error($"{path} cannot be read: {exception.Message}");
            return [];
        }
    }
}
