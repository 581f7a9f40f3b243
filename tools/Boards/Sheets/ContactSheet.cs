using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>Draws many boards side by side so that they can be judged at a glance.</summary>
static class ContactSheet
{
    const int Columns = 8;
    const float Scale = 0.2f;
    const int CellWidth = 250;
    const int CellHeight = 250;

    public static void Write(string path, IReadOnlyList<Picture> pictures)
    {
        var rows = (pictures.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        surface.Canvas.Clear(new SKColor(0x3B, 0x86, 0xA4));
        for (var i = 0; i < pictures.Count; i++)
        {
            surface.Canvas.Save();
            surface.Canvas.Translate(i % Columns * CellWidth + CellWidth / 2f, i / Columns * CellHeight + CellHeight / 2f - 12);
            Draw(surface.Canvas, pictures[i]);
            surface.Canvas.Restore();
        }

        using var file = File.Create(path);
        surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }

    static void Draw(SKCanvas canvas, Picture picture)
    {
        using var frame = new SKPaint { Color = new SKColor(0, 0, 0, 40), IsAntialias = true };
        canvas.DrawRoundRect(-CellWidth / 2f + 3, -CellHeight / 2f + 15, CellWidth - 6, CellHeight - 6, 8, 8, frame);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawText(picture.Title, 0, CellHeight / 2f + 4, SKTextAlign.Center, font, white);

        canvas.Scale(Scale);
        foreach (var card in picture.Cards.OrderBy(c => c.Spot.Layer))
            DrawCard(canvas, card);
    }

    static void DrawCard(SKCanvas canvas, PictureCard card)
    {
        var (x, y) = (card.Spot.X - Spot.Width / 2f, -card.Spot.Y - Spot.Height / 2f);
        var shade = (byte)Math.Max(0, 0x92 - 14 * card.Above);
        using var edge = new SKPaint { Color = card.Above == 0 ? new SKColor(0xD2, 0xB5, 0x7F) : SKColors.White, IsAntialias = true };
        using var face = new SKPaint { Color = card.Above == 0 ? card.Tint : new SKColor((byte)(shade / 3), shade, (byte)(shade + 32)), IsAntialias = true };
        canvas.DrawRoundRect(x, y, Spot.Width, Spot.Height, 21, 21, edge);
        canvas.DrawRoundRect(x + 6, y + 6, Spot.Width - 12, Spot.Height - 14, 16, 16, face);
        if (card.Text.Length == 0)
            return;
        using var font = new SKFont(SKTypeface.Default, 90) { Embolden = true };
        using var ink = new SKPaint { Color = card.Above == 0 ? new SKColor(0x20, 0x30, 0x50) : new SKColor(255, 255, 255, 90), IsAntialias = true };
        canvas.DrawText(card.Text, x + Spot.Width / 2f, y + 115, SKTextAlign.Center, font, ink);
    }
}
