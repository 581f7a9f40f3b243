using Cardwise.Host;
using Newtonsoft.Json.Linq;

namespace ZendaFramework;

/// <summary>
/// The build's settings file: every key, address and id that the game needs, with a working default. It is read once,
/// a section at a time, each into a class of its own.
/// </summary>
public static class Settings
{
    public const string FileName = "settings.json";

    private static readonly Lazy<JObject> File = new(() =>
        JObject.Parse(System.IO.File.ReadAllText(PackageFolder.Combine(FileName))));

    /// <summary>A section as an object; a member that the file lacks keeps the default of its class.</summary>
    public static T Section<T>(string name) where T : class, new() => File.Value[name]?.ToObject<T>() ?? new T();
}
