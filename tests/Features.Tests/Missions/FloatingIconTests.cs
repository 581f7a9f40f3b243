/*
 * Drags a floating icon in a headless host and checks where it comes to rest.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class FloatingIconTests
{
    /// <summary>
    /// A drag of 8 is too short to move it. One of 200 to the right ends at x 490, and a y of 2000
    /// is held at 910.
    /// </summary>
    [Theory]
    [InlineData(8, 0, 0, 0)]
    [InlineData(-200, 300, -490, 300)]
    [InlineData(200, -300, 490, -300)]
    [InlineData(200, 2000, 490, 910)]
    public void A_dragged_icon_rests_at_the_nearer_side(float x, float y, float restX, float restY)
    {
        using var host = new HeadlessHost();
        var icon = new Node("Icon", host.Root) { Size = new(100) };
        icon.Add<ZendaFramework.RaycastTarget>();
        icon.Add<FloatingDragIcon>();
        host.Step();
        host.Drag(Vector2.Zero, new(x, y), seconds: 2);
        // Time to slide to the side after the release.
        host.Run(0.35f);
        Assert.Equal(restX, icon.Position.X, 0.01);
        // It begins to follow only when the finger has left its place.
        Assert.Equal(restY, icon.Position.Y, 20.0);
    }
}
