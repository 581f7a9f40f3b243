using System.Globalization;
using System.Text;

namespace Cardwise.Host;

/// <summary>
/// A text while it is typed, with its caret and what is selected. What the player sees as one character, such as an emoji, is never
/// parted, though it may take many units.
/// </summary>
public sealed class TypedText
{
    /// <summary>Where the selection began. The caret is its other end.</summary>
    private int anchor;

    public string Value { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The most characters, counted as <see cref="string.Length"/> does.</summary>
    public int Most { get; set; } = int.MaxValue;

    /// <summary>Whether the text may have more than one line.</summary>
    public bool HasLines { get; set; }

    /// <summary>A secret text goes into no clipboard, and its words cannot be told apart.</summary>
    public bool IsSecret { get; set; }

    /// <summary>Whether a character that is neither a line's end nor a control sign may stand in the text.</summary>
    public Func<string, bool> Takes { get; set; } = static _ => true;

    public (int Start, int End) Selection => (Math.Min(anchor, Caret), Math.Max(anchor, Caret));

    private bool HasSelection => anchor != Caret;

    public void Replace(string text)
    {
        SelectAll();
        Put(Fit(text));
    }

    /// <summary>Puts as much of a text as fits in the place of what is selected, which stays if nothing does.</summary>
    public void Insert(string text)
    {
        if (Fit(text) is { Length: > 0 } taken) Put(taken);
    }

    public void MoveTo(int place, bool selects = false)
    {
        Caret = place >= Value.Length ? Value.Length : Characters().LastOrDefault(start => start <= place);
        if (!selects) anchor = Caret;
    }

    public void SelectAll() => (anchor, Caret) = (0, Value.Length);

    public void SelectWordAt(int place)
    {
        MoveTo(Skip(place, -1, blanks: false));
        MoveTo(Skip(place, 1, blanks: false), selects: true);
    }

    public void Press(Key key, KeyModifiers held)
    {
        var selects = held.HasFlag(KeyModifiers.Shift);
        switch (key)
        {
            case Key.Left or Key.Right when HasSelection && !selects && !held.HasFlag(KeyModifiers.Word):
                MoveTo(key == Key.Left ? Selection.Start : Selection.End);
                break;
            case Key.Left:
                MoveTo(Next(-1, held), selects);
                break;
            case Key.Right:
                MoveTo(Next(1, held), selects);
                break;
            case Key.Backspace or Key.Delete:
                if (!HasSelection) MoveTo(Next(key == Key.Delete ? 1 : -1, held), selects: true);
                Put("");
                break;
            case Key.Enter when HasLines:
                Insert("\n");
                break;
            default:
                if (held.HasFlag(KeyModifiers.Command)) Obey(key);
                break;
        }
    }

    private void Put(string taken)
    {
        var (start, end) = Selection;
        Value = string.Concat(Value.AsSpan(0, start), taken, Value.AsSpan(end));
        MoveTo(start + taken.Length);
    }

    private void Obey(Key key)
    {
        switch (key)
        {
            case Key.A: SelectAll(); break;
            case Key.C: Copy(); break;
            case Key.X when Copy(): Put(""); break;
            case Key.V: Insert(Device.ClipboardText()); break;
        }
    }

    private bool Copy() => HasSelection && !IsSecret && Device.Clipboard(Value[Selection.Start..Selection.End]);

    private int Next(int direction, KeyModifiers held)
    {
        if (held.HasFlag(KeyModifiers.Word)) return Skip(Skip(Caret, direction, blanks: true), direction, blanks: false);
        return direction < 0
            ? Characters().LastOrDefault(start => start < Caret)
            : Characters().FirstOrDefault(start => start > Caret, Value.Length);
    }

    /// <summary>The far end of the blanks, or of the word, that begin at a place.</summary>
    private int Skip(int place, int direction, bool blanks)
    {
        while (Value.ElementAtOrDefault(direction < 0 ? place - 1 : place) is var next and not '\0' && (!IsSecret && char.IsWhiteSpace(next)) == blanks)
            place += direction;
        return place;
    }

    /// <summary>Where each character begins.</summary>
    private int[] Characters() => StringInfo.ParseCombiningCharacters(Value);

    private string Fit(string text)
    {
        var room = Most - (Value.Length - (Selection.End - Selection.Start));
        var fitting = new StringBuilder();
        var characters = StringInfo.GetTextElementEnumerator(text.ReplaceLineEndings("\n"));
        while (characters.MoveNext())
        {
            var character = characters.GetTextElement();
            if (character == "\n" ? !HasLines : char.IsControl(character[0]) || !Takes(character)) continue;
            if (fitting.Length + character.Length > room) break;
            fitting.Append(character);
        }
        return fitting.ToString();
    }
}
