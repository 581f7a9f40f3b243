namespace TableDataConfig;

/// <param name="if_free">How many starfish the box takes, after those of the boxes before it.</param>
/// <param name="cycle_rule">Read by nothing: the last box always repeats.</param>
/// <param name="reward">Item id and count with a comma between them.</param>
public sealed record StarFishBoxConfigClass(int id, int if_free, int cycle_rule, string reward);

/// <summary>The starfish track beside the endless treasure. Its last box comes round for ever.</summary>
public sealed class StarFishBoxConfig : ConfigTable<int, StarFishBoxConfigClass>
{
    public int GetRewardId(int id) => ItemPair.Parse(BoxAt(id).reward)[0];

    public int GetRewardCount(int id) => ItemPair.Parse(BoxAt(id).reward)[1];

    /// <summary>How many starfish the boxes up to this one take together.</summary>
    public int GetNeedFishCount(int id)
    {
        var listed = data.Values.Where(box => box.id <= id).Sum(box => box.if_free);
        var repeated = Math.Max((long)id - data.Count, 0) * BoxAt(data.Count).if_free;
        return (int)Math.Min(listed + repeated, int.MaxValue);
    }

    private StarFishBoxConfigClass BoxAt(int id) => Get(Math.Min(id, data.Count))!;
}
