using ZendaFramework;

namespace MainGame;

/// <summary>
/// One run of a level, from its deal or the save it goes on from to its end. A restart begins a new run; whatever still waits
/// for the old one then finds it over.
/// </summary>
public sealed partial class LevelRun(LevelConfig config, GamePlayType playType, GridData deal, LevelBoard board, LevelSaveData progress, int targetScore)
{
    public const int LastLessonLevel = 4;
    public const int LastChainedLevel = 2;

    private const int LastUnsavedLevel = 5;
    private const int GamesPerLanguage = 1_000_000;

    private int unseenPoints;

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    public LevelConfig config { get; } = config;

    public int level => config.id;

    /// <summary>
    /// By which the gift and the free retry are remembered: each game has one. The last level comes again as a new game, and each
    /// word language has games of its own; those of English have plain numbers.
    /// </summary>
    public int GameNumber => (WordHelper.GetConfigLanguage() - AllLanguage.English) * GamesPerLanguage + level + config.wins;

    public GamePlayType gamePlayType { get; } = playType;

    public bool IsDailyChallenge => gamePlayType == GamePlayType.DailyChallenage;

    /// <summary>One of the first levels, which give nothing for cards left over.</summary>
    public bool IsLesson => gamePlayType == GamePlayType.Normal && level <= LastLessonLevel;

    /// <summary>The deal in use. Play changes its letters.</summary>
    public GridData gridData { get; } = deal;

    public LevelBoard Board { get; } = board;

    /// <summary>What the player has done so far, as it will be saved. Score, cards and pile are the board's own.</summary>
    public LevelSaveData Progress { get; } = progress;

    /// <summary>The points that earn three stars.</summary>
    public int scoreSum { get; } = targetScore;

    public int score => Board.Score;

    /// <summary>The score without the points that the player has yet to see arrive.</summary>
    public int ShownScore => score - unseenPoints;

    /// <summary>What the score is worth.</summary>
    public int Stars => LevelStars.Count(level, score, scoreSum);

    /// <summary>How the player came here.</summary>
    public required LevelEntry Entry { get; set; }

    /// <summary>The level counts for a running island race.</summary>
    public bool joinIslandRush => Entry.joinIslandRush;

    /// <summary>The level is replayed for free after it broke a win streak. Set as soon as the player is offered that.</summary>
    public RetryInfo retryInfo { get => Entry.retryInfo; set => Entry = Entry with { retryInfo = value }; }

    /// <summary>It began as the player's next level, or as the free retry of one: only these count for the win streak.</summary>
    public bool IsOnRoad { get; init; }

    /// <summary>The grade of the win streak that the level can end. Other languages may have changed it since the level began.</summary>
    public int StreakAtStake => IsOnRoad ? WinStreak.Grade : 0;

    /// <summary>Too few stars end a win streak or a race, and so does whoever gives it up.</summary>
    public bool CanEndStreakOrRace => StreakAtStake > 0 || PlayerArchitecture.S.GetSystem<IslandRushSystem>().IsAtStake(joinIslandRush);

    /// <summary>The next level follows at once, without a result screen, unless this one was won before.</summary>
    public bool IsChained => IsOnRoad && (Switches.IsNewGuide ? level < GamePanelHelper.GetScoreDisPlayLevel() : level <= LastChainedLevel);

    /// <summary>Whether a level is kept when it is left: the first lessons and levels won before are not, but a free retry is.</summary>
    public bool CanSave => retryInfo.isRetry || gamePlayType switch
    {
        GamePlayType.Normal when Switches.IsNewGuide && level <= 10 => level is not (1 or 4 or 10),
        GamePlayType.Normal => level > LastUnsavedLevel && Levels.IsNext(config),
        _ => true,
    };

    /// <summary>What the boosters used so far are worth in coins.</summary>
    public int BoosterWorth => Board.Extra.costCoin + Worth(ItemId.Hammer, Progress.costHammerNum) + Worth(ItemId.Shuffle, Progress.shuffleNum)
        + Worth(ItemId.Wild, Progress.costWildNum) + Worth(ItemId.ShowBest, Progress.showBestNum) + Worth(ItemId.DoubleScore, Progress.multipleNum);

    /// <summary>The quests of a daily challenge.</summary>
    public QuestChain? Quests { get; init; }

    /// <summary>What earns the medal, if there is anything. A daily challenge has none.</summary>
    public BonusGoal? Goal { get; } = playType == GamePlayType.DailyChallenage ? null : BonusGoal.Read(config.bonusType, config.bonusNum ?? "");

    /// <summary>What analytics hear of the run.</summary>
    internal PlayReports Reports => field ??= new(this);

    public TouchGate Touch { get; } = new();

    /// <summary>Closed while the next word has to wait, though its cards can be taken.</summary>
    public TouchGate Submits { get; } = new();

    /// <summary>How often the last card of a longer word was taken back.</summary>
    public int cancelCardCount { get; private set; }

    /// <summary>The level was finished, begun anew or left.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Whether the player may touch the cards.</summary>
    public bool TakesTaps => !IsOver && Touch.IsOpen;

    /// <summary>The bonus goal counts as reached; the goals about the whole level only at its end.</summary>
    public bool IsGoalReached(bool gameover) => Goal?.IsReached(Progress, score, gameover) == true;

    /// <summary>Ends the run; false when it was over already, so that nothing ends it twice.</summary>
    public bool TryEnd()
    {
        if (IsOver) return false;
        IsOver = true;
        return true;
    }

    /// <summary>Points that count at once, but are shown only after <see cref="ShowPoints"/>.</summary>
    public void AddPointsUnseen(int points)
    {
        Board.AddPoints(points);
        unseenPoints += points;
    }

    public void AddCancelCardCount() => cancelCardCount++;

    public void ShowPoints(int points) => unseenPoints -= points;

    /// <summary>A level in progress as it is kept for later.</summary>
    public LevelSaveData CreateSave()
    {
        var save = Progress.Copy();
        var board = Board.Save();
        save.level = level;
        save.config = config;
        save.retryInfo = retryInfo;
        save.score = board.Score;
        save.baseCardDataList = board.Cards;
        save.extraSaveData = board.Pile;
        save.gridData = gridData.Copy();
        return save;
    }

    private static int Worth(int item, int count) => PlayerArchitecture.S.GetModel<ItemModel>().GetItemPrice(item) * count;
}
