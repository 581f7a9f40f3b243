/*
 * Tests what the tables have in common: the cache in TableCfg, the refusal of double keys, the
 * order of rows and reading afresh in chunks. Twice is a table with one key in two rows that
 * counts its reads, which tells a repeated load from a remembered one.
 */
namespace TableDataConfig.Tests;

public class ConfigTableTests
{
    private sealed record Row(int id);

    private sealed class Twice : ConfigTable<int, Row>
    {
        /// <summary>
        /// Static, because the constructor throws and leaves no instance to ask. The count runs on,
        /// so another test that used Twice would upset the expected number.
        /// </summary>
        public static int Reads { get; private set; }

        protected override IEnumerable<KeyValuePair<int, Row>> ReadRows()
        {
            Reads++;
            return [new(1, new Row(1)), new(1, new Row(1))];
        }
    }

    [Fact]
    public void A_table_is_read_once_and_shared()
    {
        var tables = new TableCfg();
        // Must come before the shared fetch: with false a new table is not stored, but once one is
        // stored, false returns that one too.
        var own = tables.GetDataConfig<BoxConfig>(false);
        var shared = tables.GetDataConfig<BoxConfig>();

        Assert.NotSame(own, shared);
        Assert.Same(shared, tables.GetDataConfig<BoxConfig>(false));
        Assert.Same(shared.Get(1), tables.GetDataConfig<BoxConfig>().Get(1));

        tables.RemoveDataConfig<BoxConfig>();
        Assert.NotSame(shared, tables.GetDataConfig<BoxConfig>());
    }

    [Fact]
    public void A_key_that_stands_twice_fails_every_fetch()
    {
        var tables = new TableCfg();

        Assert.ThrowsAny<Exception>(() => tables.GetDataConfig<Twice>());
        Assert.ThrowsAny<Exception>(() => tables.GetDataConfig<Twice>());
        // Two reads for two fetches: a failure is not remembered. The count is checked before the
        // constructor below adds a third.
        Assert.Equal(2, Twice.Reads);
        Assert.StartsWith("Twice: ", Assert.Throws<InvalidDataException>(() => new Twice()).Message);
    }

    [Fact]
    public void Rows_keep_the_order_of_the_file()
    {
        var boxes = new BoxConfig();

        // 1001 stands between 21 and 22, so sorted keys would fail here.
        Assert.Equal([21, 1001, 22], boxes.data.Keys.SkipWhile(id => id < 21).Take(3));
        Assert.False(boxes.CheckAndGet(0, out var row));
        Assert.Null(row);
    }

    [Fact]
    public void The_table_can_be_read_afresh_in_chunks()
    {
        var words = new Format_EN();
        var chunks = words.GetCheckList();

        Assert.All(chunks.SkipLast(1), chunk => Assert.Equal(1000, chunk.Count));
        Assert.Equal(words.data.Keys, chunks.SelectMany(chunk => chunk.Keys));
        // Another array for the same row shows that GetCheckList does not hand out the rows held
        // in data.
        Assert.NotSame(words.Get(1)!.formats, chunks[0][1].formats);
    }
}
