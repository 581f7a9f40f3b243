/*
 * Lays pictures out in a grid and saves each full or last partial grid as a PNG page. Write cuts
 * the sequence into pages, WritePage moves the origin to the middle of each cell, and the drawing
 * methods work around that origin, first in pixels for panel and title, then in board units for
 * the cards.
 */
using SkiaSharp;

namespace Cardwise.Boards;

/// <summary>Draws many boards side by side, so that they can be judged at a glance.</summary>
internal static class ContactSheet
{
    private const int Columns = 8;
    private const int PerPage = 48;
    private const int Cell = 250;
    private const float Scale = 0.2f;

    private static readonly SKColor Sea = new(0x3B, 0x86, 0xA4);
    private static readonly SKColor Ink = new(0x20, 0x30, 0x50);

    /// <summary>Writes numbered pages into a folder.</summary>
    public static void Write(string folder, IEnumerable<Picture> pictures)
    {
        Directory.CreateDirectory(folder);
        foreach (var (page, part) in pictures.Chunk(PerPage).Index())
            WritePage(Path.Combine(folder, $"{page + 1:00}.png"), part);
    }

    private static void WritePage(string path, Picture[] pictures)
    {
        // Rows are rounded up, so the page is only as tall as needed: 9 pictures give (9 + 7) / 8
        // = 2 rows, 500 pixels.
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Cell, (pictures.Length + Columns - 1) / Columns * Cell));
        surface.Canvas.Clear(Sea);
        foreach (var (index, picture) in pictures.Index())
        {
            // Save and Restore undo the shift and the scale of a picture, which would otherwise
            // add up from cell to cell.
            surface.Canvas.Save();
            surface.Canvas.Translate((index % Columns + 0.5f) * Cell, (index / Columns + 0.5f) * Cell - 12);
            Draw(surface.Canvas, picture);
            surface.Canvas.Restore();
        }

        using var file = File.Create(path);
        surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }

    private static void Draw(SKCanvas canvas, Picture picture)
    {
        // The 15 makes up for the shift of 12 and leaves a margin of 3 on all sides of the cell.
        Fill(canvas, -Cell / 2f + 3, -Cell / 2f + 15, Cell - 6, Cell - 6, 8, new SKColor(0, 0, 0, 40));
        Write(canvas, picture.Title, 0, Cell / 2f + 4, 11, SKColors.White);
        // Comes after panel and title, which are measured in pixels.
        canvas.Scale(Scale);
        // Lower layers first, so that covering cards are painted over them.
        foreach (var card in picture.Cards.OrderBy(c => c.Spot.Layer))
            Draw(canvas, card);
    }

    private static void Draw(SKCanvas canvas, PictureCard card)
    {
        // Board y points upwards and canvas y downwards, hence the minus: a card at (0, 100) has
        // its top left corner at (-63, -185).
        var (x, y) = (card.Spot.X - Spot.Width / 2f, -card.Spot.Y - Spot.Height / 2f);
        var isOpen = card.Above == 0;
        // Darker with more cards above: one gives 132, ten give 6, and from eleven on the floor of
        // 0 keeps the cast from wrapping round.
        var shade = (byte)Math.Max(0, 0x92 - 14 * card.Above);
        var face = isOpen ? card.Tint : new SKColor((byte)(shade / 3), shade, (byte)(shade + 32));
        Fill(canvas, x, y, Spot.Width, Spot.Height, 21, isOpen ? new SKColor(0xD2, 0xB5, 0x7F) : SKColors.White);
        Fill(canvas, x + 6, y + 6, Spot.Width - 12, Spot.Height - 14, 16, face);
        Write(canvas, card.Text, x + Spot.Width / 2f, y + 115, 90, isOpen ? Ink : SKColors.White.WithAlpha(90));
    }

    private static void Fill(SKCanvas canvas, float x, float y, float width, float height, float radius, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRoundRect(x, y, width, height, radius, radius, paint);
    }

    private static void Write(SKCanvas canvas, string text, float x, float y, float size, SKColor color)
    {
        using var font = new SKFont(SKTypeface.Default, size);
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawText(text, x, y, SKTextAlign.Center, font, paint);
    }
}
