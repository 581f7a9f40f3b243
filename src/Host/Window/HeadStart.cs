using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// The first frames of a game, until it has something to show. They run on a thread of their own, because opening the window
/// takes about as long and some systems allow that on the program's first thread only. No time passes in them.
/// </summary>
internal sealed class HeadStart
{
    /// <summary>A game that needs more waits for something, and may as well do that in its window.</summary>
    private const int MostFrames = 20;

    private Task frames;

    private HeadStart(Task frames) => this.frames = frames;

    /// <summary>Nobody else may touch the engine until <see cref="Finish"/> has returned.</summary>
    public static HeadStart Begin(Engine engine, Action begin)
    {
        Fonts.Prepare();
        HostLog.Prepare();
        // The drawing library seeds its first hash from the system's ciphers, which take their time to load.
        Task.Run(() => SKSize.Empty.GetHashCode());
        return new(Task.Factory.StartNew(() => Run(engine, begin), TaskCreationOptions.LongRunning));
    }

    /// <summary>More work for the game's side, to follow the last of the frames.</summary>
    public void Then(Action work)
    {
        var before = frames;
        frames = Task.Factory.StartNew(() =>
        {
            before.GetAwaiter().GetResult();
            work();
        }, TaskCreationOptions.LongRunning);
    }

    /// <summary>Waits for the last of its work.</summary>
    public void Finish() => frames.GetAwaiter().GetResult();

    private static void Run(Engine engine, Action begin)
    {
        // A frame makes this the engine's thread, so that what the game awaits comes back into the loop.
        engine.Frame(0);
        begin();
        for (var frame = 0; frame < MostFrames && engine.DrawOrder.Items.IsEmpty; frame++) engine.Frame(0);
    }
}
