/*
 * Tests the editing of text without a field or any letters on screen: keys, selection, clipboard
 * and the limits on what is taken in. Each case writes its keys as one string, which Press turns
 * into calls of Press or Insert on a TypedText, and Describe turns the outcome back into a string
 * with bars for the selection. The host is there for its clipboard, which the commands read and
 * write.
 */
namespace Cardwise.Host.Tests;

public sealed class TypedTextTests : IDisposable
{
    /// <summary>
    /// Each is one sign to the reader but several chars, eight for the family and two for the
    /// accented letter. Caret and deletion must treat them as one.
    /// </summary>
    private const string Family = "👨‍👩‍👧", Accented = "e\u0301";

    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Keys from left to right: "S-" with Shift, "C-" as a command, "W-" by words; whatever is no key is typed. In the result the bars
    /// stand at the ends of the selection, or where the caret is.
    /// </summary>
    [Theory]
    [InlineData("one Left Left X", "oX|ne")]
    [InlineData("one Left S-Left S-Left", "|on|e")]
    [InlineData("one S-Left S-Left Left X", "oX|ne")]
    [InlineData("one S-Left S-Left Right X", "oneX|")]
    [InlineData("one C-A X", "X|")]
    [InlineData("one Left S-Left Backspace", "o|e")]
    [InlineData("one Left S-Left Delete", "o|e")]
    [InlineData("one Left Delete Delete Backspace", "o|")]
    [InlineData("one C-A C-C Right C-V C-V", "oneoneone|")]
    [InlineData("one S-Left C-X Left C-V", "oe|n")]
    [InlineData("one C-C C-X", "one|")]
    [InlineData("one·two··six W-Left W-Left X", "one·X|two··six")]
    [InlineData("one·two··six W-Left W-Left W-Right S-W-Right", "one·two|··six|")]
    [InlineData("one·two W-Backspace", "one·|")]
    [InlineData("one Enter two", "one/two|")]
    [InlineData("a" + Family + "b Left Left X", "aX|" + Family + "b")]
    [InlineData("a" + Family + Accented + " Backspace", "a" + Family + "|")]
    [InlineData("a" + Family + Accented + " Backspace Backspace", "a|")]
    [InlineData(Family + "b Left S-Left Delete", "|b")]
    public void Keys_edit_the_text(string keys, string expected)
    {
        var text = new TypedText { HasLines = true };
        foreach (var key in keys.Split(' ')) Press(text, key);
        Assert.Equal(expected, Describe(text));
    }

    /// <summary>What is pasted over the selected letters "bc" of "abcd".</summary>
    [Theory]
    [InlineData("XYZ", 5, false, "aXYZ|d")]
    [InlineData("XYZUVW", 5, false, "aXYZ|d")]
    [InlineData("X" + Family, 8, false, "aX|d")]
    [InlineData("X\r\nY\tZ\n", 9, false, "aXYZ|d")]
    [InlineData("X\r\nY\tZ\n", 9, true, "aX/YZ/|d")]
    [InlineData("X#Y", 9, false, "aXY|d")]
    [InlineData("", 9, false, "a|bc|d")]
    [InlineData("#", 9, false, "a|bc|d")]
    public void What_is_pasted_obeys_the_rules_of_the_field(string pasted, int most, bool hasLines, string expected)
    {
        // Without "bc" two letters remain, so a limit of 5 leaves room for three. The family does
        // not fit into the 8 and is left out whole. If nothing of the paste is acceptable, the
        // selection stays as it was.
        var text = new TypedText { Most = most, HasLines = hasLines, Takes = character => character != "#" };
        foreach (var key in "abcd Left S-Left S-Left".Split(' ')) Press(text, key);
        host.Clipboard = pasted;
        Press(text, "C-V");
        Assert.Equal(expected, Describe(text));
    }

    [Theory]
    [InlineData("C-C")]
    [InlineData("C-X")]
    public void A_secret_is_pasted_but_never_copied(string command)
    {
        var text = new TypedText { IsSecret = true };
        host.Clipboard = "open sesame";
        Press(text, "C-V");
        // Emptied so that a secret that did get copied would show. Cutting must not remove the
        // text either.
        host.Clipboard = "";
        Press(text, "C-A");
        Press(text, command);
        Assert.Equal(("open sesame", ""), (text.Value, host.Clipboard));
    }

    private static void Press(TypedText text, string key)
    {
        var held = KeyModifiers.None;
        // Takes off one prefix per round, so "S-W-Right" holds both Shift and Word.
        for (; key.Length > 2 && key[1] == '-'; key = key[2..])
            held |= key[0] switch { 'S' => KeyModifiers.Shift, 'C' => KeyModifiers.Command, _ => KeyModifiers.Word };
        // A single letter such as "X" may also be the name of a key. Without modifiers it is
        // typed, with them it is a command.
        var isLetter = key.Length == 1 && held == KeyModifiers.None;
        if (!isLetter && Enum.TryParse<Key>(key, out var known)) text.Press(known, held);
        else text.Insert(key.Replace('·', ' '));
    }

    private static string Describe(TypedText text)
    {
        var (start, end) = text.Selection;
        // The bar at the end goes in first, since one at the start would move the end along by
        // one.
        var marked = text.Value.Insert(end, "|");
        if (start < end) marked = marked.Insert(start, "|");
        return marked.Replace('\n', '/').Replace(' ', '·');
    }
}
