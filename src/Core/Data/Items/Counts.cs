namespace MainGame;

/// <summary>Numbers of things that the player has or has done.</summary>
public static class Counts
{
    /// <summary>The sum, which stops at none and at the largest number instead of turning over.</summary>
    public static int Add(int count, long more) => (int)Math.Clamp(count + more, 0, int.MaxValue);
}
