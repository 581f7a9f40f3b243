using Newtonsoft.Json;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>What whoever runs the server may choose: the settings file's section "ownServer", which explains each.</summary>
public sealed record ServerSettings
{
    private const double Hour = 3600;
    private const double Terabyte = 1024 * 1024;

    public static ServerSettings Read() => Settings.Section<ServerSettings>("ownServer");

    public string PublicAddress { get; set => field = ServerAccess.CheckAddress(value); } = "";

    public int RequestsAMinute { get; set => field = Within(1, int.MaxValue, value); } = 600;

    public int NewPlayersAnHour { get; set => field = Within(1, int.MaxValue, value); } = 30;

    public int ConnectionsOfOne { get; set => field = Within(1, int.MaxValue, value); } = 50;

    public int MostConnections { get; set => field = Within(1, int.MaxValue, value); } = 500;

    public double StallSeconds { get; set => field = Within(0.1, Hour, value); } = 10;

    public bool MadeUpPlayers { get; set; } = true;

    public double CopyMegabytes { get; set => field = Within(0, Terabyte, value); } = 1024;

    public double FeedbackMegabytes { get; set => field = Within(0, Terabyte, value); } = 16;

    public double LogMegabytes { get; set => field = Within(0, Terabyte, value); } = 64;

    /// <summary>All requests come from a proxy, which names their senders.</summary>
    [JsonIgnore]
    public bool IsBehindProxy { get; private init; }

    /// <summary>Behind a proxy all connections have one sender, who is no stranger.</summary>
    public ServerSettings BehindProxy() =>
        this with { RequestsAMinute = int.MaxValue, NewPlayersAnHour = int.MaxValue, ConnectionsOfOne = int.MaxValue, IsBehindProxy = true };

    /// <summary>A value that the server could not run with is refused when it is read, so that it is told with its line.</summary>
    private static T Within<T>(T least, T most, T value) where T : IComparable<T> =>
        value.CompareTo(least) >= 0 && value.CompareTo(most) <= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value));
}
