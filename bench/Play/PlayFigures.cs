using System.Diagnostics;
using Cardwise.Host;
using MainGame;
using SkiaSharp;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>
/// The play screen at 1080 x 1920, each frame with its drawing. Every moment is played some times; a frame counts by its best
/// time, since other programs disturb single ones, and a moment by its slowest frame.
/// </summary>
public static class PlayFigures
{
    private const int Level = 72;
    private const int Rounds = 5;

    /// <summary>60 frames a second where the screen at rest leaves room for 90.</summary>
    private const double MostToRest = 16 / 11.0;

    private static readonly SKSizeI Pixels = new(1080, 1920);

    public static IEnumerable<Figure> Measure()
    {
        using var card = GraphicsCard.Open();
        using var target = card?.CreateSurface(Pixels) ?? SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer(card?.Context);
        host.Engine.Resize(new(Pixels.Width, Pixels.Height));
        var game = Open(host);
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
        yield return new("Play: frame at rest", rest.Slowest, 11, "ms");
        yield return new("Play: a deal, to the screen at rest", deal.Slowest / rest.Slowest, MostToRest, "times");
        yield return new("Play: a word, to the screen at rest", word.Slowest / rest.Slowest, MostToRest, "times");
        yield return new("Play: 20 flying cards, to the same", flight.Slowest / rest.Slowest, MostToRest, "times");

        double FrameTime()
        {
            var time = Stopwatch.StartNew();
            host.Step();
            renderer.Draw(target.Canvas, host.Engine.DrawOrder, Pixels);
            card?.Finish();
            return time.Elapsed.TotalMilliseconds;
        }
    }

    private static GamePanel Open(HeadlessHost host)
    {
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(Level);
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.ShowBest, Rounds);
        // Lessons would take the taps.
        SaveDataMgr.S.GetData<GuideData>().CompleteAllGuide();
        SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
        AppLoader.Begin();
        host.RunUntil(() => UIMgr.S.FindPanel<HomePanel>() != null && UIMgr.S.FindPanel<LogoPanel>() == null);
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(Level));
        host.RunUntil(() => UIMgr.S.FindPanel<GamePanel>() is { Run: not null } game && game.CanTouch());
        return UIMgr.S.FindPanel<GamePanel>()!;
    }

    private static void Toss(GamePanel game)
    {
        foreach (var card in game.Run.Board.Grid.GetCurUnClearedCard().Take(20)) game.Board.GetMono(card).SMove(game.Tray.GetPlace(4));
    }

    /// <summary>The best times of its frames.</summary>
    private sealed class Moment(float seconds)
    {
        private readonly double[] frames = [.. Enumerable.Repeat(double.MaxValue, (int)(seconds / HeadlessHost.FrameSeconds))];

        public double Slowest => frames.Max();

        public void Play(Func<double> frameTime)
        {
            for (var i = 0; i < frames.Length; i++) frames[i] = Math.Min(frames[i], frameTime());
        }
    }
}
