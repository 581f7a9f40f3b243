using Cardwise.Host;
using MainGame.Playing;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>A player who wins level after level in a window without a graphics card. It runs in a process of its own.</summary>
public static class EveningRun
{
    public const string Argument = "--evening-run";

    private const double LongestFrame = 16;

    /// <summary>Prints the memory that the program has at the end, in megabytes, and how many of a hundred frames took too long to draw.</summary>
    public static void Run(SKSizeI window, int levels)
    {
        using var target = new FrameTarget(window, usesCard: false);
        using var renderer = target.CreateRenderer();
        var watch = new FrameWatch();
        using var player = new PlayedGame(new SavedGame(AppFigures.Level));
        player.Host.Engine.Resize(new(window.Width, window.Height));
        var (frames, slowFrames) = (0, 0);
        player.Host.FrameEnded += () =>
        {
            frames++;
            if (FrameClock.MillisecondsOf(() => target.Draw(renderer, watch, player.Host.Engine.DrawOrder)) > LongestFrame) slowFrames++;
        };
        for (var level = 0; level < levels; level++) player.Robot.WinLevel();
        OwnProcess.Print(Environment.WorkingSet / 1e6, 100.0 * slowFrames / frames);
    }
}
