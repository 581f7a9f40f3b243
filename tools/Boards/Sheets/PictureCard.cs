using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>A card on a contact sheet; Above counts the cards that lie on it.</summary>
internal sealed record PictureCard(Spot Spot, int Above, string Text, SKColor Tint);
