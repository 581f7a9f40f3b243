/*
 * Turns a board into a title and a list of cards to draw. A bare shape already knows what lies
 * above each spot and gets cards without text in the normal colour; a deal brings words and card
 * types, but what covers what is worked out here.
 */
using MainGame;
using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>One board on a contact sheet.</summary>
internal sealed record Picture(string Title, IReadOnlyList<PictureCard> Cards)
{
    /// <summary>
    /// Above is read by the index of the spot, so both must keep the same order.
    /// </summary>
    public static Picture Of(Shape shape) => new(
        $"{shape.Figure} {shape.Variant}  {shape.Spots.Length}/{shape.Layers}/{shape.Open}",
        [.. shape.Spots.Select((spot, i) => new PictureCard(spot, shape.Above[i].Length, "", Tint(CardType.Normal)))]);

    public static Picture Of(GridData deal, string title)
    {
        var cards = deal.data.ConvertAll(c => (Card: c, Spot: new Spot(c.layer, (int)c.posX, (int)c.posY)));
        // Asks all cards of the deal, this one included, so the count relies on a spot not
        // covering itself.
        return new Picture(title, cards.ConvertAll(c =>
            new PictureCard(c.Spot, cards.Count(other => other.Spot.Covers(c.Spot)), c.Card.word, Tint(c.Card.cardType))));
    }

    /// <summary>
    /// A kind without an arm of its own gets the pale green at the end, not an exception.
    /// </summary>
    private static SKColor Tint(CardType kind) => kind switch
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
