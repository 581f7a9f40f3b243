using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Plays the running game by tapping what is visible. On its way it follows lessons and leaves every popup, by the close button
/// where there is one, and it buys nothing. What it cannot do ends in a <see cref="PlayException"/>.
/// </summary>
public sealed partial class Robot(HeadlessHost host)
{
    /// <summary>The robot plays on a slow machine, which saves frames.</summary>
    private const float FrameSeconds = 0.1f;

    private const float SecondsAfterTap = 0.4f;
    private const float Patience = 2;
    private const float LongestWay = 120;

    /// <summary>The home screen's popups come one after the other, with a breath between them.</summary>
    private const float QuietSeconds = 3;

    private static readonly Route[] ToLevel = [new(typeof(SelectLevelPanel), "/StartBtn"), new(typeof(HomePanel), "/+StartBtn/Btn")];

    private static readonly Route[] ToHome =
    [
        new(typeof(GamePanel), "/+HammerMaskBtn"), new(typeof(GamePanel), "/+SettingBtn"), new(typeof(GameSettingPanel), "/+ReturnBtn"),
        new(typeof(RetryQuitPanel), "/QuitBtn"),
    ];

    private readonly WaysOut waysOut = new(host);
    private Func<bool> isInterrupted = () => false;
    private float lastTap;

    private float Now => host.Engine.Clock.UnscaledTime;

    private static GamePanel? Play => UIMgr.S.FindPanel<GamePanel>();

    private static bool IsInLevel => Play is { Run.IsOver: false };

    private static bool CanPlay => Play?.CanTouch() == true;

    /// <summary>Goes on from wherever it is until a level is dealt: the open one, else the player's next.</summary>
    public void GoToLevel() => Go("a level", () => CanPlay, () => ToLevel);

    /// <summary>Goes to the home screen, out of a level too, and stays until no more popups come.</summary>
    public void GoHome()
    {
        var lastBusy = Now;
        Go("the home screen", () =>
        {
            if (UIMgr.S.FindPanel<HomePanel>() is not { noTouch: false } home || Find(home, ToLevel) == null || lastTap > lastBusy) lastBusy = Now;
            return Now - lastBusy >= QuietSeconds;
        }, () => IsInLevel ? ToHome : []);
    }

    /// <summary>Waits, follows lessons and leaves popups until the panel shows. It begins no level.</summary>
    public TPanel GoOnUntil<TPanel>() where TPanel : AbstractPanel
    {
        GoOnUntil(typeof(TPanel).Name, Shows<TPanel>);
        return UIMgr.S.FindPanel<TPanel>()!;
    }

    /// <param name="what">What is waited for, as the failure will name it.</param>
    public void GoOnUntil(string what, Func<bool> condition) => Go(what, condition, () => []);

    /// <summary>Wins level after level, and stops as soon as the panel shows.</summary>
    public TPanel PlayUntil<TPanel>(int mostLevels = 10) where TPanel : AbstractPanel
    {
        PlayUntil(typeof(TPanel).Name, Shows<TPanel>, mostLevels);
        return UIMgr.S.FindPanel<TPanel>()!;
    }

    /// <summary>Wins level after level, and stops as soon as the condition holds, even in the middle of a word.</summary>
    public void PlayUntil(string what, Func<bool> condition, int mostLevels = 10)
    {
        var hasHeld = false;
        isInterrupted = () => hasHeld = hasHeld || condition();
        try
        {
            for (var levels = 0; ; levels++)
            {
                GoToLevel();
                if (hasHeld) return;
                if (levels == mostLevels) throw Failure($"{mostLevels} levels did not lead to {what}");
                PlayLevel();
            }
        }
        finally
        {
            isInterrupted = () => false;
        }
    }

    private static bool Shows<TPanel>() where TPanel : AbstractPanel => UIMgr.S.FindPanel<TPanel>() is { Node.ActiveInHierarchy: true };

    private void Go(string goal, Func<bool> isThere, Func<Route[]> routes)
    {
        BeginAfresh();
        for (var end = Now + LongestWay; !isInterrupted() && !isThere(); Step())
        {
            if (Now > end) throw Failure($"There is no way to {goal}");
            TryAnswer(routes());
        }
    }

    private void BeginAfresh()
    {
        waysOut.Forget();
        lastTap = Now - SecondsAfterTap;
    }

    /// <summary>Takes the next step of a route, or deals with what stands in its way; false when there is nothing to tap.</summary>
    private bool TryAnswer(Route[] routes)
    {
        if (Now - lastTap < SecondsAfterTap) return false;
        foreach (var panel in Screens.Panels())
        {
            if (Find(panel, routes) is { } button) host.Tap(Screens.Reach(button)!.Value);
            else if (!Screens.IsPopup(panel) || !waysOut.TryLeave(panel, isImpatient: Now - lastTap > Patience)) continue;
            lastTap = Now;
            return true;
        }
        return false;
    }

    private static Node? Find(AbstractPanel panel, Route[] routes) => routes.Where(route => route.Panel.IsInstanceOfType(panel))
        .SelectMany(route => Screens.Buttons(panel, route.Leads)).FirstOrDefault();

    private void Step()
    {
        host.Frame(FrameSeconds);
        // A long wait is one for another thread, whose time does not run faster.
        if (Now - lastTap > 4 * Patience) Thread.Sleep(5);
    }

    private PlayException Failure(string problem)
    {
        var picture = Path.Combine(Path.GetTempPath(), $"robot-{Environment.ProcessId}.png");
        Snapshot.Save(host.Root, picture, 0.5f);
        var panels = Screens.Panels().Select(panel => $"{panel.GetType().Name} ({string.Join(", ", Screens.Buttons(panel).Select(button => button.Name).Distinct())})");
        return new($"{problem}. From the top, with the buttons in reach: {string.Join("; ", panels)}. Picture: {picture}");
    }

    /// <summary>A button that leads where the robot wants to go, by the end of its path.</summary>
    private sealed record Route(Type Panel, string Button)
    {
        public bool Leads(Node button) => Button.EndsWith(button.Name, StringComparison.Ordinal) && button.PathName.EndsWith(Button, StringComparison.Ordinal);
    }
}
