/*
 * Carries the settings of a text as one immutable value, from which TextMeasure takes the
 * characters, weight, sizes and spacing. Record equality compares each property, so one that is
 * added here also tells specs apart.
 */
using System.Numerics;

namespace Cardwise.Host;

/// <summary>Everything that decides how a text looks; equal ones share one drawn picture.</summary>
internal sealed record TextSpec
{
    public string Value { get; init; } = "";
    public bool IsRich { get; init; }
    public float FontSize { get; init; }
    public FontWeight Weight { get; init; }
    public Color Color { get; init; }
    /// <summary>
    /// Compared by value, except that its Behind list counts as equal only when it is the same
    /// instance.
    /// </summary>
    public TextStyle Style { get; init; } = TextStyle.Plain;
    public TextAlign Align { get; init; }
    public TextVerticalAlign VerticalAlign { get; init; }
    public TextFit Fit { get; init; }
    public float SmallestShare { get; init; }
    public bool HasEvenLines { get; init; }
    public bool LeavesNoWordAlone { get; init; }
    public float LineHeight { get; init; }
    public float LetterSpacing { get; init; }
    public bool HasEqualDigits { get; init; }
    public Vector2 Box { get; init; }
    public (int Start, int End) Highlight { get; init; }
    public Color HighlightColor { get; init; }
}
