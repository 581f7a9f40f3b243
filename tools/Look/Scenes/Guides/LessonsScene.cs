/*
 * Starts the game at the level in the state and plays until the wanted step of its lesson shows,
 * then hands over to the ordinary run. Build writes the saved data before the app begins, so that
 * the wanted lesson is still unseen and others do not get in its way. Run then takes turns between
 * looking for the step and doing what leads to it: GoOn follows the lesson's hand and buttons,
 * while Hesitate picks cards and leaves them.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The lessons of single levels, played up to a step. The state is level and step: "3-2".</summary>
public sealed class LessonsScene : Scene
{
    /// <summary>
    /// Counted on the engine's clock from the start of Run. When it is used up the scene goes on
    /// with whatever is on the screen, without an error.
    /// </summary>
    private const float Patience = 30;
    private const int LostWordsLevel = 17;

    /// <summary>The levels that bring in a kind of card.</summary>
    private static readonly int[] Cards = [.. new GuideConfig().GetSpecialGuideDic().Values.Order()];

    /// <summary>The levels that bring in a kind of bonus goal; the first of them says what such goals are.</summary>
    private static readonly int[] Goals = [26, 28, 48, 54, 113, 121, 163, 289, 296];

    /// <summary>
    /// First and Last both count: (3, 1, 5) gives 3-1 to 3-5. Cards and Goals must stay above this
    /// field, since static fields are initialised in the order of the text. The goal levels have
    /// step 1, and 26 has step 0 as well.
    /// </summary>
    private static readonly (int Level, int First, int Last)[] Lessons =
    [
        (1, 0, 3), (3, 1, 5), (4, 1, 2), (5, 1, 2), (6, 2, 2), (HesitationLevel, 1, 1), (11, 1, 2), (LostWordsLevel, 1, 1), (21, 1, 1), (36, 1, 2), (42, 1, 1),
        .. Cards.Select(level => (level, 1, 1)), .. Goals.Select(level => (level, level == Goals[0] ? 0 : 1, 1)),
    ];

    /// <summary>Here the player hesitates over cards that make no word.</summary>
    private const int HesitationLevel = 7;

    private static readonly string[] HomeLessons =
        ["guide_bookShelf", "guide_Shop", "guide_topTask", IslandRushModel.GuideName, DailyChallengeSystem.GuideName];

    /// <summary>
    /// Tried in this order when no hand points at anything; the first active one is tapped.
    /// </summary>
    private static readonly string[] Buttons = ["+GotBtn", "+Guide4Btn", "+ClaimBtn"];

    public override string About => "a step of a lesson";

    public override IReadOnlyList<string> States =>
        [.. Lessons.SelectMany(lesson => Enumerable.Range(lesson.First, lesson.Last - lesson.First + 1).Select(step => $"{lesson.Level}-{step}"))];

    /// <summary>For the step to settle.</summary>
    public override float Seconds => 1.2f;

    public override void Build(Node root, LookOptions options)
    {
        var level = Read(options)[0];
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
        I18NMgr.S.ChangeLanguage(options.Language);
        // The lessons of these levels are about the star box, so stars are put in before the
        // start.
        if (IsAtHome(level)) PlayerArchitecture.S.GetModel<ItemModel>().AddStar(9);
        // They would stand in the way to the level.
        foreach (var lesson in HomeLessons) SaveDataMgr.S.GetData<GuideData>().Complete(lesson);
        SaveDataMgr.S.GetData<GuideData>().SetIsShowScoutGiftGuide(true);
        // Marked as seen everywhere but at level 17, where this is the lesson to be shown.
        if (level != LostWordsLevel) SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
        // A level without a new goal has all the goal lessons marked as seen. A later goal level
        // such as 28 has just the general explanation marked, so that its own lesson still comes.
        // At 26 neither is marked, which leaves both 26-0 and 26-1 to be reached.
        if (!Goals.Contains(level))
            foreach (var goal in Enum.GetValues<BonusGoalType>()) SaveDataMgr.S.GetData<GuideData>().Complete(GuideBonusPanel.GetBonusGuideName(goal));
        else if (level != Goals[0]) SaveDataMgr.S.GetData<GuideData>().SetShowFirstGuide(true);
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        if (level < 5 || IsAtHome(level)) return;
        // The delay lets the start of the app come first; the level is then opened by code. Levels
        // 1, 3, 4 and 6 have returned above and are not opened here.
        Tween.Delay(3, () => GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level)));
    }

    public override void Run(HeadlessHost host, LookOptions options)
    {
        var (level, step) = (Read(options)[0], Read(options)[1]);
        var end = host.Engine.Clock.Time + Patience;
        // Between two deeds the host runs for up to half a second, looking for the step. Level 7
        // gets 3, because its lesson comes from lingering over the chosen cards and not from a
        // tap.
        while (!host.RunUntil(IsThere, level == HesitationLevel ? 3 : 0.5f) && host.Engine.Clock.Time < end)
            if (level == HesitationLevel) Hesitate(host);
            else GoOn(host);
        base.Run(host, options);

        // What counts as being there depends on the lesson. For 4-2 and 6-2 it is an active hand,
        // for level 7 the open cancel panel, and otherwise an active node named after the step, so
        // 3-2 looks for +Guide2.
        bool IsThere() => IsAtHome(level) && step == 2
            ? host.Root.AllBelow<GuideHand>().Exists(hand => hand.Node.Find("Hand")!.Active)
            : level == HesitationLevel
                ? UIMgr.S.FindPanel<GuideCardCancelPanel>() != null
                : host.Root.FindBelow($"+Guide{step}", activeOnly: true) != null;
    }

    /// <summary>The lesson of the star box, and the hand that leads on from there.</summary>
    private static bool IsAtHome(int level) => level is 4 or 6;

    /// <summary>
    /// Turns "3-2" into 3 and 2; a part that is no number throws.
    /// </summary>
    private int[] Read(LookOptions options) => Array.ConvertAll((options.State.Length > 0 ? options.State : States[0]).Split('-'), int.Parse);

    private static void Hesitate(HeadlessHost host)
    {
        // Does nothing while the game panel is missing or cards are selected already, so a
        // repeated call leaves the first choice alone.
        if (UIMgr.S.FindPanel<GamePanel>() is not { Run.Board.Grid.selectCards.Count: 0 } screen) return;
        // Copied before the walk, so that taps cannot change the list under the loop.
        foreach (var card in screen.Run.Board.Grid.GetShowCards().Take(5).ToArray())
        {
            host.Tap(screen.Board.GetMono(card).Node);
            host.Run(0.2f);
        }
    }

    /// <summary>Does what the lesson asks for.</summary>
    private static void GoOn(HeadlessHost host)
    {
        // A hand with a target goes first, then a known button. The bare screen is tapped just
        // when the introduction, +Guide0, is showing; otherwise nothing happens and Run looks
        // again.
        if (host.Root.AllBelow<PointingHand>().Find(hand => hand.Target != null) is { } hand) host.Tap(hand.Target!);
        else if (Buttons.Select(name => host.Root.FindBelow(name, activeOnly: true)).FirstOrDefault(button => button != null) is { } button) host.Tap(button);
        else if (host.Root.FindBelow("+Guide0", activeOnly: true) != null) host.Tap(host.Root);
    }
}
