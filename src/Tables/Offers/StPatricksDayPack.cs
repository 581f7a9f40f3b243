/*
 * Holds packs that hand all ten columns on to HolidayPackRow, so code written for that type can
 * read them without knowing this table.
 */
namespace TableDataConfig;

public sealed record StPatricksDayPackClass(
    int pack_id, int festival, int shop_id, float price, float old_price, float valuex, int[] reward1, int[] reward2,
    int[] reward3, int[] reward4)
    : HolidayPackRow(pack_id, festival, shop_id, price, old_price, valuex, reward1, reward2, reward3, reward4);

/// <summary>The packs of the second holiday pack.</summary>
public sealed class StPatricksDayPack : ConfigTable<int, StPatricksDayPackClass>;
