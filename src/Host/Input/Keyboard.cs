namespace Cardwise.Host;

/// <summary>Keys and typed text. The platform reports them at any time; they count for the whole next frame.</summary>
public sealed class Keyboard
{
    private readonly Queue<(Key Key, bool IsDown, KeyModifiers Held, string? Text)> changes = new();
    private readonly HashSet<Key> down = [];
    private readonly HashSet<Key> pressed = [];
    private readonly HashSet<Key> released = [];

    /// <summary>The field that gets what is typed. While there is one, the platform should offer text input.</summary>
    public InputField? Focus { get; internal set; }

    public bool IsDown(Key key) => down.Contains(key);

    public bool PressedThisFrame(Key key) => pressed.Contains(key);

    public bool ReleasedThisFrame(Key key) => released.Contains(key);

    /// <summary>Also called again and again by the platform while a key is held.</summary>
    public void Press(Key key, KeyModifiers held = KeyModifiers.None) => changes.Enqueue((key, true, held, null));

    public void Release(Key key) => changes.Enqueue((key, false, default, null));

    public void Type(string text) => changes.Enqueue((default, false, default, text));

    internal void Run()
    {
        if (pressed.Count > 0) pressed.Clear();
        if (released.Count > 0) released.Clear();
        for (var left = changes.Count; left > 0; left--)
        {
            var (key, isDown, held, text) = changes.Dequeue();
            if (text != null)
            {
                Focus?.Insert(text);
            }
            else if (isDown)
            {
                if (down.Add(key)) pressed.Add(key);
                Focus?.OnKey(key, held);
            }
            else if (down.Remove(key))
            {
                released.Add(key);
            }
        }
    }
}
