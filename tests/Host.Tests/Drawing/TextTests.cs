/*
 * Checks how Text lays out its glyphs: fitting into a box, breaking lines, reading marks, missing
 * signs and spacing. Each test builds a node in a HeadlessHost, sets the properties and reads the
 * result back through GlyphBox, LineCount or PreferredSize, without drawing a pixel. GlyphBox
 * takes the index of a character, and its boxes are measured from the middle of the node.
 */
using System.Numerics;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class TextTests
{
    /// <summary>Each box is that of a real place on a screen; the texts are the long ones of other languages.</summary>
    [Theory]
    [InlineData("Level 72", 50, 400, 120, TextFit.ShrinkThenWrap, 1, 1)]
    [InlineData("Продолжить", 50, 250, 100, TextFit.ShrinkThenWrap, 1, 0.75)]
    [InlineData("Wörter mit 5+ Buchstaben", 27, 270, 60, TextFit.ShrinkThenWrap, 1, 0.75)]
    [InlineData("Weiter zum nächsten großen Level", 42, 330, 100, TextFit.ShrinkThenWrap, 2, 0.75)]
    [InlineData("Deine Siegesserie von 2 geht verloren, wenn du das Level jetzt verlässt.", 36, 540, 130, TextFit.WrapThenShrink, 3, 0.9)]
    [InlineData("Donaudampfschifffahrtsgesellschaft", 60, 300, 100, TextFit.WrapThenShrink, 1, 0.2)]
    [InlineData("one\ntwo\nthree", 40, 300, 100, TextFit.ShrinkThenWrap, 3, 0.7)]
    public void Text_stays_in_its_box(string value, float size, float width, float height, TextFit fit, int lines, float smallest)
    {
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root) { Size = new(width, height) }.Add<Text>();
        (text.Value, text.FontSize, text.Fit, text.Weight) = (value, size, fit, FontWeight.Black);

        Assert.Equal(lines, text.LineCount);
        // Spaces and line breaks are left out. Glyph and character share an index here because
        // these texts hold no marks.
        var boxes = Enumerable.Range(0, text.GlyphCount).Where(i => value[i] > ' ').Select(text.GlyphBox).ToList();
        Assert.All(boxes, box =>
        {
            Assert.InRange(box.Min.X, -width / 2 - 0.01f, width / 2);
            Assert.InRange(box.Max.X, -width / 2, width / 2 + 0.01f);
        });
        // The cells reach a little beyond the letters themselves.
        Assert.InRange(boxes.Max(box => box.Max.Y) - boxes.Min(box => box.Min.Y), 0, height + 0.4f * size);
        // The tallest box against its height at full size tells how far the text was shrunk. At
        // size 50 the full height is 68.2, and the first case, with 1 as its smallest, must keep
        // it.
        Assert.InRange(boxes.Max(box => box.Height) / (1.364f * size), smallest - 0.001f, 1.001f);
    }

    [Theory]
    [InlineData(TextAlign.Left, true)]
    [InlineData(TextAlign.Middle, false)]
    public void Even_lines_leave_no_word_alone_at_the_end(TextAlign align, bool isAsked)
    {
        // Text on the left has to ask for even lines, while text in the middle gets them unasked;
        // both cases must pass the same check.
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root) { Size = new(532, 170) }.Add<Text>();
        (text.Value, text.FontSize, text.Fit, text.Weight) = ("Tricky letters? Shuffle deals new ones. Tap it.", 50, TextFit.WrapThenShrink, FontWeight.Black);
        (text.Align, text.HasEvenLines) = (align, isAsked);

        // Glyphs of one line share their lower edge, so grouping by it gives the lines. Rounding
        // absorbs small differences.
        var lines = Enumerable.Range(0, text.GlyphCount).Select(text.GlyphBox).GroupBy(box => MathF.Round(box.Min.Y));
        var widths = lines.Select(line => line.Max(box => box.Max.X) - line.Min(box => box.Min.X)).ToList();
        Assert.Equal(3, widths.Count);
        // The shortest of the three lines must reach 70 percent of the longest, which a single
        // short word at the end would not.
        Assert.InRange(widths.Min(), widths.Max() * 0.7f, widths.Max());
    }

    [Theory]
    [InlineData("Three words with five letters", "Three words")]
    [InlineData("Three long words with five letters", "Three long words with")]
    [InlineData("Three long words of 5 letters or more", "Three long words of")]
    public void Lines_change_only_where_a_word_or_a_number_would_be_left_alone(string words, string firstLine)
    {
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root) { Size = new(470, 170) }.Add<Text>();
        (text.Value, text.FontSize, text.Fit) = (words, 42, TextFit.WrapThenShrink);
        (text.Align, text.LeavesNoWordAlone) = (TextAlign.Left, true);

        var top = text.GlyphBox(0).Min.Y;
        // Counts the characters at the height of the first one and cuts the text there; the trim
        // drops the space at the break. In the third case the 5 therefore begins the second line,
        // next to its "letters".
        Assert.Equal(firstLine, words[..Enumerable.Range(0, words.Length).Count(at => text.GlyphBox(at).Min.Y == top)].TrimEnd());
    }

    [Fact]
    public void Marks_change_parts_and_strangers_stay()
    {
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root) { Size = new(900, 100) }.Add<Text>();
        text.Value = "See <link=\"shop\"><color=#2A86D2>the shop</color></link> if 1 < 2 </b>";

        // The link and colour marks take no glyphs, while the lone "<" and the closing mark
        // without an opening one stay as plain text.
        Assert.Equal("See the shop if 1 < 2 </b>".Length, text.GlyphCount);
        // Glyph 5 is the h of "the", inside the link; glyph 1 is the first e of "See", outside it.
        Assert.Equal("shop", text.LinkAt(text.GlyphBox(5).Middle));
        Assert.Null(text.LinkAt(text.GlyphBox(1).Middle));
        text.IsRich = false;
        // With marks switched off, each character of the value is a glyph again, tags included.
        Assert.Equal(text.Value.Length, text.GlyphCount);
    }

    /// <summary>Whether a machine has a font with emoji is its own affair; nobody has one with the last sign of all.</summary>
    [Fact]
    public void What_the_font_lacks_leaves_no_empty_boxes()
    {
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root).Add<Text>();
        text.Value = "😀\U0010FFFD";

        // Both signs take two units each. Unit 1 is the second half of the emoji and adds no width
        // of its own; units 2 and 3 belong to the sign that no font has. Unit 0 depends on the
        // machine and is not checked.
        Assert.Equal([0, 0, 0], Enumerable.Range(1, 3).Select(unit => text.GlyphBox(unit).Width));
        Assert.False(text.CanShow("\U0010FFFD"));
    }

    [Fact]
    public void Numbers_keep_their_width_and_letters_close_up()
    {
        using var host = new HeadlessHost();
        var text = new Node("Text", host.Root).Add<Text>();

        // Equal digit widths keep a running counter from jittering.
        Assert.Equal(Width("1,111"), Width("8,888"), 0.01f);
        // The pair must be more than one unit narrower than its letters apart, which rules out a
        // mere rounding difference.
        Assert.True(Width("AV") < Width("A") + Width("V") - 1);

        // Each call overwrites the value of the one shared text, so the width has to be read
        // before the next call.
        float Width(string value)
        {
            text.Value = value;
            return text.PreferredSize.X;
        }
    }
}
