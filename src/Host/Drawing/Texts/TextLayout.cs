/*
 * Fits a text into its box, gives each character a place and paints the result. The constructor
 * does this in a fixed order: TextMeasure supplies glyphs and line breaks, Fit picks the lines and
 * a share of the font size, then Place writes positions back into the measure's glyphs. Widths and
 * sizes of lines and glyphs stay unshrunk, so their readers multiply by Share, while places, base
 * lines and line ends already include it. Caret queries, bounds and painting only read these
 * results.
 */
using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A text with every character in its place, in a box whose origin is its upper left corner.</summary>
internal sealed class TextLayout : Picture
{
    /// <summary>
    /// Fit tries no broken lines at or below this share. A single line that must shrink further can
    /// still go under it.
    /// </summary>
    private const float SmallestShareEver = 0.2f;
    private const float ShrinkStep = 0.02f;
    private const float HighlightRadius = 8;

    private readonly TextSpec spec;
    private readonly FontFace face;
    private readonly TextMeasure measure;
    private readonly List<TextLine> lines;
    private readonly float[] baseLines;
    private readonly float[] lineEnds;

    public TextLayout(TextSpec spec)
    {
        this.spec = spec;
        face = Fonts.Get(spec.Weight);
        measure = new(spec);
        (lines, Share) = spec.Box.X > 0 ? Fit() : (measure.Break(float.PositiveInfinity), 1);
        baseLines = new float[lines.Count];
        lineEnds = new float[lines.Count];
        Place();
    }

    /// <summary>
    /// The layout takes its settings from the spec alone. A new setting that changes the picture
    /// belongs there too, or different pictures would share a key.
    /// </summary>
    public override object Key => spec;

    public IReadOnlyList<LaidGlyph> Glyphs => measure.Glyphs;

    /// <summary>What is left of the font size so that the text fits.</summary>
    public float Share { get; }

    public int LineCount => lines.Count;

    /// <summary>
    /// Counted from the top of the box; Lettering subtracts it to set the line on the base line it
    /// was asked for. It needs at least one line.
    /// </summary>
    public float FirstBaseLine => baseLines[0];

    /// <summary>Width of the longest line, and the height of all of them.</summary>
    public Vector2 Size => new Vector2(TextMeasure.WidestOf(lines), HeightOf(lines)) * Share;

    /// <summary>The cell of a character from the top of its letters to their foot.</summary>
    public SKRect BoxOf(int index)
    {
        var glyph = measure.Glyphs[index];
        var size = glyph.Size * Share;
        return new(glyph.Place.X, glyph.Place.Y - face.Ascent * size, glyph.Place.X + glyph.Width * Share, glyph.Place.Y + face.Descent * size);
    }

    /// <summary>The middle of a line's height, at the place before a character or after the last one.</summary>
    public SKPoint PlaceBefore(int index)
    {
        // No glyph follows the last character, so the caret there takes the recorded end of the
        // last line.
        var isAtEnd = index >= measure.Glyphs.Length;
        var line = isAtEnd ? lines.Count - 1 : measure.Glyphs[index].Line;
        return new(isAtEnd ? lineEnds[line] : measure.Glyphs[index].Place.X, MiddleOf(line));
    }

    /// <summary>The character before which a place is that lies next to a point.</summary>
    public int PlaceNear(SKPoint point)
    {
        var line = Enumerable.Range(0, lines.Count).MinBy(i => Math.Abs(MiddleOf(i) - point.Y));
        var end = EndOf(line);
        // The left half of a cell means before its character, the right half after it: in a cell
        // from 10 to 18, x = 13 gives this index and x = 15 goes on to the next. Cells without
        // width are passed over, so no caret lands inside a character of several units.
        for (var i = lines[line].Start; i < end; i++)
            if (measure.Glyphs[i].Width > 0 && point.X < measure.Glyphs[i].Place.X + measure.Glyphs[i].Width * Share / 2) return i;
        // After the blank at which a line was broken the next one begins.
        return line == lines.Count - 1 || measure.IsVisible(end - 1) ? end : end - 1;
    }

    public override void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        paint.Color = spec.HighlightColor.ToSkia();
        foreach (var rect in Highlights()) canvas.DrawRoundRect(rect, HighlightRadius, HighlightRadius, paint);
        var runs = CreateRuns();
        // Painted from last to first, so the first shade of the list lies on top of the others,
        // and all of them under the outline and the letters.
        for (var i = spec.Style.Behind.Count - 1; i >= 0; i--) PaintShade(canvas, paint, runs, spec.Style.Behind[i]);
        if (spec.Style.OutlineWidth > 0)
        {
            paint.Color = spec.Style.OutlineColor.ToSkia();
            PaintOutline(canvas, paint, runs, spec.Style.OutlineWidth);
        }

