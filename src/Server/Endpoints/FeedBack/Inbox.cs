using System.Globalization;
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

    /// <param name="isOnce">The same content once more on one day is no second message: its sender did not get the answer to the first.</param>
    public void Add(string player, DateTimeOffset now, byte[] content, bool isOnce = false)
    {
        var (day, time) = (now.ToString("yyyyMMdd", CultureInfo.InvariantCulture), now.ToString("HHmmss-fff", CultureInfo.InvariantCulture));
        var end = $"-{(isOnce ? HashOf(content) : RandomNumberGenerator.GetHexString(MarkLength, lowercase: true))[..8]}{EndOf(player)}";
        if (isOnce && Directory.Exists(folder) && Directory.EnumerateFiles(folder, $"{day}-*{end}").Any()) return;
        if (!files.TryStore($"{day}-{time}{end}", content)) throw new Refusal(Refusal.Full, "there is no room for this");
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

    private static string HashOf(byte[] content) => Convert.ToHexStringLower(SHA256.HashData(content))[..MarkLength];

    private string EndOf(string player) => $"-{HashOf(Encoding.UTF8.GetBytes(player))}{ending}";
}
