namespace MainGame;

/// <summary>The star boxes, which do not fill yet.</summary>
public sealed class StarBoxSystem : ISystem
{
    private const int FirstBox = 9;

    /// <summary>The stars collected towards the next box, and those that it costs.</summary>
    public (int Current, int Need) GetProgress() => (0, FirstBox);

    /// <summary>The tier of the next box, null past the last one, and whether the stars reach it.</summary>
    public (StarBoxBaseConfig? Tier, bool IsFull) CanReward() => (null, false);
}
