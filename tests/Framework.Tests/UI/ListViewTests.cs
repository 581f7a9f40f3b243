/*
 * Checks that list views build cells only for the part in view and lay them out by the width they
 * have. Create builds a list from layout text, attaches it to the engine's root, and hooks a
 * render action that appends each rendered index to the rendered field. Tests then scroll, jump or
 * resize, step frames, and read that record or the cells.
 */
using Cardwise.Host;
using Xunit;

namespace ZendaFramework.Tests;

public sealed class ListViewTests : EngineTest
{
    private readonly List<int> rendered = [];

    [Fact]
    public void A_long_list_builds_only_what_is_seen_and_renders_only_what_comes()
    {
        // Cells lie 100 + 10 apart in a view 550 high, so cells 0 to 5 are built.
        var list = Create("list spacing=0,10", count: 100);
        Assert.Equal(6, rendered.Count);

        var scroll = list.Get<ScrollView>()!;
        Scroll(20);
        Assert.Empty(rendered);
        // At 110, one whole cell has passed: 0 leaves and 6 comes. Content still has six children,
        // because nodes are reused.
        Scroll(110);
        Assert.Equal([6], rendered);
        Assert.Equal([1, 2, 3, 4, 5, 6], list.GetRenderedIndices().Order());
        Assert.Equal(6, scroll.Content!.Children.Count);

        list.Jump2Index(50);
        Assert.Equal(0, Middle(50).Y, 1);
        list.ForceRefreshView();
        list.SetDataCount(0);
        Assert.Empty(list.GetRenderedIndices());

        void Scroll(float to)
        {
            // Cleared before the move, so rendered holds only what this scroll caused.
            rendered.Clear();
            scroll.Content!.AnchoredPosition = new(0, to);
            Frames(1, 0);
        }

        System.Numerics.Vector2 Middle(int index) => list.Node.ToLocal(list.GetCellRootByIndex(index)!.Position);
    }

    [Fact]
    public void A_list_follows_the_size_of_its_view()
    {
        var list = Create("grid-list spacing=10,10", count: 20);
        // Three cells take 3 * 100 + 2 * 10 = 320 of 360, and a fourth would need 430. At 600,
        // five take 540.
        Assert.Equal(3, Columns());
        list.Node.Width = 600;
        Frames(2);
        Assert.Equal(5, Columns());

        int Columns() => list.Get<ScrollView>()!.Content!.Children.Where(cell => cell.Active).Select(cell => MathF.Round(cell.Position.X)).Distinct().Count();
    }

    private IUListView Create(string kind, int count)
    {
        var node = Layouts.Library.Create("test", $"List: {kind} size=360,550\n  Item: node size=100,100\n");
        node.SetParent(Engine.Root, keepPlace: false);
        var list = node.Get<IUListView>()!;
        list.SetCellRenderAction((_, index) => rendered.Add(index));
        list.SetDataCount(count);
        Frames(1, 0);
        return list;
    }
}
