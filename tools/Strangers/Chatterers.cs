using System.Net.Sockets;

namespace Cardwise.Strangers;

/// <summary>They ask again as soon as they have an answer, whatever it says.</summary>
public sealed class Chatterers() : Crowd("busy connections", size: 600)
{
    protected override async Task Use(Socket line, CancellationToken end)
    {
        var (request, reply) = (Text("GET / HTTP/1.1\r\nHost: localhost\r\n\r\n"), new byte[1024]);
        do await line.SendAsync(request, end);
        while (await line.ReceiveAsync(reply, end) > 0);
    }
}
