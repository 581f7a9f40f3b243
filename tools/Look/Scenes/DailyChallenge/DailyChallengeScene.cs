/*
 * Plays the game to the daily challenge, its ranking, its rewards and its lessons. The states open
 * the panel from the home screen with Open, often after Send has delivered a score for the day,
 * and OpenNextDay moves the clock on so that the result of that day is due. Both saves share a
 * fixed date and a player name, which keeps the pictures the same from run to run.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class DailyChallengeScene : PlayedScene
{
    /// <summary>
    /// The same day as the Date of Newcomer, in the form used by score entries; change both
    /// together.
    /// </summary>
    private const string Today = "20250806";

    private static readonly SavedGame Newcomer = new(Level: 81) { Date = new(2025, 8, 6, 22, 18, 0), Prepare = TakeName };

    public override string About => "the daily challenge";

    /// <summary>
    /// One level further than Newcomer, with the same date and name. The states about the lesson go
    /// back to Newcomer itself.
    /// </summary>
    protected override SavedGame Save => Newcomer with { Level = 82 };

    protected override IReadOnlyList<State> Table =>
    [
        new("today", Open),
        new("ranked", game => Open(game, score: 400)),
        new("first", game => Open(game, score: 5000)),
        new("reward", game => OpenNextDay(game, score: 400)),
        new("won", game => OpenNextDay(game, score: 5000)),
        new("claimed", game =>
        {
            OpenNextDay(game, score: 5000);
            game.Tap<DailyChallengePanel>("CollectBtn");
        }),
        new("player", game => OpenAndTap(game, "Rank2/Player")),
        new("rules", game => OpenAndTap(game, "GuideBtn")),
        new("offer", game => OpenAndTap(game, "ShopComp")),
        new("cards", _ => DailyChallengeInfoPanel.Open([9, 3, 12])),
        new("invitation", _ => DailyChallengePopPanel.Open(DailyChallengePopPanel.Finished)),
        new("hand", game => game.Robot.GoOnUntil("the hand", () => Data<DailyChallengeData>().showedHomepanelHand))
        {
            Save = Newcomer with { BeforeStart = () => Switches.IsNewDcGuide.Turn(true) },
        },
        new("lesson", game => game.Robot.GoOnUntil<GuideDailyChallengePanel>()) { Save = Newcomer },
        new("lesson-rules", game =>
        {
            game.Robot.GoOnUntil<GuideDailyChallengePanel>();
            Open(game);
        }) { Save = Newcomer },
        new("lesson-quest", game =>
        {
            OpenAndTap(game, "PlayBtn");
            game.WaitFor<GuideDailyChallengeInGamePanel>();
        }),
    ];

    private static void TakeName()
    {
        var player = SaveDataMgr.S.GetGameData();
        (player.userName, player.headId) = ("Marina", 1);
    }

    private static void Open(PlayedGame game) => game.Tap<HomePanel>("DaiyChallenge/Tile");

    /// <summary>
    /// The score is sent before the panel is opened, so the panel can already show it in the
    /// ranking.
    /// </summary>
    private static void Open(PlayedGame game, int score)
    {
        Send(game, score);
        Open(game);
    }

    private static void OpenAndTap(PlayedGame game, string part)
    {
        Open(game);
        game.Run(1);
        game.Tap<DailyChallengePanel>(part);
    }

    private static void OpenNextDay(PlayedGame game, int score)
    {
        Send(game, score);
        // The score and the last challenge both belong to Today, so after the clock moves by a day
        // they are those of the day before.
        Data<DailyChallengeData>().SetLastChallengeDate(Today);
        game.Pass(TimeSpan.FromDays(1));
        game.Run(1);
        Open(game);
    }

    private static void Send(PlayedGame game, int score)
    {
        game.Robot.GoHome();
        var sent = PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().SetScoreServer(ScoreEntry.Own(Today, score), null, null);
        // Waits until the returned task has ended, since the steps that follow need the score to
        // have been taken in.
        game.WaitUntil("the score to arrive", () => sent.IsCompleted);
    }
}
