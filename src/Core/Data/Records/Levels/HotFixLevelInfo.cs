namespace MainGame;

/// <summary>What the server says about the newest downloadable levels.</summary>
public sealed class HotFixLevelInfo
{
    public int Version { get; set; }

    public int BundleId { get; set; }

    /// <summary>How likely each test group is: names with their shares of 1, as in "a_0.3|b_0.7".</summary>
    public string? TestValue { get; set; } = "";

    public bool Opened { get; set; }

    /// <summary>The player has to start anew to take the levels.</summary>
    public bool Forced { get; set; }

    public bool IsTestUser { get; set; }

    public int MinBundleIdVersion { get; set; }
}
