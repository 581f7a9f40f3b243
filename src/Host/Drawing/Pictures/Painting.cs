using System.Numerics;

namespace Cardwise.Host;

/// <summary>Shows a picture that code draws: a landscape, a card with its letter.</summary>
public sealed class Painting : PictureGraphic
{
    private Picture? picture;

    public Picture? Picture { get => picture; set => Change(ref picture, value); }

    protected override Picture? CreatePicture(Vector2 size) => picture;
}
