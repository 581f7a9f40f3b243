using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>
/// A folder of what players send to the makers of the game, which is never served. When it is full the oldest files go. A file's name
/// tells when it came and, by a mark, from whom.
/// </summary>
internal sealed class Inbox(string folder, string ending, double megabytes)
{
    private const int MarkLength = 16;

    private readonly BoundedFolder files = new(folder, megabytes, all => all.OrderBy(file => file.Name, StringComparer.Ordinal));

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

    private string EndOf(string player) => $"-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..MarkLength]}{ending}";
}
