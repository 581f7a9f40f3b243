namespace MainGame;

/// <summary>
/// What the player has chosen, for a product whose contents depend on that. It is saved while the store has the word, so that the
/// purchase finds it even after the screen or the program has closed.
/// </summary>
public sealed class SavedOrder
{
    /// <summary>The set of things that the player chose from.</summary>
    public int group { get; set; }

    public List<int> picks { get; set; } = [];
}
