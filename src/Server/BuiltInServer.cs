using System.Text;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>Takes the game's requests to a server in the same program, with nothing on any network. It remembers in the player's folder.</summary>
public sealed class BuiltInServer : HttpMessageHandler
{
    private string? folder;
    private GameServer? server;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var body = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        var reply = await GetServer().Answer(new ServerRequest(request.Method, request.RequestUri!, body));
        return new HttpResponseMessage { Content = new StringContent(reply, Encoding.UTF8, "application/json") };
    }

    /// <summary>Tests and options may move the folder: then it is another server.</summary>
    private GameServer GetServer()
    {
        var now = PrivateFolder.Combine("Server");
        if (server != null && folder == now) return server;
        folder = now;
        return server = new GameServer(now);
    }
}
