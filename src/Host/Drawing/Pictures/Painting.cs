using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// Shows a picture that code draws and hands over. The game's own pictures have a graphic of their own; this is for
/// measurements.
/// </summary>
public sealed class Painting : PictureGraphic
{
    private Picture? picture;

    public Picture? Picture { get => picture; set => Change(ref picture, value); }

    protected override Picture? CreatePicture(Vector2 size) => picture;
}
