namespace ZendaFramework;

public static class ABUnitHelper
{
    /// <summary>
    /// The bundles of the new table that differ from the old one's and are newer; with <paramref name="addNew"/> also those
    /// that the old table lacks. The last one comes first.
    /// </summary>
    public static List<ABUnit> CalculateLateList(AssetDataTable oldData, AssetDataTable newData, bool addNew) =>
        [.. newData.GetAllABUnit().Reverse().Where(unit => oldData.GetABUnit(unit.abName) is { } old
            ? old.md5 != unit.md5 && old.buildTime < unit.buildTime
            : addNew)];
}
