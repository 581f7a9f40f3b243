using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// One player who lives through a <see cref="YearPlan"/> with the game as it is shipped, by taps alone, and whose program is killed
/// at frames of chance. It fails on a logged error, a screen without a way on, a fault in the <see cref="Ledger"/> and an event of
/// the <see cref="Calendar"/> that he never got into.
/// </summary>
public sealed partial class Year
{
    /// <summary>The first levels lead from one to the next, without a way home.</summary>
    private const int FirstLevelAtHome = 8;

    private readonly YearPlan plan;
    private readonly Random random;
    private readonly HashSet<string> seenScreens = [];
    private PlayedGame game = null!;
    private DateTime today;
    private string doing = "the first start";

    public Year(YearPlan plan)
    {
        this.plan = plan;
        random = new Random(plan.Seed);
        Ledger = new Ledger(() => today);
        Ledger.Moved += AimKill;
    }

    public Ledger Ledger { get; }

    public Calendar Calendar { get; } = new();

    /// <summary>Levels by language, and daily challenges.</summary>
    public Tally Won { get; } = new();

    public string Report => $"""
        Won: {Won}
        Entered: {Calendar.Entered}
        Claimed: {Ledger.Claims}
        Bought {Ledger.Bought.Total}: {Ledger.Bought}
        Granted: {Ledger.Granted}
        Spent: {Ledger.Spent}
        Owns: {Ledger.Balance}
        Killed {Kills.Total} times in {frames} frames: {Kills}
        Seen {seenScreens.Count} screens: {string.Join(", ", seenScreens.Order())}
        """;

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    private Robot Robot => game.Robot;

    /// <summary>A failure is a <see cref="PlayException"/> that tells the day and what he was doing.</summary>
    /// <param name="afterDay">Hears the number of each day that is over.</param>
    public void Play(Action<int>? afterDay = null)
    {
        try
        {
            Begin();
            for (var day = 0; day < plan.Days.Count; day++)
            {
                if (day > 0) SleepUntil(plan.Days[day]);
                foreach (var language in plan.GetLevels(day)) WinLevel(language);
                if (Level >= FirstLevelAtHome) MakeRound();
                afterDay?.Invoke(day + 1);
            }
            doing = "the end";
            game.Restart();
            game.Step();
            game.ThrowIfErrors();
            if (Calendar.Missed.Any()) throw new PlayException($"Never entered: {string.Join(", ", Calendar.Missed)}.");
        }
        catch (Exception problem)
        {
            var what = problem is PlayException ? problem.Message : problem.ToString();
            throw new PlayException($"Seed {plan.Seed}, {today:yyyy-MM-dd}, {doing}: {what}\nLast steps and screens, with their frames: {string.Join(", ", lastSteps)}");
        }
        finally
        {
            game?.Dispose();
        }
    }

    private void Begin()
    {
        today = plan.Days[0];
        game = new PlayedGame(new SavedGame(plan.FirstLevel)
        {
            Date = today,
            LooksAtOffers = true,
            UnseenLessons = [nameof(RatePanel)],
            Prepare = () => Ledger.Open(SaveDataMgr.S.GetData<ItemData>().itemMaps),
            BeforeStart = () =>
            {
                Ledger.Listen();
                plan.BeforeStart?.Invoke();
                if (game != null) Watch();
            },
        });
        Watch();
    }

    /// <summary>Over night the window is closed, minimised or left open.</summary>
    private void SleepUntil(DateTime morning)
    {
        doing = "the night";
        var habit = random.Next(4);
        if (habit == 0) game.Minimise();
        if (habit > 1) game.Close();
        today = morning;
        Do("the morning", () =>
        {
            if (game.Now < morning) game.MoveClockTo(morning);
            if (!game.IsRunning) game.Start();
            else if (game.Host.Engine.IsPaused) game.Restore();
        });
    }

    private void WinLevel(AllLanguage language)
    {
        if (WordHelper.GetConfigLanguage() != language) Do($"the change to {language}", () => ChangeLanguage(language));
        var (level, usesBooster) = (Level, Chance(0.1));
        Do($"{language} level {level}", () =>
        {
            if (Level > level) return;
            Robot.GoToLevel();
            if (usesBooster) UseBooster();
            usesBooster = false;
            Robot.PlayLevel();
            Robot.GoOnUntil("the next level's turn", () => Level > level);
        });
        if (Level != level + 1) throw new PlayException($"Level {Level} follows.");
        Won.Add($"{language}");
    }

    private void ChangeLanguage(AllLanguage language)
    {
        if (WordHelper.GetConfigLanguage() == language) return;
        Robot.GoHome();
        game.Tap<HomePanel>("SettingBtn");
        game.Tap<SettingPanel>("LanBtn");
        game.Tap<ChangeLanguagePanel>(language switch { AllLanguage.Spanish => "EsBtn", AllLanguage.Portuguese => "PtBtn", _ => "EnBtn" });
        game.Tap<ChangeLanguagePanel>("ConfirmBtn");
    }

    /// <summary>A wild card in the tray, from his stock or for coins.</summary>
    private void UseBooster()
    {
        var booster = game.Find<GamePanel>()!.Node.GetBelow<GamePropItem_Wild>()?.Node.GetBelow<MyButton>()?.Node;
        if (Level > 30 && booster != null && Sight.FindAim(booster) is { } place) game.Host.Tap(place);
    }

    private bool Chance(double share) => random.NextDouble() < share;
}
