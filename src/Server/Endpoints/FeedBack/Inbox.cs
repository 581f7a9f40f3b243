using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// A folder of what players send to the makers of the game, which is never served. When it is full the oldest files go of whoever has
/// the most there, so that nobody pushes out what others wrote. A file's name tells when it came and, by a mark, from whom.
/// </summary>
internal sealed class Inbox(string folder, string ending, double megabytes)
{
    private const int MarkLength = 16;

    private readonly BoundedFolder files = new(folder, megabytes, ChooseLeavers);

    public void Add(string player, DateTimeOffset now, byte[] content)
    {
        var name = FormattableString.Invariant($"{now:yyyyMMdd-HHmmss-fff}-{RandomNumberGenerator.GetHexString(8, lowercase: true)}{EndOf(player)}");
        if (!files.TryStore(name, content)) throw new Refusal(Refusal.Full, "there is no room for this");
    }

    public void Forget(string player)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*" + EndOf(player))) File.Delete(file);
    }

    /// <summary>A file goes the sooner the more room its player takes with it and his newer ones.</summary>
    private static IEnumerable<FileInfo> ChooseLeavers(IEnumerable<FileInfo> all)
    {
        var taken = new Dictionary<string, long>();
        var files = all.OrderByDescending(file => file.Name, StringComparer.Ordinal).Select(file => (File: file, Taken: TakeMore(file))).ToList();
        return files.OrderByDescending(one => one.Taken).ThenBy(one => one.File.Name, StringComparer.Ordinal).Select(one => one.File);

        long TakeMore(FileInfo file)
        {
            var player = file.Name.Split('-')[^1];
            return taken[player] = taken.GetValueOrDefault(player) + BoundedFolder.SizeOf(file.Length);
        }
    }

    private string EndOf(string player) => $"-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..MarkLength]}{ending}";
}
