using Cardwise.Host;
using Microsoft.Data.Sqlite;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>The game's own server: takes requests and gives replies, however they travel.</summary>
public sealed class GameServer : IDisposable
{
    private const int HoursBehind = 8;

    // What SQLite says of the disk, which is no fault of this program.
    private const int ReadOnly = 8, Broken = 10, Full = 13, CannotOpen = 14;

    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    private readonly SemaphoreSlim writersTurn = new(1);
    private readonly SemaphoreSlim slowTurns = new(Math.Max(1, Environment.ProcessorCount / 4));

    private readonly Dictionary<(string Method, string Path), Endpoint> endpoints = typeof(Endpoint).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Endpoint)) && !type.IsAbstract)
        .Select(type => (Endpoint)Activator.CreateInstance(type)!)
        .ToDictionary(endpoint => (endpoint.Method, endpoint.Path));

    private bool hasToldOfDisk;

    /// <param name="folder">Where it keeps what it has to remember.</param>
    public GameServer(string folder, ServerSettings settings)
    {
        Folder = folder;
        Settings = settings;
        Database = new Database(Path.Combine(folder, "server.db"), sql =>
        {
            TableSteps.Go(sql);
            PlayerTokens.MakeSecret(sql);
            AccountList.Complete(folder, sql);
        });
    }

    public string Folder { get; }

    public ServerSettings Settings { get; }

    /// <summary>What stands before the path in the addresses that it hands out; nothing inside the game's program.</summary>
    public string Address { get; set; } = "";

    internal Database Database { get; }

    internal IEnumerable<Endpoint> Endpoints => endpoints.Values;

    internal DateTimeOffset Now => DateTimeOffset.FromUnixTimeMilliseconds(DateHelper.GetNowTimeStampMil());

    /// <summary>Days begin at 08:00 UTC.</summary>
    internal DateOnly Today => DateOnly.FromDateTime(Now.UtcDateTime.AddHours(-HoursBehind));

    internal static DateTimeOffset GetBegin(DateOnly day) => new(day, new TimeOnly(HoursBehind, 0), TimeSpan.Zero);

    /// <summary>Opens what it remembers, which otherwise waits for the first request. Throws where nothing can be kept.</summary>
    public void Open() => Database.Write(_ => true);

    /// <summary>Throws only when the body does not arrive: then there is nobody to answer.</summary>
    public async Task<Reply> Answer(Arrival arrival)
    {
        if (!endpoints.TryGetValue((arrival.Method, arrival.Path), out var endpoint)) return new Refusal(Refusal.Unknown, "no such path").ToReply();
        try
        {
            var request = new ServerRequest(this, arrival);
            endpoint.Admit(request);
            await request.ReadBody(endpoint.LongestBody).ConfigureAwait(false);
            var turn = endpoint.Writes ? writersTurn : endpoint.IsSlow ? slowTurns : null;
            return endpoint.Wrap(turn == null ? endpoint.Answer(request) : await AnswerInTurn(turn, endpoint, request).ConfigureAwait(false));
        }
        catch (Refusal refusal)
        {
            return endpoint.Wrap(refusal);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            // Other kinds of IOException say that a file is missing, which is a fault.
            var isDisk = exception is UnauthorizedAccessException or SqliteException { SqliteErrorCode: ReadOnly or Broken or Full or CannotOpen }
                || exception.GetType() == typeof(IOException);
            if (!isDisk) HostLog.Error($"The server cannot answer {endpoint.Path}", exception);
            else if (!Interlocked.Exchange(ref hasToldOfDisk, true)) HostLog.Error($"The server can keep nothing in {Folder}: {exception.Message}");
            return endpoint.Wrap(new Refusal(Refusal.Fault, "the server has a fault"));
        }
    }

    /// <summary>Removes what is stored about a player.</summary>
    /// <param name="account">The id of his account, which goes with its copy; null when he has none.</param>
    public void Forget(string player, string? account = null)
    {
        foreach (var endpoint in Endpoints) endpoint.Forget(this, player);
        if (account != null) Accounts.Remove(this, account);
        Database.Purge();
    }

    public void Dispose() => Database.Dispose();

    private static async Task<object> AnswerInTurn(SemaphoreSlim turn, Endpoint endpoint, ServerRequest request)
    {
        if (!await turn.WaitAsync(LongestWait).ConfigureAwait(false)) throw new Refusal(Refusal.TooMany, "too many wait");
        try
        {
            return endpoint.Answer(request);
        }
        finally
        {
            turn.Release();
        }
    }
}
