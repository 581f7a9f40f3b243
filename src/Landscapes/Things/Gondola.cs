/*
 * Paints the boat and its gondolier in a space about one unit long, with the middle at x = 0, the
 * bow at the left and y upwards. Everything is laid down from back to front: shadow, hull, seat
 * and oar come before the man, and his clothes before his arm and head.
 */
namespace Cardwise.Landscapes;

/// <summary>A black gondola with its gondolier, in units of its own length; it glides to the left.</summary>
internal static class Gondola
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            black = light.On(0x2A2B3C), shine = light.On(0x6A6F8C), red = light.On(0xD8403A), gold = light.On(0xF2C050),
            skin = light.On(0xE9B48C);
        pen.Ellipse(0, -.03, .46, .022, light.Shade, .3);
        pen.Fill(
            $"M-.5 .2C-.46 .06 -.34 -.04 -.14 -.04H.18C.34 -.04 .46 .04 .5 .14C.42 .08 .34 .06 .2 .055H-.16" +
            $"C-.3 .06 -.42 .1 -.46 .2Z",
            black);
        pen.Stroke($"M-.45 .13C-.38 .07 -.3 .045 -.16 .04H.2C.32 .045 .42 .07 .47 .115", shine, .008);
        pen.Fill($"M-.515 .2H-.455V.225H-.49L-.5 .245Z", light.On(0xDDE3EE));
        pen.Stroke($"M-.49 .17H-.525M-.484 .145H-.52M-.474 .12H-.51", light.On(0xDDE3EE), .01);
        pen.Fill($"M-.12 .05C-.12 .12 .04 .12 .05 .05Z", red);
        pen.Stroke($"M-.12 .055H.05", gold, .01);
        pen.Stroke($"M.17 .2L.06 -.07", light.On(0xB98552), .012);
        pen.Rect(.2, .05, .03, .1, black);
        pen.Rect(.238, .05, .03, .1, black);
        // The shirt starts at .14 and covers the tops of the legs, which reach .15.
        pen.Fill($"M.19 .14H.28L.27 .26H.205Z", light.On(0xFFFFFF));
        // The stripes get shorter upwards because the shirt narrows, so they must follow any
        // change to its outline.
        pen.Stroke($"M.196 .165H.276M.198 .19H.274M.2 .215H.272M.203 .24H.27", light.On(0x2E5FA8), .011);
        pen.Stroke($"M.21 .24L.165 .19", skin, .02);
        pen.Circle(.237, .288, .027, skin);
        pen.Ellipse(.237, .302, .05, .008, light.On(0xF3DFA4));
        pen.Rect(.21, .302, .054, .022, light.On(0xF3DFA4), 1, .008);
        pen.Stroke($"M.212 .306H.262", red, .007);
    }
}
