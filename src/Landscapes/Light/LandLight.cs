using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The light of one picture: turns the colours that things have into those they show at this hour and distance.</summary>
internal sealed class LandLight(Hour hour, int side, bool snow)
{
    /// <summary>Where the sun stands: 1 right, -1 left.</summary>
    public int Side { get; } = side;

    public double Lamps { get; } = hour.Lamps;

    public Tone Shade { get; } = hour.Shade;

    /// <summary>Roofs carry snow.</summary>
    public bool Snow { get; } = snow;

    public Tone Window => Lamps > .4 ? 0xFFDE8C : Mix(Tinted(0x54607C), hour.Haze, .15);

    /// <summary>A ground colour in this light.</summary>
    public Tone Tinted(Tone tone)
    {
        var (red, green, blue) = hour.Light;
        return Mix(tone.Under(red, green, blue), hour.Ambient, hour.AmbientWeight);
    }

    /// <summary>A ground colour in this light, so far away that it loses <paramref name="distance"/> of itself to the haze.</summary>
    public Tone Depth(Tone tone, double distance) => Mix(Tinted(tone), hour.Haze, distance);

    /// <summary>The colour of something built: it keeps more of its own than the ground does.</summary>
    public Tone On(Tone tone, double distance = 0)
    {
        var (red, green, blue) = hour.Light;
        var lit = tone.Under(Half(red), Half(green), Half(blue));
        return Mix(Mix(lit, hour.Ambient, hour.AmbientWeight * .7), hour.Haze, distance);

        static double Half(double part) => (part + 1.2) / 2.2;
    }

    /// <summary>The glow of a lamp, at the hours that have lamps.</summary>
    public void Glow(Sketch sketch, double x, double y, double radius, double strength, Tone tone)
    {
        if (Lamps > 0)
            sketch.Circle(x, y, radius, Gradient.Round(x, y, radius, new(0, tone, strength * Lamps), new(1, tone, 0)));
    }
}
