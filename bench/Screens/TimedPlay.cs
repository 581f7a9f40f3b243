using System.Diagnostics;
using Cardwise.Host;
using Cardwise.Look;
using MainGame.Playing;
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>
/// A state of a scene that is played several times, each in a new game that has drawn none of it before. A frame counts by its best
/// time, less what the busy machine adds to the same screen at rest.
/// </summary>
internal sealed class TimedPlay(GraphicsCard? card, SKSurface target)
{
    public static readonly SKSizeI Pixels = new(1080, 1920);

    private const int FramesAtRest = 15;

    /// <summary>A screen is asked for in one frame, built in the next and first seen in the one after.</summary>
    private const int FramesToOpen = 3;

    private readonly List<(double Time, bool Opens)> frames = [];
    private readonly double[] atRest = [.. Enumerable.Repeat(double.MaxValue, FramesAtRest)];

    double cpu0, all0; List<(int F, bool O, double W, double L, double D, double X)> dbg = []; //TEMP
    [System.Runtime.InteropServices.DllImport("libc")] static extern unsafe int clock_gettime(int c, long* t); //TEMP
    static unsafe double Cpu() { var t = stackalloc long[2]; clock_gettime(3, t); return t[0] * 1e3 + t[1] / 1e6; } //TEMP
    public double SlowestOpening => Slowest(opens: true);

    public double SlowestMotion => Slowest(opens: false);

    public void Play(PlayedScene scene, string state, float seconds)
    {
        using var renderer = new FrameRenderer(card?.Context);
        using var watch = new FrameWatch();
        var clock = new Stopwatch();
        var (frame, opensUntil) = (0, 0);
        HashSet<(string, bool)> known = [];
        using var game = scene.Play(new() { State = state, Size = Pixels, Seconds = seconds }, Begin);
        game.Host.Engine.Drawing.Remove(EndFrame);
        for (var i = 0; i < FramesAtRest; i++) atRest[i] = Math.Min(atRest[i], Timing.MillisecondsOf(Draw));

        void Begin(PlayedGame started)
        {
            do Draw();
            while (renderer.IsPainting);
            SKGraphics.PurgeResourceCache();
            MeetsNewPanel();
            started.Host.Engine.Drawing.Add(EndFrame);
            dbg.Clear(); cpu0 = Cpu(); all0 = Environment.CpuUsage.TotalTime.TotalMilliseconds; //TEMP
            clock.Start();
        }

        void EndFrame()
        {
            var logic = Cpu() - cpu0; //TEMP
            renderer.Prepare(Engine.Current.DrawOrder, Pixels);
            watch.Look(Engine.Current.DrawOrder, Pixels);
            if (!watch.Changed.IsEmpty) Draw();
            var time = clock.Elapsed.TotalMilliseconds;
            var (dd, xx) = (Cpu() - cpu0 - logic, Environment.CpuUsage.TotalTime.TotalMilliseconds - all0 - (Cpu() - cpu0)); //TEMP
            // No time passes in the game until what is painted aside has come, so that every round has it in the same frame.
            while (renderer.IsPainting) { var c = Cpu(); time = Math.Max(time, Timing.MillisecondsOf(Draw)); dd = Math.Max(dd, Cpu() - c); }
            if (clock.Elapsed.TotalMilliseconds > time + 5) Console.Write($" hold{frame}:{clock.Elapsed.TotalMilliseconds:0}"); //TEMP
            if (MeetsNewPanel()) opensUntil = frame + FramesToOpen;
            if (frame == frames.Count) frames.Add((time, frame < opensUntil));
            else frames[frame] = (Math.Min(time, frames[frame].Time), frames[frame].Opens);
            dbg.Add((frame, frame < opensUntil, time, logic, dd, xx)); cpu0 = Cpu(); all0 = Environment.CpuUsage.TotalTime.TotalMilliseconds; //TEMP
            frame++;
            clock.Restart();
        }

        bool MeetsNewPanel() => UIMgr.S.activePanelInfoList.Count(info => known.Add((info.name, info.abstractPanel != null))) > 0;

        void Draw()
        {
            renderer.Draw(target.Canvas, Engine.Current.DrawOrder, Pixels);
            card?.Finish();
        }
    }

    private double Slowest(bool opens)
    {
        if (Environment.GetEnvironmentVariable("FR") != null && opens) Console.WriteLine($"  rest {atRest.Min():0.0} d{dbg.Select(x => x.D).Median():0} x{dbg.Select(x => x.X).Median():0} n={frames.Count} " + string.Join(" ", dbg.OrderByDescending(x => x.L + x.D + x.X / 8).Take(7).OrderBy(x => x.F).Select(x => $"{x.F}{(x.O ? "o" : "")}:w{x.W:0}/l{x.L:0}/d{x.D:0}/x{x.X:0}"))); //TEMP
        return frames.Where(frame => frame.Opens == opens).Max(frame => frame.Time) * atRest.Min() / atRest.Median();
    }
}
