using Cardwise.Host;
using Cardwise.Look;
using MainGame.Playing;
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>
/// A state of a scene that is played several times, each in a new game that has drawn none of it before. A frame counts by its
/// best time.
/// </summary>
internal sealed class TimedPlay(FrameTarget target)
{
    /// <summary>A screen is asked for in one frame, built in the next and first seen in the one after.</summary>
    private const int FramesToOpen = 3;

    /// <summary>After these only every third frame is drawn, and brings the new pictures of all three.</summary>
    private const int FramesToComeIn = 30;

    /// <summary>
    /// The offers of the start have faded out by then, and the player's summary has gone to the server: in a window that answers on
    /// another thread, but a stepped game works for it.
    /// </summary>
    private const float SecondsToSettle = 4.2f;

    private readonly List<(double Time, bool Opens)> frames = [];

    public double SlowestOpening => frames.Where(frame => frame.Opens).Max(frame => frame.Time);

    public double SlowestMotion => frames.Where(frame => !frame.Opens).Max(frame => frame.Time);

    public void Play(PlayedScene scene, string state, float seconds)
    {
        using var renderer = target.CreateRenderer();
        var watch = new FrameWatch();
        var (frame, openedIn, begun) = (0, -FramesToComeIn, 0.0);
        HashSet<(string Name, bool IsBuilt)> panels = [];
        using var game = scene.Play(new() { State = state, Size = target.Pixels, Seconds = seconds }, Begin);
        game.Host.Engine.Drawing.Remove(EndFrame);

        void Begin(PlayedGame started)
        {
            started.Run(SecondsToSettle);
            do Draw();
            while (renderer.IsPainting);
            // The last round has left the sprites decoded.
            SKGraphics.PurgeResourceCache();
            MeetsNewPanel();
            started.Host.Engine.Drawing.Add(EndFrame);
            begun = FrameClock.Milliseconds;
        }

        void EndFrame()
        {
            if (MeetsNewPanel()) openedIn = frame;
            var isDrawn = frame - openedIn < FramesToComeIn || frame % 3 == 0;
            if (isDrawn) Draw();
            var time = FrameClock.Milliseconds - begun;
            // So that what is painted aside comes in the same frame of every round.
            renderer.WaitForPaintings();
            if (frame == frames.Count) frames.Add((double.MaxValue, frame - openedIn < FramesToOpen));
            frames[frame] = frames[frame] with { Time = Math.Min(frames[frame].Time, time) };
            frame++;
            begun = FrameClock.Milliseconds;
        }

        bool MeetsNewPanel() => UIMgr.S.activePanelInfoList.Count(info => panels.Add((info.name, info.abstractPanel != null))) > 0;

        void Draw() => target.Draw(renderer, watch, Engine.Current.DrawOrder);
    }
}
