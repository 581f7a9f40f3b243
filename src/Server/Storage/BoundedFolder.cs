namespace Cardwise.Server;

/// <summary>A folder that is kept within a bound: when it is full, files that may go make room for a new one.</summary>
/// <param name="chooseLeavers">Of all files those that may go, in their order.</param>
internal sealed class BoundedFolder(string folder, double megabytes, Func<IEnumerable<FileInfo>, IEnumerable<FileInfo>> chooseLeavers)
{
    /// <summary>The least that a file takes on a disk, which also keeps their number within bounds.</summary>
    private const long Block = 4096;

    /// <summary>A full folder is cleared by this share, or every write would have to list it while all other writers wait.</summary>
    private const int ClearedShare = 16;

    /// <summary>Bytes that fit in. Known from one look at the folder, and counted on from there.</summary>
    private long room;

    /// <summary>Bytes of the files that may go; before the first look any number. Another look is worth it only for them.</summary>
    private long clearable = long.MaxValue / 2;

    /// <summary>Stores a file, also in the place of its older self.</summary>
    /// <returns>False when there is no room for a new one, whoever leaves.</returns>
    public bool TryStore(string name, byte[] content)
    {
        var file = new FileInfo(Path.Combine(folder, name));
        var more = SizeOf(content.Length) - (file.Exists ? SizeOf(file.Length) : 0);
        if (more > room && more - room <= clearable) MakeRoom(more, file.FullName);
        if (more > room && !file.Exists) return false;
        Uploads.Store(file.FullName, content);
        room -= more;
        file.Refresh();
        if (chooseLeavers([file]).Any()) clearable += more;
        return true;
    }

    public static long SizeOf(long length) => Math.Max(length, Block);

    private void MakeRoom(long wanted, string stays)
    {
        var most = (long)(megabytes * 1024 * 1024);
        var files = Directory.CreateDirectory(folder).GetFiles();
        room = most - files.Sum(file => SizeOf(file.Length));
        var leavers = chooseLeavers(files).ToList();
        clearable = leavers.Sum(file => SizeOf(file.Length));
        if (room >= wanted) return;
        wanted += most / ClearedShare / Block * Block;
        foreach (var file in leavers.Where(file => file.FullName != stays).TakeWhile(_ => room < wanted))
        {
            room += SizeOf(file.Length);
            clearable -= SizeOf(file.Length);
            file.Delete();
        }
    }
}
