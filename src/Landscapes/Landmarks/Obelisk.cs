/*
 * Draws the shaft in full light, lays a shadow over one half, and then sets ten flags along the
 * plinth in front of it.
 */
namespace Cardwise.Landscapes;

/// <summary>A white obelisk in a ring of flags.</summary>
internal static class Obelisk
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xFFF8EA);
        var dark = light.On(0xC4B8AE);
        pen.Fill($"M-.055 0L-.037 .92L0 1L.037 .92L.055 0Z", face);
        // Written for the left half; the pen mirrors it about x = 0, which fits because the shaft
        // is symmetrical.
        pen.Shade($"M-.055 0L-.037 .92L0 1L0 0Z", dark, .6);
        pen.Stroke($"M-.037 .92L.037 .92", dark, .006);
        pen.Rect(-.2, 0, .4, .022, dark);
        for (var i = -5; i <= 5; i++)
        {
            if (i != 0)
            {
                pen.Stroke($"M{i * .036} .02L{i * .036} .1", face, .005);
                pen.Fill($"M{i * .036} .1L{i * .036 + .026} .09L{i * .036} .075Z", light.On(0xD9564A));
            }
        }
        pen.Glow(0, .5, .5, .35);
    }
}
