using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Looking, waiting and tapping. A part of a panel is named as in <see cref="Sight.Find"/>.</remarks>
public sealed partial class PlayedGame
{
    private const float Patience = 20;
    private const int FramesForThreads = 200;
    private const float RestingStep = 1;

    public void Step(int frames = 1) => Host.Step(frames);

    public void Run(float seconds) => Host.Run(seconds);

    public T? Find<T>() where T : AbstractPanel => IsRunning ? UIMgr.S.FindPanel<T>() : throw new PlayException("The game is not running.");

    public bool IsOpen<T>() where T : AbstractPanel => Find<T>() != null;

    public bool Sees<T>(string part) where T : AbstractPanel => GetParts<T>(part).Any(Sight.IsShown);

    /// <summary>A tap would reach that part right now.</summary>
    public bool CanTap<T>(string part) where T : AbstractPanel => GetParts<T>(part).Any(node => FindAim(node) != null);

    /// <summary>The texts that are shown in a part, with spaces between them.</summary>
    public string Read<T>(string part) where T : AbstractPanel
    {
        WaitUntil($"{typeof(T).Name} to show {part}", () => Sees<T>(part));
        var texts = GetParts<T>(part).First(Sight.IsShown).AllBelow<Text>();
        return string.Join(' ', texts.Where(text => Sight.IsShown(text.Node)).Select(text => text.Value));
    }

    public T WaitFor<T>(float atMost = Patience) where T : AbstractPanel
    {
        WaitUntil(typeof(T).Name, IsOpen<T>, atMost);
        return Find<T>()!;
    }

    public void WaitUntilClosed<T>(float atMost = Patience) where T : AbstractPanel => WaitUntil($"{typeof(T).Name} to close", () => !IsOpen<T>(), atMost);

    /// <summary>Ends in the first frame in which the condition holds, which makes it the way to choose a frame for a kill.</summary>
    public void WaitUntil(string what, Func<bool> condition, float atMost = Patience)
    {
        if (!TryWait(condition, atMost)) throw Failure($"Waited {atMost} s for {what}");
    }

    /// <summary>Waits until a part rests where the pointer reaches it, and taps it once. No frame passes after the release.</summary>
    public void Tap<T>(string part) where T : AbstractPanel => Tap($"{part} of {typeof(T).Name}", () => GetParts<T>(part));

    public void Tap(Node node) => Tap(node.PathName, () => [node]);

    /// <summary>Saves what the window would show as a PNG file.</summary>
    public void TakePicture(string path, float scale = 0.5f) => Snapshot.Save(Host.Root, path, scale);

    private void Tap(string what, Func<IEnumerable<Node>> find)
    {
        Vector2? aim = null;
        var frame = -1;
        var rests = false;
        if (!TryWait(Rests, Patience)) throw Failure($"Cannot tap {what}: {Explain(find().ToList())}");
        Host.Tap(aim!.Value);

        bool Rests()
        {
            if (frame == Host.Engine.Clock.FrameCount) return rests;
            frame = Host.Engine.Clock.FrameCount;
            var before = aim;
            aim = find().Select(FindAim).FirstOrDefault(place => place != null);
            return rests = (aim - before)?.Length() < RestingStep;
        }
    }

    private bool TryWait(Func<bool> condition, float atMost)
    {
        if (Host.RunUntil(condition, atMost)) return true;
        // Frames pass much faster here than other threads work, so these get a little real time too.
        for (var frame = 0; frame < FramesForThreads && !condition(); frame++)
        {
            Thread.Sleep(10);
            Host.Frame(0);
        }
        return condition();
    }

    private IEnumerable<Node> GetParts<T>(string part) where T : AbstractPanel => Find<T>() is { } panel ? Sight.Find(panel.Node, part) : [];

    /// <summary>The home screen lets the pointer through while it arrives, but does not listen.</summary>
    private static Vector2? FindAim(Node node) => node.GetAbove<HomePanel>() is { noTouch: true } ? null : Sight.FindAim(node);

    private string Explain(List<Node> parts)
    {
        if (parts.Count == 0) return "it is not there";
        if (parts.Find(Sight.IsShown) is not { } node) return "it is hidden or outside the window";
        if (Sight.FindAim(node) != null) return "it does not come to rest, or its screen does not listen";
        return $"it is covered or switched off; the pointer meets {Host.Engine.Pointer.TopmostAt(node.ToWorldPoint(node.Rect.Middle))?.PathName ?? "nothing"}";
    }

    /// <summary>What was on the screen at the last failure. It outlives the game, so whoever expects the failure deletes it.</summary>
    public string FailurePicture => folders + ".png";

    /// <summary>Adds to a problem what is on the screen.</summary>
    public PlayException Failure(string problem)
    {
        TakePicture(FailurePicture);
        var panels = Host.Root.AllBelow<AbstractPanel>().OrderByDescending(panel => panel.sortingOrder).Select(panel => panel.GetType().Name);
        return new PlayException(string.Join('\n', [$"{problem}.", $"Open, from the top: {string.Join(", ", panels)}. Picture: {FailurePicture}", .. Errors]));
    }
}
