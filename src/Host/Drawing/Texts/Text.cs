using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// A text in the node's rectangle. Marks inside it change parts: <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;size=n&gt;</c> and
/// <c>&lt;link=id&gt;</c>, each up to its closing mark.
/// </summary>
public sealed class Text : Graphic, IPreferredSize
{
    private string value = "";
    private float fontSize = 36;
    private FontWeight weight = FontWeight.ExtraBold;
    private Color color = Color.Black;
    private TextStyle style = TextStyle.Plain;
    private string styleName = "";
    private TextAlign align = TextAlign.Middle;
    private TextVerticalAlign verticalAlign = TextVerticalAlign.Middle;
    private TextFit fit = TextFit.ShrinkThenWrap;
    private float smallestShare = 0.75f;
    private float lineHeight = 1.2f;
    private float letterSpacing;
    private bool isRich = true;
    private bool hasEqualDigits = true;

    public string Value { get => value; set => Change(ref this.value, value ?? ""); }

    public float FontSize { get => fontSize; set => Change(ref fontSize, value); }

    public FontWeight Weight { get => weight; set => Change(ref weight, value); }

    public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>Outline, shadow and gradient of the letters.</summary>
    public TextStyle Style
    {
        get => style;
        set
        {
            styleName = "";
            Change(ref style, value);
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

    public TextAlign Align { get => align; set => Change(ref align, value); }

    public TextVerticalAlign VerticalAlign { get => verticalAlign; set => Change(ref verticalAlign, value); }

    public TextFit Fit { get => fit; set => Change(ref fit, value); }

    /// <summary>The floor of shrinking, as a share of the font size.</summary>
    public float SmallestShare { get => smallestShare; set => Change(ref smallestShare, value); }

    /// <summary>From one base line to the next, in font sizes.</summary>
    public float LineHeight { get => lineHeight; set => Change(ref lineHeight, value); }

    public float LetterSpacing { get => letterSpacing; set => Change(ref letterSpacing, value); }

    /// <summary>Off: marks are shown as they stand, as texts typed by the player must be.</summary>
    public bool IsRich { get => isRich; set => Change(ref isRich, value); }

    /// <summary>Digits of one width, so that a running number does not tremble.</summary>
    public bool HasEqualDigits { get => hasEqualDigits; set => Change(ref hasEqualDigits, value); }

    /// <summary>The size of the whole text on lines as long as they are written.</summary>
    public Vector2 PreferredSize => PreferredSizeFor(float.PositiveInfinity);

    /// <summary>The size of the text broken into lines of at most that width.</summary>
    public Vector2 PreferredSizeFor(float width) => Vector2.Zero;

    /// <summary>The box of a character in the node's own space, by its index in the text without marks; empty for line breaks.</summary>
    public Rect GlyphBox(int index) => default;

    /// <summary>The number of characters without marks.</summary>
    public int GlyphCount => 0;

    /// <summary>The id of the link at a point of the node's own space, or null.</summary>
    public string? LinkAt(Vector2 local) => null;
}
