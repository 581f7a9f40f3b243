/*
 * Paints a dry hill with bushes and a mast, and a row of white letters across its slope. Draw
 * works on a smaller part of the given pen, so all its numbers are in that part's units. It walks
 * through the word letter by letter, moving a left edge and a base line along. For each one it
 * calls the local function Letter twice, first for the shadow and then for the white face.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Nine white letters on a dry hill.</summary>
internal static class HillLetters
{
    /// <summary>
    /// The cell and stroke that the letters share. The strokes are placed by fractions of these,
    /// and W alone is wider than the cell.
    /// </summary>
    private const double Width = .2, Tall = .3, Thick = .062;

    public static void Draw(Pen whole)
    {
        // A mast stands on top.
        var pen = whole.Part(0, 0, .83);
        var light = pen.Light;
        var hill = light.On(0xA88F58);
        var scrub = light.On(0x5F7A48);
        var white = light.On(0xFFFFFF);
        var shade = Mix(hill, light.Shade, .45);
        pen.Fill(
            $"M-2.4 0C-1.9 .1 -1.7 .34 -1.3 .5C-1 .62 -.8 .66 -.6 .82C-.4 .97 -.1 1 .15 .95C.5 .9 .7 .72 1 .62C1.4 .5 1.8 .16 2.4 0Z",
            Gradient.Down(0, 1, new(0, hill), new(1, hill)));
        pen.Shade($"M-2.4 0C-1.9 .1 -1.7 .34 -1.3 .5C-1 .62 -.8 .66 -.6 .82C-.5 .6 -.75 .5 -.8 .3C-.84 .16 -1 .06 -1 0Z", light.Shade, .2);
        pen.Stroke(
            $"M-.2 .9C-.3 .8 -.2 .74 -.32 .66M.5 .84C.44 .76 .56 .72 .5 .64M.1 .26C0 .2 .1 .1 0 .02M1.1 .5C1 .4 1.2 .2 1.1 .1",
            shade, .02, .5);
        // The bushes thin down towards the sides: the height they may reach shrinks from .3 in the
        // middle to .06 at 1.6, so that they stay on the hill.
        for (var i = 0; i < 46; i++)
        {
            var x = (pen.Random.Next() - .5) * 3.2;
            var y = pen.Random.Next() * .3 * Math.Max(0, 1 - Math.Abs(x) / 2);
            pen.Ellipse(x, y, .035 + pen.Random.Next() * .04, .02 + pen.Random.Next() * .02, i % 3 == 0 ? Mix(scrub, light.Shade, .3) : scrub, .9);
        }
        // The mast ends at 1.2, and 1.2 times the .83 given to Part is .996, just under 1.
        pen.Stroke($"M.2 .94L.2 1.2M.185 1.04L.215 1.04M.185 1.12L.215 1.12", light.On(0xD9604E), .012);

        // The row runs from here to about 1.165, nearly centred. Another word needs another start.
        var left = -1.12;
        var up = .34;
        foreach (var letter in "HOLLYWOOD")
        {
            // They stand on the slope, each a little higher or lower than the one before.
            Letter(letter, left + .016 * light.Side * -1, up - .016, shade);
            // The white face covers its copy, which lies .016 lower and as far away from the
            // light, so only a thin edge of that shows.
            Letter(letter, left, up, white);
            // W gets .1 because it is .045 wider than the cell; the gap after it is .055 like the
            // others.
            left += Width + (letter == 'W' ? .1 : .055);
            // The letter just drawn sets the step for the next. The base lines begin .34, .36,
            // .372, .36, .348.
            up += letter switch { 'H' => .02, 'O' => .012, 'L' => -.012, 'Y' => .02, _ => -.01 };
        }

        // The point x, y is the lower left corner. A letter without a case of its own is drawn as
        // a box with a hole.
        void Letter(char letter, double x, double y, Tone tone)
        {
            double r = x + Width, t = y + Tall, m = x + Width / 2;
            switch (letter)
            {
                case 'H':
                    pen.Rect(x, y, Thick, Tall, tone);
                    pen.Rect(r - Thick, y, Thick, Tall, tone);
                    pen.Rect(x, y + Tall * .4, Width, Thick, tone);
                    break;
                case 'L':
                    pen.Rect(x, y, Thick, Tall, tone);
                    pen.Rect(x, y, Width * .9, Thick, tone);
                    break;
                case 'Y':
                    // The stem ends at .5 of the height and the fork begins at .42, so they
                    // overlap without a gap.
                    pen.Rect(m - Thick / 2, y, Thick, Tall * .5, tone);
                    pen.Fill(
                        $"M{x - .01} {t}L{x + Thick} {t}L{m} {y + Tall * .62}L{r - Thick} {t}L{r + .01} {t}" +
                        $"L{m + Thick / 2} {y + Tall * .42}L{m - Thick / 2} {y + Tall * .42}Z",
                        tone);
                    break;
                case 'W':
                    var w = Width + .045;
                    pen.Fill(
                        $"M{x} {t}L{x + w * .2} {y}L{x + w * .38} {y}L{x + w * .5} {y + Tall * .55}L{x + w * .62} {y}L{x + w * .8} {y}" +
                        $"L{x + w} {t}L{x + w * .8} {t}L{x + w * .7} {y + Tall * .4}L{x + w * .58} {t}L{x + w * .42} {t}" +
                        $"L{x + w * .3} {y + Tall * .4}L{x + w * .2} {t}Z",
                        tone);
                    break;
                // O and D share this outline. D has no cut, so its left corners stay square, while
                // O loses all four.
                default:
                    // The inner outline runs the other way round and so leaves a hole.
                    var cut = letter == 'D' ? 0 : .05;
                    pen.Fill(
                        $"M{x + cut} {y}L{x} {y + cut}L{x} {t - cut}L{x + cut} {t}L{r - .055} {t}L{r} {t - .055}L{r} {y + .055}L{r - .055} {y}Z" +
                        $"M{x + Thick} {y + Thick}L{r - Thick} {y + Thick}L{r - Thick} {t - Thick}L{x + Thick} {t - Thick}Z",
                        tone);
                    break;
            }
        }
    }
}
