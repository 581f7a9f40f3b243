/*
 * Draws the same board in three ways: by the engine over the changed area, by the engine as a
 * whole, and by plain calls to the drawing library. With a graphics card the surfaces and the
 * renderer use it; without one, all fall back to memory. BuildBoard and DrawBare both take
 * positions and angles from Place and Turn, which keeps the two boards alike, so a change to the
 * layout belongs there. The last figure counts the bytes that frames of an unchanging board
 * allocate.
 */
using System.Diagnostics;
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>A board of 60 cards at 1080 x 1920, drawn by the engine and by the bare drawing library.</summary>
public static class DrawingFigures
{
    private const int Frames = 60;
    private const int Cards = 60;
    private static readonly SKSizeI Pixels = new(1080, 1920);
    private static readonly string[] Letters = [.. "ABCDEFGHIJKLMNOPQRSTUVWXYZ".Select(letter => letter.ToString())];

    public static IEnumerable<Figure> Measure()
    {
        using var card = OffscreenCard.Open();
        using var target = card?.CreateSurface(Pixels) ?? SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer(card?.Context);
        var watch = new FrameWatch();
        BuildBoard(host.Root);

        // Painted into images beforehand, so that the bare drawing only copies pictures.
        using var land = Keep(card, new LandLikePicture(), new(0, 0, Pixels.Width, Pixels.Height));
        var faces = Letters.Select(letter => Keep(card, new CardLikePicture(letter), CardLikePicture.Box)).ToArray();
        // Taken in turns, so that whatever else the machine does weighs on all.
        double frame = double.MaxValue, engine = double.MaxValue, bare = double.MaxValue;
        for (var i = 0; i < Frames; i++)
        {
            // The board stands still, so without forgetting the last frame the watch would find no
            // change and DrawOver would have next to nothing to do.
            watch.Forget();
            watch.Look(host.Engine.DrawOrder, Pixels);
            // The fastest of all rounds is kept, as disturbance only ever adds time.
            frame = Math.Min(frame, MillisecondsOf(() => renderer.DrawOver(target, host.Engine.DrawOrder, Pixels, watch.Changed)));
            engine = Math.Min(engine, MillisecondsOf(() => renderer.Draw(target.Canvas, host.Engine.DrawOrder, Pixels)));
            bare = Math.Min(bare, MillisecondsOf(() => DrawBare(target.Canvas, land, faces)));
        }
        var how = card == null ? "in memory" : "with OpenGL";
        yield return new($"Drawing: {Cards} cards {how}", frame, 11, "ms");
        // A ratio, not a time: 6 ms by the engine against 4 ms bare gives 1.5, just at the bound.
        yield return new("Drawing: the same, on one thread to the bare calls", engine / bare, 1.5, "times");

        // The first pass is not counted; it takes up what is allocated only once.
        DrawIdle();
        var before = GC.GetAllocatedBytesForCurrentThread();
        DrawIdle();
        var garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new("Drawing: idle frame", (double)garbage / Frames, 0, "bytes");

        void DrawIdle()
        {
            for (var i = 0; i < Frames; i++)
            {
                host.Step();
                renderer.Draw(target.Canvas, host.Engine.DrawOrder, Pixels);
            }
        }

        double MillisecondsOf(Action draw)
        {
            var time = Stopwatch.StartNew();
            draw();
            // The card may work through its commands after the calls return, so waiting for it
            // belongs inside the timed span.
            card?.Finish();
            return time.Elapsed.TotalMilliseconds;
        }
    }

    private static void BuildBoard(Node root)
    {
        // Added before the cards, so that it lies beneath them.
        var land = new Node("Land", root);
        land.Fill();
        land.Add<Painting>().Picture = new LandLikePicture();
        for (var i = 0; i < Cards; i++)
        {
            var node = new Node("Card", root) { Size = new(126, 170), AnchoredPosition = Place(i), Rotation = Turn(i) };
            node.Add<Painting>().Picture = new CardLikePicture(Letters[i % Letters.Length]);
        }
    }

    private static void DrawBare(SKCanvas canvas, SKImage land, SKImage[] faces)
    {
        // The matrix of the last card from the previous round is still set.
        canvas.ResetMatrix();
        canvas.DrawImage(land, 0, 0, SKSamplingOptions.Default);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < Cards; i++)
        {
            var place = Place(i);
            // The board has its origin in the middle with y upwards, the canvas at the top left
            // with y downwards, so y and the angle change sign. Card 9 is at -325, 380 with a turn
            // of -1, which becomes 215, 580 and 1 degree.
            canvas.SetMatrix(SKMatrix.CreateRotationDegrees(-Turn(i)).PostConcat(SKMatrix.CreateTranslation(540 + place.X, 960 - place.Y)));
            // Less half the card's 126 x 170, so that it turns about its centre.
            canvas.DrawImage(faces[i % faces.Length], CardLikePicture.Box.Left - 63, CardLikePicture.Box.Top - 85, new(SKFilterMode.Linear), paint);
        }
    }

    /// <summary>
    /// Paints a picture once into an image that the caller owns. The shift brings the box's corner
    /// to pixel 0, 0: a card's box begins at -14, -14, so all moves by 14 each way. The snapshot
    /// outlives its surface.
    /// </summary>
    private static SKImage Keep(OffscreenCard? card, Picture picture, SKRect box)
    {
        var size = new SKSizeI((int)box.Width, (int)box.Height);
        using var surface = card?.CreateSurface(size) ?? SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Translate(-box.Left, -box.Top);
        picture.Paint(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>
    /// Eight to a row, with x from -455 to 455; the 60 cards fill rows from y = 500 down to -340.
    /// </summary>
    private static Vector2 Place(int i) => new(i % 8 * 130 - 455, 500 - i / 8 * 120);

    /// <summary>
    /// Whole degrees from -3 to 3, repeating every seven cards.
    /// </summary>
    private static float Turn(int i) => i % 7 - 3;
}
