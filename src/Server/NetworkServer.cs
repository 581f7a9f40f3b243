using System.Net;
using System.Text;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>Takes requests of other programs and machines to a server.</summary>
public sealed class NetworkServer : IDisposable
{
    private const int LongestBody = 4 * 1024 * 1024;

    private readonly HttpListener listener = new();
    private readonly GameServer server;

    /// <param name="address">Scheme, host and port; "*" as the host serves all names of the machine.</param>
    public NetworkServer(GameServer server, string address)
    {
        this.server = server;
        listener.Prefixes.Add(address.TrimEnd('/') + "/");
        listener.Start();
    }

    /// <summary>Serves until it is disposed.</summary>
    public async Task Run()
    {
        while (listener.IsListening)
        {
            try
            {
                Answer(await listener.GetContextAsync()).Forget();
            }
            catch (Exception exception) when (IsGone(exception))
            {
                // Whoever asked has gone, or this server closes.
            }
        }
    }

    public void Dispose() => listener.Close();

    private async Task Answer(HttpListenerContext context)
    {
        try
        {
            using var response = context.Response;
            if (context.Request is not { Url: { } address, ContentLength64: >= 0 and <= LongestBody } request)
            {
                response.StatusCode = (int)HttpStatusCode.RequestEntityTooLarge;
                return;
            }
            using var reader = new StreamReader(request.InputStream, Encoding.UTF8);
            var question = new ServerRequest(HttpMethod.Parse(request.HttpMethod), address, await reader.ReadToEndAsync());
            response.ContentType = "application/json; charset=utf-8";
            await response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(await server.Answer(question)));
        }
        catch (Exception exception) when (IsGone(exception))
        {
            // There is nobody left to answer.
        }
    }

    private static bool IsGone(Exception exception) => exception is HttpListenerException or ObjectDisposedException or IOException;
}
