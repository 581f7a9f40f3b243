/*
 * Stands in where logging in is not offered: ready at once, nobody logged in, nothing restored.
 */
namespace MainGame;

/// <summary>Nobody can log in.</summary>
public sealed class NoLogin : IPlayerLogin
{
    public bool IsReady => true;

    public bool IsLoggedIn => false;

    public void RefreshProfile()
    {
    }

    public Task<bool> TryRestoreProgress() => Task.FromResult(false);

    public void LogOut()
    {
    }
}
