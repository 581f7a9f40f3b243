/*
 * Checks four widgets on a headless host: the guide mask, the link between two pictures and the
 * touch handle, with the mask tested for both its area and its following of a target. Each test
 * builds its nodes, lets the widget react to a call, a frame or the pointer, and then measures
 * geometry or state.
 */
using Darten;
using Pennor;
using TesselUtility.Utility;
using ZendaFramework;

namespace Cardwise.Prototypes.Tests;

public sealed class WidgetTests : PrototypeTest
{
    /// <summary>With one triangle a corner, each fills half the square of the radius.</summary>
    [Theory]
    [InlineData(10, 1, true, 200 * 300 - 2 * 20 * 20)]
    [InlineData(-3, 0, true, 200 * 300 - 2 * 100 * 100)]
    [InlineData(10, 90, true, 200 * 300 - (4 - Math.PI) * 20 * 20)]
    [InlineData(10, 6, false, 0)]
    public void The_mask_covers_all_but_its_hole(float radius, int triangles, bool hasHole, double open)
    {
        // A corner of radius r with one triangle leaves r * r / 2 covered, so four take 2 * r * r
        // from the hole. Radius 10 comes out as 20 here, and -3 as 100, half the target's shorter
        // side.
        var mask = AddNode(600, 600).Add(new GuideMaskImage { Radius = radius, TriangleNum = triangles, ShowHollowOut = hasHole });
        var target = AddNode(200, 300);
        target.Position = new(50, -70);
        mask.SetTargetRect(target);
        // Half the absolute cross product is a triangle's area whatever its winding. Overlapping
        // triangles would count twice and fail the sum.
        var covered = mask.Mesh.ToTriangleList().Chunk(3)
            .Sum(corners => Math.Abs((double)Vector2.Cross(corners[1].Position - corners[0].Position, corners[2].Position - corners[0].Position)) / 2);
        Assert.Equal(600 * 600 - open, covered, tolerance: 1);
    }

    [Theory]
    [InlineData(false, -50)]
    [InlineData(true, 30)]
    public void The_hole_follows_its_target_only_when_told_to(bool follows, float left)
    {
        var target = AddNode(100, 100);
        var mask = AddNode(600, 600).Add(new GuideMaskImage { inner_trans = target, realtimeRefresh = follows });
        // The target moves after the mask has seen it at 0. Its left edge is then 80 - 50 = 30,
        // against -50 for a mask that stayed.
        target.Position = new(80, 0);
        Host.Step();
        Assert.Equal(left, mask.Mesh.Vertices[4].Position.X);
    }

    [Theory]
    [InlineData(200, 50)]
    [InlineData(0, -80)]
    [InlineData(-90, 170)]
    public void A_link_reaches_from_one_picture_to_the_other_behind_both(float x, float y)
    {
        var (map, line) = (AddNode(600, 600), AddNode(1, 1));
        var (from, to) = (AddNode(9, 9, map), AddNode(9, 9, map));
        (from.LocalPosition, to.LocalPosition) = (new(0, 50), new(x, y));
        map.Add(new UILink { Line = line, mapContent = map, BeginUI = from.Add<Image>(), EndUI = to.Add<Image>() });
        Host.Step();
        AssertNear(from.Position, line.ToWorldPoint(new(0, line.Height / 2)));
        AssertNear(to.Position, line.ToWorldPoint(new(0, -line.Height / 2)));
        // The first child is drawn first, hence behind the pictures, although the line was made
        // under the host's root.
        Assert.Same(line, map.Children[0]);
    }

    /// <summary>
    /// The limit holds for each axis: (100, -100) is about 141 away, yet the handle stays on.
    /// </summary>
    [Theory]
    [InlineData(100, -100, true)]
    [InlineData(101, 0, false)]
    [InlineData(0, -101, false)]
    public void Only_a_drag_beyond_the_threshold_turns_the_handle_off(float x, float y, bool staysOn)
    {
        var handle = AddNode(900, 900).Add<RaycastArea>().Node.Add<PanelTouchHandle>();
        Host.Drag(default, new(300, 0));
        // The press is 130 across from the first case's end point, so distance is expected to
        // count from the origin, where the first move stops.
        Host.Press(new(-30, 0));
        Host.Engine.Pointer.MoveTo(default);
        Host.Engine.Pointer.MoveTo(new(x, y));
        Host.Step();
        Assert.Equal(staysOn, handle.active);
    }
}
