using Cardwise.Host;
using MainGame.Playing;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>A player who wins level after level in a window without a graphics card. It runs in a process of its own.</summary>
public static class EveningRun
{
    public const string Argument = "--evening-run";

    /// <summary>Prints the memory that the program has at the end, in megabytes.</summary>
    public static void Run(SKSizeI window, int levels)
    {
        using var target = new FrameTarget(window, usesCard: false);
        using var renderer = target.CreateRenderer();
        var watch = new FrameWatch();
        using var player = new PlayedGame(new SavedGame(AppFigures.Level));
        player.Host.Engine.Resize(new(window.Width, window.Height));
        player.Host.FrameEnded += () => target.Draw(renderer, watch, player.Host.Engine.DrawOrder);
        for (var level = 0; level < levels; level++) player.Robot.WinLevel();
        OwnProcess.Print(Environment.WorkingSet / 1e6);
    }
}
