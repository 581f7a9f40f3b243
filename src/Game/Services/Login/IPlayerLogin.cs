namespace MainGame;

/// <summary>An account that keeps a copy of the player's progress elsewhere.</summary>
public interface IPlayerLogin
{
    /// <summary>The service has started and knows whether the player is logged in.</summary>
    bool IsReady { get; }

    bool IsLoggedIn { get; }

    /// <summary>Asks for the player's present name and picture.</summary>
    void RefreshProfile();

    /// <summary>Takes the copy in place of the progress here when it is further; true when it did.</summary>
    Task<bool> TryRestoreProgress();

    void LogOut();
}
