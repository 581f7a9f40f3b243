namespace MainGame;

/// <summary>What the game reaches outside of itself, each behind a small interface. Tests and other builds put their own in place.</summary>
public static class OutsideServices
{
    /// <summary>The game's own server, when the settings name no address for it.</summary>
    public static HttpMessageHandler Server
    {
        get => HTTPRequest.OwnServer;
        set => HTTPRequest.OwnServer = value;
    }

    public static IPlayerLogin Login { get; set; } = new NoLogin();

    public static IStore Store { get; set; } = new FreeStore();

    public static IStoreUpdates Updates { get; set; } = new NoStoreUpdates();
}
