using ZendaFramework;

namespace MainGame;

/// <summary>What the game reaches outside of itself, each behind a small interface. Tests and other builds put their own in place.</summary>
public static class OutsideServices
{
    /// <summary>The game's own server, when the settings name no address for it.</summary>
    public static HttpMessageHandler Server { get => HTTPRequest.OwnServer; set => HTTPRequest.OwnServer = value; }

    public static IPlayerLogin Login { get => InUse.S.Login; set => InUse.S.Login = value; }

    public static IStore Store { get => InUse.S.Store; set => InUse.S.Store = value; }

    public static IStoreUpdates Updates { get => InUse.S.Updates; set => InUse.S.Updates = value; }

    /// <summary>They go with the other singletons, so every run of the game begins with the shipped ones.</summary>
    private sealed class InUse : TSingleton<InUse>
    {
        public IPlayerLogin Login { get; set; } = new NoLogin();

        public IStore Store { get; set; } = new FreeStore();

        public IStoreUpdates Updates { get; set; } = new NoStoreUpdates();
    }
}
