using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>One board on a contact sheet.</summary>
sealed record Picture(string Title, IReadOnlyList<PictureCard> Cards)
{
    public static Picture Of(Shape shape, string title) =>
        new(title, [.. shape.Spots.Select((spot, i) => new PictureCard(spot, shape.Above[i].Length, "", new SKColor(0xFF, 0xF8, 0xE8)))]);
}
