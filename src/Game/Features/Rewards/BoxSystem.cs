namespace MainGame;

/// <summary>What a box holds. There are no boxes yet.</summary>
public sealed class BoxSystem : ISystem
{
    /// <summary>Draws an item and its count; null when the box is empty.</summary>
    /// <param name="review">The player gets what was drawn.</param>
    public int[]? OpenBox(int boxId, int method, bool review) => null;
}
