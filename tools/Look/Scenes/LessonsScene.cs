/*
 * Opens a level directly, without the start of the app, and plays its lesson up to the step in the
 * state. Build opens the game panel and waits for the end of the deal to put the lesson's panel on
 * top. Run then looks for the step and, while it is missing, lets GoOn make one tap at a time.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The lessons of the first levels, played up to a step. The state is level and step: "3-2".</summary>
public sealed class LessonsScene : Scene
{
    /// <summary>
    /// Measured on the engine's clock; afterwards the scene carries on with what is showing.
    /// </summary>
    private const float Patience = 30;

    /// <summary>
    /// Steps is a number of steps counted from 0: (3, 6) gives 3-0 to 3-5.
    /// </summary>
    private static readonly (int Level, int Steps)[] Lessons = [(1, 4), (3, 6), (5, 3), (11, 3), (21, 2), (36, 3), (42, 2)];

    private static readonly string[] Buttons = ["+GotBtn", "+Guide4Btn"];

    public override string About => "a step of a lesson";

    public override IReadOnlyList<string> States => [.. Lessons.SelectMany(lesson => Enumerable.Range(0, lesson.Steps).Select(step => $"{lesson.Level}-{step}"))];

    /// <summary>For the step to settle.</summary>
    public override float Seconds => 1.2f;

    public override void Build(Node root, LookOptions options)
    {
        var level = int.Parse(Read(options)[0]);
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
        ResMgr.S.Init();
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level));
        // Tied to the end of the deal, so that the lesson does not come up before the cards lie
        // there. Levels 11, 21, 36 and 42 name their panels, and others go by number: level 3
        // opens Guide3_BPanel.
        EnumEventSystem.S.Register(EventID.DealCardFinish, (_, _) => FeaturePanels.OpenTop(level switch { 11 => "GuideWildPanel", 21 => "GuideHammerPanel", 36 => "GuideShufflePanel", 42 => "GuideShowBestPanel", _ => $"Guide{level}_BPanel" }));
    }

    public override void Run(HeadlessHost host, LookOptions options)
    {
        // For the state "3-2" this is +Guide2.
        var step = $"+Guide{Read(options)[1]}";
        var end = host.Engine.Clock.Time + Patience;
        while (!host.RunUntil(() => host.Root.FindBelow(step, activeOnly: true) != null, 0.5f) && host.Engine.Clock.Time < end) GoOn(host);
        base.Run(host, options);
    }

    private string[] Read(LookOptions options) => (options.State.Length > 0 ? options.State : States[0]).Split('-');

    /// <summary>Does what the lesson asks for.</summary>
    private static void GoOn(HeadlessHost host)
    {
        // The target of a hand goes first, then a known button. With neither, the root is tapped,
        // which serves steps that wait for a tap anywhere.
        if (host.Root.AllBelow<PointingHand>().Find(hand => hand.Target != null) is { } hand) host.Tap(hand.Target!);
        else if (Buttons.Select(name => host.Root.FindBelow(name, activeOnly: true)).FirstOrDefault(button => button != null) is { } button) host.Tap(button);
        else host.Tap(host.Root);
    }
}
