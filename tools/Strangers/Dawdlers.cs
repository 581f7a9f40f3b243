using System.Net.Sockets;

namespace Cardwise.Strangers;

/// <summary>They begin requests and never end them.</summary>
public sealed class Dawdlers() : Crowd("half-open requests", size: 500)
{
    private static readonly TimeSpan Renewal = TimeSpan.FromSeconds(8);

    protected override async Task Use(Socket line, CancellationToken end)
    {
        await line.SendAsync(Text("GET / HTTP/1.1\r\nHost: localhost\r\n"), end);
        using var renewal = CancellationTokenSource.CreateLinkedTokenSource(end);
        renewal.CancelAfter(Renewal);
        await line.ReceiveAsync(new byte[1024], renewal.Token);
    }
}
