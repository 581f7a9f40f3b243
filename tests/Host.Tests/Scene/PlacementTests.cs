/*
 * Checks where nodes lie: rectangles from anchors, changes of parent, world positions, and the
 * canvas size for a window. The tests set local values and compare world corners or positions,
 * mostly below a 200 by 100 parent in the middle of the root. World corners are counted from the
 * lower left over the upper left to the upper right.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class PlacementTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Node parent;

    public PlacementTests()
    {
        parent = new Node("parent", host.Root) { Size = new(200, 100) };
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The parent reaches from -100 to 100 and from -50 to 50. SizeDelta is added to the distance
    /// of the anchors: in the third case the width is 200 - 20 = 180, from -90 to 90. In the second
    /// both anchors lie at (-100, 50), and the offset puts the upper left pivot at (-90, 30).
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 10, 20, 40, 30, -10, 5, 30, 35)]
    [InlineData(0, 1, 0, 1, 0, 1, 10, -20, 40, 30, -90, 0, -50, 30)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, -20, -10, -90, -45, 90, 45)]
    [InlineData(0, 0.5f, 1, 0.5f, 0, 0, 5, 5, -10, 30, -95, 5, 95, 35)]
    public void A_rectangle_spans_its_anchors(float minX, float minY, float maxX, float maxY, float pivotX, float pivotY,
        float x, float y, float width, float height, float left, float bottom, float right, float top)
    {
        var node = new Node("child", parent)
        {
            AnchorMin = new(minX, minY), AnchorMax = new(maxX, maxY), Pivot = new(pivotX, pivotY),
            AnchoredPosition = new(x, y), SizeDelta = new(width, height),
        };
        var corners = node.WorldCorners();
        Assert.Equal((new Vector2(left, bottom), new Vector2(right, top)), (corners[0], corners[2]));

        var (offsetMin, offsetMax) = (node.OffsetMin, node.OffsetMax);
        // Overwrites position and size, so that only the two offsets can bring them back. They are
        // set one after the other, and the second must not spoil the edge set by the first.
        node.SizeDelta = node.AnchoredPosition = new(7, 9);
        (node.OffsetMin, node.OffsetMax) = (offsetMin, offsetMax);
        Assert.Equal((new Vector2(x, y), new Vector2(width, height)), (node.AnchoredPosition, node.SizeDelta));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_parent_keeps_the_place_on_the_screen_or_the_local_values(bool keepPlace)
    {
        // The parents differ in turn, size and place. Their scales are even in both directions, so
        // the node can keep its shape under the other parent without being skewed.
        var (first, second) = (Turned(30, 2, new(100, 50)), Turned(-45, 0.5f, new(-80, 10)));
        var node = new Node("moved", first) { LocalPosition = new(10, 20), Rotation = 15, Scale = new(3) };
        var (corners, local) = (node.WorldCorners(), (node.LocalPosition, node.Rotation, node.Scale));
        node.SetParent(second, keepPlace);
        if (!keepPlace) Assert.Equal(local, (node.LocalPosition, node.Rotation, node.Scale));
        // Without keepPlace every corner must have moved, not just some of them.
        for (var i = 0; i < 4; i++)
            Assert.Equal(keepPlace, Vector2.Distance(corners[i], node.WorldCorners()[i]) < 0.01f);

        Node Turned(float degrees, float scale, Vector2 at) =>
            new("turned", host.Root) { Rotation = degrees, Scale = new(scale), LocalPosition = at };
    }

    [Fact]
    public void Moving_a_parent_moves_all_below_it()
    {
        var child = new Node("child", new Node("middle", parent));
        // Reads the world position once before the parent moves, so that a remembered value that
        // is not renewed would show.
        _ = child.Position;
        parent.LocalPosition = new(50, 0);
        Assert.Equal(new(50, 0), child.Position);
        // A scale of zero draws all children to the parent's origin and cannot be reversed.
        // Setting a world position below it must leave the child there, without values that are
        // not numbers.
        parent.Scale = Vector2.Zero;
        Assert.Equal(new(50, 0), child.Position);
        child.Position = new(1, 2);
        Assert.Equal(new(50, 0), child.Position);
    }

    /// <summary>
    /// The scale is the smaller of width / 1080 and height / 1920, so the canvas never falls below
    /// either measure here. For 1536 by 2048 that is 2048 / 1920 = 1.0667, and 1536 / 1.0667 gives
    /// 1440 units of width.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 1080, 1920, 1)]
    [InlineData(540, 1080, 1080, 2160, 0.5f)]
    [InlineData(1536, 2048, 1440, 1920, 1.0666667f)]
    [InlineData(1920, 1080, 3413.3333f, 1920, 0.5625f)]
    public void The_canvas_matches_the_width_of_tall_windows_and_the_height_of_others(
        float width, float height, float canvasWidth, float canvasHeight, float scale)
    {
        host.Engine.Resize(new(width, height));
        Assert.True(Vector2.Distance(new(canvasWidth, canvasHeight), host.Root.Size) < 0.01f, host.Root.Size.ToString());
        Assert.Equal(scale, host.Engine.Scaler.PixelsPerUnit, 1e-5f);
        Assert.True(Vector2.Distance(host.Root.WorldCorners()[1], host.Engine.Scaler.ToWorld(Vector2.Zero)) < 0.01f);
    }
}
