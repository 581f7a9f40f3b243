namespace MainGame;

/// <summary>A clock has gone back by so much. Should it return, it had been right before, and so had the times in the save.</summary>
public sealed class ClockSetback
{
    public double seconds { get; set; }

    /// <summary>A clock that has come so far by itself had run ahead before, and does not return any more.</summary>
    public DateTime end { get; set; }

    /// <summary>What each time was, and what it became.</summary>
    public Dictionary<string, (DateTime Before, DateTime After)> times { get; set; } = [];
}
