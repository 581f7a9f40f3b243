namespace Cardwise.Host;

/// <summary>A picture of many moving parts: it wears a skin and plays named animations, one after another.</summary>
public sealed class Rig : ClipPlayer
{
    private List<Clip> animations = [];
    private List<RigSkin> skins = [];
    private Queue<(string Name, bool Loops)> queue = new();

    public IReadOnlyList<Clip> Animations { get => animations; set => animations = [.. value]; }

    public IReadOnlyList<RigSkin> Skins { get => skins; set => skins = [.. value]; }

    public string CurrentAnimation => Current?.Name ?? "";

    /// <summary>Raised with the name of every animation that is over; one that does not exist is over at once.</summary>
    public event Action<string>? Ended;

    public void SetSkin(string name)
    {
        if (!skins.Exists(skin => skin.Name == name))
        {
            HostLog.Warning($"{Node.PathName} has no skin '{name}'.");
            return;
        }
        foreach (var skin in skins) Show(skin, false);
        Show(skins.Find(skin => skin.Name == name)!, true);
    }

    /// <summary>Plays at once and forgets what was queued.</summary>
    public void Play(string animation, bool loops = false)
    {
        queue.Clear();
        Start(animation, loops);
    }

    /// <summary>Plays when the present animation ends, a looped one at the end of its round; at once when nothing plays.</summary>
    public void Queue(string animation, bool loops = false)
    {
        if (Current == null) Start(animation, loops);
        else queue.Enqueue((animation, loops));
    }

    protected internal override void OnCopied(Component original)
    {
        base.OnCopied(original);
        queue = new();
    }

    private protected override bool HasNext => queue.Count > 0;

    private protected override void OnClipEnded()
    {
        var ended = CurrentAnimation;
        if (queue.TryDequeue(out var next)) Start(next.Name, next.Loops);
        Ended?.Invoke(ended);
    }

    private void Start(string name, bool loops)
    {
        if (animations.Find(clip => clip.Name == name) is { } clip) Begin(clip, 0, loops);
        else
        {
            HostLog.Warning($"{Node.PathName} has no animation '{name}'.");
            Ended?.Invoke(name);
        }
    }

    private void Show(RigSkin skin, bool isWorn)
    {
        foreach (var path in skin.Parts)
            if (Node.Find(path) is { } part) part.Active = isWorn;
    }
}
