namespace TableDataConfig;

/// <summary>A table that also lists its rows by group.</summary>
public abstract class GroupedTable<TRow>(Func<TRow, int> groupOf) : ConfigTable<string, TRow> where TRow : class
{
    private Dictionary<int, List<TRow>> groupMap = [];

    /// <summary>The rows of a group in table order, or null. They are copies of the rows that are found by key.</summary>
    public List<TRow>? GetGroupList(int group) => groupMap.GetValueOrDefault(group);

    public override void InitCustomer() =>
        groupMap = GetCheckList().SelectMany(chunk => chunk.Values).GroupBy(groupOf)
            .ToDictionary(group => group.Key, group => group.ToList());
}
