/*
 * Follows what the tables name: ids that must stand in a column of another table, pictures, texts,
 * and rewards made of an item and a count. Cells flattens a column into one sequence of values,
 * and Rewards brings the different ways of storing rewards into arrays of item and count. Both
 * work by reflection on rows from TableData, so the column names in the test data must match the
 * property names exactly.
 */
using Cardwise.Host;
using ZendaFramework;

namespace TableDataConfig.Tests;

/// <summary>What a table names must exist, or players meet a box or an offer that is not there.</summary>
public class ReferenceTests
{
    /// <summary>The column holds one id or several; 0 stands for none.</summary>
    [Theory]
    [InlineData(typeof(NewStarBoxConfig), "boxId", typeof(BoxConfig))]
    [InlineData(typeof(LandConfig), "boxId", typeof(BoxConfig))]
    [InlineData(typeof(BoxConfig), "itemid", typeof(ItemConfig))]
    [InlineData(typeof(SpinConfig), "itemid", typeof(ItemConfig))]
    [InlineData(typeof(ShoppingCartConfig), "itemId", typeof(ItemConfig))]
    [InlineData(typeof(FoolDayBonusConfig), "prop1_id", typeof(ItemConfig))]
    [InlineData(typeof(FoolDayBonusConfig), "prop2_id", typeof(ItemConfig))]
    [InlineData(typeof(FoolDayBonusConfig), "prop3_id", typeof(ItemConfig))]
    [InlineData(typeof(EasterBasketBonusConfig), "prop1_id", typeof(ItemConfig))]
    [InlineData(typeof(EasterBasketBonusConfig), "prop2_id", typeof(ItemConfig))]
    [InlineData(typeof(ShopDataConfig), "productId", typeof(ProductDataConfig))]
    [InlineData(typeof(EndlessBoxConfig), "shopId", typeof(ShopDataConfig))]
    [InlineData(typeof(ShoppingCartPriceConfig), "productId", typeof(ShopDataConfig))]
    [InlineData(typeof(OnceDayPack), "shop_id", typeof(ShopDataConfig))]
    [InlineData(typeof(StPatricksDayPack), "shop_id", typeof(ShopDataConfig))]
    [InlineData(typeof(FoolDayPackConfig), "shop_id", typeof(ShopDataConfig))]
    [InlineData(typeof(EasterBasketPackConfig), "shop_id", typeof(ShopDataConfig))]
    [InlineData(typeof(OnceDayStrategy), "packs", typeof(OnceDayPack), "pack_id")]
    [InlineData(typeof(StPatricksDayStrategy), "packs", typeof(StPatricksDayPack), "pack_id")]
    [InlineData(typeof(FoolDayStrategyConfig), "packs", typeof(FoolDayPackConfig), "pack_id")]
    [InlineData(typeof(EasterBasketStrategyConfig), "packs", typeof(EasterBasketPackConfig), "pack_id")]
    [InlineData(typeof(FoolDayPackConfig), "bonusConfigId", typeof(FoolDayBonusConfig), "bonusId")]
    [InlineData(typeof(EasterBasketPackConfig), "eggs", typeof(EasterBasketBonusConfig), "bonusId")]
    [InlineData(typeof(DailyChallengeQuestConfig), "word_type", typeof(ENWordGroup), "group")]
    [InlineData(typeof(TopTaskRewardGroup), "group", typeof(TopTaskRewardConfig), "group")]
    [InlineData(typeof(DDJInitialGroup), "first_plan", typeof(DDJMain), "plan_id")]
    [InlineData(typeof(DDJPurchasePrice), "plan", typeof(DDJMain), "plan_id")]
    [InlineData(typeof(JournalConfig), "id", typeof(LandConfig))]
    [InlineData(typeof(JournalConfig), "id", typeof(JournalResConfig))]
    public void The_ids_in_a_column_exist(Type table, string column, Type target, string targetColumn = "id")
    {
        // Zeros go before the comparison, so an empty reference passes while an unknown id fails.
        // Only presence counts, so the target column may hold the same value in several rows.
        var named = Cells<int>(table, column).Where(id => id != 0);

        Assert.Empty(named.Except(Cells<int>(target, targetColumn)));
    }

