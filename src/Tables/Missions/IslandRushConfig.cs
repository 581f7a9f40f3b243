namespace TableDataConfig;

/// <param name="lv_lastnum">The last digit of the level at which the race starts.</param>
/// <param name="total">The coins that the finishers share.</param>
/// <param name="remains1">
/// The fewest and the most rivals left after one passed level; after two, three and so on in the next columns.
/// </param>
/// <param name="remains8">The fewest and the most players who finish.</param>
/// <param name="prize_remains">The same when the prize roll succeeds.</param>
/// <param name="prize_para">The chance of the prize roll in percent.</param>
public sealed record IslandRushConfigClass(
    int id, int lv_lastnum, int total, int[] remains1, int[] remains2, int[] remains3, int[] remains4, int[] remains5,
    int[] remains6, int[] remains7, int[] remains8, int[] prize_remains, int prize_para);

/// <summary>How a race of the island rush thins out.</summary>
public sealed class IslandRushConfig : ConfigTable<int, IslandRushConfigClass>;
