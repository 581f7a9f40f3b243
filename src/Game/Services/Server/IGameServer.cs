namespace MainGame;

/// <summary>The game's own server, as far as the start needs it. Null stands for an answer that did not come.</summary>
public interface IGameServer
{
    /// <summary>The server's time in Unix seconds.</summary>
    Task<long?> GetTimestamp();

    /// <summary>The id under which the server knows the player of a device.</summary>
    Task<string?> GetUserId(string deviceId);

    /// <summary>Where newer assets are downloaded from.</summary>
    Task<string?> GetBundleAddress();
}
