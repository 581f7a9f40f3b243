/*
 * Compares two ways of drawing the same scene after each of a series of changes. FrameWatch finds
 * what has changed, and one renderer draws only that over the window, which is never cleared, so
 * anything missed stays visible. A second renderer draws the whole scene on a cleared surface as
 * the measure. The scene has coins below and a dimmed popup with a star above.
 */
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class CoveredScreenTests
{
    private static readonly SKSizeI Pixels = new(270, 480);

    /// <summary>The window draws only what has changed, in strips when that is much. It has to look as if all had been drawn at once.</summary>
    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(1, 0.5f)]
    public void A_screen_under_a_popup_or_a_fade_shows_its_changes(float cover, float fade)
    {
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer();
        using var still = new FrameRenderer { IsStill = true };
        var watch = new FrameWatch();
        using var window = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        using var wanted = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        var lower = new Node("Lower", host.Root);
        // The coins are 200 wide but only 150 apart, so neighbours overlap and moving one uncovers
        // part of another.
        var coins = Enumerable.Range(0, 6).Select(i => Show("coin", lower, i * 150 - 400)).ToArray();
        var upper = new Node("Upper", host.Root);
        // The two cases differ in where the lower screen shines through: a half-transparent dim
        // layer in a full group, or a solid one in a half-faded group.
        upper.Add<Group>().Alpha = fade;
        var dim = new Node("Dim", upper) { Size = new(5000) }.Add(new Shape { IsSolid = true, Tint = new(0.2f, 0.4f, 0) });
        dim.Alpha = cover;
        var star = Show("star", upper, 0);

        // The changes build on one another and run in the order written: coins[2] moves while the
        // popup is hidden, and the popup then has to come back over its new place.
        Dictionary<string, Action> changes = new()
        {
            ["first"] = () => { },
            ["move below"] = () => coins[0].AnchoredPosition += new Vector2(31, 170),
            ["fade below"] = () => lower.Add<Group>().Alpha = 0.5f,
            ["move above"] = () => star.AnchoredPosition += new Vector2(50, 90),
            ["gone below"] = coins[1].Destroy,
            ["no popup"] = () => upper.Active = false,
            ["change without popup"] = () => coins[2].AnchoredPosition += new Vector2(0, 300),
            ["popup again"] = () => upper.Active = true,
            ["order"] = () => upper.SiblingIndex = 0,
        };
        foreach (var (name, change) in changes)
        {
            change();
            // Six frames give a change that is drawn in strips time to arrive in full. Look has to
            // come before DrawOver, which relies on its Changed.
            for (var frame = 0; frame < 6; frame++)
            {
                host.Step();
                watch.Look(host.Engine.DrawOrder, Pixels);
                renderer.DrawOver(window, host.Engine.DrawOrder, Pixels, watch.Changed);
            }
            wanted.Canvas.Clear(SKColors.Black);
            still.Draw(wanted.Canvas, host.Engine.DrawOrder, Pixels);
            // Blending in parts may round differently, so each colour byte may be off by 2. The
            // name tells which change failed.
            Assert.True(BytesOf(wanted).Zip(BytesOf(window)).All(pair => Math.Abs(pair.First - pair.Second) <= 2), name);
        }

        static Node Show(string sprite, Node parent, float x)
        {
            var node = new Node(sprite, parent) { Size = new(200), AnchoredPosition = new(x, 0) };
            node.Add<Image>().SpriteName = sprite;
            return node;
        }

        static byte[] BytesOf(SKSurface surface)
        {
            using var pixels = surface.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }
}
