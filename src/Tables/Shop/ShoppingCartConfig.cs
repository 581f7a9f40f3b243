namespace TableDataConfig;

public sealed record ShoppingCartConfigClass(string id, int group, int itemId, int itemNum);

/// <summary>The items of the pick-your-own bundle, by group.</summary>
public sealed class ShoppingCartConfig() : GroupedTable<ShoppingCartConfigClass>(row => row.group);
