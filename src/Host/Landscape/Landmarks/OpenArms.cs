/*
 * Sets a white figure on a green hill, from the ground up: the hill, the plinth, the robe, the
 * arms and the head. Each part is drawn over the edge of the one below.
 */
namespace Cardwise.Host.Landscapes;

/// <summary>A white figure with open arms on a green peak.</summary>
internal static class OpenArms
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var forest = light.On(0x4E9468);
        var white = light.On(0xFFF9EC);
        var grey = light.On(0xB9AFA8);
        pen.Fill($"M-.72 0C-.42 .1 -.26 .42 -.12 .56C-.05 .62 .05 .62 .12 .56C.26 .42 .42 .1 .72 0Z", forest);
        pen.Shade($"M-.72 0C-.42 .1 -.26 .42 -.12 .56C-.08 .6 -.03 .6 0 .58C-.1 .4 -.06 .2 -.16 0Z", light.Shade, .26);
        // The plinth starts at .57, below the summit at about .605, and ends at .63, just above
        // the robe's hem at .62, so no gap shows at either joint.
        pen.Rect(-.05, .57, .1, .06, grey);
        pen.Fill($"M-.046 .62L-.032 .86L.032 .86L.046 .62Z", white);
        pen.Shade($"M-.046 .62L-.032 .86L0 .86L-.008 .62Z", grey, .6);
        pen.Fill($"M-.2 .835L-.2 .86L-.03 .89L.03 .89L.2 .86L.2 .835L.03 .82L-.03 .82Z", white);
        pen.Stroke($"M-.19 .838L-.03 .823M.19 .838L.03 .823", grey, .008);
        pen.Circle(0, .915, .024, white);
        pen.Glow(0, .8, .3, .8);
    }
}
