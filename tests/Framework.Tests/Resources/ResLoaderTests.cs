/*
 * Follows assets from a loader's request to their release. A test writes its files, lets
 * ResMgr.S.Init take them in and then asks for them through loaders, at once or over several
 * frames. Loaders that ask for the same name share one record, and frames must run both for
 * waiting loads to end and for released records to go.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

public sealed class ResLoaderTests : ContentTest
{
    [Fact]
    public void A_screen_is_made_from_its_layout_as_often_as_wanted()
    {
        Write("layouts/HelloPanel.layout", "HelloPanel: node\n  Greeting: node");
        ResMgr.S.Init();
        var loader = ResLoader.Allocate("test");
        NodeTemplate? template = null;
        var ended = 0;

        Assert.True(loader.Add2Load("HelloPanel", (isLoaded, res) => template = res.asset as NodeTemplate));
        loader.LoadAsync(() => ended++);
        // LoadAsync gives nothing within the call itself; listeners are told in the frames that
        // follow.
        Assert.Null(template);
        Frames(5);

        Assert.Equal(1, ended);
        Assert.NotNull(template!.Create().Find("Greeting"));
        Assert.NotSame(template.Create(), template.Create());
    }

    [Fact]
    public void A_record_is_freed_when_its_last_holder_leaves()
    {
        Write("words/list.txt", "one two");
        ResMgr.S.Init();
        var first = ResLoader.Allocate("first");
        var second = ResLoader.Allocate("second");
        var text = (TextAsset)first.LoadSync("list")!;
        Assert.Same(text, second.LoadSync("list"));
        Assert.Equal("one two", text.Text);

        // The second loader still holds the record, so a frame later the asset is there. Only
        // after the second recycling does the count fall to 0.
        first.Recycle2Cache();
        Frames(1);
        Assert.NotNull(ResMgr.S.GetRes("list", createNew: false)?.asset);

        second.Recycle2Cache();
        Frames(1);
        Assert.Null(ResMgr.S.GetRes("list", createNew: false));
        Assert.Equal(0, ResMgr.S.totalResCount);
    }

    [Fact]
    public void A_load_ends_even_when_the_bundle_is_gone()
    {
        Write("words/list.txt", "one two");
        ResMgr.S.Init();
        // The name is still known from Init, so the load fails at reading and not at the lookup.
        Directory.Delete(Path.Combine(Content, "words"), recursive: true);
        var loader = ResLoader.Allocate("test");
        var outcomes = new List<bool>();
        var ended = 0;
        loader.Add2Load("list", (isLoaded, _) => outcomes.Add(isLoaded));
        loader.LoadAsync(() => ended++);
        Frames(5);
        Assert.Equal([false], outcomes);
        Assert.Equal(1, ended);
        Assert.False(loader.IsAllResLoadSuccess());

        // A failure does not stick: once the file is back, the same loader gets the asset.
        Write("words/list.txt", "one two");
        Assert.IsType<TextAsset>(loader.LoadSync("list"));
    }

    [Fact]
    public void What_is_on_its_way_can_be_had_at_once()
    {
        Write("words/list.txt", "one two");
        ResMgr.S.Init();
        var slow = ResLoader.Allocate("slow");
        var outcomes = new List<bool>();
        var ended = 0;
        slow.Add2Load("list", (isLoaded, _) => outcomes.Add(isLoaded));
        slow.LoadAsync(() => ended++);

        // Reads the text while the slow load is still under way. That load must nevertheless tell
        // its listener and its end exactly once.
        Assert.Equal("one two", TextAssets.Read("list"));
        Frames(5);
        Assert.Equal([true], outcomes);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void Nobody_hears_of_a_load_that_was_given_up()
    {
        // The count is static and may hold bundles from elsewhere, so the test compares with it
        // and not with 0.
        var open = AssetBundleRes.s_ActiveCount;
        for (var i = 0; i < 20; i++) Write($"words/list{i}.txt", "");
        ResMgr.S.Init();
        var loader = ResLoader.Allocate("test");
        for (var i = 0; i < 20; i++) loader.Add2Load("list" + i, (_, _) => Assert.Fail("listener"));
        loader.LoadAsync(() => Assert.Fail("end"));
        // One frame lets the loads begin, so that the recycling meets them half way.
        Frames(1);
        loader.Recycle2Cache();
        Frames(20);
        Assert.Equal(0, ResMgr.S.totalResCount);
        Assert.Equal(open, AssetBundleRes.s_ActiveCount);
        // A failed assertion inside a callback may be caught and merely logged, so the log is
        // searched as well.
        Assert.DoesNotContain(Logged, line => line.Contains("listener") || line.Contains("end"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_whole_bundle_is_loaded_and_its_assets_outlive_it(bool atOnce)
    {
        Write("words/first.txt", "one");
        Write("words/second.txt", "two");
        ResMgr.S.Init();
        using var loader = ResLoader.Allocate("test", UILoaderStrategy.S);
        loader.Add2Load("words/main");
        if (atOnce) loader.LoadSync();
        else loader.LoadAsync();
        Frames(5);

        // Lets the bundle go but keeps what was loaded from it: its record is gone a frame later,
        // while both texts are still found by name.
        loader.UnloadImage(false);
        Frames(1);
        Assert.Null(ResMgr.S.GetRes("words/main", createNew: false));
        Assert.Equal("one", ResMgr.S.GetAsset<TextAsset>("first")?.Text);
        Assert.Equal("two", ResMgr.S.GetAsset<TextAsset>("second")?.Text);
    }
}
