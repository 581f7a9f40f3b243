/*
 * Draws small scenes with FrameRenderer and reads colours back at single points, mostly through
 * the Pixels helper with its origin in the middle and y up. The scenes cover placement, group
 * fades, hidden grounds, masks, draw order, the dim with its hole and grey sprites. Two further
 * tests watch the renderer's resources: pictures dropped for lack of room must come back right,
 * and a still scene must not allocate.
 */
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class RendererTests
{
    [Fact]
    public void Things_appear_where_they_stand()
    {
        using var pixels = new Pixels();
        pixels.Square(pixels.Root, "#FF0000", 20, 30, 30);
        // Scaled to 40 x 10 and then turned upright, it covers x from -35 to -25 and y from -50 to
        // -10. Thus (-30, -14) is green and (-14, -30) is not; scaling after the turn would swap
        // the two.
        var turned = pixels.Square(pixels.Root, "#00FF00", 20, -30, -30);
        (turned.Scale, turned.Rotation) = (new(2, 0.5f), 90);
        pixels.Square(pixels.Root, "#0000FF", 20, -30, 30).Layer = Node.UnseenLayer;
        pixels.Draw();

        Assert.Equal("#FF0000", pixels.ColorAt(30, 30));
        Assert.Equal("#00FF00", pixels.ColorAt(-30, -14));
        Assert.Equal("#000000", pixels.ColorAt(-14, -30));
        Assert.Equal("#000000", pixels.ColorAt(-30, 30));
    }

    [Fact]
    public void What_fades_together_does_not_shine_through()
    {
        using var pixels = new Pixels();
        var panel = pixels.Square(pixels.Root, "#FF0000", 60);
        pixels.Square(panel, "#0000FF", 40);
        panel.Add<Group>().Alpha = 0.5f;
        pixels.Draw();

        // The panel and its child are merged first and then faded as one, so half of pure blue is
        // left. If each faded alone, some red would show through here.
        Assert.Equal("#000080", pixels.ColorAt(0, 0));
        Assert.Equal("#800000", pixels.ColorAt(25, 0));
        panel.Get<Group>()!.Alpha = 0;
        pixels.Draw();
        Assert.Equal("#000000", pixels.ColorAt(0, 0));
    }

    /// <summary>Whoever covers all hides what lies below; as soon as a gap opens, that is seen again.</summary>
    [Theory]
    [InlineData(100, 1, 0, "#00FF00", 1)]
    [InlineData(98, 1, 0, "#FF0000", 2)]
    [InlineData(100, 1, 3, "#FF0000", 2)]
    [InlineData(100, 0.5f, 0, "#807F00", 2)]
    public void What_a_ground_covers_is_not_drawn(float size, float alpha, float x, string atRim, int drawn)
    {
        using var pixels = new Pixels();
        List<string> heard = [];
        // Red is added first and lies below; green comes second with the size and shift of the
        // case. Both write to the same list, so its count is the number of grounds drawn.
        foreach (var (color, width, shift) in new[] { ("#FF0000", 100, 0), ("#00FF00", size, x) })
        {
            var ground = new Node(color, pixels.Root) { Size = new(width), AnchoredPosition = new(shift, 0) }.Add<Ground>();
            (ground.Tint, ground.Drawn) = (Color.Parse(color)!.Value, heard);
        }
        pixels.Root.Children[1].Add<Group>().Alpha = alpha;
        pixels.Draw();
        // The leftmost column shows the gap: a width of 98 ends at -49 and a shift of 3 begins at
        // -47, so red appears. With a fade of 0.5 the alpha byte is 127, which gives 7F of green
        // and leaves 80 of red.
        Assert.Equal(atRim, pixels.ColorAt(-50, 0));
        Assert.Equal(drawn, heard.Count);
    }

    [Fact]
    public void Masks_cut_and_lifted_things_come_to_the_top()
    {
        using var pixels = new Pixels();
        var window = new Node("Window", pixels.Root) { Size = new(40) };
        window.Add<ClipMask>().Radius = 20;
        var list = pixels.Square(window, "#FF0000", 200);
        var lifted = pixels.Square(pixels.Root, "#00FF00", 10);
        // Behind the red list at first, so that nothing but the canvas order can bring it forward
        // later.
        lifted.MoveToBack();
        var canvas = lifted.Add<Canvas>();
        pixels.Draw();
        Assert.Equal("#FF0000", pixels.ColorAt(0, 0));
        // Inside the window's square of 40, yet about 25 from the middle and so beyond the
        // rounding of 20. The next point lies past the straight edge.
        Assert.Equal("#000000", pixels.ColorAt(18, 18));
        Assert.Equal("#000000", pixels.ColorAt(25, 0));

        (canvas.OverridesOrder, canvas.Order) = (true, 10);
        pixels.Draw();
        Assert.Equal("#00FF00", pixels.ColorAt(0, 0));
        Assert.True(list.IsAlive);
    }

    [Fact]
    public void Dim_leaves_its_hole_open_for_eyes_and_taps()
    {
        using var pixels = new Pixels();
        var card = pixels.Square(pixels.Root, "#FFFFFF", 20, 20, 10);
        var ground = pixels.Square(pixels.Root, "#FFFFFF", 100);
        ground.MoveToBack();
        var dim = new Node("Dim", pixels.Root);
        dim.Fill();
        var hole = dim.Add<DimWithHole>();
        hole.Color = Color.Black;
        // The card reaches 10 from its middle, and the margin of 5 makes that 15.
        hole.Surround(card, 5);
        pixels.Draw();

        Assert.Equal("#FFFFFF", pixels.ColorAt(20, 10));
        Assert.Equal("#000000", pixels.ColorAt(-20, 10));
        Assert.False(hole.Catches(new(20, 10)));
        Assert.True(hole.Catches(new(-20, 10)));
        // At 14 on both axes the point is within 15 each way but still catches the tap, because
        // the corner of the hole is cut off.
        Assert.True(hole.Catches(new(20 + 14, 10 + 14)));
    }

    [Fact]
    public void A_sprite_stands_beside_itself_without_its_colours()
    {
        using var pixels = new Pixels();
        using var red = SKSurface.Create(new SKImageInfo(40, 40));
        red.Canvas.Clear(SKColors.Red);
        var sprite = Sprite.Of("red", red.Snapshot());
        foreach (var isGrey in (bool[])[false, true])
        {
            var image = new Node("Image", pixels.Root) { Size = new(20), AnchoredPosition = new(isGrey ? 20 : -20, 0) }.Add<Image>();
            (image.Sprite, image.IsGrey) = (sprite, isGrey);
        }
        pixels.Draw();
        // Pure red turns into its brightness: 0.299 x 255 is about 76, or 4C. The sprite is
        // shared, so greying one image must not touch the other.
        Assert.Equal(("#FF0000", "#4C4C4C"), (pixels.ColorAt(-20, 0), pixels.ColorAt(20, 0)));
    }

    [Fact]
    public void Pictures_that_had_to_make_room_come_back()
    {
        using var pixels = new Pixels();
        // At four bytes a pixel the sixty squares come to about 660,000 bytes, far above this
        // limit, so they cannot all be kept.
        pixels.Renderer.MostPictureBytes = 100_000;
        var squares = Enumerable.Range(0, 60).Select(i =>
        {
            var node = new Node($"{i}", pixels.Root) { Size = new(20 + i), Active = false };
            node.Add<Shape>().Style = new() { Fill = Gradient.Plain(new(i / 60f, 0, 0)) };
            return node;
        }).ToArray();

        // The later rounds ask again for pictures that had to go in the meantime.
        for (var round = 0; round < 3; round++)
        {
            for (var i = 0; i < squares.Length; i++)
            {
                squares[i].Active = true;
                pixels.Draw();
                // Colour and size differ for each square, so a picture mistaken for another is
                // noticed. For i = 10 the side is 30, the edge lies at 15 and the point below at
                // 17 must be black.
                Assert.Equal($"#{(int)MathF.Round(i / 60f * 255):X2}0000", pixels.ColorAt(0, 0));
                Assert.Equal("#000000", pixels.ColorAt(12 + i / 2, 0));
                squares[i].Active = false;
            }
        }
    }

    [Fact]
    public void Frame_in_which_nothing_changes_allocates_nothing()
    {
        using var pixels = new Pixels();
        for (var i = 0; i < 20; i++)
        {
            var button = new Node("Button", pixels.Root) { Size = new(60, 30), AnchoredPosition = new(i, i) };
            button.Add<Shape>().StyleName = "button green";
            button.Add<Text>().Value = $"Play {i}";
            button.Add<Group>().Alpha = 0.9f;
            new Node("Icon", button).Add<Image>().SpriteName = "coin";
        }
        // The first frames may allocate while pictures and buffers are made; they are left out of
        // the count.
        for (var i = 0; i < 10; i++) Frame();

        // A collection that still ran in the background would throw away the rest of this thread's block, and that counts as used.
        GC.Collect();
        // Counts what this thread allocates, and nothing done on others.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Frame()
        {
            pixels.Host.Step();
            pixels.Draw();
        }
    }

    private sealed class Ground : Graphic
    {
        public List<string> Drawn { get; set; } = [];

        /// <summary>
        /// Holds even when a group fades the node, so the renderer has to weigh the fade itself
        /// before it skips what lies below.
        /// </summary>
        protected override bool IsOpaque => true;

        protected override void Draw(Painter painter)
        {
            Drawn.Add(Node.Name);
            using var paint = new SKPaint { Color = new((byte)(255 * Tint.R), (byte)(255 * Tint.G), 0, (byte)(255 * painter.Alpha)) };
            painter.Canvas.DrawRect(0, 0, Node.Width, Node.Height, paint);
        }
    }
}
