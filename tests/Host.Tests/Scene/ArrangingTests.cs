/*
 * Checks how layout groups place and size the children of a box, and how boxes fit themselves to
 * their content. Item adds children to the box in order, a rebuild or a host step does the layout,
 * and Describe turns the result into a short text to compare. Most tests call Layout.RebuildNow
 * for a result at once; the last one uses steps, because it asks when a group works by itself.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class ArrangingTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Node box;

    public ArrangingTests()
    {
        box = new Node("box", host.Root) { Size = new(300, 100) };
    }

    public void Dispose() => host.Dispose();

    // Each case: what the group does, then "x,y width x height" of the children, from the box's upper left corner.
    [Theory]
    [InlineData("plain", "10,10 40x20 | 60,10 80x60")]
    [InlineData("middle", "85,40 40x20 | 135,20 80x60")]
    [InlineData("expand", "10,10 40x20 | 135,10 80x60")]
    [InlineData("flexible", "10,10 40x20 | 60,10 230x60")]
    [InlineData("squeeze", "10,10 30x20 | 50,10 40x60")]
    public void A_row_places_and_sizes_its_children(string kind, string expected)
    {
        // The box is 300 wide, so 280 remain inside the padding, and the children with their
        // spacing take 130 of it. Middle moves them by half of the remaining 150, to 10 + 75 = 85.
        // Expand gives each child 75 more room, so the second starts at 10 + 115 + 10 = 135.
        var row = box.Add<HorizontalGroup>();
        row.Padding = Borders.All(10);
        row.Spacing = 10;
        var small = Item(40, 20);
        var large = Item(80, 60);
        switch (kind)
        {
            case "middle":
                row.Align = Alignment.Middle;
                break;
            case "expand":
                row.ExpandsWidth = true;
                break;
            case "flexible":
                row.SizesWidth = true;
                small.Add<LayoutItem>().PreferredWidth = 40;
                large.Add<LayoutItem>().FlexibleWidth = 1;
                break;
            // Of the 80 inside the padding, 70 remain after the spacing. The minimum widths take
            // 20 and the preferred ones 120, so both children get half of their difference: 20 +
            // 10 = 30 and 0 + 40 = 40.
            case "squeeze":
                box.Width = 100;
                row.SizesWidth = true;
                small.Add(new LayoutItem { MinWidth = 20, PreferredWidth = 40 });
                large.Add(new LayoutItem { PreferredWidth = 80 });
                break;
        }
        // Neither an ignored nor an inactive child may take room. At this size either would change
        // the result at once.
        Item(500, 500).Add<LayoutItem>().IsIgnored = true;
        Item(500, 500).Active = false;
        Layout.RebuildNow(box);
        Assert.Equal(expected, $"{Describe(small)} | {Describe(large)}");
    }

    [Fact]
    public void A_grid_breaks_its_rows_at_its_width()
    {
        // Three cells with their gaps need 290 of 300, so the rows start at 5. The fourth cell
        // stands below the first and is not centred by itself. The two rows need 40 + 5 + 40 = 85,
        // which becomes the height of the box.
        var grid = box.Add<GridGroup>();
        (grid.CellSize, grid.Spacing, grid.Align) = (new(90, 40), new(10, 5), Alignment.UpperMiddle);
        box.Add<FitContent>().FitsWidth = false;
        var items = Enumerable.Range(0, 4).Select(_ => Item(1, 1)).ToArray();
        Layout.RebuildNow(box);
        Assert.Equal("5,0 90x40 | 105,0 90x40 | 205,0 90x40 | 5,45 90x40", string.Join(" | ", items.Select(Describe)));
        Assert.Equal(85, box.Height);
    }

    [Fact]
    public void Boxes_grow_with_what_is_in_them_in_the_same_call()
    {
        // The text keeps its width of 80 and gets 1600 / 80 = 20 as height. The inner box must fit
        // its 60x30 child before the outer one is measured: 80 + 10 wide and 5 + 20 + 30 + 5 high.
        box.Add(new VerticalGroup { SizesHeight = true, Padding = Borders.All(5) });
        box.Add<FitContent>();
        var text = Item(80, 0);
        text.Add(new Content { Area = 1600 });
        var inner = Item(0, 0);
        inner.Add<HorizontalGroup>();
        inner.Add<FitContent>();
        new Node("deep", inner) { Size = new(60, 30) }.SetParent(inner);
        Layout.RebuildNow(box);
        Assert.Equal(("5,5 80x20", "5,25 60x30", new Vector2(90, 60)), (Describe(text), Describe(inner), box.Size));
    }

    [Fact]
    public void A_group_works_again_only_after_a_change_that_concerns_it()
    {
        box.Add<HorizontalGroup>();
        var (first, second) = (Item(40, 20), Item(40, 20));
        host.Step();
        // A position set by hand does not wake the group, so it stays. The new width and the
        // removal of the first child do.
        second.LocalPosition = new(500, 0);
        host.Step();
        Assert.Equal(500, second.LocalPosition.X);
        first.Width = 60;
        host.Step();
        Assert.Equal("60,0 40x20", Describe(second));
        first.Destroy();
        host.Step();
        Assert.Equal("0,0 40x20", Describe(second));
    }

    private Node Item(float width, float height) => new("item", box) { Size = new(width, height) };

    /// <summary>
    /// Y grows upwards in the node's coordinates, so the upper left corner is made of Min.X and
    /// Max.Y, and its distance from the parent's is turned round to count downwards. Subtracting
    /// from 0 keeps a zero from being written as "-0". The node needs a parent, and its scale and
    /// rotation are not considered.
    /// </summary>
    private static string Describe(Node node)
    {
        var parent = node.Parent!.Rect;
        var corner = node.LocalPosition + new Vector2(node.Rect.Min.X, node.Rect.Max.Y) - new Vector2(parent.Min.X, parent.Max.Y);
        return FormattableString.Invariant($"{corner.X:0.#},{0 - corner.Y:0.#} {node.Width:0.#}x{node.Height:0.#}");
    }

    /// <summary>Like a text: the narrower, the taller.</summary>
    private sealed class Content : Component, IPreferredSize
    {
        public float Area { get; init; }

        /// <summary>
        /// An infinite width asks for the size without a limit, which is one line of height 1.
        /// </summary>
        public Vector2 PreferredSizeFor(float width) => float.IsInfinity(width) ? new(Area, 1) : new(width, Area / width);
    }
}
