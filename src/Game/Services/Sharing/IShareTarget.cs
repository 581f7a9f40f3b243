namespace MainGame;

/// <summary>Takes what the player shares out of the game.</summary>
public interface IShareTarget
{
    /// <summary>Throws when a step fails.</summary>
    /// <param name="imagePath">A PNG file, or null for words alone.</param>
    void Send(ShareSystem.SharePlatform platform, string text, string? imagePath);
}
