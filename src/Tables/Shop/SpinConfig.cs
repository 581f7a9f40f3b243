namespace TableDataConfig;

/// <param name="chance">How readily the slot is drawn, against the others.</param>
/// <param name="add_chance">The same once the player has spun for an ad that day.</param>
public sealed record SpinConfigClass(int id, int itemid, int num, int chance, int add_chance, string icon);

/// <summary>The slots of the lucky wheel, in the order in which they lie on it.</summary>
public sealed class SpinConfig : ConfigTable<int, SpinConfigClass>;
