/*
 * Opens the screens that come before and after a level, on data made for each. Start, Settle and
 * Restart are the three ways in: each writes the current level and what else its screen depends
 * on, and opens the panel last. Build lays the land and initialises the resources without starting
 * the app, then runs the action for the state.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The screens before and after a level.</summary>
public sealed class LevelsScene : Scene
{
    /// <summary>
    /// Variants change one base record by "with": result-missed is the usual result with one star
    /// and no bonus, and result-daily adds the data of a daily challenge.
    /// </summary>
    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["start"] = () => Start(72),
        ["start-hard"] = () => Start(35),
        ["start-very-hard"] = () => Start(40),
        ["start-early"] = () => Start(7),
        ["start-again"] = () => Start(30, current: 72),
        ["result"] = () => Settle(Result(72, stars: 3)),
        ["result-missed"] = () => Settle(Result(72, stars: 1) with { bonus = false }),
        ["result-early"] = () => Settle(Result(4, stars: 2) with { bonusType = 0 }),
        ["result-daily"] = () => Settle(Result(72, stars: 0) with
        {
            bonusType = 0, dcData = new("20250806") { score = 684, oldHistoryScore = 420, newHistoryScore = 684, oldRank = 200, newRank = 140 },
        }),
        ["new-book"] = () => Settle(Result(104, stars: 3)),
        ["restart"] = () => Restart(() => RestartGamePanel.Open(AtStake)),
        ["restart-early"] = () => Restart(() => RestartPanel.Open(4, [], 0)),
        ["restart-free"] = () => Restart(() => RestartPanel.Open(72, LostWords, 0)),
        ["warning-words"] = () => Restart(() => RestartScoutPanel.Open(RestartScoutPanel.ForCoins, 4, AtStake)),
        ["warning-streak"] = () => Restart(() => RestartScoutPanel.Open(RestartScoutPanel.ForFilm, 3, AtStake with { lostWords = [] })),
        ["warning-quit"] = () => Restart(() => RetryQuitPanel.Open(2, false)),
        ["lost-words"] = () => Settle(Result(72, stars: 3) with { lostWords = LostWords }),
    };

    public override string About => "the screens before and after a level";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    public override float Seconds => 5.5f;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        ResMgr.S.Init();
        Panels[options.State.Length > 0 ? options.State : States[0]]();
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    /// <summary>
    /// Takes the word at index 1 from the seventh, eighth and ninth books. It is worked out at each
    /// use, so the books are not asked for before Build has initialised the resources.
    /// </summary>
    private static List<string> LostWords => [.. PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfigs().Skip(6).Take(3).Select(book => book.words[1])];

    /// <summary>
    /// A level with three lost words and the race joined; warning-streak empties the words, so that
    /// the other losses are what it warns of.
    /// </summary>
    private static LevelModel.LevelRestartInfo AtStake => new(72, LostWords, 50, GamePlayType.Normal, 2, isRetry: false, joinIslandRush: true);

    private static void Restart(Action open)
    {
        Data<LevelsData>().SetCurLevel(72);
        // Puts the player in the middle of a race, 3 levels of 7, by writing the data directly, so
        // that a restart has something to lose.
        Data<IslandRushData>().activityStatus = IslandRushActivityStatus.Participating;
        (Data<IslandRushData>().currentProgress, Data<IslandRushData>().totalRequiredLevels) = (3, 7);
        open();
    }

    /// <summary>
    /// The base for the result states: a first win with the bonus, no lost words and no race.
    /// Callers replace what they want to be different.
    /// </summary>
    private static SettlePanelData Result(int level, int stars) => new(
        level, 684, oldStar: 0, stars, bonus: true, bonusValue: 40, bonusType: 2, "5_3", joinScoutGiftGrade: 0, isRetry: false,
        joinIslandRush: false, lostWords: [], submitWords: ["WORD"]);

    private static void Settle(SettlePanelData result)
    {
        Data<LevelsData>().SetCurLevel(result.level);
        // The goal is paid and the pass announced before the panel opens, so that it is shown with
        // both already done.
        PlayerArchitecture.S.GetSystem<LevelSystem>().PayGoal(result);
        new LevelPass(result.level, result).Send();
        // Forgets a book that the pass may have unlocked, so that level 104, the state new-book,
        // is the one to show it. It must come after the message is sent, or the book would be set
        // again.
        if (result.level != 104) PlayerArchitecture.S.GetModel<BookShelfModel>().unlockBookId = 0;
        SettlePanel.Open(result);
    }

    /// <summary>
    /// Current is the player's own level when he goes back to an earlier one: start-again opens 30
    /// for a player at 72. Left out, it is the level opened.
    /// </summary>
    private static void Start(int level, int? current = null)
    {
        Data<LevelsData>().SetCurLevel(current ?? level);
        // Even levels, such as 72, 40 and 30, get the item, while 35 and 7 are shown without it.
        if (level % 2 == 0) PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.DoubleReward, 12);
        // The stars won earlier follow from the number: 72 and 30 have none, 40 and 7 one, 35 two.
        Data<LevelsData>().GetLevelData(level).Star = level % 3;
        PlayerArchitecture.S.GetSystem<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, true);
        SaveDataMgr.S.GetGameData().SetFullStarLevels(2);
        SelectLevelPanel.Open(level);
    }
}
