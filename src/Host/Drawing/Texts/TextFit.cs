namespace Cardwise.Host;

/// <summary>What a text does that is too large for its box.</summary>
public enum TextFit
{
    /// <summary>Labels: shrinks down to the floor, then breaks into lines, then shrinks further.</summary>
    ShrinkThenWrap,

    /// <summary>Sentences: breaks into lines, then shrinks.</summary>
    WrapThenShrink,

    /// <summary>Stays on one line and shrinks as far as it must.</summary>
    Shrink,

    /// <summary>Breaks into lines and keeps its size; for boxes that grow with their text.</summary>
    Wrap,

    /// <summary>Keeps size and line, and may leave the box.</summary>
    None,
}
