namespace Cardwise.Strangers;

/// <summary>They make one account after another, behind a proxy that hides who they are.</summary>
public sealed class AccountMakers : Stranger
{
    private const int Clients = 60;
    private const int OthersMilliseconds = 50;

    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(10);

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        using var server = new ServerProcess(terms.Program, folder);
        var address = server.Address;
        await Neighbour.WarmUp(address);
        using var end = new CancellationTokenSource(terms.Length);
        var makers = Enumerable.Range(0, Clients).Select(_ => Task.Run(() => MakeAccounts(address, end.Token))).ToList();
        await Task.Delay(terms.Length / 5);
        var (_, _, longest) = await Neighbour.Ask(address, LongestWait, Pause, end.Token);
        var made = await Task.WhenAll(makers);
        return [new($"{Name}: longest wait of others, beside {Clients} who made {made.Sum()}", longest.TotalMilliseconds, OthersMilliseconds * terms.Slack, "ms")];
    }

    private static async Task<int> MakeAccounts(string address, CancellationToken end)
    {
        using var client = Sender.CreateClient(Sender.Stranger, address);
        for (var made = 0; ; made++)
        {
            try
            {
                await client.Enter(Guid.NewGuid().ToString("N")[..13], "open sesame", isNew: true).WaitAsync(end);
            }
            catch (HttpRequestException)
            {
                made--;
            }
            catch (OperationCanceledException)
            {
                return made;
            }
        }
    }
}
