using Cardwise.Server;

namespace Cardwise.Strangers;

/// <summary>Stores as many large copies as he can, always for another player and then for another account.</summary>
public sealed class Hoarder : Stranger
{
    private const int CopyBytes = 4 * 1024 * 1024;
    private const int More = 10;

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        if (terms.IsShort) return [];
        using var server = new ServerProcess(terms.Program, folder);
        using var client = Sender.CreateClient(Sender.Stranger, server.Address);
        using var newcomer = Sender.CreateClient(Sender.Neighbour, server.Address);
        var most = ServerSettings.Read().CopyMegabytes;
        var copies = (int)(most * 1024 * 1024 / CopyBytes) + More;
        for (var i = 0; i < copies; i++) await client.PutCopy(await client.Register($"device {i}"), new byte[CopyBytes]);
        var kept = CountMegabytes(_ => true);
        for (var i = 0; i < copies; i++)
        {
            var place = await client.MakeAccountWithPlace($"hoard {i}");
            for (var size = CopyBytes; size > 0 && !await client.TryPut(place, new byte[size]); size = size * 3 / 4);
        }
        var isRefused = !await newcomer.TryPut(await newcomer.MakeAccountWithPlace("Ana"), new byte[CopyBytes]);
        var keptOfAccounts = CountMegabytes(owner => !Fields.IsPlayer(owner));
        return
        [
            new($"{Name}: kept of his copies", kept, most, "MB"),
            new($"{Name}: kept of his copies with accounts", keptOfAccounts, most / 2, "MB"),
            new($"{Name}: newcomers without room", isRefused ? 1 : 0, 0),
        ];

        double CountMegabytes(Func<string, bool> isCounted) => new DirectoryInfo(Path.Combine(folder, "copies")).GetFiles()
            .Where(copy => isCounted(Path.GetFileNameWithoutExtension(copy.Name))).Sum(copy => copy.Length) / 1024.0 / 1024;
    }
}
