using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The outline of each <see cref="ShapeForm"/> in a box with its upper left corner in the origin.</summary>
internal static class Outlines
{
    /// <summary>Part of a stamp's edge that its bites take up.</summary>
    private const float BiteSpacing = 3.1f;

    public static SKPath Ticket(SKSize size, float radius, float notch, IReadOnlyList<float> notches)
    {
        using var sheet = new SKPathBuilder();
        sheet.AddRoundRect(SKRect.Create(size), radius, radius);
        using var path = sheet.Detach();
        using var holes = new SKPathBuilder();
        foreach (var y in notches)
        {
            holes.AddCircle(0, y, notch);
            holes.AddCircle(size.Width, y, notch);
        }
        using var bites = holes.Detach();
        return path.Op(bites, SKPathOp.Difference)!;
    }

    public static SKPath Stamp(SKSize size, float bite)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(0, 0);
        AddBites(path, new(size.Width, 0), bite);
        AddBites(path, new(0, size.Height), bite);
        AddBites(path, new(-size.Width, 0), bite);
        AddBites(path, new(0, -size.Height), bite);
        path.Close();
        return path.Detach();
    }

    public static SKPath Beak(SKSize size)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(0, 0);
        path.LineTo(size.Width, 0);
        path.LineTo(size.Width * 0.56f, size.Height * 0.92f);
        path.QuadTo(size.Width * 0.5f, size.Height, size.Width * 0.44f, size.Height * 0.92f);
        path.Close();
        return path.Detach();
    }

    /// <summary>The left tail of a ribbon whose own left edge is at x = 0.</summary>
    public static SKPath Tail() => SKPath.ParseSvgPathData("M-56 26H46V126H-56c-6 0-9-6-6-11l22-39L-62 37C-65 32-62 26-56 26z")!;

    /// <summary>The fold under the left end of a ribbon.</summary>
    public static SKPath Fold() => SKPath.ParseSvgPathData("M0 110h46v22c-18 0-46-6-46-22z")!;

    private static void AddBites(SKPathBuilder path, SKPoint side, float bite)
    {
        var length = side.Length;
        var count = Math.Max(1, MathF.Round(length / (bite * BiteSpacing)));
        var ahead = new SKPoint(side.X / length, side.Y / length);
        var paper = (length / count - 2 * bite) / 2;
        for (var i = 0; i < count; i++)
        {
            path.RLineTo(ahead.X * paper, ahead.Y * paper);
            path.RArcTo(bite, bite, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, ahead.X * 2 * bite, ahead.Y * 2 * bite);
            path.RLineTo(ahead.X * paper, ahead.Y * paper);
        }
    }
}
