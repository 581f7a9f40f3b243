using System.Diagnostics.CodeAnalysis;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests.Robot;

/// <summary>
/// Plays the real program without a window. It sees what a person sees and does nothing but tap, and it knows the solutions of
/// the boards as a person who has played them before.
/// </summary>
internal sealed class Robot : IDisposable
{
    private const float LongestWait = 20;
    private const int MostTurns = 300;
    private const int MostTaps = 60;

    /// <summary>Ways on that are not simply the green button of a screen.</summary>
    private static readonly string[] WaysOn =
    [
        "RestartGamePanel/Sheet/Ways/ReStartBtn", "RestartPanel/Sheet/Ways/PayBtn", "RestartScoutPanel/Sheet/RestartBtn",
        "SelectLevelPanel/Sheet/StartBtn", "+StartBtn/Btn",
    ];

    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-robot-").FullName;
    private readonly WordFinder words;
    private HeadlessHost host;

    /// <param name="language">What the device of the new player speaks.</param>
    public Robot(AllLanguage language)
    {
        words = new WordFinder(LanguageCodes.GetLanCode(language).ToUpperInvariant());
        host = new HeadlessHost(folder);
        Preferences.SetText("save_lan", language.ToString());
        Start();
    }

    private float Now => host.Engine.Clock.Time;

    public static int Coins => PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum();

    private static GamePanel? Play => UIMgr.S.FindPanel<GamePanel>();

    private static bool CanPlay => Play is { Run: not null } panel && (TopPanel == panel ? panel.CanTouch() : !panel.Run.IsOver);

    /// <summary>The panel that lies over all others; notices and effects that take no taps do not count.</summary>
    private static AbstractPanel? TopPanel => Engine.Current.Root.AllBelow<AbstractPanel>()
        .Where(panel => panel.parentPage == null && panel is not (DialogPanel or EffectPanel or HomeWithSwitchPanel or BaseTipPanel or GameFloatingPanel)).MaxBy(panel => panel.sortingOrder);

    /// <summary>Goes on from wherever it is until a level is on the screen.</summary>
    public void GoToLevel()
    {
        for (var taps = 0; taps < MostTaps; taps++)
        {
            for (var end = Now + LongestWait; !CanPlay && !TryGoOn();)
            {
                if (Now > end) Fail("there is no way on");
                Run(0.1f);
            }
            if (CanPlay) return;
        }
        Fail($"{MostTaps} taps lead nowhere");
    }

    /// <summary>Clears the level on the screen, and does what lessons ask for on the way.</summary>
    /// <returns>The run that was won, and the coins that the player had when it began.</returns>
    public (LevelRun Run, int Coins) PlayLevel()
    {
        var (run, coins) = (Play!.Run, Coins);
        var solution = new KnownSolution(run);
        for (var turns = 0; !Play!.Run.Board.IsWon; turns++)
        {
            if (run != Play.Run) (run, coins, solution) = (Play.Run, Coins, new KnownSolution(Play.Run));
            if (turns > MostTurns) Fail($"level {run.level} does not end");
            if (TryAnswer()) continue;
            if (solution.FindNext() is { } known) PlayWord(known, isSure: true);
            else if (run.Board.Grid.selectCards is [.., var last]) host.Tap(Play.Board.FindMono(last)!.Node);
            else if (words.Find(run.Board.GetPlayable()) is { } word) PlayWord(word, isSure: false);
            else GetLetters(run);
        }
        return (run, coins);
    }

    /// <summary>Closes the program and opens it again.</summary>
    public void Restart()
    {
        Stop();
        host = new HeadlessHost(folder);
        Start();
    }

