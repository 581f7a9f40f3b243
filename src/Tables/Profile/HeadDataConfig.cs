namespace TableDataConfig;

/// <param name="price">In coins; below 1 for a free one.</param>
public sealed record HeadDataConfigClass(int id, string icon, int price);

/// <summary>The avatars that a player can choose.</summary>
public sealed class HeadDataConfig : ConfigTable<int, HeadDataConfigClass>;
