using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Hosting;

namespace Cardwise.Server;

/// <summary>Takes requests of other programs and machines to a server, and keeps any one sender from using it up.</summary>
public sealed class NetworkServer : IAsyncDisposable
{
    private static readonly TimeSpan LongestIdle = TimeSpan.FromSeconds(30);

    /// <summary>A game sends the head of a request at once, and nobody's head may hold a connection for longer.</summary>
    private static readonly TimeSpan LongestHead = TimeSpan.FromSeconds(3);

    private readonly GameServer server;
    private readonly WebApplication web;
    private readonly PartitionedRateLimiter<IPAddress> requests;
    private readonly PartitionedRateLimiter<IPAddress> newPlayers;
    private readonly PartitionedRateLimiter<IPAddress> connections;

    public NetworkServer(string folder, ServerSettings settings)
    {
        server = new GameServer(folder, settings);
        requests = Limit(settings.RequestsAMinute, TimeSpan.FromMinutes(1));
        newPlayers = Limit(settings.NewPlayersAnHour, TimeSpan.FromHours(1));
        connections = PartitionedRateLimiter.Create<IPAddress, IPAddress>(
            sender => RateLimitPartition.GetConcurrencyLimiter(sender, _ => new() { PermitLimit = settings.ConnectionsOfOne }));
        // An empty builder has no log, so no address with a ticket in it is written anywhere.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxConcurrentConnections = settings.MostConnections;
            kestrel.Limits.RequestHeadersTimeout = TimeSpan.FromSeconds(Math.Min(settings.StallSeconds, LongestHead.TotalSeconds));
            kestrel.Limits.KeepAliveTimeout = LongestIdle;
            kestrel.ConfigureEndpointDefaults(endpoint => endpoint.Use(serve => line => Admit(line, serve)));
        });
        web = builder.Build();
        web.Run(Answer);
    }

    /// <inheritdoc cref="GameServer.Open"/>
    public void Open() => server.Open();

    /// <summary>Gives the address that it listens at.</summary>
    /// <param name="address">Scheme, host and port; "*" as the host serves all networks of the machine, port 0 takes a free one.</param>
    public async Task<string> Start(string address)
    {
        if (server.Settings.PublicAddress.Length == 0 && BindingAddress.Parse(address).Host is "*" or "+" or "0.0.0.0" or "[::]")
            throw new InvalidOperationException("for all networks, \"publicAddress\" in the settings has to say where players reach it.");
        web.Urls.Add(address);
        await web.StartAsync();
        var listening = web.Urls.First();
        server.Address = server.Settings.PublicAddress is { Length: > 0 } outside ? outside.TrimEnd('/') : listening;
        return listening;
    }

    /// <summary>Ends when the program is told to.</summary>
    public Task WaitForEnd() => web.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        await web.DisposeAsync();
        await requests.DisposeAsync();
        await newPlayers.DisposeAsync();
        await connections.DisposeAsync();
        server.Dispose();
    }

    private static PartitionedRateLimiter<IPAddress> Limit(int most, TimeSpan time) => PartitionedRateLimiter.Create<IPAddress, IPAddress>(
        sender => RateLimitPartition.GetFixedWindowLimiter(sender, _ => new() { PermitLimit = most, Window = time }));

    private static bool TryCount(PartitionedRateLimiter<IPAddress> limit, IPAddress sender)
    {
        using var lease = limit.AttemptAcquire(sender);
        return lease.IsAcquired;
    }

    /// <summary>Hangs up on a sender who has his share of the connections.</summary>
    private async Task Admit(ConnectionContext line, ConnectionDelegate serve)
    {
        using var place = connections.AttemptAcquire(SenderShare.Of((line.RemoteEndPoint as IPEndPoint)?.Address ?? IPAddress.None));
        if (place.IsAcquired) await serve(line);
    }

    /// <summary>A proxy writes the one who asks it at the end of a list; what stands before is only that one's word.</summary>
    private IPAddress? FindNamed(HttpRequest request) =>
        server.Settings.IsBehindProxy && IPAddress.TryParse(request.Headers["X-Forwarded-For"].ToString().Split(',')[^1].Trim(), out var named)
            ? SenderShare.Of(named)
            : null;

    private async Task Answer(HttpContext context)
    {
        var (request, response) = (context.Request, context.Response);
        var sender = SenderShare.Of(context.Connection.RemoteIpAddress ?? IPAddress.None);
        if (!TryCount(requests, sender))
        {
            response.StatusCode = StatusCodes.Status429TooManyRequests;
            return;
        }
        try
        {
            var reply = await server.Answer(new Arrival(request.Method, request.Path.Value ?? "", request.QueryString.Value ?? "")
            {
                Sender = $"{FindNamed(request) ?? sender}",
                GetHeader = name => request.Headers[name],
                Body = request.Body,
                Length = request.ContentLength,
                TryCountNewPlayer = () => TryCount(newPlayers, sender),
            });
            (response.StatusCode, response.ContentType, response.ContentLength) = (reply.Status, reply.ContentType, reply.Body.Length);
            await response.Body.WriteAsync(reply.Body);
        }
        catch (OperationCanceledException)
        {
            context.Abort();
        }
    }
}
