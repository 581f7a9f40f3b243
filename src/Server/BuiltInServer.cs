using System.Net;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>Takes the game's requests to a server in the same program, with nothing on any network. It remembers in the player's folder.</summary>
public sealed class BuiltInServer : HttpMessageHandler
{
    private string? folder;
    private Lazy<GameServer>? server;

    /// <inheritdoc cref="GameServer.Forget"/>
    public void Forget(string player, string? account) => GetServer().Value.Forget(player, account);

    /// <summary>Stepped frames do not wait for other threads, so there the answer comes at once.</summary>
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var current = GetServer();
        return Engine.IsRunning && Engine.Current.IsStepped ? Answer() : Task.Run(Answer, cancellationToken).WaitAsync(cancellationToken);

        async Task<HttpResponseMessage> Answer()
        {
            var address = request.RequestUri!;
            var reply = await current.Value.Answer(new Arrival(request.Method.Method, address.AbsolutePath, address.Query)
            {
                GetHeader = name => request.Headers.NonValidated.TryGetValues(name, out var values) ? values.ToString() : null,
                Body = request.Content?.ReadAsStream(cancellationToken) ?? Stream.Null,
            });
            return new HttpResponseMessage((HttpStatusCode)reply.Status) { Content = new ByteArrayContent(reply.Body) };
        }
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) Close();
        base.Dispose(disposing);
    }

    /// <summary>Tests and options may move the folder: then it is another server.</summary>
    private Lazy<GameServer> GetServer()
    {
        var now = PrivateFolder.Combine("Server");
        if (server != null && folder == now) return server;
        Close();
        folder = now;
        return server = new(() => new GameServer(now, ServerSettings.Read()));
    }

    private void Close()
    {
        if (server is { IsValueCreated: true }) server.Value.Dispose();
        server = null;
    }
}
