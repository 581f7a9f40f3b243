namespace TableDataConfig;

/// <param name="buy_round">1 for the first of the player's packs.</param>
/// <param name="egg_level">The level of each egg, 1 to 4.</param>
public sealed record EasterBasketEggConfigClass(int buy_round, int[] egg_level);

/// <summary>The eggs that come with each pack of the pumpkin night.</summary>
public sealed class EasterBasketEggConfig : ConfigTable<int, EasterBasketEggConfigClass>;