        foreach (var run in runs)
        {
            paint.Color = (run.Span.Color ?? spec.Color).ToSkia();
            using var shader = CreateFill(run);
            paint.Shader = shader;
            canvas.DrawText(run.Blob, 0, 0, paint);
        }
        foreach (var run in runs) run.Blob.Dispose();
    }

    protected override SKRect Measure()
    {
        var bounds = SKRect.Empty;
        for (var i = 0; i < lines.Count; i++)
        {
            // An empty line has no first glyph to ask for its left end, and its start may lie
            // behind the last glyph.
            if (lines[i].Start == lines[i].End) continue;
            var left = measure.Glyphs[lines[i].Start].Place.X;
            var size = lines[i].Size * Share;
            var line = new SKRect(left, baseLines[i] - face.Ascent * size, left + lines[i].Width * Share, baseLines[i] + face.Descent * size);
            // Letters may reach a little beyond their cells, so each side gets 6 % of the letter
            // size: 3 units at size 50.
            line.Inflate(size * 0.06f, 0);
            bounds = bounds.IsEmpty ? line : SKRect.Union(bounds, line);
        }
        foreach (var rect in Highlights()) bounds = SKRect.Union(bounds, rect);
        if (bounds.IsEmpty) return bounds;
        bounds.Inflate(spec.Style.OutlineWidth, spec.Style.OutlineWidth);
        return Shade.Reach(bounds, spec.Style.Behind);
    }

    /// <summary>One for each line.</summary>
    private IEnumerable<SKRect> Highlights()
    {
        for (var i = 0; i < lines.Count; i++)
        {
            // Cuts the highlight to this line. With lines starting at 0 and 5, a highlight from 3
            // to 7 gives one rectangle for characters 3 and 4 and one for 5 and 6.
            var (start, end) = (Math.Max(spec.Highlight.Start, lines[i].Start), Math.Min(spec.Highlight.End, EndOf(i)));
            if (start >= end) continue;
            var (first, last) = (BoxOf(start), BoxOf(end - 1));
            yield return new(first.Left, first.Top, last.Right, first.Bottom);
        }
    }

    /// <summary>
    /// Reaches to the start of the next line instead of this line's own End, so a blank at the
    /// break belongs to the line before it and gets a place too.
    /// </summary>
    private int EndOf(int line) => line + 1 < lines.Count ? lines[line + 1].Start : measure.Glyphs.Length;

    private float MiddleOf(int line) => baseLines[line] - (face.Ascent - face.Descent) / 2 * lines[line].Size * Share;

    private void PaintShade(SKCanvas canvas, SKPaint paint, List<TextRun> runs, Shade shade)
    {
        using var blur = shade.CreateBlur();
        paint.MaskFilter = blur;
        paint.Color = shade.Color.ToSkia();
        canvas.Save();
        canvas.Translate(shade.Right, shade.Down);
        // A shade is cast by the letters with their outline, so it grows from the outline's edge.
        // Where nothing is left to add, the bare letters are drawn.
        var reach = spec.Style.OutlineWidth + shade.Grow;
        if (reach > 0) PaintOutline(canvas, paint, runs, reach);
        else foreach (var run in runs) canvas.DrawText(run.Blob, 0, 0, paint);
        canvas.Restore();
        paint.MaskFilter = null;
    }

    private static void PaintOutline(SKCanvas canvas, SKPaint paint, List<TextRun> runs, float width)
    {
        paint.Style = SKPaintStyle.StrokeAndFill;
        // A stroke lies half inside the letter's edge, so it takes twice the width to show all of
        // it outside: an outline of 3 needs a stroke of 6. The paint is shared, so its style goes
        // back to Fill afterwards.
        paint.StrokeWidth = 2 * width;
        foreach (var run in runs) canvas.DrawText(run.Blob, 0, 0, paint);
        paint.Style = SKPaintStyle.Fill;
    }

    private SKShader? CreateFill(TextRun run)
    {
        // A colour set by a mark wins over the gradient; the run is then painted in its plain
        // colour. Otherwise the gradient spans the letters' height of the run's own line, so it
        // starts anew on each line.
        if (spec.Style.Fill is not { } fill || run.Span.Color != null) return null;
        var size = lines[run.Line].Size * Share;
        return fill.CreateShader(new(0, baseLines[run.Line] - face.Ascent * size, spec.Box.X, baseLines[run.Line] + face.Descent * size));
    }

    private List<TextRun> CreateRuns()
    {
        var runs = new List<TextRun>();
        using var builder = new SKTextBlobBuilder();
        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        // Goes one step past the last glyph to close the final run. Invisible glyphs are left out
        // but still compared, so while ids are waiting, the glyph before this one has the typeface
        // of them all, and it is not null.
        for (var i = 0; i <= measure.Glyphs.Length; i++)
        {
            var last = i > 0 ? measure.Glyphs[i - 1] : default;
            if (ids.Count > 0 && (i == measure.Glyphs.Length || IsOfOtherRun(measure.Glyphs[i], last)))
            {
                using var font = FontFace.CreateFont(last.Glyph.Typeface!, last.Size * Share);
                builder.AddPositionedRun([.. ids], font, [.. places]);
                runs.Add(new(builder.Build()!, last.Span, last.Line));
                ids.Clear();
                places.Clear();
            }
            if (i == measure.Glyphs.Length || !measure.IsVisible(i)) continue;
            ids.Add(measure.Glyphs[i].Glyph.Id);
            places.Add(measure.Glyphs[i].Place + new SKPoint(measure.Glyphs[i].Inset * Share, 0));
        }
        return runs;
    }

    /// <summary>
    /// One run is drawn with one font, one colour and one line's gradient, so a change of typeface,
    /// span or line must end it.
    /// </summary>
    private static bool IsOfOtherRun(LaidGlyph glyph, LaidGlyph last) =>
        glyph.Line != last.Line || glyph.Span != last.Span || glyph.Glyph.Typeface != last.Glyph.Typeface;

    /// <summary>
    /// In a box 100 wide, a line of 125 gives a share of 0.8. With a SmallestShare of 0.75,
    /// ShrinkThenWrap keeps it on one line; a line of 160 gives 0.625 and goes on to the loop.
    /// </summary>
    private (List<TextLine> Lines, float Share) Fit()
    {
        var unbroken = measure.Break(float.PositiveInfinity);
        var share = Math.Min(1, Math.Min(spec.Box.X / TextMeasure.WidestOf(unbroken), HeightShare(unbroken)));
        switch (spec.Fit)
        {
            case TextFit.None:
                return (unbroken, 1);
            case TextFit.Wrap:
                return (measure.Break(spec.Box.X, cutsWords: true), 1);
            case TextFit.Shrink:
                return (unbroken, share);
            case TextFit.ShrinkThenWrap when share >= spec.SmallestShare:
                return (unbroken, share);
        }

        // Takes the largest share at which broken lines fit. It stops at the share of the single
        // line, since breaking gains nothing once the letters would be no larger; a text that fits
        // unbroken skips the loop.
        for (var broken = 1f; broken > Math.Max(share, SmallestShareEver); broken -= ShrinkStep)
        {
            // Lines are measured unshrunk, so the limit grows as the share falls: a box of 100 at
            // 0.8 holds lines of 125.
            var limit = spec.Box.X / broken;
            // What a player writes may hold a link, which is longer than any line.
            var found = measure.Break(limit, cutsWords: !spec.IsRich);
            if (spec.HasEvenLines || spec.Align == TextAlign.Middle || (spec.LeavesNoWordAlone && measure.IsOneWord(found[^1]))) found = measure.BreakEvenly(limit);
            if (TextMeasure.WidestOf(found) <= limit && HeightShare(found) >= broken) return (found, broken);
        }
        return (unbroken, share);
    }

    /// <summary>The share of their size at which the letters of all lines fit the box's height; blank space around them does not count.</summary>
    private float HeightShare(List<TextLine> candidate)
    {
        if (spec.Box.Y <= 0) return 1;
        // Half of the extra line height lies above the first line and half below the last. Two
        // lines of size 36 at a LineHeight of 1.2 are 86.4 high with 7.2 blank, so a box of 60
        // gives 60 / 79.2, about 0.76.
        var blank = (spec.LineHeight - 1) * (candidate[0].Size + candidate[^1].Size) / 2;
        return spec.Box.Y / (HeightOf(candidate) - blank);
    }

    private float HeightOf(List<TextLine> candidate) => candidate.Sum(line => line.Size) * spec.LineHeight;

    private void Place()
    {
        var height = HeightOf(lines) * Share;
        var top = spec.VerticalAlign switch
        {
            TextVerticalAlign.Top => 0,
            TextVerticalAlign.Bottom => spec.Box.Y - height,
            _ => (spec.Box.Y - height) / 2,
        };
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            var size = line.Size * Share;
            // Centres the letters in the line's height: the gap above them is half of LineHeight -
            // Ascent - Descent, and the base line lies one Ascent further down. With 1.2, 1 and
            // 0.35 that is 0.925 of the size. MiddleOf relies on this.
            baseLines[i] = top + (spec.LineHeight + face.Ascent - face.Descent) / 2 * size;
            top += spec.LineHeight * size;
            var free = spec.Box.X - line.Width * Share;
            var x = spec.Align switch { TextAlign.Left => 0, TextAlign.Right => free, _ => free / 2 };
            for (var j = line.Start; j < EndOf(i); j++)
            {
                measure.Glyphs[j] = measure.Glyphs[j] with { Place = new(x, baseLines[i]), Line = i };
                x += measure.Glyphs[j].Width * Share;
            }
            // Kept for the caret after the last character, which has no glyph of its own.
            lineEnds[i] = x;
        }
    }

    private readonly record struct TextRun(SKTextBlob Blob, TextSpan Span, int Line);
}
