using System.Globalization;
using System.Text.Json;

namespace Cardwise.Host;

/// <summary>
/// Small values that outlive the program, by name. They are written on <see cref="Save"/>, which the game calls together with
/// its own saves. A value of another kind than asked for counts as missing.
/// </summary>
/// <remarks>The file is read and written by hand: a serialiser would take longer to start than the first frame may.</remarks>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static readonly JsonWriterOptions Format = new() { Indented = true };

    private static Dictionary<string, JsonElement> values = [];
    private static string? folder;
    private static bool isChanged;
    private static bool isHeld;
    private static Task<bool> lastWrite = Task.FromResult(true);

    public static bool Has(string key) => Values.ContainsKey(key);

    public static string GetText(string key, string whenMissing = "") =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : whenMissing;

    public static int GetInt(string key, int whenMissing = 0) =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : whenMissing;

    public static float GetFloat(string key, float whenMissing = 0) =>
        Values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number ? value.GetSingle() : whenMissing;

    public static void SetText(string key, string value) => Set(key, $"\"{JsonEncodedText.Encode(value)}\"");

    public static void SetInt(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Remove(string key) => isChanged |= Values.Remove(key);

    public static void Clear()
    {
        isChanged |= Values.Count > 0;
        Values.Clear();
    }

    /// <summary>Writes what changed. The new file replaces the old one in a single step; a failure is logged and tried again next time.</summary>
    public static void Save()
    {
        WaitForDisk();
        var current = Values;
        if (!isChanged) return;
        if (TryWrite(Path.Combine(folder!, FileName), current)) isChanged = false;
    }

    /// <summary>As <see cref="Save"/>, but the frame does not wait for the disk.</summary>
    public static void SaveInBackground()
    {
        var copy = new Dictionary<string, JsonElement>(Values);
        var path = Path.Combine(folder!, FileName);
        isChanged = false;
        lastWrite = lastWrite.ContinueWith(_ => TryWrite(path, copy), TaskScheduler.Default);
    }

    /// <summary>Ends when nothing is being written in the background. What failed there is left to the next save.</summary>
    public static void WaitForDisk()
    {
        isChanged |= !lastWrite.Result;
        lastWrite = Task.FromResult(true);
    }

    private static Dictionary<string, JsonElement> Values
    {
        get
        {
            // Tests and options may move the folder: its own file counts then.
            if (folder == PrivateFolder.Path) return values;
            WaitForDisk();
            folder = PrivateFolder.Path;
            isChanged = false;
            values = [];
            var path = Path.Combine(folder, FileName);
            isHeld = !HeldFile.Outwait(() => TryRead(path));
            if (isHeld)
            {
                Engine.Current.Fail(
                    $"{path} cannot be opened. Another program, such as a backup, may be holding it, or it belongs to another user. " +
                    "Please start the game again in a moment.");
            }
            return values;
        }
    }

    private static bool TryRead(string path)
    {
        try
        {
            values = JsonFile.Read(path, Read);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>A file that nobody could read stays as it is.</summary>
    private static bool TryWrite(string path, Dictionary<string, JsonElement> all) => !isHeld && JsonFile.Write(path, file => Write(file, all));

    private static void Set(string key, string json)
    {
        Values[key] = JsonElement.Parse(json);
        isChanged = true;
    }

    private static void Write(Stream file, Dictionary<string, JsonElement> all)
    {
        using var writer = new Utf8JsonWriter(file, Format);
        writer.WriteStartObject();
        foreach (var (key, value) in all)
        {
            writer.WritePropertyName(key);
            value.WriteTo(writer);
        }
        writer.WriteEndObject();
    }

    private static Dictionary<string, JsonElement> Read(byte[] file)
    {
        var root = JsonElement.Parse(file);
        if (root.ValueKind != JsonValueKind.Object) throw new JsonException("it holds no names");
        var read = new Dictionary<string, JsonElement>();
        foreach (var property in root.EnumerateObject()) read[property.Name] = property.Value;
        return read;
    }
}
