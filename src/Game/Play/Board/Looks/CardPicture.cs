/*
 * Paints a CardLook in layers from the bottom up: shadows, card, letter, points, the sprite's
 * overlay, ghost letter, note, darkening and golden line. Paint alone sets this order, and the
 * helpers draw in the card's own box with its corner at 0, 0. The look is the only input and also
 * the key, so pictures can be shared between cards that look the same.
 */
using System.Globalization;
using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>Draws a card as it looks at rest, with its shadow, in one picture.</summary>
internal sealed class CardPicture(CardLook look) : Picture
{
    /// <summary>
    /// Has to stay equal to the name that CardLook.Back builds for the extra pile, or those backs
    /// get full shadows.
    /// </summary>
    private const string ExtraBack = "card-back-extra";
    private const float Radius = 21;
    private const float LetterSize = 102;
    private const float WideLetterSize = 88;
    private const float ScoreSize = 34;
    private const float LargeScoreSize = 52;
    private const float DarkerByLayer = 0.11f;

    private static readonly SKRect Card = SKRect.Create(GlobalVar.Width, GlobalVar.Height);

    /// <summary>The sprites reach this far beyond the card, for levers and rolls.</summary>
    private static readonly SKRect SpriteBox = new(-14, -14, 140, 184);

    /// <summary>The compass rose of the wild card, without the card around it.</summary>
    private static readonly SKRect Rose = new(15, 29, 111, 125);

    private static readonly SKColor ShadowColor = new(0x0A, 0x18, 0x2C);
    private static readonly SKColor MarkColor = new(0xFF, 0xD8, 0x4D);
    private static readonly SKColor DepthColor = new(0x0B, 0x27, 0x42);

    /// <summary>White signs on a small coloured ground.</summary>
    private static readonly TextStyle OnColor = new() { OutlineColor = Color.Black.Fade(0.5f), OutlineWidth = 2.5f };

    private readonly CardLettering lettering = look.Lettering;

    /// <summary>
    /// Records compare by value, so equal looks give equal keys. Anything new that changes the
    /// painting must therefore be part of the look, or cards would share a wrong picture.
    /// </summary>
    public override object Key => look;

    public override void Paint(SKCanvas canvas)
    {
        if (look.Sprite.Length > 0)
        {
            // In the extra pile many cards lie on one another, and their shadows add up.
            var strength = look.IsFlat ? 0 : look.Sprite == ExtraBack ? 0.3f : 1;
            PaintShadow(canvas, down: 12, blur: 18, alpha: 0.34f * strength);
            PaintShadow(canvas, down: 3, blur: 4, alpha: 0.42f * strength);
            Sprites.Get(look.Sprite).Paint(canvas, SpriteBox);
        }
        // Letter and points come before the overlay, which may cover them. The ghost letter
        // follows it, so that a shut shutter still lets the letter show faintly.
        PaintLetter(canvas, lettering.Color);
        PaintScore(canvas);
        if (Sprites.Has(look.Sprite + "-over")) Sprites.Get(look.Sprite + "-over").Paint(canvas, SpriteBox);
        if (lettering.GhostColor != null) PaintLetter(canvas, lettering.GhostColor);
        if (look.Note.Length > 0)
            Lettering.Paint(canvas, look.Note, lettering.NoteX, lettering.NoteBaseLine, lettering.NoteSize, Color.White, style: OnColor);
        if (look.Depth > 0) PaintDepth(canvas);
        if (look.IsMarked) PaintMark(canvas);
    }

    /// <summary>
    /// Holds all that Paint draws. The lower shadow's shape ends at 170 + 12 = 182 and its blur
    /// gets 20 more, hence 202; the top needs 14 for the sprites, and the golden line reaches only
    /// 11.5 out.
    /// </summary>
    protected override SKRect Measure() => new(-20, -14, 146, 202);

