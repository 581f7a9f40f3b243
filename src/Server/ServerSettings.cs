using ZendaFramework;

namespace Cardwise.Server;

/// <summary>What whoever runs the server may choose: the settings file's section "ownServer", which explains each.</summary>
public sealed record ServerSettings
{
    public static ServerSettings Read() => Settings.Section<ServerSettings>("ownServer");

    public string PublicAddress { get; set; } = "";

    public int RequestsAMinute { get; set; } = 600;

    public int NewPlayersAnHour { get; set; } = 30;

    public int MostConnections { get; set; } = 500;

    public double StallSeconds { get; set; } = 10;

    public bool MadeUpPlayers { get; set; } = true;

    public double FeedbackMegabytes { get; set; } = 16;

    public double LogMegabytes { get; set; } = 64;
}
