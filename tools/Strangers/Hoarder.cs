using Cardwise.Server;

namespace Cardwise.Strangers;

/// <summary>Stores as many large copies as he can, always for another player.</summary>
public sealed class Hoarder : Stranger
{
    private const int CopyBytes = 4 * 1024 * 1024;
    private const int More = 10;

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        if (terms.IsShort) return [];
        using var server = new ServerProcess(terms.Program, folder);
        using var client = new PlainClient(server.Address);
        var most = ServerSettings.Read().CopyMegabytes;
        for (var i = 0; i < most * 1024 * 1024 / CopyBytes + More; i++) await client.PutCopy(await client.Register($"device {i}"), new byte[CopyBytes]);
        var kept = new DirectoryInfo(Path.Combine(folder, "copies")).GetFiles().Sum(copy => copy.Length);
        return [new($"{Name}: kept of his copies", kept / 1024.0 / 1024, most, "MB")];
    }
}
