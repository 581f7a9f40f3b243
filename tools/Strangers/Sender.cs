using System.Net;
using System.Net.Sockets;

namespace Cardwise.Strangers;

/// <summary>Network addresses of this machine, which stand for as many senders.</summary>
public static class Sender
{
    public static readonly IPAddress Stranger = IPAddress.Parse("127.0.0.2");
    public static readonly IPAddress Neighbour = IPAddress.Parse("127.0.0.3");

    public static async Task<Socket> Connect(IPAddress from, string server, CancellationToken end)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            socket.Bind(new IPEndPoint(from, 0));
            await socket.ConnectAsync(new IPEndPoint(IPAddress.Loopback, new Uri(server).Port), end);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    /// <param name="keepsLines">Otherwise each request has a connection of its own.</param>
    public static PlainClient CreateClient(IPAddress from, string server, bool keepsLines = true) => new(
        new SocketsHttpHandler
        {
            ConnectCallback = async (_, end) => new NetworkStream(await Connect(from, server, end), ownsSocket: true),
            PooledConnectionLifetime = keepsLines ? Timeout.InfiniteTimeSpan : TimeSpan.Zero,
        },
        server);
}
