namespace MainGame;

/// <summary>Counts what the player does for the top-task race, once one runs.</summary>
public sealed class TopTaskSystem : ISystem
{
    /// <summary>Points of a word, for a race about points.</summary>
    public void TrySubmitPoints(int points, float multiple)
    {
    }

    /// <summary>Cleared cards, for a race about cards.</summary>
    public void TrySubmitCards(int cards, float multiple)
    {
    }
}
