namespace MainGame;

/// <summary>The service through which a server reaches this device. Its events may come on any thread.</summary>
public interface IPushMessages
{
    event Action<string>? TokenReceived;

    /// <summary>Tells the sender.</summary>
    event Action<string>? MessageReceived;

    /// <summary>The device's address with the service; null when it has none.</summary>
    Task<string?> GetToken();
}
