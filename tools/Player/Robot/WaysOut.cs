using System.Numerics;
using System.Text.RegularExpressions;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Finds the way out of a popup or through a lesson that it has never seen, by the names and looks of the buttons. What has not
/// helped a few times makes room for the next best.
/// </summary>
internal sealed partial class WaysOut(HeadlessHost host)
{
    private const int TriesPerRank = 3;
    private const string PlayerName = "Robin";

    /// <summary>The middle and the corners of the screen, in shares of its size.</summary>
    private static readonly Vector2[] BareSpots = [new(0, 0), new(0.47f, -0.47f), new(-0.47f, 0.47f)];

    private readonly Dictionary<object, int> tries = [];

    private enum Rank { LessonButton, Hand, Leave, Name, GoOn, Green, Lifted, Dim, Other, Bare, BackKey }

    /// <param name="isImpatient">Nothing has happened for a while, so it also tries what does not look like a way out.</param>
    /// <returns>False when there is nothing to try.</returns>
    public bool TryLeave(AbstractPanel popup, bool isImpatient)
    {
        var way = Find(popup).Where(way => isImpatient || way.Rank < Rank.Lifted && tries.GetValueOrDefault(way.Target) < TriesPerRank)
            .MinBy(way => (int)way.Rank + (int)Rank.BackKey * (tries.GetValueOrDefault(way.Target) / TriesPerRank));
        if (way == null) return false;
        tries[way.Target] = tries.GetValueOrDefault(way.Target) + 1;
        way.Take();
        return true;
    }

    /// <summary>The game has moved on, so every way deserves new tries.</summary>
    public void Forget() => tries.Clear();

    public static bool ShowsPrice(Node button) => button.AllBelow<Text>().Any(text => Price().IsMatch(text.Value));

    private IEnumerable<Way> Find(AbstractPanel popup)
    {
        var isLesson = popup is StepGuide || popup.GetType().Name.StartsWith("Guide", StringComparison.Ordinal);
        foreach (var button in Screens.Buttons(popup))
            if (RankOf(button, popup) is { } rank) yield return Tap(isLesson && rank is (Rank.GoOn or Rank.Green) ? Rank.LessonButton : rank, button);
        foreach (var hand in popup.Node.AllBelow<PointingHand>())
            if (hand.Target is { ActiveInHierarchy: true } target) yield return new(Rank.Hand, target, () => host.Tap(hand.Node.Position));
        if (popup.Node.GetBelow<InputField>() is { IsFocused: true, Value: "" } field) yield return new(Rank.Name, field, () => host.Type(PlayerName));
        if (UIMgr.S.FindPanel<HomeWithSwitchPanel>()?.GetSwitch(HomeTab.Home).Node is { } tab && tab.Get<Toggle>() is { IsOn: false } && Screens.Reach(tab) != null)
            yield return Tap(isLesson ? Rank.Other : Rank.Leave, tab);
        if (isLesson)
        {
            foreach (var below in Screens.Panels().Where(panel => panel != popup))
                foreach (var button in Screens.Buttons(below).Where(button => RankOf(button, below) != null)) yield return Tap(Rank.Lifted, button);
        }
        var screen = host.Root.Rect;
        var bare = BareSpots.Select(spot => screen.Middle + spot * (screen.Max - screen.Min)).Where(place => Screens.IsBare(popup, place)).ToList();
        foreach (var place in bare) yield return new(Rank.Bare, (popup, place), () => host.Tap(place));
        if (bare.Count > 0) yield return new(Rank.BackKey, popup, () => host.PressKey(Key.Escape));
    }

    private Way Tap(Rank rank, Node part) => new(rank, part, () => host.Tap(Screens.Reach(part)!.Value));

    /// <summary>Null for a button that costs something, gives something up or leads out of the game.</summary>
    private static Rank? RankOf(Node button, AbstractPanel panel)
    {
        var name = button.Name.Trim('+') == "Btn" ? button.Parent!.Name + button.Name : button.Name;
        // It asks whether the player really wants to leave.
        if (panel is PublicConfirmDialogPanel) return name == "btnConfirm" ? Rank.Leave : null;
        if (Leaves().IsMatch(name)) return Rank.Leave;
        if (panel is FreeStorePanel or DeleteAccountPanel || Costs().IsMatch(name)) return null;
        if (Dims().IsMatch(name)) return Rank.Dim;
        if (ShowsPrice(button)) return null;
        if (GoesOn().IsMatch(name)) return Rank.GoOn;
        return button.Get<Shape>()?.StyleName.EndsWith(" green", StringComparison.Ordinal) == true ? Rank.Green : Rank.Other;
    }

    [GeneratedRegex(@"Close|^\+*(Back|Cancel|Keep|SecKeep|Later|Skip|Exit)(Btn|Button)?$")]
    private static partial Regex Leaves();

    [GeneratedRegex("Claim|Collect|Continue|Got|Ok(?![a-z])|OK")]
    private static partial Regex GoesOn();

    [GeneratedRegex("Mask|Dim|Bg")]
    private static partial Regex Dims();

    [GeneratedRegex("Buy|Pay|Price|Purchase|Subscribe|Ads?(?![a-z])|Add(?![a-z])|Delete|Re[Ss]tart|Replay|Quit|Share|F[Bb]|Allow")]
    private static partial Regex Costs();

    [GeneratedRegex(@"\p{Sc}\s?\d|\d\s?\p{Sc}")]
    private static partial Regex Price();

    /// <param name="Target">What the tries are counted for.</param>
    private sealed record Way(Rank Rank, object Target, Action Take);
}
