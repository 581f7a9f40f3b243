using System.Net.Sockets;
using System.Text;

namespace Cardwise.Strangers;

/// <summary>Very many connections of one sender, beside which a neighbour wants to know the time.</summary>
/// <param name="deed">What they do, for the report.</param>
public abstract class Crowd(string deed, int size) : Stranger
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        using var server = new ServerProcess(terms.Program, folder, limits: true);
        var (address, longestWait) = (server.Address, TimeSpan.FromSeconds(terms.Slack));
        await Neighbour.WarmUp(address);
        using var end = new CancellationTokenSource(terms.Length);
        var crowd = Enumerable.Range(0, size).Select(_ => Task.Run(() => Bother(address, end.Token))).ToList();
        // They need a moment to get in.
        await Task.Delay(terms.Length / 5);
        var (asked, unanswered, longest) = await Neighbour.Ask(address, longestWait, Pause, end.Token);
        await Task.WhenAll(crowd);
        return
        [
            new($"{Name}: unanswered of {asked}, beside {size} {deed}", unanswered, 0),
            new($"{Name}: longest wait of the neighbour", longest.TotalMilliseconds, longestWait.TotalMilliseconds, "ms"),
        ];
    }

    /// <summary>Uses a new connection until the server ends it.</summary>
    protected abstract Task Use(Socket line, CancellationToken end);

    protected static ArraySegment<byte> Text(string text) => Encoding.ASCII.GetBytes(text);

    private async Task Bother(string address, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            try
            {
                using var line = await Sender.Connect(Sender.Stranger, address, end);
                await Use(line, end);
            }
            catch (Exception problem) when (problem is SocketException or OperationCanceledException)
            {
                // The server hung up, or the time is over.
            }
            await Task.Delay(Pause, CancellationToken.None);
        }
    }
}
