/*
 * Checks how records are written to files and read back, plain and scrambled. Every test has a
 * temporary folder, whose list of file names also shows what a write or a failed read leaves
 * behind. The nested classes stand for saved data: a base class that declares its subtype, dates
 * as keys and a member of type object.
 */
namespace ZendaFramework.Tests;

public sealed class SaveFileTests : EngineTest
{
    private readonly TemporaryFolder folder = new();

    public override void Dispose()
    {
        folder.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_record_comes_back_with_its_classes_and_dates(bool scrambled)
    {
        var bag = new Bag
        {
            Name = "Łódź « 東京",
            Items = { [7] = new Item { Count = 3 }, [9] = new Avatar { Count = 1, Frames = [4, 5] } },
            Special = new Avatar { Frames = [6] },
            Visits = { [new DateTime(2024, 5, 1, 0, 0, 0, DateTimeKind.Utc)] = 2 },
        };

        Assert.True(SerializeHelper.SerializeJson(folder.File("bag"), bag, scrambled));
        // Plain text starts with the brace of the JSON object; a scrambled file must not.
        Assert.Equal(!scrambled, File.ReadAllText(folder.File("bag")).StartsWith('{'));
        var read = SerializeHelper.DeserializeJson<Bag>(folder.File("bag"), scrambled)!;

        Assert.Equal(bag.Name, read.Name);
        // IsType wants the exact class, so a plain Item must not come back as an Avatar, nor the
        // other way round.
        Assert.IsType<Item>(read.Items[7]);
        Assert.Equal([4, 5], Assert.IsType<Avatar>(read.Items[9]).Frames);
        Assert.Equal([6], Assert.IsType<Avatar>(read.Special).Frames);
        Assert.Equal(bag.Visits, read.Visits);
        // A first write leaves neither a temporary file nor a copy.
        Assert.Equal(["bag"], folder.FileNames);
    }

    /// <summary>
    /// The fourth text names a class that Item does not declare as a subtype. The whole file then
    /// counts as unreadable, and no such object is made.
    /// </summary>
    [Theory]
    [InlineData("not a save at all", true)]
    [InlineData("""{"Name":"plain where a scrambled text is expected"}""", true)]
    [InlineData("""{"Name":"cut off""", false)]
    [InlineData("""{"Special":{"$type":"System.IO.FileInfo, System.Private.CoreLib","fileName":"x"}}""", false)]
    [InlineData("", true)]
    public void An_unreadable_file_is_set_aside_and_the_copy_before_it_counts(string content, bool scrambled)
    {
        var path = folder.File("bag");
        File.WriteAllText(path, content);
        Assert.Null(SerializeHelper.DeserializeJson<Bag>(path, scrambled));
        // The unreadable file is moved, not deleted: just one file remains, with its content
        // unchanged.
        Assert.Equal(content, File.ReadAllText(folder.File(Assert.Single(folder.FileNames))));

        SerializeHelper.SerializeJson(path, new Bag { Name = "first" }, scrambled);
        // The second write makes the first record the copy, which is what the reads below fall
        // back on.
        SerializeHelper.SerializeJson(path, new Bag { Name = "second" }, scrambled);
        File.WriteAllText(path, content);
        // The first read sets the broken file aside and gives the copy. The second shows that the
        // copy is still there for the next start.
        for (var start = 0; start < 2; start++) Assert.Equal("first", SerializeHelper.DeserializeJson<Bag>(path, scrambled)!.Name);
        // One from each broken file: the later one does not replace the earlier, and reading the
        // copy adds none.
        Assert.Equal(2, folder.FileNames.Count(name => name.EndsWith(".bad")));
    }

    [Fact]
    public void A_failed_write_is_reported_and_keeps_the_old_file()
    {
        Assert.False(SerializeHelper.SerializeJson(folder.File("missing/bag"), new Bag(), false));

        SerializeHelper.SerializeJson(folder.File("bag"), new Bag { Name = "old" }, false);
        // A folder now stands where the write needs its temporary file, so it fails before the old
        // record is touched.
        Directory.CreateDirectory(folder.File("bag.tmp"));
        Assert.False(SerializeHelper.SerializeJson(folder.File("bag"), new Bag { Name = "new" }, false));
        Assert.Equal("old", SerializeHelper.DeserializeJson<Bag>(folder.File("bag"), false)!.Name);
    }

    [Fact]
    public void Type_names_mean_nothing_where_no_subtypes_are_declared()
    {
        const string reply = """{"$type":"ZendaFramework.Tests.SaveFileTests+Avatar, Framework.Tests","Name":"x","Anything":{"$type":"System.Uri"}}""";
        // Bag declares no subtypes, so the type names are passed over, also the one inside the
        // member of type object.
        Assert.Equal("x", JsonHelper.ToObject<Bag>(reply)!.Name);
        // Text that looks like a date stays the same text and is not turned into a date.
        Assert.Equal("2024-05-01T00:00:00Z", JsonHelper.GetDictionary("""{"day":"2024-05-01T00:00:00Z"}""")["day"]);
    }

    private class Bag
    {
        public string? Name;
        public Dictionary<int, Item> Items = [];
        public Item? Special;
        public object? Anything { get; set; }
        public Dictionary<DateTime, int> Visits = [];
    }

    [KnownSubtypes(typeof(Avatar))]
    private class Item
    {
        public int Count;
    }

    private sealed class Avatar : Item
    {
        public List<int> Frames = [];
    }
}
