/*
 * Holds the looks of the map's bursts and starts them on particle nodes the callers own. Sparks
 * and Splash throw everything out in one burst, while Foam streams for its whole duration.
 */
using Cardwise.Host;

namespace MainGame;

/// <summary>The small bursts of the race's map.</summary>
internal static class RushParticles
{
    public static readonly ParticleStyle Sparks = new()
    {
        Sprite = "twinkle", Rate = 0, Burst = 16, Duration = 0.1f, Shape = EmissionShape.Rectangle, Lifetime = new(0.5f, 0.9f), Speed = new(90, 300), Drag = 0.8f,
        Size = new(26, 58), EndSize = 0.2f, Spin = new(-90, 90), Colors = Fading("#FFF6C8", "#FFD75E"),
    };

    public static readonly ParticleStyle Splash = new()
    {
        Rate = 0, Burst = 22, Duration = 0.1f, Shape = EmissionShape.Rectangle, Lifetime = new(0.35f, 0.5f), Speed = new(300, 620), Spread = 70,
        Gravity = new(0, -2200), Size = new(18, 38), EndSize = 0.6f, Colors = Fading("white", "#D6F8FF"),
    };

    /// <summary>
    /// With no burst, the rate alone fills it: 70 a second over 0.75 seconds makes about 52
    /// bubbles.
    /// </summary>
    public static readonly ParticleStyle Foam = new()
    {
        Rate = 70, Duration = 0.75f, Shape = EmissionShape.Rectangle, Lifetime = new(0.4f, 0.8f), Speed = new(40, 170), Spread = 80,
        Gravity = new(0, -200), Size = new(22, 56), EndSize = 0.4f, Colors = Fading("white", "#BFF3EE"),
    };

    /// <summary>
    /// The style goes in before the start, so one node can serve different bursts.
    /// </summary>
    public static void Play(Particles particles, ParticleStyle style)
    {
        particles.Style = style;
        particles.Play();
    }

    /// <summary>
    /// Blends to the last colour by 0.7, then loses only its opacity, so the tint stays the same
    /// while it vanishes.
    /// </summary>
    private static Gradient Fading(string first, string last) =>
        new(new ColorStop(0, Styles.Color(first)), new ColorStop(0.7f, Styles.Color(last)), new ColorStop(1, Styles.Color(last).Fade(0)));
}
