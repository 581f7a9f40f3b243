/*
 * Plays the same stretch of the race map in five rounds and reports three frame times against 16
 * ms, drawn on the graphics card or, without one, in memory. Measure first brings the game to its
 * home screen; each round then closes the panel, settles a level with three stars and records the
 * same frames in three Moments. These hold processor time, which the frame at rest turns into
 * wall-clock milliseconds at the end.
 */
using Cardwise.Host;
using MainGame;
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>The map of the island race while its eleven racers jump and an island sinks, measured as <see cref="PlayFigures"/> does.</summary>
public static class IslandRushFigures
{
    private const int Rounds = 5;
    private const double LongestFrame = 16;

    private static readonly SKSizeI Pixels = new(1080, 1920);

    public static IEnumerable<Figure> Measure()
    {
        using var card = GraphicsCard.Open();
        using var target = card?.CreateSurface(Pixels) ?? SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer(card?.Context);
        host.Engine.Resize(new(Pixels.Width, Pixels.Height));
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(72);
        SaveDataMgr.S.GetData<GuideData>().CompleteAllGuide();
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        host.RunUntil(() => UIMgr.S.FindPanel<HomePanel>() != null && UIMgr.S.FindPanel<LogoPanel>() == null);
        // The offers of the start would stand between the rounds.
        host.RunUntil(() => UIMgr.S.FindPanel<StarterPanel>() != null);
        // Cleared before the close, so that closing the panel has no callback left to run.
        UIMgr.S.FindPanel<StarterPanel>()?.closeCallBack = null;
        UIMgr.S.ClosePanel<StarterPanel>();
        var race = PlayerArchitecture.S.GetSystem<IslandRushSystem>();
        race.StartParticipation();
        var (fadeIn, sequence, rest) = (new Moment(0.25f), new Moment(4), new Moment(1));
        for (var round = 0; round < Rounds; round++)
        {
            UIMgr.S.ClosePanel<IslandRushPanel>();
            host.Run(1);
            race.SettleLevel(joinIslandRush: true, stars: 3);
            host.RunUntil(() => UIMgr.S.FindPanel<IslandRushPanel>() is { hasOpen: true });
            fadeIn.Play(FrameTime);
            sequence.Play(FrameTime);
            host.Run(1);
            rest.Play(FrameTime);
        }
        var atRest = Enumerable.Range(0, 90).Min(_ => Timing.MillisecondsOf(Draw));
        yield return new("Island: frame of the map at rest", atRest, LongestFrame, "ms");
        // The wall-clock time at rest, scaled by how much more processor time the moment took:
        // with 5 ms at rest, and slowest frames of 24 ms here and 20 ms in the rest, the figure is
        // 5 * 24 / 20 = 6 ms.
        yield return new("Island: slowest frame of the fade-in", atRest * fadeIn.Slowest / rest.Slowest, LongestFrame, "ms");
        yield return new("Island: slowest frame of the jumps", atRest * sequence.Slowest / rest.Slowest, LongestFrame, "ms");

        // Counts the processor time of the whole process, all threads together, so time in which
        // the machine runs other programs does not enter.
        double FrameTime()
        {
            var before = Environment.CpuUsage.TotalTime;
            Draw();
            return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
        }

        void Draw()
        {
            host.Step();
            renderer.Draw(target.Canvas, host.Engine.DrawOrder, Pixels);
            card?.Finish();
        }
    }
}
