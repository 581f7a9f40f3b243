namespace MainGame;

/// <summary>The store's own way to ask for a review. It decides whether the player sees anything; a step that fails throws.</summary>
public interface IStoreReviews
{
    /// <summary>Gives what <see cref="Launch"/> needs.</summary>
    Task<string> Request();

    /// <summary>Ends when the player is back in the game.</summary>
    Task Launch(string flow);
}
