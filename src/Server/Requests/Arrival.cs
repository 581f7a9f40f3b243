namespace Cardwise.Server;

/// <summary>A request as it comes in, before anything in it is believed.</summary>
public sealed record Arrival(string Method, string Path, string Query)
{
    /// <summary>The network address that it comes from; empty inside the game's program.</summary>
    public string Sender { get; init; } = "";

    public Func<string, string?> GetHeader { get; init; } = _ => null;

    public Stream Body { get; init; } = Stream.Null;

    /// <summary>How long the body says that it is, if it does.</summary>
    public long? Length { get; init; }

    /// <summary>Counts a new player against the sender's share; false when that is used up.</summary>
    public Func<bool> TryCountNewPlayer { get; init; } = () => true;
}
