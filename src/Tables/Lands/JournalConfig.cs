namespace TableDataConfig;

/// <param name="BigPhoto">How many big photos the album takes.</param>
/// <param name="BigCamera">How many cameras one big photo costs. The same goes for the middle and small ones.</param>
/// <param name="TotalCamera">What all photos cost.</param>
/// <param name="reward1">Item id and count for the full album.</param>
/// <param name="reward2">The same, or empty.</param>
public sealed record JournalConfigClass(
    int id, string name, int BigPhoto, int BigCamera, int MiddlePhoto, int MiddleCamera, int SmallPhoto, int SmallCamera,
    int TotalCamera, int[] reward1, int[] reward2);

/// <summary>The photo albums of the first lands, under the ids of those lands.</summary>
public sealed class JournalConfig : ConfigTable<int, JournalConfigClass>;
