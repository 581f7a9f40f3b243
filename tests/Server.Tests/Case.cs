namespace Cardwise.Server.Tests;

/// <summary>
/// A request and what it must bring. In all texts ' stands for ", and $name for the member of that name in the latest result that had
/// one; $me is the player's id and $today the server's day.
/// </summary>
/// <param name="Request">Method and address. One that begins with /api is signed, any other is sent as it is.</param>
/// <param name="Code">That of the envelope, or the HTTP status where there is none.</param>
/// <param name="Holds">A piece of the reply's text.</param>
public sealed record Case(string Request, string? Body = null, int Code = 200, string Holds = "")
{
    /// <summary>Sent without the player's token, which all others carry.</summary>
    public bool IsStranger { get; init; }

    /// <summary>"Name: value".</summary>
    public string? Header { get; init; }

    /// <summary>Put into the server's folder first.</summary>
    public (string Path, string Text)? File { get; init; }
}
