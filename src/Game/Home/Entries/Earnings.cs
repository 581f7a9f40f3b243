namespace MainGame;

/// <summary>What the player earned of an item while away from the home screen, until it has flown in there.</summary>
public sealed class Earnings
{
    public sealed record Gain(int Count, float Multiple);

    private Gain? waiting;

    public int Count => waiting?.Count ?? 0;

    /// <summary>A loss changes nothing.</summary>
    public void Note(ItemNumChange change)
    {
        if (change.Now > change.Before) waiting = new(change.Now - change.Before, change.Multiple);
    }

    public Gain? Take()
    {
        var gain = waiting;
        waiting = null;
        return gain;
    }
}
