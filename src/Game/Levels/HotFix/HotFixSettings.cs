namespace MainGame;

/// <summary>Where new levels come from. Without an address none are looked for.</summary>
public sealed class HotFixSettings
{
    public string Address { get; init; } = "";

    /// <summary>Sixteen letters each; they must be those of the server.</summary>
    public string Key { get; init; } = "";

    public string Iv { get; init; } = "";
}
