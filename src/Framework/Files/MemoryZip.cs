using System.IO.Compression;

namespace ZendaFramework;

/// <summary>
/// Zip archives of plain files, in memory and within bounds, so that a stranger's archive can neither fill the memory nor name a
/// path. What is no archive or too large is an <see cref="InvalidDataException"/>.
/// </summary>
public static class MemoryZip
{
    public const int MostPacked = 4 * 1024 * 1024;
    public const int MostUnpacked = 64 * 1024 * 1024;

    private static readonly char[] Separators = ['/', '\\', ':'];

    /// <summary>Of any size: whoever is to keep the archive says whether it is too large.</summary>
    public static byte[] Pack(IEnumerable<(string Name, byte[] Content)> files)
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, content) in files)
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(content);
            }
        }
        return packed.ToArray();
    }

    /// <summary>The files in their order, each under its bare name. One that has no such name or cannot be read is left out.</summary>
    public static List<(string Name, byte[] Content)> Unpack(byte[] packed) => Unpack(packed, entry =>
    {
        var name = entry.FullName.Split(Separators)[^1];
        return IsName(name) && Read(entry) is { } content ? (name, content) : null;
    });

    /// <summary>
    /// The files at the archive's root, all or none: an entry that cannot be read, or whose path leads out of the archive, spoils it.
    /// </summary>
    public static List<(string Name, byte[] Content)> UnpackWhole(byte[] packed) => Unpack(packed, entry =>
    {
        var steps = entry.FullName.TrimEnd('/').Split(Separators);
        if (entry.FullName.Contains(':') || !steps.All(IsName)) throw new InvalidDataException("An entry leads out of the archive.");
        if (entry.FullName.IndexOfAny(Separators) >= 0) return null;
        return (entry.FullName, Read(entry) ?? throw new InvalidDataException("An entry of the archive cannot be read."));
    });

    private static bool IsName(string name) => name.Trim('.', ' ').Length > 0 && !name.Any(char.IsControl);

    private static List<(string Name, byte[] Content)> Unpack(byte[] packed, Func<ZipArchiveEntry, (string, byte[])?> take)
    {
        CheckSize(packed.Length, 0);
        using var archive = new ZipArchive(new MemoryStream(packed), ZipArchiveMode.Read);
        CheckSize(packed.Length, archive.Entries.Sum(entry => entry.Length is >= 0 and <= MostUnpacked ? entry.Length : MostUnpacked + 1L));
        var files = new List<(string, byte[])>();
        foreach (var entry in archive.Entries)
            if (take(entry) is { } file) files.Add(file);
        return files;
    }

    /// <summary>No more is read than the entry says that it holds.</summary>
    private static byte[]? Read(ZipArchiveEntry entry)
    {
        try
        {
            using var stream = entry.Open();
            var content = new byte[entry.Length];
            stream.ReadExactly(content);
            return content;
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or NotSupportedException or ArgumentException)
        {
            Log.w($"An entry of an archive cannot be read: {exception.Message}");
            return null;
        }
    }

    private static void CheckSize(long packed, long unpacked)
    {
        if (packed > MostPacked || unpacked > MostUnpacked) throw new InvalidDataException("The archive is too large.");
    }
}
