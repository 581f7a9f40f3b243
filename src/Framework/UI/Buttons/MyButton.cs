using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The button of every screen: it shrinks a little while it is held, may breathe while it waits and may sound.</summary>
public class MyButton : Button
{
    private const float PressSeconds = 0.1f;

    private float originalScale = 1;
    private Tween? press;

    /// <summary>Plays a button's sound by its number.</summary>
    public static Action<int> ClickSound { get; set; } = static _ => { };

    /// <summary>Shrinks while held and springs back.</summary>
    public bool playAnimator { get; set; } = true;

    /// <summary>Breathes while nobody holds it.</summary>
    public bool buttonIdle { get; set; }

    public bool playSound { get; set; }

    public int soundId { get; set; } = 1;

    /// <summary>The pressed size as a share of the size at rest.</summary>
    public float minScale { get; set; } = 0.95f;

    /// <summary>Another colour of the palettes for the button and its words: red for a hard level, grey for what cannot be pressed yet.</summary>
    public void SetColor(string palette)
    {
        foreach (var shape in Node.AllBelow<Shape>(includeInactive: true)) shape.StyleName = Painted(shape.StyleName, palette);
        foreach (var text in Node.AllBelow<Text>(includeInactive: true)) text.StyleName = Painted(text.StyleName, palette);
    }

    public void AddListener(Action action) => Clicked += action;

    /// <summary>The one thing that happens as soon as the button is pressed.</summary>
    public void AddDownListener(Action action) => PressAction = action;

    public MyButtonIdle? TryGetButtonIdle() => Get<MyButtonIdle>();

    /// <summary>Lets the button breathe.</summary>
    public void TryAddButtonIdle() => Node.GetOrAdd<MyButtonIdle>();

    public void TryRemoveButtonIdle() => TryGetButtonIdle()?.Remove();

    protected override void OnCreate()
    {
        base.OnCreate();
        originalScale = Node.Scale.X;
        if (buttonIdle) TryAddButtonIdle();
    }

    protected override void OnPressed()
    {
        TryRemoveButtonIdle();
        if (playAnimator) ScaleTo(originalScale * minScale);
    }

    protected override void OnLetGo()
    {
        if (playAnimator && IsRunning) ScaleTo(originalScale);
        else if (playAnimator) Node.Scale = new(originalScale);
        if (buttonIdle && IsRunning) TryAddButtonIdle();
    }

    protected override void OnClicked()
    {
        if (playSound) ClickSound(soundId);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Node.KillTweens();
    }

    /// <summary>Only styles that are made for a palette end with one.</summary>
    private static string Painted(string style, string palette) =>
        style.LastIndexOf(' ') is > 0 and var split ? style[..split] + " " + palette : style;

    /// <summary>Whatever else moves the node goes on: a button may be pressed while it fades in.</summary>
    private void ScaleTo(float scale)
    {
        press?.Kill();
        press = Node.ScaleTo(scale, PressSeconds).SetEase(Ease.InOutQuad);
    }
}
