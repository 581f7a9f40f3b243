/*
 * Paints the sky from back to front: colours, stars, sun or moon, northern lights, clouds, birds.
 * Draw picks the parts by the hour and the plan; hour.Lamps at .9 divides stars from birds, so the
 * two do not appear together. Stars, lights and birds draw from land.Details, while the size of
 * the sun comes from land.Random. A change to the number of stars therefore alters the later
 * details but not the sun.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Everything above the horizon: colours, stars, sun or moon, northern lights, clouds and birds.</summary>
internal static class Sky
{
    public static void Draw(Land land)
    {
        var (sketch, hour, horizon) = (land.Sketch, land.Hour, land.Horizon);
        var colours = Gradient.Down(
            0, horizon, new(0, hour.Sky[0]), new(.34, hour.Sky[1]), new(.7, hour.Sky[2]), new(1, hour.Sky[3]));
        // Covers the whole picture, not just the part above the horizon, so nothing stays blank
        // behind the land.
        sketch.Rect(0, 0, land.Width, land.Height, colours);
        if (hour.Lamps >= .9) Stars(land);
        SunOrMoon(land);
        if (land.Plan.Aurora) NorthernLights(land);
        Clouds.Draw(land);
        if (hour.Lamps < .9) Birds(land);
    }

    private static void Stars(Land land)
    {
        var chance = land.Details;
        for (var i = 0; i < 90; i++)
        {
            // The power crowds the stars towards the top, and .8 keeps them clear of the horizon.
            // The opacity below fades with y but keeps at least a fifth of its value.
            var y = Math.Pow(chance.Next(), 1.5) * land.Horizon * .8;
            land.Sketch.Circle(
                chance.Next() * land.Width, y, .8 + chance.Next() * 1.8,
                0xFFFFFF, (.35 + chance.Next() * .6) * (1 - y / land.Horizon));
        }
    }

    private static void SunOrMoon(Land land)
    {
        var (sketch, hour, x, y) = (land.Sketch, land.Hour, land.SunX, land.SunY);
        var reach = land.Height * .44;
        sketch.Circle(x, y, reach, Gradient.Round(
            x, y, reach, new(0, hour.Glow, .85), new(.18, hour.Glow, .5), new(.5, hour.Glow, .16), new(1, hour.Glow, 0)));

        // A high sun gets a radius of 46 to 60, any other sun or moon 74 to 88.
        var radius = (hour.HighSun ? 46 : 74) + land.Random.Next() * 14;
        sketch.Circle(x, y, radius * 1.7, hour.Sun, .2);
        sketch.Circle(x, y, radius * 1.3, hour.Sun, .3);
        sketch.Circle(x, y, radius, hour.Sun);
        if (!hour.IsNight) return;
        // The three spots on the moon stay within about .71 of its radius.
        sketch.Circle(x - radius * .3, y - radius * .2, radius * .2, hour.Glow, .35);
        sketch.Circle(x + radius * .34, y + radius * .26, radius * .28, hour.Glow, .3);
        sketch.Circle(x + radius * .1, y - radius * .5, radius * .12, hour.Glow, .3);
    }

    /// <summary>Curtains of upright rays: bright at the hem, fading upwards.</summary>
    private static void NorthernLights(Land land)
    {
        var (sketch, height) = (land.Sketch, land.Height);
        foreach (var (hem, tone, opacity, wave) in new (double, Tone, double, double)[]
        {
            (.2, 0xA98BF0, .5, 250), (.3, 0x5FE8C0, .62, 210), (.39, 0x7CF59A, .8, 170),
        })
        {
            var (folds, rays, start) = (land.Details.NextNoise(), land.Details.NextNoise(), land.Details.Next() * 9);
            for (var x = 0.0; x < land.Width; x += 9)
            {
                // The hem sways in a slow sine and in finer noise; start shifts the sine so that
                // the three curtains do not swing together.
                var foot = height * (hem + .04 * Math.Sin(x / wave + start) + .05 * (folds.At(x / 130) - .5));
                var reach = height * (.1 + .13 * rays.At(x / 34));
                // Reads the same noise 90 further on, so a ray's brightness does not simply follow
                // its length.
                var strength = opacity * (.45 + .55 * rays.At(x / 21 + 90));
                // Strips are 9.4 wide at a spacing of 9, and the overlap hides the seams between
                // them.
                sketch.Rect(x, foot - reach, 9.4, reach + 22, Gradient.Down(
                    foot - reach, foot + 22, new(0, tone, 0), new(.6, tone, strength * .5), new(.88, Mix(tone, 0xFFFFFF, .35), strength), new(1, tone, 0)));
            }
        }
    }

    private static void Birds(Land land)
    {
        var chance = land.Details;
        var left = land.Width * (land.Side > 0 ? .3 : .7);
        var top = land.Horizon - land.Height * (.24 + chance.Next() * .06);
        for (var i = 0; i < 5; i++)
        {
            var x = left + (i - 2) * 34 + chance.Next() * 12;
            // The middle bird leads at the top and the others hang back by 17 and 34. Chance adds
            // less than 8, so the wedge keeps its shape.
            var y = top + Math.Abs(i - 2) * 17 + chance.Next() * 8;
            var wing = 9 + chance.Next() * 4;
            land.Sketch.Stroke(
                $"M{x - wing} {y - wing * .35}Q{x - wing * .4} {y - wing * .7} {x} {y}" +
                $"Q{x + wing * .4} {y - wing * .7} {x + wing} {y - wing * .35}",
                land.Hour.Shade, 2.6, .5);
        }
    }
}
