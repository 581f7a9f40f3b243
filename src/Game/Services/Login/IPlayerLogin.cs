namespace MainGame;

/// <summary>Who the player is beyond this device.</summary>
public interface IPlayerLogin
{
    /// <summary>The service has started and knows whether the player is logged in.</summary>
    bool IsReady { get; }

    /// <summary>Null while nobody is logged in.</summary>
    Account? Account { get; }

    bool IsLoggedIn => Account != null;

    /// <summary>Asks the player, for as long as he takes. The result is null when he has logged in, and otherwise says why not.</summary>
    /// <param name="nonce">Given for a limited login, where a service knows the difference.</param>
    Task<string?> LogIn(string? nonce = null);

    void LogOut();
}
