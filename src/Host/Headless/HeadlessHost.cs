using System.Globalization;
using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// An engine without window, display and sound. The caller steps its clock, so a minute of the game takes as long as its
/// work takes. Everything that drives the game without a player uses this.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>Seconds a frame takes, that of a display with 90 frames a second.</summary>
    public const float FrameSeconds = 1f / 90;

    private readonly string? ownFolder;
    private readonly string? outerFolder = PrivateFolder.Chosen;
    private readonly CultureInfo outerLocale = Device.Locale;
    private readonly Reachability outerReachability = Device.Reachability;
    private readonly Action<string> outerBrowser = Device.Browser;
    private readonly (Func<string, bool>, Func<string>) outerClipboard = (Device.Clipboard, Device.ClipboardText);
    private readonly string? outerPictures = Device.ChosenPicturesFolder;

    /// <param name="privateFolder">Where this player's data is kept; without it an empty folder that goes with the host.</param>
    public HeadlessHost(string? privateFolder = null)
    {
        if (privateFolder == null) ownFolder = privateFolder = Directory.CreateTempSubdirectory("cardwise-").FullName;
        PrivateFolder.Path = privateFolder;
        WholeFile.IsShortLived = true;
        // The game begins in the same language on every machine.
        Device.Locale = CultureInfo.InvariantCulture;
        Device.Browser = OpenedAddresses.Add;
        Device.ChosenPicturesFolder = Path.Combine(privateFolder, "pictures");
        Device.Clipboard = text =>
        {
            Clipboard = text;
            return true;
        };
        Device.ClipboardText = () => Clipboard;
        Engine.Sound.Started += Sounds.Add;
    }

    public Engine Engine { get; } = new() { Random = new Random(1), IsStepped = true };

    /// <summary>What the game wanted to show in a browser.</summary>
    public List<string> OpenedAddresses { get; } = [];

    /// <summary>What was copied last, here or by the caller. The machine's own clipboard is left alone, and so are its pictures.</summary>
    public string Clipboard { get; set; } = "";

    public Node Root => Engine.Root;

    /// <summary>Names of all sounds and music that would have been heard so far.</summary>
    public List<string> Sounds { get; } = [];

    /// <summary>Raised between two frames. What a listener throws reaches whoever steps, and not the game.</summary>
    public event Action? FrameEnded;

    public void Frame(float seconds)
    {
        Engine.Frame(seconds);
        FrameEnded?.Invoke();
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) Frame(FrameSeconds);
    }

    public void Run(float seconds) => Step((int)MathF.Ceiling(seconds / FrameSeconds - 0.001f));

    /// <summary>Steps until the condition holds; false when it still does not after that many seconds.</summary>
    public bool RunUntil(Func<bool> condition, float atMost = 10)
    {
        for (var frame = 0; frame * FrameSeconds < atMost && !condition(); frame++) Step();
        return condition();
    }

    /// <summary>Taps the middle of a node. Whatever covers that place gets the tap, as it would from a finger.</summary>
    public void Tap(Node node) => Tap(node.ToWorldPoint(node.Rect.Middle));

    public void Tap(Vector2 world)
    {
        Press(world);
        Release();
    }

    public void Press(Vector2 world)
    {
        Engine.Pointer.MoveTo(world);
        Engine.Pointer.Press();
        Step();
    }

    public void Release()
    {
        Engine.Pointer.Release();
        Step();
    }

    /// <summary>Presses at one place, moves evenly to another one and lets go there.</summary>
    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        Press(from);
        var frames = Math.Max(1, (int)(seconds / FrameSeconds));
        for (var frame = 1; frame <= frames; frame++)
        {
            Engine.Pointer.MoveTo(Vector2.Lerp(from, to, (float)frame / frames));
            Step();
        }
        Release();
    }

    public void Type(string text)
    {
        Engine.Keyboard.Type(text);
        Step();
    }

    public void PressKey(Key key, KeyModifiers held = KeyModifiers.None)
    {
        Engine.Keyboard.Press(key, held);
        Engine.Keyboard.Release(key);
        Step();
    }

    public void Dispose()
    {
        Engine.Dispose();
        PrivateFolder.Chosen = outerFolder;
        Device.Locale = outerLocale;
        Device.Reachability = outerReachability;
        Device.Browser = outerBrowser;
        (Device.Clipboard, Device.ClipboardText) = outerClipboard;
        Device.ChosenPicturesFolder = outerPictures;
        if (ownFolder != null) Directory.Delete(ownFolder, recursive: true);
    }
}
