/*
 * Layers a wooded hill, a distant pagoda and trees, then the posts and terrace, then the hall with
 * its roof, and at last more trees in front of the posts. The local Clouds paints the tree heads
 * both behind and before the building, so the place of each call decides what it hides. The pagoda
 * is borrowed from its own class through a part of the pen.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A wooden temple whose terrace stands on tall posts above a slope.</summary>
internal static class StageTemple
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var wood = light.On(0xB5764A);
        var dark = Mix(light.On(0x6B4038), light.Shade, .1);
        var bark = light.On(0x8A6656);
        var white = light.On(0xFFF4DE);
        var woods = light.On(0x5E9A62);
        var bloom = light.On(0xF7A8C0);

        pen.Fill($"M-1.5 0C-1.3 .3 -1 .62 -.6 .62C-.2 .7 .3 .68 .7 .6C1 .5 1.3 .2 1.5 0Z", woods);
        // The pagoda stands on the side the light comes from, and moves across when light.Side
        // changes sign.
        Pagoda.Draw(pen.Part(light.Side * .98, .36, .56));
        Clouds(-1.3, .18, 6, -.05, .09);

        // The posts, tied by beams.
        pen.Fill($"M-.76 .04L-.76 .44L.78 .44L.78 .1L.1 -.02Z", dark);
        for (var i = 0; i <= 10; i++)
        {
            var x = -.76 + i * .154;
            // The feet follow the slope: the post at i = 6 stands at 0, and each step away from it
            // raises the foot by .012, up to .072 at the left end.
            pen.Rect(x - .02, .0 + Math.Abs(i - 6) * .012, .04, .46, i % 2 == 0 ? wood : Mix(wood, dark, .2));
        }
        // Beams come after the posts so that they seem to run across their fronts.
        foreach (var up in new[] { .1, .21, .32 }) pen.Rect(-.78, up, 1.58, .022, Mix(wood, 0xFFFFFF, .15));
        pen.Rect(-.86, .43, 1.74, .04, Mix(wood, 0xFFFFFF, .3));
        pen.Rect(-.86, .43, 1.74, .014, dark, .6);
        pen.Rect(-.86, .525, 1.74, .012, wood);
        for (var i = 0; i <= 20; i++) pen.Rect(-.86 + i * .0865, .46, .01, .075, wood);

        // The hall below its heavy roof of bark.
        pen.Rect(-.6, .47, 1.22, .19, white);
        for (var i = 0; i <= 8; i++) pen.Rect(-.6 + i * .15, .47, .022, .19, dark);
        // Eight windows fit between nine posts. The first runs from -.56 to -.47, between posts
        // that end at -.578 and begin at -.45.
        for (var i = 0; i < 8; i++) pen.Rect(-.56 + i * .15, .48, .09, .11, light.Lamps > 0 ? light.Window : Mix(dark, wood, .3), .85);
        pen.Fill(
            $"M-.84 .67C-.72 .64 -.66 .65 -.6 .65L.62 .65C.68 .65 .74 .64 .86 .67C.66 .72 .48 .8 .4 .95L-.38 .95" +
            $"C-.46 .8 -.64 .72 -.84 .67Z",
            bark);
        pen.Shade($"M-.84 .67C-.72 .64 -.66 .65 -.6 .65L-.2 .65C-.24 .75 -.28 .85 -.26 .95L-.38 .95C-.46 .8 -.64 .72 -.84 .67Z", light.Shade, .22);
        // The pale line repeats the curve of the eaves slightly inside the roof; a change to the
        // roof outline needs the same change here and in the shade.
        pen.Stroke($"M-.82 .672C-.7 .645 -.66 .655 -.6 .655L.62 .655C.68 .655 .72 .645 .84 .672", Mix(bark, 0xFFFFFF, .35), .014);
        pen.Rect(-.42, .935, .86, .04, Mix(bark, 0xFFFFFF, .25));
        pen.Fill($"M-.2 .66C-.12 .68 -.06 .73 0 .8C.06 .73 .12 .68 .2 .66Z", Mix(bark, 0xFFFFFF, .18));

        Clouds(-1.05, .0, 8, .02, .1);
        Clouds(.3, .02, 8, .01, .1);
        pen.Glow(0, .55, .9, .45);

        // The row starts at left and up, and step is the rise per tree, negative for a row that
        // falls.
        void Clouds(double left, double up, int count, double step, double radius)
        {
            // Blossom and young leaves in round heads.
            for (var i = 0; i < count; i++)
            {
                // The remainder lifts the heads by 0, .06 and .03 in turn. With left -1.3, up .18
                // and step -.05, the second head lies at -1.18 and .19.
                double x = left + i * .12, y = up + step * i + i * 5 % 3 * .03;
                // Each fourth head is green instead of blossom.
                var tone = i % 4 == 3 ? woods : bloom;
                pen.Circle(x, y, radius, Mix(tone, light.Shade, .16));
                pen.Circle(x + light.Side * radius * .24, y + radius * .22, radius * .72, Mix(tone, 0xFFFFFF, .16));
            }
        }
    }
}