    /// <summary>In <see cref="ItemConfig"/> "none" stands for no picture, and the coin's <c>flyIcon</c> is no file but is read by nothing.</summary>
    [Theory]
    [InlineData(typeof(SpinConfig), "icon")]
    [InlineData(typeof(NewStarBoxConfig), "icon")]
    [InlineData(typeof(ItemConfig), "icon", "none")]
    [InlineData(typeof(ItemConfig), "flyIcon", "none", "common_img_coin")]
    public void The_pictures_in_a_column_exist(Type table, string column, params string[] noFiles) =>
        Assert.All(Cells<string>(table, column).Except(noFiles), name => Assert.True(Sprites.Has(name), name));

    /// <summary>
    /// The key column holds arrays of names such as word_mission_task7, and each must equal the
    /// name of a LanguageDefine member, case included.
    /// </summary>
    [Fact]
    public void The_texts_of_the_missions_exist() =>
        Assert.Empty(Cells<string>(typeof(DailyTaskConfig), "key").Except(Enum.GetNames<LanguageDefine>()));

    [Fact]
    public void Every_reward_is_an_item_and_a_count()
    {
        var items = new ItemConfig();
        // Goes through all tables of the assembly, so a new table is covered without a change here
        // if its reward columns are of type int[] and have lower-case "reward" in their name.
        var rewards = TableData.AllTables.SelectMany(TableData.Rows).SelectMany(Rewards).ToList();

        // Assert.All passes on an empty list, so this count makes sure that the search by column
        // name still finds rewards.
        Assert.True(rewards.Count > 1000);
        // The pattern fits arrays of exactly two elements: [1001, 300] passes if item 1001 exists,
        // while [1001], [1001, 0] and [1001, 300, 2] fail.
        Assert.All(rewards, reward => Assert.True(reward is [var item, > 0] && items.Check(item), string.Join(',', reward)));
    }

    [Fact]
    public void The_nodes_of_the_journey_ask_for_pearls_or_a_shop_entry()
    {
        const int Pearls = 6001;
        var shop = new ShopDataConfig();

        // With if_purchase 1 the node must name one shop entry, and Single throws on none or
        // several. Node 103 with [65] is of this kind. Any other node needs exactly a pair of 6001
        // and a positive count.
        Assert.All(new DDJMain().data.Values, node => Assert.True(
            node.if_purchase == 1 ? shop.Check(node.need_item.Single()) : node.need_item is [Pearls, > 0], $"node {node.id}"));
    }

    /// <summary>
    /// A cell may be a T or an array of T. Any other type fails on the cast, but only when the
    /// sequence is read.
    /// </summary>
    private static IEnumerable<T> Cells<T>(Type table, string column) => TableData.Rows(table)
        .Select(row => row.GetType().GetProperty(column)!.GetValue(row))
        .SelectMany(value => value is T[] several ? several : [(T)value!]);

    /// <summary>
    /// A product keeps its rewards in a two-dimensional array, and an empty cell there has one row
    /// of zero columns. Reading [0, 0] of it would throw, hence the look at the second dimension
    /// first. A box keeps them as texts such as "1001,300", which GetRewards turns into numbers. In
    /// other rows an empty array means no reward and is left out.
    /// </summary>
    private static IEnumerable<int[]> Rewards(object row) => row switch
    {
        ProductDataConfigClass product => Enumerable.Range(0, product.reward.GetLength(1) == 0 ? 0 : product.reward.GetLength(0))
            .Select(i => new[] { product.reward[i, 0], product.reward[i, 1] }),
        EndlessBoxConfigClass box => new EndlessBoxConfig().GetRewards(box.id)!,
        _ => row.GetType().GetProperties().Where(column => column.Name.Contains("reward") && column.PropertyType == typeof(int[]))
            .Select(column => (int[])column.GetValue(row)!).Where(reward => reward.Length > 0),
    };
}
