/*
 * Maps file names to readers that OfFiles makes from loose paths and OfPack from the entries of a
 * zip archive. Contents are loaded anew at each BundleFile.Read, not when the bundle is made. A
 * packed bundle therefore has to stay undisposed until its files are read.
 */
using System.IO.Compression;

namespace Cardwise.Host;

/// <summary>A group of files that are opened together and known by their names without folder and ending.</summary>
public sealed class Bundle : IDisposable
{
    private readonly Dictionary<string, BundleFile> files = new(StringComparer.OrdinalIgnoreCase);
    private readonly ZipArchive? pack;

    private Bundle(IEnumerable<BundleFile> content, ZipArchive? pack)
    {
        this.pack = pack;
        // The first file keeps a name that differs only in ending or case: after "a.png", "A.json"
        // is left out.
        foreach (var file in content) files.TryAdd(Path.GetFileNameWithoutExtension(file.Name), file);
    }

    public IReadOnlyCollection<BundleFile> Files => files.Values;

    public BundleFile? Find(string name) => files.GetValueOrDefault(name);

    public void Dispose() => pack?.Dispose();

    internal static Bundle OfFiles(IEnumerable<string> paths) =>
        new(paths.Select(path => new BundleFile(Path.GetFileName(path), () => File.ReadAllBytes(path))), null);

    /// <summary>Null, and a line in the log, for a file that is damaged.</summary>
    internal static Bundle? OfPack(string path)
    {
        try
        {
            var pack = ZipFile.OpenRead(path);
            return new(pack.Entries.Select(entry => new BundleFile(entry.Name, () => Read(entry))), pack);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            HostLog.Error($"{path} cannot be opened: {exception.Message}");
            return null;
        }
    }

    private static byte[] Read(ZipArchiveEntry entry)
    {
        // Entries share their archive's one stream, so reads from the same pack must take turns.
        lock (entry.Archive)
        {
            using var content = entry.Open();
            var bytes = new byte[entry.Length];
            // A single Read may return fewer bytes than asked while decompressing; this fills the
            // array or throws.
            content.ReadExactly(bytes);
            return bytes;
        }
    }
}
