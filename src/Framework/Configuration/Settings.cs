using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The build's settings file: every key, address and id that the game needs. It is read once, a section at a time, each into a
/// class of its own. What is absent is as it was when the program was built; what cannot be read ends the program.
/// </summary>
public static class Settings
{
    public const string FileName = "settings.json";

    private static readonly Lazy<SettingsFile> File = new(() => new(PackageFolder.Combine(FileName), Refuse));

    /// <summary>
    /// Reads the sections that no start can do without, on another thread: getting the library going takes as long as opening the
    /// window.
    /// </summary>
    public static void Prepare() => Task.Run(() =>
    {
        Section<AppConfig>(ProjectPathConfig.appConfigPath);
        Section<SaveFileSettings>("saveFiles");
    });

    public static T Section<T>(string name) where T : class, new() => File.Value.Section<T>(name);

    /// <summary>A program without an engine has to tell the reason itself.</summary>
    private static void Refuse(string reason)
    {
        if (!Engine.IsRunning) throw new InvalidDataException(reason);
        Engine.Current.Fail(reason);
    }
}
