using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Plays one game by chance. It fails on a logged error, a negative count, a card that does not show what it is when all has come to
/// rest, 30 s of game time in which no tap reaches anything, and when in the end no way leads home. The same seed gives the same
/// game, as far as the game's other threads keep their pace.
/// </summary>
public sealed partial class Monkey
{
    private const float LongestBlock = 30;
    private const float SecondsToEnd = 3;
    private const int RememberedActions = 25;

    private static readonly AllLanguage[] Languages = [AllLanguage.English, AllLanguage.Spanish, AllLanguage.Portuguese];

    /// <summary>A game begins below one of these, at 0 with an empty folder. Lessons and unlocks crowd the early levels.</summary>
    private static readonly int[] LevelBounds = [6, 25, 50, 100, 300, 1500];

    /// <summary>And within so many days after the sixth of August. The holiday offers crowd the autumn.</summary>
    private static readonly int[] DayBounds = [95, 365];

    /// <summary>Each comes at one level only, which few games pass. So some players have missed it.</summary>
    private static readonly string[] MissableLessons =
    [
        nameof(RatePanel), "guide_bookShelf", JournalModel.GuideName, DailyTaskModel.GuideName, IslandRushModel.GuideName, "guide_topTask",
        DailyChallengeSystem.GuideName, .. Enum.GetValues<BonusGoalType>().Select(GuideBonusPanel.GetBonusGuideName),
    ];

    private static readonly int[] Boosters = [ItemId.Wild, ItemId.Hammer, ItemId.Shuffle, ItemId.ShowBest];

    private readonly int seed;
    private readonly Random random;
    private readonly SavedGame save;
    private readonly Queue<string> lastActions = new();
    private PlayedGame game = null!;
    private int taps;
    private float lastReach;
    private volatile bool hasNewError;

    public Monkey(int seed, int? level = null, AllLanguage? language = null)
    {
        this.seed = seed;
        random = new Random(seed);
        var drawn = (Level: random.Next(Pick(LevelBounds)), Language: Pick(Languages), Hours: random.Next(24 * Pick(DayBounds)));
        save = new SavedGame(level ?? drawn.Level)
        {
            Language = language ?? drawn.Language,
            Date = SavedGame.None.Date.AddHours(drawn.Hours),
            LooksAtOffers = true,
            UnseenLessons = [.. MissableLessons.Where(_ => random.Next(3) == 0)],
            Prepare = BringHistory,
        };
    }

    public int Wins { get; private set; }

    /// <summary>The names of the panels that it has come by.</summary>
    public HashSet<string> SeenScreens { get; } = [];

    private HeadlessHost Host => game.Host;

    private float Now => Host.Engine.Clock.UnscaledTime;

    /// <summary>A failure is a <see cref="PlayException"/> that tells the last actions.</summary>
    public void Play(int wantedTaps)
    {
        HostLog.Written += NoteError;
        try
        {
            game = new PlayedGame(save);
            // It is cut off from the network now and then.
            game.AllowError("The server gave no player id");
            lastReach = Now;
            while (taps < wantedTaps)
            {
                Act();
                Check();
            }
            GoHome();
            game.ThrowIfErrors();
        }
        catch (Exception problem)
        {
            throw new PlayException(string.Join('\n', [$"{this}, tap {taps}: {(problem is PlayException ? problem.Message : problem)}", "Last actions:", .. lastActions]));
        }
        finally
        {
            HostLog.Written -= NoteError;
            game?.Dispose();
        }
    }

    public override string ToString() => $"Seed {seed} (level {save.Level}, {save.Language}, {save.Date:yyyy-MM-dd})";

    /// <summary>What chance would hardly earn: a win streak to lose, and coins to spend.</summary>
    private void BringHistory()
    {
        if (random.Next(3) == 0) PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.Coin, 5000, 1);
        foreach (var booster in Boosters) PlayerArchitecture.S.GetModel<ItemModel>().AddItem(booster, random.Next(20), 1);
        if (save.Level - 1 <= ScoutGiftSystem.LastLevelWithout) return;
        for (var wins = random.Next(5); wins > 0; wins--) PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().AddFullStarLevels();
    }

    /// <summary>The first levels have no way out but to win them.</summary>
    private void GoHome()
    {
        // The last taps may have asked for the end of the program, as a deletion does.
        game.Run(SecondsToEnd);
        Check();
        Note("go home");
        game.Robot.GoOnUntil("a screen that listens", () => game.Find<GamePanel>()?.CanTouch() ?? true);
        while (game.Find<GamePanel>() is { } play && !game.Sees<GamePanel>("SettingBtn"))
        {
            var run = game.Robot.PlayLevel();
            game.Robot.GoOnUntil("the end of the level", () => !game.IsOpen<GamePanel>() || play.Run != run && play.CanTouch());
        }
        game.Robot.GoHome();
    }

    private void Check()
    {
        if (Host.Engine.IsQuitting) Restart("start again after the game's own end", game.Close);
        if (hasNewError)
        {
            hasNewError = false;
            game.ThrowIfErrors();
        }
        foreach (var (item, count) in SaveDataMgr.S.GetData<ItemData>().itemMaps)
            if (count < 0) throw new PlayException($"The player has {count} of item {item}.");
        foreach (var panel in UIMgr.S.activePanelInfoList) SeenScreens.Add(panel.name);
        if (Now - lastReach <= LongestBlock) return;
        // Chance alone may have missed what there is.
        if (FindTargets().FirstOrDefault() is { } target) Tap(Sight.FindAim(target)!.Value);
        if (Now - lastReach > LongestBlock) throw game.Failure($"No tap has reached anything for {LongestBlock} s");
    }

    /// <summary>What a tap would get to right now, in an order of chance.</summary>
    private IEnumerable<Node> FindTargets()
    {
        var parts = Host.Root.AllBelow<Component>().Where(IsTarget).Select(part => part.Node).ToArray();
        random.Shuffle(parts);
        return parts.Where(part => Listens(part) && Sight.FindAim(part) != null);
    }

    private static bool IsTarget(Component? part) => part is Button { Interactable: true } or Toggle { Interactable: true } or CardMono or InputField;

    private static bool IsReached(Node? hit) => hit != null && Listens(hit) && Group.AllowsInput(hit)
        && (IsTarget(hit.GetAbove<Button>()) || IsTarget(hit.GetAbove<Toggle>()) || IsTarget(hit.GetAbove<CardMono>()));

    /// <summary>These two screens let the pointer through while they are busy, and do nothing.</summary>
    private static bool Listens(Node part) => part.GetAbove<AbstractPanel>() switch
    {
        HomePanel home => !home.noTouch,
        GamePanel play => play.CanTouch() || UIMgr.S.activePanelInfoList.Any(panel => panel.abstractPanel is StepGuide),
        _ => true,
    };

    private void Note(string action)
    {
        lastActions.Enqueue($"  {Now,8:0.00} s  {action}");
        if (lastActions.Count > RememberedActions) lastActions.Dequeue();
    }

    private void NoteError(HostLogLevel level, string text)
    {
        if (level == HostLogLevel.Error) hasNewError = true;
    }

    private T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];
}
