using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// A folder of what players send to the makers of the game, which is never served. When it is full the oldest files go. A file's name
/// tells when it came and, by a mark, from whom.
/// </summary>
internal sealed class Inbox(string folder, string ending, double megabytes)
{
    /// <summary>The least that a file takes on a disk, which also keeps their number within bounds.</summary>
    private const long Block = 4096;

    private const int MarkLength = 16;

    /// <summary>A full folder is cleared by this share, or every write would have to list it while all other writers wait.</summary>
    private const int ClearedShare = 16;

    /// <summary>Bytes that fit in without a look at the folder.</summary>
    private long room;

    public void Add(string player, DateTimeOffset now, byte[] content)
    {
        var name = FormattableString.Invariant($"{now:yyyyMMdd-HHmmss-fff}-{RandomNumberGenerator.GetHexString(8, lowercase: true)}{EndOf(player)}");
        Uploads.Store(Path.Combine(folder, name), content);
        room -= Math.Max(content.Length, Block);
        if (room < 0) MakeRoom(name);
    }

    public void Forget(string player)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*" + EndOf(player))) File.Delete(file);
    }

    private void MakeRoom(string newest)
    {
        var most = (long)(megabytes * 1024 * 1024);
        var sizes = new DirectoryInfo(folder).GetFiles().OrderBy(file => file.Name, StringComparer.Ordinal)
            .Select(file => (File: file, Bytes: Math.Max(file.Length, Block))).ToList();
        room = most - sizes.Sum(size => size.Bytes);
        if (room >= 0) return;
        var wanted = most / ClearedShare / Block * Block;
        foreach (var (file, bytes) in sizes.Where(size => size.File.Name != newest).TakeWhile(_ => room < wanted))
        {
            file.Delete();
            room += bytes;
        }
    }

    private string EndOf(string player) => $"-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..MarkLength]}{ending}";
}
