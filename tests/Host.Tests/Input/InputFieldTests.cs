/*
 * Drives an input field with keys, taps and drags on a headless host and checks its value and what
 * it shows. The constructor puts the field on a node of 400 by 300 and a text on a child of the
 * same size. Tests that look at letters first hand that text to the field as its TextView, then
 * act through the host and read Value. xUnit builds a new instance for each case, so neither focus
 * nor text carries over.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class InputFieldTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly InputField field;
    private readonly Text words;

    public InputFieldTests()
    {
        var node = new Node("Field", host.Root) { Size = new(400, 300) };
        node.Add<Shape>();
        field = node.Add<InputField>();
        words = new Node("Words", node) { Size = new(400, 300) }.Add<Text>();
        (words.Align, words.Fit) = (TextAlign.Left, TextFit.WrapThenShrink);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_input_field_takes_one_line_of_limited_length_until_something_else_is_pressed()
    {
        // "lost" goes nowhere, as nothing has focus yet. "Ana" loses its line break, Left and
        // Backspace leave "Aa" with the caret between, and of seven n only four fit into the limit
        // of 6: "Annnna".
        field.Limit = 6;
        var ended = new List<string>();
        field.Ended += ended.Add;
        host.Type("lost");
        host.Tap(field.Node);
        host.Type("Ana\n");
        host.PressKey(Key.Left);
        host.PressKey(Key.Backspace);
        host.Type("nnnnnnn");
        host.Type("x");
        Assert.Equal("Annnna", field.Value);
        host.PressKey(Key.End);
        host.PressKey(Key.Backspace);
        // "Annnn" has 5 chars and the emoji needs two, so it is refused whole rather than cut in
        // half.
        host.Type("😀");
        Assert.Equal("Annnn", field.Value);
        host.Tap(new Vector2(500, 500));
        Assert.Equal(["Annnn"], ended);
        Assert.False(field.IsFocused);
    }

    [Fact]
    public void A_long_link_leaves_the_words_around_it_legible()
    {
        // The 130 letters hold no blank to wrap at. Shrinking until they fit on one line would
        // make the other words tiny, hence the lower bound on the share.
        field.HasLines = true;
        field.TextView = words;
        field.Value = $"See https://cards.example/{new string('x', 130)} please";
        Assert.InRange(words.ShownShare, 0.6f, 1);
    }

    [Fact]
    public void A_secret_field_keeps_what_is_typed_and_shows_only_dots()
    {
        field.TextView = words;
        field.Value = "se";
        field.IsSecret = true;
        Assert.Equal("••", field.TextView.Value);
        // Focus leaves the caret behind "se", so that "same" completes the word.
        field.Focus();
        host.Type("same");
        Assert.Equal(("sesame", "••••••"), (field.Value, field.TextView.Value));
    }

    /// <summary>What becomes of "red fox" and "blue owl" below it when he presses at one letter, lets go at another and types a sign.</summary>
    [Theory]
    [InlineData('o', 'o', 1, null, "red f#ox/blue owl")]
    [InlineData('f', 'f', 2, null, "red #/blue owl")]
    [InlineData('o', 'u', 1, null, "red f#ue owl")]
    [InlineData('u', 'o', 1, null, "red f#ue owl")]
    [InlineData('o', 'x', 1, null, "red f#x/blue owl")]
    [InlineData('o', 'o', 1, Key.Enter, "red f/#ox/blue owl")]
    [InlineData('o', 'o', 1, Key.Home, "#red fox/blue owl")]
    [InlineData('o', 'o', 1, Key.End, "red fox#/blue owl")]
    [InlineData('w', 'w', 1, Key.Home, "red fox/#blue owl")]
    [InlineData('r', 'r', 1, Key.Down, "red fox/#blue owl")]
    [InlineData('b', 'b', 1, Key.Up, "#red fox/blue owl")]
    public void Clicks_and_drags_find_their_letters(char from, char to, int clicks, Key? key, string expected)
    {
        field.HasLines = true;
        field.TextView = words;
        field.Value = "red fox\nblue owl";
        // The drag is itself the last click: with 2 clicks there is one tap before it, and the
        // word "fox" is selected.
        for (; clicks > 1; clicks--) host.Tap(PlaceOf(from));
        host.Drag(PlaceOf(from), PlaceOf(to));
        if (key != null) host.PressKey(key.Value);
        host.Type("#");
        Assert.Equal(expected, field.Value.Replace('\n', '/'));
    }

    [Fact]
    public void The_caret_shrinks_with_letters_that_need_more_room()
    {
        field.HasLines = true;
        field.TextView = words;
        field.Caret = new Node("Caret", words.Node) { Size = new(4, words.LineDistance) };
        field.Focus();
        host.Type(string.Concat(Enumerable.Repeat("line\n", 30)));
        host.Step();
        // The caret's size was set before the text shrank, so its scale has to make up the
        // difference. The range below proves that the text did shrink.
        Assert.Equal(words.LineDistance, field.Caret.Size.Y * field.Caret.Scale.Y, 2f);
        Assert.InRange(words.ShownShare, 0.1f, 0.9f);
    }

    /// <summary>A little right of its left edge.</summary>
    private Vector2 PlaceOf(char letter)
    {
        // Takes the first such letter, so 'o' means the one in "fox", not in "owl". A tenth of the
        // width in from the left, the caret lands before the letter.
        var box = words.GlyphBox(field.Value.IndexOf(letter));
        return words.Node.ToWorldPoint(new(box.Min.X + box.Width / 10, box.Middle.Y));
    }
}
