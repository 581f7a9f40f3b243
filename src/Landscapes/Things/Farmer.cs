/*
 * Paints a standing figure about one unit tall, with the feet near 0 and y upwards. The order
 * matters: the hat comes after the head to cover its upper part, and the shade falls on the hat's
 * left half.
 */
namespace Cardwise.Landscapes;

/// <summary>Somebody in a conical straw hat, with a long stick.</summary>
internal static class Farmer
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        pen.Stroke($"M-.05 .36L-.08 .02M.06 .36L.1 .02", light.On(0x3A4A6A), .09);
        pen.Fill($"M-.14 .34L-.11 .72H.12L.15 .34Z", light.On(0xE2583E));
        pen.Stroke($"M.1 .66L.26 .5M-.1 .66L-.24 .54", light.On(0xE2583E), .07);
        pen.Stroke($"M.26 .9L.28 .1", light.On(0x8A5F3C), .03);
        pen.Circle(0, .79, .085, light.On(0xC98A5E));
        pen.Fill($"M-.26 .8L0 1.02L.26 .8Q0 .74 -.26 .8Z", light.On(0xF0D28A));
        pen.Shade($"M-.26 .8L0 1.02V.77Q-.14 .77 -.26 .8Z", light.Shade, .2);
    }
}
