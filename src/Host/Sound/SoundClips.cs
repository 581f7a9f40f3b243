namespace Cardwise.Host;

/// <summary>All sounds by the names of their files in <c>content/sounds</c>, whatever the folder.</summary>
internal sealed class SoundClips
{
    private readonly Dictionary<string, SoundClip?> opened = [];
    private Dictionary<string, string>? files;

    /// <summary>Null for what is missing or broken; that is logged once.</summary>
    public SoundClip? Find(string name)
    {
        if (opened.TryGetValue(name, out var clip)) return clip;
        files ??= FindFiles();
        if (files.TryGetValue(name, out var path)) clip = SoundClip.Open(path);
        else HostLog.Error($"There is no sound '{name}' in content/sounds.");
        return opened[name] = clip;
    }

    private static Dictionary<string, string> FindFiles()
    {
        var folder = PackageFolder.Combine("sounds");
        return Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories).ToDictionary(path => Path.GetFileNameWithoutExtension(path))
            : [];
    }
}
