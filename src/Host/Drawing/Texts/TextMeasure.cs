/*
 * Gives each character of a text a glyph and a width at its own size, then cuts that row into
 * lines. The constructor measures once; Break and BreakEvenly only add up the stored widths, so
 * trying many limits never goes back to the fonts. Glyphs and text share their indices, and each
 * TextLine holds such indices, with End exclusive.
 */
using System.Globalization;

namespace Cardwise.Host;

/// <summary>The characters of a text with their widths, and the lines they make in a given width.</summary>
internal sealed class TextMeasure
{
    private readonly string text;
    private readonly float emptySize;

    public TextMeasure(TextSpec spec)
    {
        var marked = spec.IsRich ? MarkedText.Parse(spec.Value) : MarkedText.Unmarked(spec.Value);
        var face = Fonts.Get(spec.Weight);
        text = marked.Plain;
        emptySize = spec.FontSize;
        Glyphs = new LaidGlyph[text.Length];
        foreach (var span in marked.Spans)
        {
            var size = span.Size ?? spec.FontSize;
            for (var i = span.Start; i < span.End; i++)
            {
                var glyph = face.Measure(text[i]);
                if (glyph.Id == 0 && !char.IsControl(text[i]))
                {
                    // A character missing from the face is looked up with its whole text element,
                    // since a surrogate pair means nothing in halves. The inner loop moves i past
                    // what it stores, and i-- makes up for the outer i++.
                    var length = StringInfo.GetNextTextElementLength(text.AsSpan(i, span.End - i));
                    foreach (var foreign in SystemFonts.Get(text.Substring(i, length))) Glyphs[i++] = new(foreign, span, size, foreign.Width * size, 0);
                    i--;
                    continue;
                }
                var width = glyph.Width;
                var inset = 0f;
                if (char.IsControl(text[i])) width = 0;
                else if (spec.HasEqualDigits && char.IsAsciiDigit(text[i]))
                {
                    // Centres the digit: one 0.4 wide in a cell of 0.6 moves right by 0.1.
                    inset = (face.DigitWidth - width) / 2;
                    width = face.DigitWidth;
                }
                else if (i + 1 < span.End) width += face.Kern(text[i], text[i + 1]);
                Glyphs[i] = new(glyph, span, size, width * size + spec.LetterSpacing, inset * size);
            }
        }
    }

    public LaidGlyph[] Glyphs { get; }

    public bool IsVisible(int index) => Glyphs[index].Glyph.Typeface != null && !char.IsWhiteSpace(text[index]) && !char.IsControl(text[index]);

    /// <summary>
    /// Lines of at most that width. A word that is wider stands alone and reaches beyond it,
    /// or is cut where the width ends when <paramref name="cutsWords"/> is set.
    /// </summary>
    public List<TextLine> Break(float limit, bool cutsWords = false)
    {
        var lines = new List<TextLine>();
        int start = 0, breakAt = -1;
        float width = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                lines.Add(Line(start, i));
                (start, breakAt, width) = (i + 1, -1, 0);
                continue;
            }

            width += Glyphs[i].Width;
            // A space may hang over the limit, as Line drops it. Demanding i > start leaves at
            // least one character per line, so the loop ends however narrow the limit is.
            if (width > limit && IsVisible(i) && i > start && (breakAt > start || cutsWords))
            {
                // With widths of 1 and a limit of 4, "aa bb" overflows at index 4; the line ends
                // at 3 and counting restarts there.
                var end = breakAt > start ? breakAt : i;
                lines.Add(Line(start, end));
                start = end;
                while (start < i && text[start] == ' ') start++;
                (i, breakAt, width) = (start - 1, -1, 0);
                continue;
            }
            if (text[i] is ' ' or '-' or '–' or '—' or '/' && !IsWithinCount(i)) breakAt = i + 1;
        }
        // Reached for an empty text, too, so callers get at least one line.
        lines.Add(Line(start, text.Length));
        return lines;
    }

    /// <summary>As many lines as the width asks for, but all of about the same length.</summary>
    public List<TextLine> BreakEvenly(float limit)
    {
        var lines = Break(limit);
        if (lines.Count == 1) return lines;
        // Halving stops at a fiftieth of the limit, after six rounds. Here wide is either the
        // limit or a width that passed the test, so the number of lines holds.
        float tooNarrow = 0, wide = limit;
        while (wide - tooNarrow > limit / 50)
        {
            var width = (tooNarrow + wide) / 2;
            var narrower = Break(width);
            if (narrower.Count > lines.Count || WidestOf(narrower) > limit) tooNarrow = width;
            else wide = width;
        }
        return Break(wide);
    }

    public bool IsOneWord(TextLine line) => !text.AsSpan(line.Start, line.End - line.Start).Contains(' ');

    public static float WidestOf(List<TextLine> lines) => lines.Max(line => line.Width);

    /// <summary>The blank of "3 stars": a number does not stand apart from what it counts.</summary>
    private bool IsWithinCount(int i) => text[i] == ' ' && i > 0 && char.IsDigit(text[i - 1]) && i + 1 < text.Length && char.IsLetter(text[i + 1]);

    private TextLine Line(int start, int end)
    {
        while (end > start && text[end - 1] == ' ') end--;
        // Trailing spaces are gone by now, so a line of nothing but spaces also takes the text's
        // own font size.
        float width = 0, size = start == end ? emptySize : 0;
        for (var i = start; i < end; i++)
        {
            width += Glyphs[i].Width;
            size = Math.Max(size, Glyphs[i].Size);
        }
        return new(start, end, width, size);
    }
}
