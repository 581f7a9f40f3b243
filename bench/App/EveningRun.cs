using Cardwise.Host;
using MainGame.Playing;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>A player who wins level after level in a window without a graphics card. It runs in a process of its own.</summary>
public static class EveningRun
{
    public const string Argument = "--evening-run";

    private const int LevelsWithoutRest = 5;
    private const double LongestFrame = 16;

    /// <summary>
    /// Prints the most memory that the program had after a level, in megabytes, and how many of a hundred frames took too long to
    /// draw.
    /// </summary>
    public static void Run(SKSizeI window, int levels)
    {
        using var target = new FrameTarget(window, usesCard: false);
        using var renderer = target.CreateRenderer();
        var watch = new FrameWatch();
        using var player = new PlayedGame(new SavedGame(AppFigures.Level) { ChecksRecords = false });
        player.Host.Engine.Resize(new(window.Width, window.Height));
        var (frames, slowFrames) = (0, 0);
        player.Host.FrameEnded += () =>
        {
            frames++;
            if (FrameClock.MillisecondsOf(() => target.Draw(renderer, watch, player.Host.Engine.DrawOrder)) > LongestFrame) slowFrames++;
        };
        var mostMemory = 0L;
        for (var level = 1; level <= levels; level++)
        {
            player.Robot.WinLevel();
            mostMemory = Math.Max(mostMemory, Environment.WorkingSet);
            // Hardly anybody plays so many without being still for eight seconds, in which the window does this.
            if (level % LevelsWithoutRest == 0) UnusedMemory.GiveBack();
        }
        OwnProcess.Print(mostMemory / 1e6, 100.0 * slowFrames / frames);
    }
}
