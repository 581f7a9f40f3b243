namespace TableDataConfig;

/// <summary>A pack as its offer shows it. What a purchase grants is up to the shop entry.</summary>
/// <param name="festival">Read by nothing.</param>
/// <param name="shop_id">The entry in <see cref="ShopDataConfig"/> that is bought.</param>
/// <param name="price">Read by nothing: the offer shows the price of the shop entry.</param>
/// <param name="old_price">The price before the discount.</param>
/// <param name="valuex">How many times its price the pack is worth.</param>
/// <param name="reward1">Item id and count. So are the next three.</param>
public abstract record HolidayPackRow(
    int pack_id, int festival, int shop_id, float price, float old_price, float valuex, int[] reward1, int[] reward2,
    int[] reward3, int[] reward4);
