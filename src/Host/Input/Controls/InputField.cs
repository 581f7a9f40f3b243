using System.Numerics;

namespace Cardwise.Host;

/// <summary>One line that the player types. It is edited from a click on until a press elsewhere, Enter or Escape; Tab goes on to the next field.</summary>
public sealed class InputField : Component, IClickHandler
{
    private const float BlinkSeconds = 0.5f;
    private const char SecretMark = '•';

    private string value = "";
    private int caret;
    private float lastChange;
    private bool isSecret;
    private Text? textView;

    /// <summary>After every change of the value, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>When the player is done.</summary>
    public event Action<string>? Ended;

    /// <summary>When he is done by pressing Enter, after <see cref="Ended"/>.</summary>
    public event Action? Submitted;

    public string Value
    {
        get => value;
        set
        {
            var text = Fit(value, MostCharacters);
            if (text == this.value) return;
            this.value = text;
            caret = text.Length;
            ShowValue();
            Changed?.Invoke(text);
        }
    }

    /// <summary>The most characters; 0 sets no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Shows a dot for each character, as for a password.</summary>
    public bool IsSecret
    {
        get => isSecret;
        set
        {
            isSecret = value;
            ShowValue();
        }
    }

    public bool Interactable { get; set; } = true;

    public bool IsFocused => Engine.Current.Keyboard.Focus == this;

    /// <summary>Shows the value. It is taken as it stands, without marks.</summary>
    public Text? TextView
    {
        get => textView;
        set
        {
            textView = value;
            if (textView == null) return;
            textView.IsRich = false;
            ShowValue();
        }
    }

    /// <summary>Seen while there is no text.</summary>
    public Node? Placeholder { get; set; }

    /// <summary>A thin line below the text view, moved to where the next character goes.</summary>
    public Node? Caret { get; set; }

    private int MostCharacters => Limit > 0 ? Limit : int.MaxValue;

    public void Focus()
    {
        var keyboard = Engine.Current.Keyboard;
        if (keyboard.Focus == this || !Interactable || !IsRunning) return;
        keyboard.Focus?.EndEdit();
        keyboard.Focus = this;
        caret = value.Length;
        lastChange = Engine.Current.Clock.UnscaledTime;
        Engine.Current.Pointer.Pressed += OnPressedAnywhere;
    }

    public void EndEdit()
    {
        if (!IsFocused) return;
        Engine.Current.Keyboard.Focus = null;
        Engine.Current.Pointer.Pressed -= OnPressedAnywhere;
        if (Caret != null) Caret.Active = false;
        Ended?.Invoke(value);
    }

    protected internal override void OnEnable() => ShowValue();

    protected internal override void OnDisable() => EndEdit();

    protected internal override void OnLateFrame()
    {
        if (Caret == null) return;
        var now = Engine.Current.Clock.UnscaledTime;
        Caret.Active = IsFocused && (int)((now - lastChange) / BlinkSeconds) % 2 == 0;
        if (Caret.Active && textView != null) Caret.LocalPosition = CaretPlace(textView);
    }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        if (Group.AllowsInput(Node)) Focus();
    }

    internal void Insert(string typed)
    {
        var text = Fit(typed, MostCharacters - value.Length);
        if (text.Length > 0) Replace(caret, 0, text);
    }

    internal void OnKey(Key key)
    {
        switch (key)
        {
            case Key.Enter: Submit(); break;
            case Key.Escape: EndEdit(); break;
            case Key.Tab: FocusNext(); break;
            case Key.Left: MoveCaret(Step(-1)); break;
            case Key.Right: MoveCaret(Step(1)); break;
            case Key.Home: MoveCaret(0); break;
            case Key.End: MoveCaret(value.Length); break;
            case Key.Backspace: Replace(Step(-1), caret - Step(-1), ""); break;
            case Key.Delete: Replace(caret, Step(1) - caret, ""); break;
        }
    }

    private void Submit()
    {
        EndEdit();
        Submitted?.Invoke();
    }

    /// <summary>Goes round the fields of one canvas, so that Tab never leads into a screen below.</summary>
    private void FocusNext()
    {
        var form = Node.GetAbove<Canvas>()?.Node ?? Engine.Current.Root;
        var fields = form.AllBelow<InputField>().Where(field => field is { IsRunning: true, Interactable: true }).ToList();
        if (fields.Count > 0) fields[(fields.IndexOf(this) + 1) % fields.Count].Focus();
    }

    private void Replace(int at, int length, string text)
    {
        if (length == 0 && text.Length == 0) return;
        value = value.Remove(at, length).Insert(at, text);
        MoveCaret(at + text.Length);
        ShowValue();
        Changed?.Invoke(value);
    }

    private void MoveCaret(int to)
    {
        caret = to;
        lastChange = Engine.Current.Clock.UnscaledTime;
    }

    /// <summary>The next place for the caret in a direction; characters of two units are never split.</summary>
    private int Step(int direction)
    {
        var to = Math.Clamp(caret + direction, 0, value.Length);
        return to > 0 && to < value.Length && char.IsSurrogatePair(value, to - 1) ? to + direction : to;
    }

    private void ShowValue()
    {
        if (textView != null) textView.Value = isSecret ? new string(SecretMark, value.Length) : value;
        if (Placeholder != null) Placeholder.Active = value.Length == 0;
    }

    private Vector2 CaretPlace(Text view)
    {
        if (view.GlyphCount == 0) return StartOf(view);
        var isBefore = caret < view.GlyphCount;
        var box = view.GlyphBox(isBefore ? caret : view.GlyphCount - 1);
        return new(isBefore ? box.Min.X : box.Max.X, box.Middle.Y);
    }

    /// <summary>Where the first character will stand.</summary>
    private static Vector2 StartOf(Text view)
    {
        var rect = view.Node.Rect;
        var x = view.Align switch { TextAlign.Left => rect.Min.X, TextAlign.Right => rect.Max.X, _ => rect.Middle.X };
        var halfLine = view.FontSize * view.LineHeight / 2;
        return new(x, view.VerticalAlign switch
        {
            TextVerticalAlign.Top => rect.Max.Y - halfLine,
            TextVerticalAlign.Bottom => rect.Min.Y + halfLine,
            _ => rect.Middle.Y,
        });
    }

    private void OnPressedAnywhere(Node? hit)
    {
        if (hit == null || !hit.IsBelow(Node)) EndEdit();
    }

    private static string Fit(string text, int room)
    {
        if (room <= 0) return "";
        var line = string.Concat(text.Where(character => !char.IsControl(character)));
        if (line.Length <= room) return line;
        return line[..(char.IsHighSurrogate(line[room - 1]) ? room - 1 : room)];
    }
}
