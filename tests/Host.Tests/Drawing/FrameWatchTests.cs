/*
 * Checks FrameWatch, which compares the draw order of successive frames and reports the changed
 * places as rectangles. The first test makes one visible change at a time and asks whether Changed
 * is filled. The second feeds Changed to FrameRenderer.DrawOver, which patches one lasting window,
 * and compares that window with a fresh surface drawn whole. In both tests the host must step
 * before the watch looks, and the watch carries its knowledge from one frame to the next, so a
 * single watch serves the whole test.
 */
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class FrameWatchTests
{
    private static readonly SKSizeI Pixels = new(270, 480);

    /// <summary>A change that is missed here would not reach the screen.</summary>
    [Fact]
    public void Every_change_that_can_be_seen_is_noticed()
    {
        using var host = new HeadlessHost();
        var panel = new Node("Panel", host.Root) { Size = new(300) };
        var group = panel.Add<Group>();
        var mask = panel.Add<ClipMask>();
        var button = new Node("Button", panel) { Size = new(100) };
        var text = button.Add(new Text { Value = "1" });
        var image = new Node("Icon", button).Add<Image>();
        image.SpriteName = "coin";
        var dim = new Node("Dim", host.Root) { Size = new(500) }.Add<DimWithHole>();
        // Starts switched off, since running particles move by themselves and would break the
        // check for stillness before the other changes.
        var particles = new Node("Stars", host.Root) { Active = false }.Add<Particles>();
        var watch = new FrameWatch();

        // The order counts, as each change stays in force for those after it. Hiding the button
        // comes after the changes to its size, text and icon, which could not be seen otherwise,
        // and the particles come last because no frame is still after them.
        Dictionary<string, Action> changes = new()
        {
            ["move above"] = () => panel.AnchoredPosition += new Vector2(1, 0),
            ["size"] = () => button.Width += 1,
            ["text"] = () => text.Value = "9",
            ["tint"] = () => image.Alpha = 0.5f,
            ["sprite"] = () => image.SpriteName = "star",
            ["fill"] = () => image.FilledAmount = 0.5f,
            ["fade"] = () => group.Alpha = 0.9f,
            ["mask"] = () => mask.Radius = 10,
            ["hole"] = () => dim.HoleMiddle = new(5, 5),
            ["order"] = () => button.Add(new Canvas { OverridesOrder = true, Order = 5 }),
            ["hide"] = () => button.Active = false,
            ["particles"] = () => (particles.Style, particles.Node.Active) = (new() { Burst = 1 }, true),
        };
        foreach (var (name, change) in changes)
        {
            // Six frames let the previous change die down. The seventh must be still, so that a
            // difference found after the change can come from nothing else.
            for (var i = 0; i < 6; i++) Frame();
            Assert.True(Frame(), $"still before {name}");
            change();
            Assert.False(Frame(), name);
        }

        // They move by themselves.
        host.Run(0.5f);
        Assert.False(Frame());
        // Asked twice, because particles in motion must be reported in each frame and not just
        // once after the run.
        Assert.False(Frame());

        // True means that the frame looked the same to the watch as the one before.
        bool Frame()
        {
            host.Step();
            watch.Look(host.Engine.DrawOrder, Pixels);
            return watch.Changed.IsEmpty;
        }
    }

    /// <summary>A patch that is too small leaves a trace on the screen for good. In the larger window they are drawn in strips.</summary>
    [Theory]
    [InlineData(270, 480)]
    [InlineData(1080, 1920)]
    public void A_frame_that_is_only_patched_looks_like_one_that_is_drawn_whole(int width, int height)
    {
        var size = new SKSizeI(width, height);
        using var host = new HeadlessHost();
        var watch = new FrameWatch();
        using var renderer = new FrameRenderer();
        using var window = SKSurface.Create(new SKImageInfo(width, height));
        var mask = new Node("Mask", host.Root) { Size = new(600, 600) };
        mask.Add<ClipMask>();
        // Coin and star lie inside the mask and overlap, 60 units apart at a width of 200, so
        // their order can be seen. The far coin stands outside the mask.
        var (coin, star, far) = (Show("coin", mask, 0), Show("star", mask, 60), Show("coin", host.Root, -450));
        var comet = new Node("Comet", host.Root) { AnchoredPosition = new(0, 600) };
        // The sparks wait for Play in the last change; until then they must not disturb the other
        // comparisons.
        var sparks = comet.Add(new Particles { PlaysAtOnce = false, Style = new() { Burst = 20, Rate = 0, Lifetime = new(0.1f), Size = new(90), EndSize = 2 } });
        comet.Add<Trail>().Seconds = 0.1f;

        // The changes add up: each works on the scene, and on the window, that the earlier ones
        // left behind.
        Dictionary<string, Action> changes = new()
        {
            ["first"] = () => { },
            ["order"] = () => star.SiblingIndex = 0,
            ["move"] = () => coin.AnchoredPosition += new Vector2(233.3f, 17),
            ["grow"] = () => star.Size = new(560),
            ["turn"] = () => coin.Rotation = 40,
            ["mask"] = () => mask.Size = new(300, 100),
            ["fade"] = () => mask.Add<Group>().Alpha = 0.5f,
            ["gone"] = far.Destroy,
            ["trail"] = () => comet.AnchoredPosition += new Vector2(300, 100),
            ["sparks"] = sparks.Play,
        };
        foreach (var (name, change) in changes)
        {
            change();
            // The comparison comes after twenty patched frames, so it also finds what a moving
            // trail or dying spark failed to wipe away on its way.
            for (var frame = 0; frame < 20; frame++)
            {
                host.Step();
                watch.Look(host.Engine.DrawOrder, size);
                // Were the whole window reported as changed, the test would compare two full
                // drawings and prove nothing about patches. The first round is exempt, because the
                // window is still empty then.
                if (name != "first") Assert.DoesNotContain(SKRectI.Create(size), watch.Changed.Rects.ToArray());
                renderer.DrawOver(window, host.Engine.DrawOrder, size, watch.Changed);
            }
            using var whole = SKSurface.Create(new SKImageInfo(width, height));
            whole.Canvas.Clear(SKColors.Black);
            renderer.Draw(whole.Canvas, host.Engine.DrawOrder, size);
            // Two steps out of 255 are allowed for each colour byte, which leaves room for
            // rounding at soft edges but not for a forgotten patch.
            Assert.True(BytesOf(whole).Zip(BytesOf(window)).All(pair => Math.Abs(pair.First - pair.Second) <= 2), name);
        }

        static Node Show(string sprite, Node parent, float x)
        {
            var node = new Node(sprite, parent) { Size = new(200, 200), AnchoredPosition = new(x, 0) };
            node.Add<Image>().SpriteName = sprite;
            return node;
        }

        static byte[] BytesOf(SKSurface surface)
        {
            using var pixels = surface.PeekPixels();
            // The span points into the surface's own memory, so the bytes are copied before the
            // pixmap is disposed.
            return pixels.GetPixelSpan().ToArray();
        }
    }
}
