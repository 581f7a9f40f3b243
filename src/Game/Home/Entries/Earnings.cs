using ZendaFramework;

namespace MainGame;

/// <summary>What the player earned of an item while away from the home screen, until it has flown in there.</summary>
public sealed class Earnings
{
    public sealed record Gain(int Count, float Multiple);

    private Gain? waiting;

    public int Count => waiting?.Count ?? 0;

    /// <summary>Takes the arguments of an item's change: item, number before, number now, multiple. A loss changes nothing.</summary>
    public void Note(object?[] change)
    {
        var gained = ListHelper.TryGet<int>(change, 2) - ListHelper.TryGet<int>(change, 1);
        if (gained > 0) waiting = new(gained, ListHelper.TryGet(change, 3, 1f));
    }

    public Gain? Take()
    {
        var gain = waiting;
        waiting = null;
        return gain;
    }
}
