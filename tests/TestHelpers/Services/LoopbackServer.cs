using Cardwise.Server;

namespace MainGame.Tests;

/// <summary>
/// The server as it runs for several machines, on a free port of this one and with the game's clock. Any number of players may use it:
/// <c>using var server = new LoopbackServer(); Begin(new(Level: 81) { BeforeStart = server.Connect });</c>
/// </summary>
public sealed class LoopbackServer : IDisposable
{
    private readonly ServerSettings settings;
    private readonly HttpMessageInvoker way = new(new Waiting());
    private NetworkServer? running;

    public LoopbackServer(ServerSettings? settings = null)
    {
        this.settings = settings ?? ServerSettings.Read();
        Start();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("cardwise-server-").FullName;

    /// <summary>It stays the same over restarts.</summary>
    public string Address { get; private set; } = "http://127.0.0.1:0";

    /// <summary>Names this server in the game's settings.</summary>
    public void Connect()
    {
        ServerAccess.Current.Address = Address;
        HTTPRequest.Network = way;
    }

    public void Start()
    {
        running = new NetworkServer(Folder, settings);
        Address = Task.Run(() => running.Start(Address)).Result;
    }

    public void Stop()
    {
        if (running is { } server) Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        running = null;
    }

    public void Restart()
    {
        Stop();
        Start();
    }

    public void Dispose()
    {
        ServerAccess.Current.Address = "";
        way.Dispose();
        Stop();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>Stepped frames would outrun any socket, so the frame waits for the reply.</summary>
    private sealed class Waiting() : DelegatingHandler(new SocketsHttpHandler())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(Task.Run(async () =>
            {
                var response = await base.SendAsync(request, cancellationToken);
                await response.Content.LoadIntoBufferAsync(cancellationToken);
                return response;
            }).GetAwaiter().GetResult());
    }
}
