using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// A text that the player types. It is edited from a press on until one elsewhere or Escape; Enter ends it, too, unless it may have
/// many lines. Tab goes on to the next field.
/// </summary>
public sealed class InputField : Component, IPressHandler, IDragHandler, IClickHandler
{
    private const float BlinkSeconds = 0.5f;
    private const float DoubleClickSeconds = 0.4f;
    private const char SecretMark = '•';

    private readonly TypedText typed = new();
    private float lastChange;
    private (int Place, float Time) lastPress = (-1, 0);
    private Text? textView;

    public InputField() => typed.Takes = character => IsSecret || textView?.CanShow(character) != false;

    /// <summary>After every change of the value, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>When the player is done.</summary>
    public event Action<string>? Ended;

    /// <summary>When he is done by pressing Enter, after <see cref="Ended"/>.</summary>
    public event Action? Submitted;

    public string Value { get => typed.Value; set => Edit(() => typed.Replace(value)); }

    /// <summary>The most characters; 0 sets no limit.</summary>
    public int Limit { get; set => typed.Most = (field = value) > 0 ? value : int.MaxValue; }

    /// <summary>Enter begins a new line.</summary>
    public bool HasLines { get => typed.HasLines; set => typed.HasLines = value; }

    /// <summary>Shows a dot for each character, as for a password, and lets none of them be copied.</summary>
    public bool IsSecret
    {
        get => typed.IsSecret;
        set
        {
            typed.IsSecret = value;
            Show();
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
            Show();
        }
    }

    /// <summary>Seen while there is no text.</summary>
    public Node? Placeholder { get; set; }

    /// <summary>A thin line below the text view, moved to where the next character goes and as high as the letters are shown.</summary>
    public Node? Caret { get; set; }

    public void Focus()
    {
        var keyboard = Engine.Current.Keyboard;
        if (keyboard.Focus == this || !Interactable || !IsRunning) return;
        keyboard.Focus?.EndEdit();
        keyboard.Focus = this;
        Edit(() => typed.MoveTo(Value.Length));
        Engine.Current.Pointer.Pressed += OnPressedAnywhere;
    }

    public void EndEdit()
    {
        if (!IsFocused) return;
        Engine.Current.Keyboard.Focus = null;
        Engine.Current.Pointer.Pressed -= OnPressedAnywhere;
        if (Caret != null) Caret.Active = false;
        Show();
        Ended?.Invoke(Value);
    }

    protected internal override void OnEnable() => Show();

    protected internal override void OnDisable() => EndEdit();

    protected internal override void OnLateFrame()
    {
        if (Caret == null) return;
        var now = Engine.Current.Clock.UnscaledTime;
        Caret.Active = IsFocused && (int)((now - lastChange) / BlinkSeconds) % 2 == 0;
        if (!Caret.Active || textView == null) return;
        Caret.LocalPosition = textView.CaretPlace(typed.Caret);
        Caret.Scale = new(1, textView.ShownShare);
    }

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        if (!Group.AllowsInput(Node)) return;
        Focus();
        if (!IsFocused || textView == null) return;
        var press = (Place: PlaceAt(pointer.Position), Time: Engine.Current.Clock.UnscaledTime);
        var isSecond = press.Place == lastPress.Place && press.Time - lastPress.Time < DoubleClickSeconds;
        lastPress = press;
        Edit(() =>
        {
            if (isSecond) typed.SelectWordAt(press.Place);
            else typed.MoveTo(press.Place);
        });
    }

    void IDragHandler.OnDragBegin(PointerEvent pointer) { }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (IsFocused && textView != null) Edit(() => typed.MoveTo(PlaceAt(pointer.Position), selects: true));
    }

    void IDragHandler.OnDragEnd(PointerEvent pointer) { }

    bool IClickHandler.HearsDoubleClicks => true;

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        if (Group.AllowsInput(Node)) Focus();
    }

    internal void Insert(string text) => Edit(() => typed.Insert(text));

    internal void OnKey(Key key, KeyModifiers held)
    {
        switch (key)
        {
            case Key.Enter when !HasLines: Submit(); break;
            case Key.Escape: EndEdit(); break;
            case Key.Tab: FocusNext(); break;
            case Key.Home or Key.End or Key.Up or Key.Down: Edit(() => typed.MoveTo(PlaceBeyond(key, held), held.HasFlag(KeyModifiers.Shift))); break;
            default: Edit(() => typed.Press(key, held)); break;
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

    private void Edit(Action change)
    {
        var before = Value;
        change();
        lastChange = Engine.Current.Clock.UnscaledTime;
        Show();
        if (Value != before) Changed?.Invoke(Value);
    }

    private void Show()
    {
        if (textView != null)
        {
            textView.Value = IsSecret ? new string(SecretMark, Value.Length) : Value;
            textView.Highlight = IsFocused ? typed.Selection : default;
        }
        if (Placeholder != null) Placeholder.Active = Value.Length == 0;
    }

    private int PlaceAt(Vector2 world) => textView!.PlaceNear(textView.Node.ToLocal(world));

    /// <summary>The end of the line, or the place in the line above or below; the text's ends when held with Ctrl.</summary>
    private int PlaceBeyond(Key key, KeyModifiers held)
    {
        var isBack = key is Key.Home or Key.Up;
        if (textView == null || held.HasFlag(KeyModifiers.Word)) return isBack ? 0 : Value.Length;
        var caret = textView.CaretPlace(typed.Caret);
        return textView.PlaceNear(key switch
        {
            Key.Home => caret with { X = float.NegativeInfinity },
            Key.End => caret with { X = float.PositiveInfinity },
            _ => caret + new Vector2(0, (isBack ? 1 : -1) * textView.LineDistance),
        });
    }

    private void OnPressedAnywhere(Node? hit)
    {
        if (hit == null || !hit.IsBelow(Node)) EndEdit();
    }
}
