using MainGame;
using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>One board on a contact sheet.</summary>
sealed record Picture(string Title, IReadOnlyList<PictureCard> Cards)
{
    public static Picture Of(Board board, string title) =>
        new(title, [.. board.Cards.Select((card, i) => new PictureCard(card.Spot, board.Shape.Above[i].Length, card.Letter, Tint(card.Kind)))]);

    public static Picture Of(Shape shape, string title) =>
        new(title, [.. shape.Spots.Select((spot, i) => new PictureCard(spot, shape.Above[i].Length, "", Tint(CardType.Normal)))]);

    static SKColor Tint(CardType kind) => kind switch
    {
        CardType.Normal => new SKColor(0xFF, 0xF8, 0xE8),
        CardType.Golden => new SKColor(0xFF, 0xC8, 0x30),
        CardType.Silver => new SKColor(0xC8, 0xD4, 0xE0),
        CardType.Lock => new SKColor(0x90, 0xA0, 0xB0),
        CardType.Key => new SKColor(0xFF, 0xB0, 0x70),
        CardType.Heart => new SKColor(0xFF, 0xA0, 0xB4),
        CardType.Magnet => new SKColor(0xF0, 0x70, 0x60),
        CardType.Multiplier => new SKColor(0x90, 0xC0, 0xFF),
        CardType.Enchanted or CardType.Sorcery => new SKColor(0xC8, 0xA0, 0xF0),
        CardType.Seal => new SKColor(0xE8, 0xD0, 0xA0),
        CardType.Slot => new SKColor(0xA0, 0xE0, 0xC0),
        _ => new SKColor(0xA0, 0xE8, 0xA0),
    };
}
