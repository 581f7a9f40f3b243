namespace MainGame;

/// <summary>
/// The boosters that wait in a run that cannot be saved: wild cards in its tray, a double score. The player's record goes on
/// counting them until they have done their work, so that he has them again when the program is killed in between.
/// </summary>
internal sealed class LentBoosters
{
    private readonly Dictionary<int, int> counts = [];

    public int Count(int item) => counts.GetValueOrDefault(item);

    public void Add(int item) => Change(item, 1);

    /// <summary>So many have left the run, lent or not.</summary>
    public void Spend(int item, int number) => Change(item, -Math.Min(number, Count(item)));

    private void Change(int item, int by)
    {
        if (by == 0) return;
        counts[item] = Count(item) + by;
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        items.ModifyItem(item, items.GetItemNum(item) + by, sendEvent: false);
    }
}
