/*
 * Draws two spires first, then the tower, then the clock's front over its lower part. Dial draws
 * both dials, with hasHands choosing between the clock above and the calendar below. Four pillars
 * with gold tips are set along the edges of the front after the dials.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>An old clock with two painted dials on a town hall's tower, dark church spires behind it.</summary>
internal static class ClockFront
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var stone = light.On(0xE6CFAE);
        var dark = light.On(0x9C8070);
        var slate = light.On(0x4E5B78);
        var gold = light.On(0xFFC94D);
        var blue = light.On(0x3E86C8);
        var deep = Mix(light.On(0x3C3A5C), light.Shade, .2);

        foreach (var x in new[] { .33, .52 })
        {
            // The spires stand on the side the light comes from, so they change sides with it.
            var a = light.Side * x;
            pen.Rect(a - .06, 0, .12, .56, Mix(stone, dark, .35));
            pen.Fill($"M{a - .07} .56L{a} .9L{a + .07} .56Z", slate);
            foreach (var u in new[] { -.062, .062, -.03, .03 })
                pen.Fill(
                    $"M{a + u - .016} {.56 + (Math.Abs(u) < .05 ? .1 : 0)}L{a + u} {.68 + (Math.Abs(u) < .05 ? .1 : 0)}" +
                    $"L{a + u + .016} {.56 + (Math.Abs(u) < .05 ? .1 : 0)}Z",
                    slate);
            pen.Circle(a, .9, .012, gold);
            pen.Arch(a, .4, .04, .1, light.Window);
        }

        pen.Rect(-.2, 0, .4, .8, stone);
        pen.Half(-.2, 0, .4, .8, dark, .26);
        pen.Rect(-.215, .79, .43, .025, Mix(stone, 0xFFFFFF, .4));
        foreach (var x in new[] { -.1, 0, .1 }) pen.Arch(x, .68, .045, .09, light.Window);
        pen.Fill($"M-.2 .815L-.1 .98L.1 .98L.2 .815Z", slate);
        foreach (var x in new[] { -.2, .2 }) pen.Fill($"M{x - .03} .8L{x} .95L{x + .03} .8Z", slate);
        pen.Stroke($"M-.1 .98L-.1 1.03M.1 .98L.1 1.03", gold, .008);

        // The front of the clock: a pointed roof with two small windows, the sky's dial and the calendar's.
        pen.Rect(-.165, .0, .33, .6, Mix(stone, dark, .5));
        pen.Fill($"M-.18 .59L0 .68L.18 .59Z", slate);
        pen.Circle(0, .615, .014, gold);
        foreach (var x in new[] { -.055, .055 }) pen.Rect(x - .022, .525, .044, .05, deep);
        // The gold rims overlap slightly: the upper one reaches down to about .219 and the lower
        // one up to .243. The calendar is drawn second and lies on top.
        Dial(.375, .142, blue, true);
        Dial(.12, .112, light.On(0xF7E6BE), false);
        foreach (var m in new[] { -1, 1 })
            foreach (var up in new[] { .0, .255 })
            {
                pen.Rect(m * .165 - .014, up, .028, .24, Mix(stone, 0xFFFFFF, .3));
                pen.Fill($"M{m * .165 - .02} {up + .24}L{m * .165} {up + .29}L{m * .165 + .02} {up + .24}Z", gold);
            }
        pen.Glow(0, .38, .4, .7);

        // up is the height of the centre and r the radius of the dark or gold ring; the rim goes
        // out to 1.1 r and the face covers the inner .78.
        void Dial(double up, double r, Tone face, bool hasHands)
        {
            pen.Circle(0, up, r * 1.1, gold);
            pen.Circle(0, up, r, hasHands ? deep : Mix(gold, face, .3));
            pen.Circle(0, up, r * .78, face);
            for (var i = 0; i < 12; i++)
            {
                // Sine for x and cosine for y put index 0 at the top and go clockwise in steps of
                // 30 degrees.
                double u = Math.Sin(i * Math.PI / 6), v = Math.Cos(i * Math.PI / 6);
                // The clock's marks lie between .83 and .96 r, on the dark ring. The calendar's
                // discs end at .62 + .13 = .75 r, inside the face.
                if (hasHands) pen.Stroke($"M{u * r * .83} {up + v * r * .83}L{u * r * .96} {up + v * r * .96}", gold, .007);
                else pen.Circle(u * r * .62, up + v * r * .62, r * .13, i % 2 == 0 ? blue : light.On(0xD9604E));
            }
            // The calendar needs only a gold centre; what follows belongs to the clock alone.
            if (!hasHands)
            {
                pen.Circle(0, up, r * .3, gold);
                return;
            }
            pen.Fill(
                $"M{-r * .74} {up - r * .24}C{-r * .4} {up + r * .1} {r * .4} {up + r * .1} {r * .74} {up - r * .24}" +
                $"C{r * .5} {up - r * .9} {-r * .5} {up - r * .9} {-r * .74} {up - r * .24}Z",
                light.On(0xC9663E));
            // This ring is off centre on purpose of the drawing: its middle lies .2 r right and
            // .16 r up, and the smaller circle leaves a band .08 r wide.
            pen.Circle(r * .2, up + r * .16, r * .42, gold);
            pen.Circle(r * .2, up + r * .16, r * .34, Mix(face, 0xFFFFFF, .3));
            pen.Stroke($"M{-r * .5} {up - r * .5}L{r * .62} {up + r * .62}M{-r * .3} {up + r * .5}L{r * .2} {up - r * .4}", gold, .011);
            // Sits on the end of the long hand, so its centre must stay the same as that end
            // point.
            pen.Circle(r * .62, up + r * .62, r * .1, gold);
        }
    }
}
