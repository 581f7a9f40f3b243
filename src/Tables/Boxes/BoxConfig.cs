namespace TableDataConfig;

/// <param name="itemid">The items that may come out.</param>
/// <param name="num">How many of each.</param>
/// <param name="chance">How readily each is drawn, against the others.</param>
public sealed record BoxConfigClass(int id, int[] itemid, int[] num, int[] chance);

/// <summary>What the reward boxes hold: one of the items of a row, drawn by weight.</summary>
public sealed class BoxConfig : ConfigTable<int, BoxConfigClass>;
