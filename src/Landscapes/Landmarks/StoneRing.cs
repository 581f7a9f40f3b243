/*
 * Draws the ring from far to near: the back stones with their lintels, three tall gates inside,
 * then the front gates, single stones and fallen blocks. Gate is made of two Stone calls and a
 * Lintel, and all of them share the tones of Draw. Stone takes its small irregularities from
 * pen.Random, so adding, removing or moving a Stone or Gate call changes the shapes of the stones
 * drawn after it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A ring of heavy standing stones that carry others, taller gates of three stones inside it, fallen ones in the grass.</summary>
internal static class StoneRing
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone face = light.On(0xDCD2C2), dark = light.On(0x6F6878), grass = light.On(0x8DBB6C);
        pen.Ellipse(0, .06, 1.66, .2, grass, .5);

        // The far side of the ring, whole on the left, broken on the right.
        for (var i = -4; i <= 4; i++)
            if (i != 3) Stone(i * .25, .17 - Math.Abs(i) * .008, .082, .47, .34);
        // The three lintels rest on the back stones from -1 to .5. The stone at .75 is left out
        // and the one at 1 carries nothing, which makes the break on the right.
        Lintel(-1.08, -.38, .61, .1, .34);
        Lintel(-.39, .12, .63, .1, .34);
        Lintel(.13, .6, .62, .1, .34);

        Gate(-.58, .1, .66, .12);
        Gate(.6, .1, .64, .12);
        // The tallest gate comes last of the three, as it stands a little nearer, with a lower
        // foot and less haze.
        Gate(0, .07, .86, .04);

        // The near side: two gates, single stones, and the ones that lie in the grass.
        Stone(-1.42, .02, .12, .5, 0);
        Gate(-1.02, -.03, .68, 0);
        Gate(1.08, -.03, .7, 0);
        Stone(1.5, 0, .12, .38, 0);
        Block(-.46, -.06, .2, .1);
        Block(.42, -.08, .16, .12);

        // All measures follow from height: for .86 the stones stand .215 from the middle with
        // half-widths of about .133, leaving an opening of some .163. The lintel lies at .78 of
        // the height and is drawn last, so it hides the top of the left stone, which reaches .8.
        void Gate(double middle, double foot, double height, double haze)
        {
            var apart = height * .25;
            var half = height * .155;
            Stone(middle - apart, foot, half, height * .8, haze);
            Stone(middle + apart, foot, half, height * .78, haze);
            Lintel(middle - apart - half * 1.1, middle + apart + half * 1.1, foot + height * .78, height * .2, haze);
        }

        // Each stone leans and swells a little in its own way.
        void Stone(double x, double foot, double half, double height, double haze)
        {
            // Each call draws a new number, six per stone: two for each side and two for the
            // crack. The feet get no offset, so the base stays at its exact width.
            double Off() => (pen.Random.Next() - .5) * half * .3;
            Spot[] left = [(x - half, foot), (x - half * .98 + Off(), foot + height * .45), (x - half * .8 + Off(), foot + height)];
            Spot[] right = [(x + half, foot), (x + half * .96 + Off(), foot + height * .5), (x + half * .8 + Off(), foot + height)];
            pen.Ellipse(x - light.Side * half * .7, foot, half * 1.7, .022, light.Shade, .22);
            // The left side runs upward and the right one is reversed to run down, which gives one
            // closed outline. Without the reversal the sides would cross. Haze moves the face
            // towards dark, and the shade below towards face, so far stones show less contrast.
            pen.Fill(Outline.Through([.. left, .. right.Reverse()]), Mix(face, dark, haze));

            var side = -light.Side * half;
            Spot[] corner = [(x + side * .1, foot + height), (x + side * .3, foot + height * .55), (x + side * .2, foot)];
            // Reuses the very points of the unlit side, since new random offsets would not match
            // the stone's edge. The corner points then lead back down from top to foot.
            pen.Fill(Outline.Through([.. light.Side > 0 ? left : right, .. corner]), Mix(dark, face, haze * .4), .62);
            pen.Stroke($"M{x + Off()} {foot + height * .8}L{x + Off()} {foot + height * .6}", dark, .012, .3);
        }

        // The beam is slightly askew: its right end starts .06 of the height above low and ends at
        // .94. The second shape darkens about the lower third as the underside.
        void Lintel(double from, double to, double low, double height, double haze)
        {
            pen.Fill(
                $"M{from} {low}L{from + height * .12} {low + height}L{to - height * .2} {low + height * .94}" +
                $"L{to} {low + height * .06}Z",
                Mix(Mix(face, 0xFFFFFF, .2), dark, haze * .8));
            pen.Fill(
                $"M{from} {low}L{from + height * .04} {low + height * .36}L{to - height * .04} {low + height * .34}" +
                $"L{to} {low + height * .06}Z",
                dark, .5);
        }

        // Fallen stones use fixed shares instead of random offsets, so these calls leave the
        // random sequence untouched.
        void Block(double x, double foot, double half, double height)
        {
            pen.Ellipse(x, foot, half * 1.25, .024, light.Shade, .25);
            pen.Fill(
                $"M{x - half} {foot}L{x - half * .9} {foot + height * .8}L{x + half * .5} {foot + height}" +
                $"L{x + half} {foot + height * .3}L{x + half * .94} {foot}Z",
                face);
            pen.Fill(
                $"M{x - half} {foot}L{x - half * .94} {foot + height * .44}L{x + half * .98} {foot + height * .3}" +
                $"L{x + half * .94} {foot}Z",
                dark, .55);
        }
    }
}
