using Xunit;

namespace Cardwise.Host.Tests;

public sealed class FrameWatchTests
{
    /// <summary>A change that is missed here would not reach the screen.</summary>
    [Fact]
    public void Every_change_that_can_be_seen_is_noticed()
    {
        using var host = new HeadlessHost();
        var panel = new Node("Panel", host.Root);
        var group = panel.Add<Group>();
        var mask = panel.Add<ClipMask>();
        var button = new Node("Button", panel);
        var text = button.Add<Text>();
        var image = new Node("Icon", button).Add<Image>();
        image.SpriteName = "coin";
        var dim = new Node("Dim", host.Root).Add<DimWithHole>();
        var particles = new Node("Stars", host.Root) { Active = false }.Add<Particles>();
        var watch = new FrameWatch();

        Dictionary<string, Action> changes = new()
        {
            ["move above"] = () => panel.AnchoredPosition += new System.Numerics.Vector2(1, 0),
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
            ["particles"] = () => particles.Node.Active = true,
        };
        foreach (var (name, change) in changes)
        {
            for (var i = 0; i < 6; i++) Frame();
            Assert.True(Frame(), $"still before {name}");
            change();
            Assert.False(Frame(), name);
        }

        // They move by themselves.
        host.Run(0.5f);
        Assert.False(Frame());
        Assert.False(Frame());

        bool Frame()
        {
            host.Step();
            return watch.IsStill(host.Engine.DrawOrder);
        }
    }
}
