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

    public void Add(string player, DateTimeOffset now, byte[] content)
    {
        var name = FormattableString.Invariant($"{now:yyyyMMdd-HHmmss-fff}-{RandomNumberGenerator.GetHexString(8, lowercase: true)}{EndOf(player)}");
        Uploads.Store(Path.Combine(folder, name), content);
        var room = megabytes * 1024 * 1024 - Math.Max(content.Length, Block);
        foreach (var file in new DirectoryInfo(folder).GetFiles().Where(file => file.Name != name).OrderByDescending(file => file.Name, StringComparer.Ordinal))
        {
            room -= Math.Max(file.Length, Block);
            if (room < 0) file.Delete();
        }
    }

    public void Forget(string player)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*" + EndOf(player))) File.Delete(file);
    }

    private string EndOf(string player) => $"-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..MarkLength]}{ending}";
}
