/*
 * Paints a bridge around its middle, mirrored to both sides, with heights counted from the foot.
 * Draw lays down the road, the chains with their hangers and the end keeps, then the footways and
 * the opening span, and last the two main towers, which cover the ends of all that meets them. Sag
 * gives the chain's height to both Chain and the hangers, so the two stay joined. Keep draws the
 * large and the small towers alike, scaled by half its width.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A bridge between two towers like small castles, with footways high above the road.</summary>
internal static class BasculeBridge
{
    /// <summary>
    /// Tower and End are distances from the middle of the bridge to the middles of the main and the
    /// end keeps; Road is the height of the roadway.
    /// </summary>
    private const double Tower = .56, End = 1.62, Road = .2;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF4E6CB);
        var dark = light.On(0xA8937F);
        var slate = light.On(0x5C6F92);
        var blue = light.On(0x3F9BD6);
        var deep = Mix(light.On(0x5B5670), light.Shade, .2);
        var pale = light.On(0xFFFFFF);

        pen.Rect(-6, Road - .05, 12, .05, blue);
        pen.Rect(-6, Road - .012, 12, .016, pale);
        foreach (var m in new[] { -1, 1 })
        {
            // The approach runs from 1.6 to 6 and its top is at .15, the underside of the road.
            pen.Rect(m * 3.8 - 2.2, -.02, 4.4, Road - .03, Mix(face, dark, .4));
            Chain(m, .016, 0);
            // The second chain bulges .05 above the first at mid-span and meets it at both ends,
            // where the sine is zero.
            Chain(m, .016, .05);
            for (var i = 1; i < 12; i++)
            {
                var x = Tower + .1 + (End - Tower - .1) * i / 12;
                pen.Stroke($"M{m * x} {Road}L{m * x} {Sag(x)}", blue, .009);
            }
            Keep(m * End, .1, .46);
        }

        // The two footways, and the road that opens in the middle.
        foreach (var up in new[] { .62, .67 }) pen.Rect(-Tower, up, Tower * 2, .018, up < .65 ? blue : pale);
        for (var i = 0; i < 12; i++)
        {
            var x = -Tower + .1 + i * .077;
            pen.Stroke($"M{x} .63L{x + .077} .68M{x + .077} .63L{x} .68", blue, .008);
        }
        // The underside curves up from .08 at the towers to the road's lower edge in the middle,
        // so the span thins out towards its opening.
        pen.Fill(
            $"M{-Tower} {Road - .05}L{-Tower} .08C-.36 .14 -.2 {Road - .05} 0 {Road - .045}" +
            $"C.2 {Road - .05} .36 .14 {Tower} .08L{Tower} {Road - .05}Z",
            blue);
        foreach (var m in new[] { -1, 1 })
        {
            pen.Fill($"M{m * Tower - .2} -.03L{m * Tower - .17} .13L{m * Tower + .17} .13L{m * Tower + .2} -.03Z", dark);
            Keep(m * Tower, .125, .76);
        }
        pen.Glow(-Tower, .5, .4, .5);
        pen.Glow(Tower, .5, .4, .5);

        // A parabola from .62 at a main tower to .62 - 1.32 + 1.16 = .46 at the end keep, which is
        // the top passed to that Keep. Its lowest point is about .24, still above the road at .2;
        // keep both ends in step when changing the factors.
        double Sag(double x)
        {
            var part = (x - Tower) / (End - Tower);
            return .62 - 1.32 * part + 1.16 * part * part;
        }

        void Chain(int m, double width, double above)
        {
            var points = Enumerable.Range(0, 13).Select(i => Tower + (End - Tower) * i / 12)
                .Select((x, i) => new Spot(m * x, Sag(x) + above * Math.Sin(i * Math.PI / 12)));
            pen.Stroke(Outline.Along(points), blue, width);
        }

        void Keep(double x, double half, double top)
        {
            pen.Rect(x - half, .1, half * 2, top - .1, face);
            pen.Half(x - half, .1, half * 2, top - .1, dark, .45);
            pen.Arch(x, Road, half * 1.1, .17, deep);
            // Storeys start above the road arch. With a top of .46 the limit is .38, below the
            // first storey at .42, so the end keeps get no windows.
            for (var up = Road + .22; up < top - .08; up += .13)
            {
                pen.Rect(x - half * 1.06, up - .035, half * 2.12, .014, pale);
                foreach (var u in new[] { -.42, 0, .42 }) pen.Arch(x + u * half, up, half * .26, .08, light.Lamps > 0 ? light.Window : deep, .9);
            }
            pen.Rect(x - half * 1.1, top - .02, half * 2.2, .025, pale);
            pen.Fill(
                $"M{x - half * .85} {top}L{x - half * .12} {top + half * 1.75}L{x + half * .12} {top + half * 1.75}" +
                $"L{x + half * .85} {top}Z",
                slate);
            pen.Fill(
                $"M{x} {top}L{x} {top + half * 1.75}L{x - light.Side * half * .12} {top + half * 1.75}" +
                $"L{x - light.Side * half * .85} {top}Z",
                light.Shade, .22);
            foreach (var m in new[] { -1, 1 })
            {
                // The corner turrets end at top + .06, and their cones begin at top + .05 to close
                // the joint.
                pen.Rect(x + m * half - half * .2, .1, half * .4, top - .04, m == light.Side ? face : Mix(face, dark, .5));
                pen.Fill(
                    $"M{x + m * half - half * .26} {top + .05}L{x + m * half} {top + half * 1.35}" +
                    $"L{x + m * half + half * .26} {top + .05}Z",
                    slate);
            }
            pen.Stroke($"M{x} {top + half * 1.7}L{x} {top + half * 2.1}", light.On(0xF4BC48), .01);
        }
    }
}
