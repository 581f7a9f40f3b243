/*
 * Drives a real game through five equal rounds on one level and reports the slowest frames at
 * rest, in a deal, after a word and with cards in flight. Each round restarts the level, lets the
 * game show its best word, submits it and then tosses cards, and each of the four Moments records
 * its frames at the same point of the round. That order must stay the same, since a Moment
 * compares frame i of one round with frame i of the next.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>
/// The play screen at 1080 x 1920, each frame with its drawing. Every moment is played some times; a frame counts by its best
/// time and a moment by its slowest frame.
/// </summary>
public static class PlayFigures
{
    private const int Level = 72;
    private const int Rounds = 5;

    /// <summary>Room for 90 frames a second at rest, and never fewer than 60.</summary>
    private const double LongestAtRest = 11, LongestFrame = 16;

    public static IEnumerable<Figure> Measure()
    {
        using var target = new FrameTarget(FrameTarget.Upright);
        // Every round taps ShowBest once, so the saved game is given as many of that item as there
        // are rounds.
        using var player = new PlayedGame(new SavedGame(Level)
        {
            Prepare = () => PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.ShowBest, Rounds),
        });
        var host = player.Host;
        using var renderer = target.CreateRenderer();
        var watch = new FrameWatch();
        host.Engine.Resize(new(target.Pixels.Width, target.Pixels.Height));
        player.Robot.GoToLevel();
        var game = player.WaitFor<GamePanel>();
        var (deal, word, flight, rest) = (new Moment(3), new Moment(1.5f), new Moment(0.4f), new Moment(0.4f));
        for (var round = 0; round < Rounds; round++)
        {
            new GameRestart(RestartTerms.ForCoins).Send();
            deal.Play(FrameTime);
            host.RunUntil(game.CanTouch);
            host.Tap(game.ShowBest.Node);
            // Waits first for touch to be blocked and then for it to come back; the second wait
            // alone could end at once, before the tap has had its effect.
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
        yield return new("Play: slowest frame at rest", rest.Slowest, LongestAtRest, FrameClock.Unit);
        yield return new("Play: slowest frame of a deal", deal.Slowest, LongestFrame, FrameClock.Unit);
        yield return new("Play: slowest frame after a word", word.Slowest, LongestFrame, FrameClock.Unit);
        yield return new("Play: slowest of 20 flying cards", flight.Slowest, LongestFrame, FrameClock.Unit);

        // A frame is the step of the game and its drawing together, under one clock.
        double FrameTime() => FrameClock.MillisecondsOf(() =>
        {
            host.Step();
            target.Draw(renderer, watch, host.Engine.DrawOrder);
        });
    }

    private static void Toss(GamePanel game)
    {
        foreach (var card in game.Run.Board.Grid.GetCurUnClearedCard().Take(20)) game.Board.GetMono(card).SMove(game.Tray.GeIndexPos(4));
    }
}
