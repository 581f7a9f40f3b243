namespace Cardwise.Host;

/// <summary>All sounds by the names of their files in <c>content/sounds</c>, whatever the folder.</summary>
internal sealed class SoundClips
{
    private readonly Dictionary<string, SoundClip?> opened = [];
    private Dictionary<string, BundleFile>? files;

    /// <summary>Null for what is missing or broken; that is logged once.</summary>
    public SoundClip? Find(string name)
    {
        if (opened.TryGetValue(name, out var clip)) return clip;
        files ??= Bundles.FilesIn("sounds", ".ogg");
        if (files.TryGetValue(name, out var file)) clip = SoundClip.Open(file);
        else HostLog.Error($"There is no sound '{name}' in content/sounds.");
        return opened[name] = clip;
    }
}
