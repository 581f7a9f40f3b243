namespace MainGame;

/// <summary>Which copies on the server a save knows as its own, for one account.</summary>
public sealed record CopyMarks
{
    /// <summary>The one that the save has gone on from.</summary>
    public MarkedCopy? agreed { get; init; }

    /// <summary>The one that was sent last, when nobody has heard whether it arrived.</summary>
    public MarkedCopy? sent { get; init; }

    public MarkedCopy? Find(string mark) => mark == sent?.mark ? sent : mark == agreed?.mark ? agreed : null;
}

public sealed record MarkedCopy
{
    public string mark { get; init; } = "";

    /// <summary>How much the save had earned by then. Less than any save has when it always had something that the copy lacks.</summary>
    public long earned { get; init; } = -1;
}
