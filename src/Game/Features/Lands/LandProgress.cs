namespace MainGame;

/// <summary>What the player has reached in the levels of a land. A complete level has all stars and its bonus goal.</summary>
public readonly record struct LandProgress(int Levels, int Complete, int Stars, int Goals, int ReachedGoals)
{
    public bool IsComplete => Complete == Levels;

    public float Share => Levels == 0 ? 0 : (float)Complete / Levels;
}
