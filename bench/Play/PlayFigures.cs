using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>
/// The play screen at 1080 x 1920, each frame with its drawing. Every moment is played some times; a frame counts by its best
/// time and a moment by its slowest frame. How much slower that is than the screen at rest is taken from processor time, which
/// other programs disturb least.
/// </summary>
public static class PlayFigures
{
    private const int Level = 72;
    private const int Rounds = 5;

    /// <summary>Room for 90 frames a second at rest, and never fewer than 60.</summary>
    private const double LongestAtRest = 11, LongestFrame = 16;

    private static readonly SKSizeI Pixels = new(1080, 1920);

    public static IEnumerable<Figure> Measure()
    {
        using var card = GraphicsCard.Open();
        using var target = card?.CreateSurface(Pixels) ?? SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        using var player = new PlayedGame(new SavedGame(Level)
        {
            Prepare = () => PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.ShowBest, Rounds),
        });
        var host = player.Host;
        using var renderer = new FrameRenderer(card?.Context);
        host.Engine.Resize(new(Pixels.Width, Pixels.Height));
        player.Robot.GoToLevel();
        var game = player.WaitFor<GamePanel>();
        var (deal, word, flight, rest) = (new Moment(3), new Moment(1.5f), new Moment(0.4f), new Moment(0.4f));
        for (var round = 0; round < Rounds; round++)
        {
            EnumEventSystem.S.Send(EventID.GameRestart, RestartTerms.ForCoins);
            deal.Play(FrameTime);
            host.RunUntil(game.CanTouch);
            host.Tap(game.ShowBest.Node);
            host.RunUntil(() => !game.CanTouch());
            host.RunUntil(game.CanTouch);
            host.Run(0.5f);
            host.Tap(game.Submit.Node);
            word.Play(FrameTime);
            host.Run(2);
            rest.Play(FrameTime);
            Toss(game);
            flight.Play(FrameTime);
        }
        var atRest = Enumerable.Range(0, 90).Min(_ => Timing.MillisecondsOf(Draw));
        yield return new("Play: frame at rest", atRest, LongestAtRest, "ms");
        yield return new("Play: slowest frame of a deal", atRest * deal.Slowest / rest.Slowest, LongestFrame, "ms");
        yield return new("Play: slowest frame after a word", atRest * word.Slowest / rest.Slowest, LongestFrame, "ms");
        yield return new("Play: slowest of 20 flying cards", atRest * flight.Slowest / rest.Slowest, LongestFrame, "ms");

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

    private static void Toss(GamePanel game)
    {
        foreach (var card in game.Run.Board.Grid.GetCurUnClearedCard().Take(20)) game.Board.GetMono(card).SMove(game.Tray.GeIndexPos(4));
    }
}
