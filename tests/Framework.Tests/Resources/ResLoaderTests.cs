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

        first.Recycle2Cache();
        Frames(1);
        Assert.NotNull(ResMgr.S.GetRes("list", createNew: false)?.asset);

        second.Recycle2Cache();
        Frames(1);
        Assert.Null(ResMgr.S.GetRes("list", createNew: false));
        Assert.Equal(0, ResMgr.S.totalResCount);
    }
}
