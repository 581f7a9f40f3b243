using System.Text.Json;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The build's settings file: every key, address and id that the game needs, with a working default. It is read once,
/// a section at a time, each into a class of its own.
/// </summary>
public static class Settings
{
    public const string FileName = "settings.json";

    private static readonly JsonDocumentOptions Readable = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private static readonly Lazy<JsonElement> File = new(() =>
        JsonDocument.Parse(System.IO.File.ReadAllBytes(PackageFolder.Combine(FileName)), Readable).RootElement);

    /// <summary>Reads the file on another thread, for a start that has other things to do.</summary>
    public static void Prepare() => Task.Run(() => File.Value);

    /// <summary>A section as an object; a member that the file lacks keeps the default of its class.</summary>
    public static T Section<T>(string name) where T : class, new()
    {
        var section = new T();
        if (Section(name) is { ValueKind: JsonValueKind.Object } values) SettingsReader.Fill(section, values);
        return section;
    }

    /// <summary>A section as it is written; an undefined value when the file lacks it.</summary>
    public static JsonElement Section(string name) => File.Value.TryGetProperty(name, out var section) ? section : default;
}
