using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A lesson over the play screen. It ends with the run of the level that it was opened for.</summary>
public abstract class PlayGuide : StepGuide
{
    /// <summary>Between the words and what they are about.</summary>
    private const float SpeechGap = 44;

    private const float TopMargin = 24;

    private LevelRun? run;
    private int spokenGuide = -1;
    private Action? placeSpeech;

    protected GamePanel Screen { get; private set; } = null!;

    protected LevelRun Run => run!;

    protected VantleGrid Grid => Run.Board.Grid;

    /// <summary>The level has what the lesson is about.</summary>
    protected virtual bool HasSubject => true;

    protected sealed override AbstractPanel? FindScreen()
    {
        Screen = UIMgr.S.FindPanel<GamePanel>()!;
        run = Screen?.Run;
        return run is { IsOver: false } && HasSubject ? Screen : null;
    }

    /// <summary>Looks whether the player has done what the step asks for.</summary>
    protected virtual void CheckStep()
    {
    }

    protected override void OnFixedStep()
    {
        if (run == null || !hasOpen) return;
        if (run.IsOver || Screen is not { IsAlive: true } || Screen.Run != run) CloseSelfPanel();
        else CheckStep();
    }

    protected override void OnResized() => placeSpeech?.Invoke();

    protected void Lift(BaseCard card, bool takesTaps = false)
    {
        if (Screen.Board.FindMono(card) is { } view) Lift(view.Node, takesTaps);
    }

    /// <summary>Shows the word in the tray.</summary>
    protected void LiftTray()
    {
        Lift(Screen.Tray.Node);
        Grid.selectCards.ForEach(card => Lift(card));
    }

    /// <summary>Puts the words of the step above the highest of some parts. They stay there for the whole step.</summary>
    protected void SpeakAbove(params IEnumerable<Node> parts)
    {
        List<Node> below = [.. parts];
        PlaceSpeech(speech => below.SelectMany(part => part.WorldCorners()).Max(corner => corner.Y) + SpeechGap - speech.Rect.Min.Y);
    }

    protected void SpeakBelow(Node part) =>
        PlaceSpeech(speech => part.WorldCorners().Min(corner => corner.Y) - SpeechGap - speech.Rect.Max.Y);

    private void PlaceSpeech(Func<Node, float> getHeight)
    {
        if (spokenGuide == curGuide) return;
        spokenGuide = curGuide;
        var speech = Node.Find($"SafeArea/Guide{curGuide}")!.Children[0];
        placeSpeech = () =>
        {
            var highest = Node.ToWorldPoint(Node.Rect.Max).Y - TopMargin - speech.Rect.Max.Y;
            speech.Position = speech.Position with { Y = Math.Min(getHeight(speech), highest) };
        };
        placeSpeech();
    }
}
