using System.Text.Json;

namespace Cardwise.Host;

/// <summary>
/// Small values that outlive the program, by name. They are written on <see cref="Save"/>, which the game calls together with
/// its own saves. A value of another kind than asked for counts as missing.
/// </summary>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static readonly JsonSerializerOptions Format = new() { WriteIndented = true };

    private static Dictionary<string, JsonElement> values = [];
    private static string? folder;
    private static bool isChanged;

    public static bool Has(string key) => Values.ContainsKey(key);

    public static string GetText(string key, string whenMissing = "") =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : whenMissing;

    public static int GetInt(string key, int whenMissing = 0) =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : whenMissing;

    public static float GetFloat(string key, float whenMissing = 0) =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number ? value.GetSingle() : whenMissing;

    public static void SetText(string key, string value) => Set(key, JsonSerializer.SerializeToElement(value));

    public static void SetInt(string key, int value) => Set(key, JsonSerializer.SerializeToElement(value));

    public static void SetFloat(string key, float value) => Set(key, JsonSerializer.SerializeToElement(value));

    public static void Remove(string key) => isChanged |= Values.Remove(key);

    public static void Clear()
    {
        isChanged |= Values.Count > 0;
        Values.Clear();
    }

    /// <summary>Writes what changed. The new file replaces the old one in a single step; a failure is logged and tried again next time.</summary>
    public static void Save()
    {
        var current = Values;
        if (!isChanged) return;
        var path = Path.Combine(folder!, FileName);
        try
        {
            var unfinished = path + ".tmp";
            using (var file = File.Create(unfinished))
            {
                JsonSerializer.Serialize(file, current, Format);
                file.Flush(flushToDisk: true);
            }
            File.Move(unfinished, path, overwrite: true);
            isChanged = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error($"The preferences were not saved to {path}: {exception.Message}");
        }
    }

    private static Dictionary<string, JsonElement> Values
    {
        get
        {
            // Tests and options may move the folder: its own file counts then.
            if (folder == PrivateFolder.Path) return values;
            folder = PrivateFolder.Path;
            isChanged = false;
            return values = Read(Path.Combine(folder, FileName));
        }
    }

    private static void Set(string key, JsonElement value)
    {
        Values[key] = value;
        isChanged = true;
    }

    private static Dictionary<string, JsonElement> Read(string path)
    {
        if (!File.Exists(path)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(path)) ?? [];
        }
        catch (JsonException exception)
        {
            var aside = $"{path}.{DateTime.UtcNow:yyyyMMddHHmmss}.bad";
            HostLog.Error($"The preferences cannot be read ({exception.Message}); the file is kept as {aside}.");
            File.Move(path, aside, overwrite: true);
            return [];
        }
    }
}
