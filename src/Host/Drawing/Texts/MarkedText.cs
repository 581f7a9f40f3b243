/*
 * Separates the letters of a text from the marks that colour, size or link parts of it. Parse
 * scans the text once, collecting letters in a builder while Apply keeps the looks now in force
 * and a stack of those to go back to. An accepted mark first closes the running span through
 * EndSpan, so the spans join end to end and count positions in Plain, not in the text with marks.
 */
using System.Globalization;
using System.Text;

namespace Cardwise.Host;

/// <summary>A text without its marks, and which part of it the marks change in which way.</summary>
internal sealed class MarkedText
{
    private readonly List<TextSpan> spans = [];
    private readonly StringBuilder plain = new();

    private MarkedText() { }

    public string Plain { get; private init; } = "";

    /// <summary>Without gaps, in the order of the text.</summary>
    public IReadOnlyList<TextSpan> Spans => spans;

    public static MarkedText Unmarked(string text)
    {
        var result = new MarkedText { Plain = text };
        result.spans.Add(new(0, text.Length));
        return result;
    }

    /// <summary>A mark that is unknown, or closes what was never opened, stays in the text as it stands.</summary>
    public static MarkedText Parse(string text)
    {
        if (!text.Contains('<')) return Unmarked(text);
        var reader = new MarkedText();
        var open = new Stack<(string Kind, TextSpan Before)>();
        var now = new TextSpan(0, 0);
        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            // A refused mark gives up only its opening bracket as a letter; the scan goes on right
            // behind it, so a real mark after a stray bracket still works.
            if (end < 0 || !Apply(text[(i + 1)..end], ref now, open, reader.EndSpan))
            {
                reader.plain.Append(text[i]);
                continue;
            }
            i = end;
        }
        reader.EndSpan(now);
        var result = new MarkedText { Plain = reader.plain.ToString() };
        result.spans.AddRange(reader.spans);
        // Marks without any letters leave no span. One empty span keeps the list filled, as
        // Unmarked does for an empty text.
        if (result.spans.Count == 0) result.spans.Add(new(0, 0));
        return result;
    }

    private static bool Apply(string mark, ref TextSpan now, Stack<(string Kind, TextSpan Before)> open, Action<TextSpan> endSpan)
    {
        if (mark.StartsWith('/'))
        {
            // Only the innermost open mark can be closed: after color and then size, a closing
            // color stays in the text.
            if (open.Count == 0 || open.Peek().Kind != mark[1..]) return false;
            endSpan(now);
            now = open.Pop().Before;
            return true;
        }

        var split = mark.IndexOf('=');
        if (split < 0) return false;
        var (kind, value) = (mark[..split], mark[(split + 1)..].Trim('"'));
        var next = kind switch
        {
            "color" when value == "red" => now with { Color = new(1, 0, 0) },
            "color" when Color.Parse(value) is { } color => now with { Color = color },
            "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size > 0 => now with { Size = size },
            "link" => now with { Link = value },
            _ => null,
        };
        if (next == null) return false;
        // The letters so far must get the old looks, and the stack must keep them, before they
        // change.
        endSpan(now);
        open.Push((kind, now));
        now = next;
        return true;
    }

    private void EndSpan(TextSpan looks)
    {
        // The span's place comes from the letters collected, not from the looks: with spans up to
        // 4 and 7 letters, it is 4 to 7.
        var start = spans.Count == 0 ? 0 : spans[^1].End;
        if (plain.Length > start) spans.Add(looks with { Start = start, End = plain.Length });
    }
}
