using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Playing while cards still move, and a look at what has come of it.</remarks>
public sealed partial class Monkey
{
    /// <summary>By then every effect of the play screen is over.</summary>
    private const float SecondsToRest = 8;

    private void PlayHastily()
    {
        if (random.Next(8) == 0) ComeBack();
        if (!game.IsOpen<GamePanel>()) return;
        var begin = Now;
        for (var steps = random.Next(1, 5); steps > 0; steps--)
        {
            game.Robot.Uncover<GamePanel>("the cards", () => true);
            switch (random.Next(20))
            {
                case < 13: PlayWords(1); break;
                case < 19: UseBooster(); break;
                default: BeginAnew(); break;
            }
        }
        if (random.Next(2) == 0) Rest();
        // It mostly waits, and not in vain.
        lastReach = Math.Min(Now, lastReach + Now - begin);
    }

    /// <summary>Leaves the level and goes on with it, in a window that may get another shape while the cards are dealt.</summary>
    private void ComeBack()
    {
        GoHome();
        Note("come back");
        MixedDeal.Prepare(random);
        game.Robot.PlayUntil("a deal", game.IsOpen<GamePanel>);
        Idle(random.Next(30));
        if (random.Next(2) == 0) Resize();
        // The next word may use up what has gone wrong.
        if (random.Next(2) == 0) Rest();
        lastReach = Now;
    }

    private void UseBooster()
    {
        if (game.Find<GamePanel>() is not { } play) return;
        // Hammer and shuffle change the most.
        Tap(Pick<GamePropItemBase>([play.HammerButton, play.HammerButton, play.Shuffle, play.Shuffle, play.Wild, play.ShowBest]).Node.Position);
        Idle(random.Next(1, 12));
        // The card that is to be struck, or the answer to a question.
        TapTarget();
        if (random.Next(2) == 0) return;
        // The next card as soon as it can be taken.
        Host.RunUntil(play.CanTouch, SecondsToRest);
        TapTarget();
    }

    private void BeginAnew()
    {
        // Whoever is asked about a shuffle cannot reach the settings.
        if (game.Find<GamePanel>()?.CanTouch() != true || UIMgr.S.IsOpenOrLoading<PropUsePanel>()) return;
        Note("begin the level anew");
        new GameRestart(RestartTerms.ForCoins).Send();
    }

    private void Rest()
    {
        if (!game.IsOpen<GamePanel>()) return;
        Note("rest");
        // A gift may come just now, so only what it sees twice is a fault.
        if (LookAfterPause() != "" && LookAfterPause() is { Length: > 0 } faults) throw game.Failure($"At rest in {faults}");
    }

    private string LookAfterPause()
    {
        Idle((int)(SecondsToRest / FrameSeconds));
        // A lesson may hold up cards and turn them over.
        var isLesson = UIMgr.S.activePanelInfoList.Any(panel => panel.abstractPanel is StepGuide);
        if (isLesson || game.Find<GamePanel>() is not { } play || !play.CanTouch()) return "";
        var faults = string.Join('\n', new RestingBoard(play).FindFaults());
        return faults == "" ? "" : $"level {play.Run.level}:\n{faults}";
    }
}
