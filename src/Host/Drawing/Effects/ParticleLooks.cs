/*
 * Samples a style's gradient once into 33 steps, so that drawing a particle only looks up a ready
 * filter and alpha.
 */
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The picture of a kind of particle and its colours over life, in steps that are too fine to be seen.</summary>
internal sealed class ParticleLooks
{
    private const int Steps = 32;

    private readonly SKColorFilter?[] filters = new SKColorFilter?[Steps + 1];
    private readonly float[] alphas = new float[Steps + 1];

    public ParticleLooks(ParticleStyle style)
    {
        Picture = SoftDot.Instance;
        if (style.Sprite.Length > 0)
        {
            var sprite = Sprites.Get(style.Sprite);
            Picture = new SpritePicture(sprite, new(sprite.Size.X, sprite.Size.Y), Borders.None, false, false);
        }
        for (var i = 0; i <= Steps; i++)
        {
            var color = style.Colors.At((float)i / Steps);
            alphas[i] = color.A;
            // Alpha is kept apart, so the filter carries only the opaque colour. White stays null,
            // since modulating by it changes nothing.
            if (color.Fade(1) != Color.White) filters[i] = SKColorFilter.CreateBlendMode(color.Fade(1).ToSkia(), SKBlendMode.Modulate);
        }
    }

    public Picture Picture { get; }

    public (SKColorFilter? Filter, float Alpha) At(float share)
    {
        // Rounds down: 0.5 gives step 16, and only a full 1 reaches step 32, hence the one extra
        // entry.
        var step = (int)(Math.Clamp(share, 0, 1) * Steps);
        return (filters[step], alphas[step]);
    }
}
