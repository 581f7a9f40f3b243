using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Playing while cards still move, and a look at what has come of it.</remarks>
public sealed partial class Monkey
{
    /// <summary>By then every effect of the play screen is over.</summary>
    private const float SecondsToRest = 8;

    private void PlayHastily()
    {
        if (!game.IsOpen<GamePanel>()) return;
        if (random.Next(8) == 0) ComeBack();
        for (var steps = random.Next(1, 5); steps > 0; steps--)
        {
            if (random.Next(3) > 0) PlayWords(1);
            else UseBooster();
        }
        if (random.Next(2) == 0) Rest();
    }

    /// <summary>Leaves the level and goes on with it, in a window that may get another shape while the cards are dealt.</summary>
    private void ComeBack()
    {
        GoHome();
        Note("come back");
        game.Robot.PlayUntil("a deal", game.IsOpen<GamePanel>);
        Idle(random.Next(30));
        if (random.Next(2) == 0) Resize();
    }

    private void UseBooster()
    {
        if (game.Find<GamePanel>() is not { } play) return;
        Tap(Pick<GamePropItemBase>([play.HammerButton, play.Shuffle, play.Wild, play.ShowBest]).Node.Position);
        Idle(random.Next(1, 5));
        // The card that is to be struck, or the answer to a question.
        TapTarget();
        if (random.Next(2) == 0) return;
        // The next card as soon as it can be taken.
        Host.RunUntil(play.CanTouch, SecondsToRest);
        TapTarget();
    }

    private void Rest()
    {
        if (!game.IsOpen<GamePanel>()) return;
        Note("rest");
        Idle((int)(SecondsToRest / FrameSeconds));
        lastReach += SecondsToRest;
        // A lesson may hold up cards and turn them over.
        var isLesson = UIMgr.S.activePanelInfoList.Any(panel => panel.abstractPanel is StepGuide);
        if (isLesson || game.Find<GamePanel>() is not { } play || !play.CanTouch()) return;
        var faults = string.Join('\n', new RestingBoard(play).FindFaults());
        if (faults != "") throw game.Failure($"At rest in level {play.Run.level}:\n{faults}");
    }
}