    private static void PaintShadow(SKCanvas canvas, float down, float blur, float alpha)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = ShadowColor.WithAlpha((byte)(255 * alpha)), MaskFilter = filter };
        canvas.DrawRoundRect(SKRect.Create(0, down, Card.Width, Card.Height), Radius, Radius, paint);
    }

    private void PaintLetter(SKCanvas canvas, string color)
    {
        if (look.Letter == CardData.Wild)
        {
            PaintRose(canvas);
            return;
        }
        if (look.Letter.Length == 0) return;
        // On a head card "QU" gets 88 * 0.92 * 0.8, about 65, and its U 0.68 of that, 44. A plain
        // "A" has the full 102.
        var size = (look.Letter is "QU" or "W" ? WideLetterSize : LetterSize) * lettering.Share * (look.Letter == "QU" ? lettering.PairShare : 1);
        var text = look.Letter == "QU" ? string.Create(CultureInfo.InvariantCulture, $"Q<size={size * 0.68f:0}>U</size>") : look.Letter;
        Lettering.Paint(canvas, text, lettering.X, lettering.BaseLine, size, Styles.Color(color), style: Outline(4.5f));
    }

    /// <summary>The sign of the wild letter in a letter's place, on a card that has more to show than that.</summary>
    private void PaintRose(SKCanvas canvas)
    {
        const float letterMiddle = 35;
        var share = 0.8f * lettering.Share;
        canvas.Save();
        // The steps act on the rose in reverse: its middle goes to the origin, is scaled there,
        // and then moves to the letter's place, 35 above the base line at full size. Save and
        // Restore keep the scale and the round clip from what is painted later.
        canvas.Translate(lettering.X, lettering.BaseLine - letterMiddle * lettering.Share);
        canvas.Scale(share);
        canvas.Translate(-Rose.MidX, -Rose.MidY);
        using var circle = new SKRoundRect(Rose, Rose.Width / 2);
        canvas.ClipRoundRect(circle, antialias: true);
        Sprites.Get("card-wild").Paint(canvas, SpriteBox);
        canvas.Restore();
    }

    private void PaintScore(SKCanvas canvas)
    {
        if (look.Score is not { } score || !lettering.ShowsScore) return;
        Lettering.Paint(
            canvas, score.ToString(CultureInfo.InvariantCulture), lettering.ScoreX, lettering.ScoreBaseLine,
            look.HasLargeScore ? LargeScoreSize : ScoreSize,
            Styles.Color(lettering.ScoreColor), align: TextAlign.Right, style: Outline(3));
    }

    private TextStyle? Outline(float width) =>
        lettering.IsOutlined ? new() { OutlineColor = Styles.Color("#1D5A86"), OutlineWidth = width } : null;

    private void PaintDepth(SKCanvas canvas)
    {
        // Two layers give 0.22, an alpha of 56. From ten layers on the cap holds it at 255, as
        // more would not fit in a byte.
        using var paint = new SKPaint { IsAntialias = true, Color = DepthColor.WithAlpha((byte)(255 * Math.Min(1, DarkerByLayer * look.Depth))) };
        canvas.DrawRoundRect(Card, Radius, Radius, paint);
    }

    private static void PaintMark(SKCanvas canvas)
    {
        // Both lines share this paint, the faint one first. It spans 6.5 to 11.5 outside the card
        // and the solid one 1.5 to 8.5, so only its outer 3 units remain as a glow. The radius
        // grows with the distance to keep the corners parallel.
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke };
        PaintLine(outside: 9, width: 5, alpha: 0x59);
        PaintLine(outside: 5, width: 7, alpha: 0xFF);

        void PaintLine(float outside, float width, byte alpha)
        {
            (paint.StrokeWidth, paint.Color) = (width, MarkColor.WithAlpha(alpha));
            canvas.DrawRoundRect(SKRect.Inflate(Card, outside, outside), Radius + outside, Radius + outside, paint);
        }
    }
}
