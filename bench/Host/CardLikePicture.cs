using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>A card with its letter, as the board shows it.</summary>
internal sealed class CardLikePicture(string letter) : Picture
{
    public static readonly SKRect Box = new(-14, -14, 140, 184);

    public override object Key => letter;

    public override void Paint(SKCanvas canvas)
    {
        Sprites.Get("card-normal").Paint(canvas, Box);
        Lettering.Paint(canvas, letter, 63, 109, 102, Styles.Color("ink"));
    }

    protected override SKRect Measure() => Box;
}
