using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A graphic whose picture is drawn once and kept until something about it changes.</summary>
public abstract class PictureGraphic : Graphic
{
    private PictureSlot slot;
    private Picture? picture;
    private int drawnVersion;
    private Vector2 drawnSize;
    private float pictureTurn;

    /// <summary>
    /// Turns the picture about the node's middle, in degrees with the clock. It is drawn that way, so it is sharper than in a
    /// turned node, and much less work where there is no graphics card.
    /// </summary>
    public float PictureTurn { get => pictureTurn; set => Change(ref pictureTurn, value); }

    /// <summary>Says that the picture fills its rectangle and has no clear spot. What such a ground hides is not drawn.</summary>
    public bool IsSolid { get; set; }

    protected internal override bool IsOpaque => IsSolid && pictureTurn == 0 && Current != null;

    internal override SKRect Covers => Current?.Bounds ?? SKRect.Empty;

    /// <summary>The picture as it looks now; made when it is first asked for after a change.</summary>
    protected Picture? Current
    {
        get
        {
            var size = Node.Size;
            if (drawnVersion != Version || drawnSize != size)
            {
                picture = CreatePicture(size);
                if (pictureTurn != 0 && picture != null) picture = new TurnedPicture(picture, pictureTurn, new(size.X / 2, size.Y / 2));
                (drawnVersion, drawnSize) = (Version, size);
            }
            return picture;
        }
    }

    internal override void Prepare(Preparer preparer)
    {
        if (Current is { } shown) preparer.Ask(ref slot, shown, Tint.A);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Current is { } shown) painter.Draw(ref slot, shown, Tint);
    }

    /// <summary>The picture for a rectangle of that size; null shows nothing.</summary>
    protected abstract Picture? CreatePicture(Vector2 size);
}