    /// <summary>A record as it lies in its file.</summary>
    public T ReadSave<T>() where T : IDataClass
    {
        Run(0.5f);
        var name = typeof(T).FullName!;
        return (T)SaveDataMgr.S.ReadRecord(name, File.ReadAllBytes(Path.Combine(SaveDataMgr.Folder, name)))!;
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The robot plays on a slow machine, which saves frames.</summary>
    private void Run(float seconds)
    {
        for (var end = Now + seconds; Now < end;) host.Engine.Frame(1 / 30f);
    }

    private void Start()
    {
        host.Step();
        AppLoader.Begin();
    }

    private void Stop()
    {
        // Everybody saves while all of them still live.
        host.Engine.Quit();
        host.Step();
        PlayerArchitecture.Release();
        AllSingletons.ReleaseAllSingletons();
        host.Dispose();
    }

    private void PlayWord(List<BaseCard> word, bool isSure)
    {
        var run = Play!.Run;
        foreach (var card in word)
        {
            // A magnet card brings the other one along.
            if (card.selected || TryTap(card, isSure ? LongestWait : 1)) continue;
            // The hammer has struck it, or the pile has turned up another one.
            if (card.cleared || !isSure) return;
            Fail($"level {run.level}: the card {card.data.word} cannot be taken");
        }
        var count = run.Progress.submitWordList.Count;
        var end = Now + (isSure ? LongestWait : 1);
        while (run.Progress.submitWordList.Count == count && Now < end)
        {
            if (!TryAnswer()) host.Tap(GetButton("+SubmitBtn"));
            Run(0.12f);
        }
        if (isSure && run.Progress.submitWordList.Count == count) Fail($"level {run.level}: {run.Board.Grid.GetSelectWord().word} is not accepted");
    }

    /// <summary>No word is in sight.</summary>
    private void GetLetters(LevelRun run)
    {
        if (run.Board.Extra.leftCardStack is [.., var top])
        {
            host.Tap(Play!.Board.FindMono(top)!.Node);
            Run(0.3f);
            return;
        }
        // The first levels have neither of these and begin anew by themselves.
        if (GetButtons(Play!).Find(button => button.Name == "+RestartBtn") is { } restart) host.Tap(restart);
        Run(1);
    }

    /// <summary>Taps as long as nothing happens: a card may still move, and a lesson may still speak.</summary>
    private bool TryTap(BaseCard card, float patience)
    {
        var tray = Play!.Run.Board.Grid.selectCards;
        var count = tray.Count;
        for (var end = Now + patience; tray.Count == count && !card.cleared && Now < end;)
        {
            if (!TryAnswer() && Play.Board.FindMono(card) is { IsCanClick: true } view) host.Tap(view.Node);
            Run(0.12f);
        }
        return tray.Count > count;
    }

    /// <summary>Does what a lesson or a popup over the level asks for; false when there is none.</summary>
    private bool TryAnswer() => (TopPanel != Play || FindGift() != null) && TryGoOn();

    /// <summary>Presses what leads on, or what a hand points at.</summary>
    private bool TryGoOn()
    {
        if (FindWayOn() is { } button) host.Tap(button);
        else if (FindHand() is { } hand) host.Tap(hand.Position);
        else return false;
        Run(0.4f);
        return true;
    }

    private Node GetButton(string name)
    {
        var found = GetButtons(Play!).Find(button => button.Name == name);
        if (found == null) Fail($"there is no {name}");
        return found;
    }

    [DoesNotReturn]
    private void Fail(string problem)
    {
        var picture = Path.Combine(Path.GetTempPath(), "robot.png");
        Snapshot.Save(host.Root, picture, 0.5f);
        var buttons = TopPanel == null ? [] : GetButtons(TopPanel).Select(button => button.Name);
        Assert.Fail($"{problem}. On top: {TopPanel?.Node.Name} with {string.Join(", ", buttons)}. Picture: {picture}");
        throw new InvalidOperationException();
    }

    /// <summary>The button of the top panel that a person would press to go on: mostly the green one, else the way out.</summary>
    private static Node? FindWayOn()
    {
        if (TopPanel is not { } panel) return null;
        var buttons = GetButtons(panel);
        var known = buttons.Find(button => Array.Exists(WaysOn, way => button.PathName.EndsWith(way, StringComparison.Ordinal)));
        if (known != null || panel is GamePanel or HomePanel) return known ?? FindGift();
        var green = buttons.Find(button => button.Get<Shape>()?.StyleName.EndsWith(" green", StringComparison.Ordinal) == true);
        return green ?? (FindHand() == null ? buttons.Find(button => button.Name.Contains("Close") || buttons.Count == 1) : null);
    }

    /// <summary>The first magic wand is free, and the board stays dim until it is taken.</summary>
    private static Node? FindGift() =>
        TopPanel == Play && Play?.Node.FindBelow("+AdMask", activeOnly: true) != null ? GetButtons(Play).Find(button => button.Name == "+AdMagicBtn") : null;

    /// <summary>The hand of a lesson, while it points at something.</summary>
    private static Node? FindHand() =>
        TopPanel?.Node.GetBelow<PointingHand>() is { Target.ActiveInHierarchy: true } hand ? hand.Node : null;

    private static List<Node> GetButtons(Component panel) =>
        [.. panel.Node.AllBelow<Button>().Where(button => button.Interactable && Group.AllowsInput(button.Node) && IsSeen(button.Node)).Select(button => button.Node)];

    private static bool IsSeen(Node node)
    {
        for (var above = node; above != null; above = above.Parent)
            if (above.Get<Group>() is { Alpha: < 0.5f } || above.Scale.X == 0) return false;
        return true;
    }
}
