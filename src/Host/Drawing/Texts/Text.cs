using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// A text in the node's rectangle. Marks inside it change parts: <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;size=n&gt;</c> and
/// <c>&lt;link=id&gt;</c>, each up to its closing mark.
/// </summary>
public class Text : PictureGraphic, IPreferredSize
{
    private (int Version, float Width, Vector2 Size) sizeOnOneLine, sizeWrapped;
    private TextSpec spec = new()
    {
        IsRich = true,
        FontSize = 36,
        Weight = FontWeight.ExtraBold,
        Color = Color.Black,
        Align = TextAlign.Middle,
        VerticalAlign = TextVerticalAlign.Middle,
        SmallestShare = 0.75f,
        LineHeight = 1.2f,
        HasEqualDigits = true,
    };
    private string styleName = "";

    public string Value
    {
        get;
        set
        {
            field = value ?? "";
            Set(spec with { Value = ToShown(field) });
        }
    } = "";

    public float FontSize { get => spec.FontSize; set => Set(spec with { FontSize = value }); }

    public FontWeight Weight { get => spec.Weight; set => Set(spec with { Weight = value }); }

    public Color Color { get => spec.Color; set => Set(spec with { Color = value }); }

    /// <summary>Outline, shadow and gradient of the letters.</summary>
    public TextStyle Style
    {
        get => spec.Style;
        set
        {
            styleName = "";
            Set(spec with { Style = value });
        }
    }

    /// <summary>The style by its name, such as "on green" or "on land".</summary>
    public string StyleName
    {
        get => styleName;
        set
        {
            Style = Styles.Text(value);
            styleName = value;
        }
    }

    public TextAlign Align { get => spec.Align; set => Set(spec with { Align = value }); }

    public TextVerticalAlign VerticalAlign { get => spec.VerticalAlign; set => Set(spec with { VerticalAlign = value }); }

    public TextFit Fit { get => spec.Fit; set => Set(spec with { Fit = value }); }

    /// <summary>The floor of shrinking for a text on one line, as a share of the font size.</summary>
    public float SmallestShare { get => spec.SmallestShare; set => Set(spec with { SmallestShare = value }); }

    /// <summary>Broken lines become about equally long, as those of a centred text always do. Typed text would jump at every letter.</summary>
    public bool HasEvenLines { get => spec.HasEvenLines; set => Set(spec with { HasEvenLines = value }); }

    /// <summary>The lines become even only where the last one would be a single word.</summary>
    public bool LeavesNoWordAlone { get => spec.LeavesNoWordAlone; set => Set(spec with { LeavesNoWordAlone = value }); }

    /// <summary>From one base line to the next, in font sizes.</summary>
    public float LineHeight { get => spec.LineHeight; set => Set(spec with { LineHeight = value }); }

    public float LetterSpacing { get => spec.LetterSpacing; set => Set(spec with { LetterSpacing = value }); }

    /// <summary>Off: marks are shown as they stand, as texts typed by the player must be.</summary>
    public bool IsRich { get => spec.IsRich; set => Set(spec with { IsRich = value }); }

    /// <summary>Digits of one width, so that a running number does not tremble.</summary>
    public bool HasEqualDigits { get => spec.HasEqualDigits; set => Set(spec with { HasEqualDigits = value }); }

    /// <summary>The characters with a ground of <see cref="HighlightColor"/>, as those that the player has selected.</summary>
    public (int Start, int End) Highlight { get => spec.Highlight; set => Set(spec with { Highlight = value }); }

    public Color HighlightColor { get => spec.HighlightColor; set => Set(spec with { HighlightColor = value }); }

    /// <summary>The size of the whole text on lines as long as they are written.</summary>
    public Vector2 PreferredSize => new TextLayout(spec).Size;

    /// <summary>The number of characters without marks.</summary>
    public int GlyphCount => Layout.Glyphs.Count;

    public int LineCount => Layout.LineCount;

    /// <summary>How large the letters are shown, as a share of their font size: 1 unless they had to shrink.</summary>
    public float ShownShare => Layout.Share;

    /// <summary>From one line to the next, as they are shown.</summary>
    public float LineDistance => FontSize * LineHeight * ShownShare;

    private TextLayout Layout => (TextLayout)Current!;

    /// <summary>The size of the text broken into lines of at most that width.</summary>
    public Vector2 PreferredSizeFor(float width)
    {
        // Groups ask in every frame, once without a limit and once with the width that the text has.
        ref var known = ref float.IsInfinity(width) ? ref sizeOnOneLine : ref sizeWrapped;
        if (known.Version != Version || known.Width != width)
            known = (Version, width, new TextLayout(spec with { Fit = TextFit.Wrap, Box = new(width, 0) }).Size);
        return known.Size;
    }

    /// <summary>The cell of a character in the node's own space, by its index in the text without marks.</summary>
    public Rect GlyphBox(int index)
    {
        var box = Layout.BoxOf(index);
        var rect = Node.Rect;
        return new(rect.Min.X + box.Left, rect.Max.Y - box.Bottom, box.Width, box.Height);
    }

    /// <summary>Where a caret stands that is before a character or after the last one, in the node's own space.</summary>
    public Vector2 CaretPlace(int index)
    {
        var place = Layout.PlaceBefore(index);
        return new(Node.Rect.Min.X + place.X, Node.Rect.Max.Y - place.Y);
    }

    /// <summary>The index at which a caret stands that is put at a point of the node's own space.</summary>
    public int PlaceNear(Vector2 local) => Layout.PlaceNear(new(local.X - Node.Rect.Min.X, Node.Rect.Max.Y - local.Y));

    /// <summary>Whether this machine has a shape for a character.</summary>
    public bool CanShow(string character) =>
        new TextMeasure(spec with { Value = character, IsRich = false }).Glyphs.Any(glyph => glyph.Glyph.Id != 0);

    /// <summary>The id of the link at a point of the node's own space, or null.</summary>
    public string? LinkAt(Vector2 local)
    {
        for (var i = 0; i < GlyphCount; i++)
            if (Layout.Glyphs[i].Span.Link is { } link && GlyphBox(i).Contains(local)) return link;
        return null;
    }

    /// <summary>The characters that are laid out for a value.</summary>
    protected virtual string ToShown(string value) => value;

    protected override Picture CreatePicture(Vector2 size) => new TextLayout(spec with { Box = size });

    private void Set(TextSpec value)
    {
        if (value == spec) return;
        spec = value;
        MarkChanged();
    }
}
