namespace MainGame;

/// <summary>A desktop has no address for remote notifications, and none ever arrives.</summary>
public sealed class NoPushMessages : IPushMessages
{
    public event Action<string>? TokenReceived { add { } remove { } }

    public event Action<string>? MessageReceived { add { } remove { } }

    public Task<string?> GetToken() => Task.FromResult<string?>(null);
}
