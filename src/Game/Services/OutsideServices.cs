namespace MainGame;

/// <summary>What the game reaches outside of itself, each behind a small interface. Tests and other builds put their own in place.</summary>
public static class OutsideServices
{
    public static IGameServer Server { get; set; } = new BuiltInServer();

    public static IPlayerLogin Login { get; set; } = new NoLogin();

    public static IStoreUpdates Updates { get; set; } = new NoStoreUpdates();
}
