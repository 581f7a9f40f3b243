namespace TableDataConfig;

/// <param name="if_free">0 for a free box.</param>
/// <param name="shopId">The shop entry that a paid box is bought through.</param>
/// <param name="price">Read by nothing: screens show the price of the shop entry.</param>
/// <param name="cycle_rule">1 for the boxes that come round again.</param>
/// <param name="starfish">How many starfish come with the box.</param>
/// <param name="reward1">Item id and count with a comma between them, or empty. So are the next two.</param>
public sealed record EndlessBoxConfigClass(
    int id, int if_free, int shopId, float price, int cycle_rule, int starfish, string reward1, string reward2, string reward3);

/// <summary>The chain of boxes of the endless treasure. After the last box its last stretch comes round again.</summary>
public sealed class EndlessBoxConfig : ConfigTable<int, EndlessBoxConfigClass>
{
    /// <summary>The first of the boxes that come round again.</summary>
    public int loopStart { get; private set; }

    /// <summary>The row for a running box number, which may lie past the last row; null below 1.</summary>
    public EndlessBoxConfigClass? GetConfig(int id)
    {
        var last = data.Count;
        return Get(id <= last ? id : loopStart + (id - loopStart) % (last - loopStart + 1));
    }

    /// <summary>Item id and count of each reward of a box, or null without such a row.</summary>
    public int[][]? GetRewards(int id) =>
        Get(id) is { } row
            ? [.. new[] { row.reward1, row.reward2, row.reward3 }.Where(reward => reward != "").Select(ItemPair.Parse)]
            : null;

    public override void InitCustomer() => loopStart = data.Values.FirstOrDefault(row => row.cycle_rule == 1)?.id ?? 0;
}
