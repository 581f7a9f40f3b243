using Cardwise.Server;

namespace Cardwise.Strangers;

/// <summary>How long and against what the strangers play. They reach nothing but the server that they start on this machine.</summary>
public sealed record Terms
{
    public string Program { get; init; } = typeof(NetworkServer).Assembly.Location;

    public TimeSpan Length { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>What else may take long is left out.</summary>
    public bool IsShort { get; init; }

    /// <summary>How much longer others may wait on a machine that does much else.</summary>
    public double Slack { get; init; } = 1;
}
