using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A sprite in the node's rectangle.</summary>
public sealed class Image : PictureGraphic, IPreferredSize
{
    private Sprite? sprite;
    private Borders borders;
    private bool preservesAspect;
    private bool isGrey;

    public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    /// <summary>The sprite by its name; an empty name shows nothing.</summary>
    public string SpriteName
    {
        get => sprite?.Name ?? "";
        set => Sprite = string.IsNullOrEmpty(value) ? null : Sprites.Get(value);
    }

    /// <summary>The parts that keep their size when the sprite is stretched.</summary>
    public Borders Borders { get => borders; set => Change(ref borders, value); }

    /// <summary>Shows the sprite as large as it fits without distortion, centred.</summary>
    public bool PreservesAspect { get => preservesAspect; set => Change(ref preservesAspect, value); }

    /// <summary>Without colour, as things are shown that cannot be used yet.</summary>
    public bool IsGrey { get => isGrey; set => Change(ref isGrey, value); }

    /// <summary>The share that is shown, from 0 to 1.</summary>
    public float FilledAmount { get; set; } = 1;

    public FillDirection FillDirection { get; set; }

    public Vector2 PreferredSizeFor(float width) => sprite?.Size ?? Vector2.Zero;

    /// <summary>Gives the node the size at which the sprite was drawn.</summary>
    public void UseNativeSize()
    {
        if (sprite != null) Node.Size = sprite.Size;
    }

    protected internal override void Draw(Painter painter)
    {
        if (FilledAmount >= 1)
        {
            base.Draw(painter);
            return;
        }
        if (FilledAmount <= 0) return;
        painter.Canvas.Save();
        ClipToFilled(painter.Canvas, Node.Size);
        base.Draw(painter);
        painter.Canvas.Restore();
    }

    protected internal override void AddLooks(ref LooksHash hash)
    {
        base.AddLooks(ref hash);
        hash.Add(FilledAmount);
        hash.Add((long)FillDirection);
    }

    protected override Picture? CreatePicture(Vector2 size) =>
        sprite == null || size.X <= 0 || size.Y <= 0 ? null : new SpritePicture(sprite, new(size.X, size.Y), borders == Borders.None ? sprite.Borders : borders, preservesAspect, isGrey, IsSolid);

    private void ClipToFilled(SKCanvas canvas, Vector2 size)
    {
        var filled = size * FilledAmount;
        switch (FillDirection)
        {
            case FillDirection.ToRight: canvas.ClipRect(new(0, 0, filled.X, size.Y)); break;
            case FillDirection.ToLeft: canvas.ClipRect(new(size.X - filled.X, 0, size.X, size.Y)); break;
            case FillDirection.ToBottom: canvas.ClipRect(new(0, 0, size.X, filled.Y)); break;
            case FillDirection.ToTop: canvas.ClipRect(new(0, size.Y - filled.Y, size.X, size.Y)); break;
            default:
                using (var wedge = CreateWedge(size))
                    canvas.ClipPath(wedge, antialias: true);
                break;
        }
    }

    private SKPath CreateWedge(Vector2 size)
    {
        var middle = size / 2;
        var reach = middle.Length();
        var turn = FillDirection == FillDirection.Clockwise ? 360 : -360;
        using var path = new SKPathBuilder();
        path.MoveTo(middle.X, middle.Y);
        path.ArcTo(new SKRect(middle.X - reach, middle.Y - reach, middle.X + reach, middle.Y + reach), -90, turn * FilledAmount, false);
        path.Close();
        return path.Detach();
    }
}
