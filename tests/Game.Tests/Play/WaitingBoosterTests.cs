/*
 * Puts a wild card into the tray and switches a double score on, gives the level up in one of many
 * ways and counts both boosters afterwards. The text of the reason steers the whole test: its
 * words decide which level is opened, how it is left and what happens before the next start.
 * UseBoth must come after the level is open and before Leave, which for most reasons ends in a new
 * start of the program.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A wild card in the tray and a double score that waits for its word are paid for, and not used yet.</summary>
public sealed class WaitingBoosterTests : PlayedTest
{
    /// <summary>
    /// The first is the level to be played next, the second a won one that is opened again as a
    /// replay.
    /// </summary>
    private const int Level = 82, WonLevel = 60;

    [Theory]
    [InlineData("a new day")]
    [InlineData("an update")]
    [InlineData("new levels")]
    [InlineData("a replay, left")]
    [InlineData("a replay, closed")]
    [InlineData("a replay, killed")]
    [InlineData("a replay beside a begun level, left")]
    [InlineData("a replay beside a begun level, killed")]
    [InlineData("a replay beside a begun level, begun anew and killed")]
    [InlineData("a new start of the next level")]
    public void They_are_the_players_again_when_their_level_is_given_up(string reason)
    {
        Begin(new(Level)
        {
            Prepare = () =>
            {
                SaveDataMgr.S.GetGameData().SetFullStarLevels(0);
                Data<DailyChallengeData>().SetShowedDCGuide(true);
                Data<DailyChallengeData>().SetShowedDCGuideMap("20250806");
            },
        });
        // Reasons are matched by parts of their text, and one may match several conditions: "a
        // replay beside a begun level, killed" first begins level 82 and then opens the replay. A
        // new reason has to be checked against all of them.
        if (reason.Contains("begun level"))
        {
            Game.Robot.GoToLevel();
            Assert.True(Game.Robot.TryPlayWord());
        }
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);
        if (reason == "a new day") Game.Tap<HomePanel>("DaiyChallenge/Tile");
        if (reason == "a new day") Game.Tap<DailyChallengePanel>("PlayBtn");
        if (reason.Contains("replay")) OpenReplay();
        if (reason.Contains("next level") || reason is "an update" or "new levels") Game.Robot.GoToLevel();
        UseBoth();

        Leave(reason);
        Game.Robot.GoHome();
        SelectLevelPanel.Open(Level);
        Game.WaitUntil("the boosters", () => Owned == (1, 1));
        Game.Robot.GoHome();
        // Counted a second time after going home, so that boosters given back twice would show.
        Assert.Equal((1, 1), Owned);
    }

    [Fact]
    public void A_double_score_that_has_had_its_word_does_not_come_back()
    {
        Begin(new(Level));
        Game.Robot.GoHome();
        OpenReplay();
        UseBoth();
        // Takes the wild card out of the tray, so the word is made without it. The double score is
        // used up by that word, which is why only the wild card is owned in the end.
        Game.Find<GamePanel>()!.Run.Board.Grid.UnselectAll();
        Assert.True(Game.Robot.TryPlayWord());
        Game.KillAndStart();
        Game.Robot.GoHome();
        Assert.Equal((1, 0), Owned);
    }

    private static (int Wild, int Double) Owned => (Items.GetItemNum(ItemId.Wild), Items.GetItemNum(ItemId.DoubleScore));

    private void OpenReplay()
    {
        SelectLevelPanel.Open(WonLevel);
        Game.Tap<SelectLevelPanel>("StartBtn");
    }

    private void UseBoth()
    {
        // The panel can be there before its run, so both are awaited.
        Game.Robot.GoOnUntil("the deal", () => Game.Find<GamePanel>() is { Run: not null } screen && screen.CanTouch());
        Items.AddItem(ItemId.Wild, 1);
        Items.AddItem(ItemId.DoubleScore, 1);
        var screen = Game.Find<GamePanel>()!;
        Game.Tap(screen.Wild.Node);
        Game.Tap(screen.ScoutMul.Node);
        // The next step may end the program, so both boosters must have arrived in the run by
        // then.
        Game.WaitUntil("both", () => screen.Run.Board.Grid.selectCards.Count == 1 && screen.Run.GetMultiplier(isUsed: false) == 2);
        Game.Step();
    }

    private void Leave(string reason)
    {
        // Going home is all that happens here; the program runs on.
        if (reason is "a replay, left" or "a replay beside a begun level, left")
        {
            Game.Robot.GoHome();
            return;
        }
        if (reason.Contains("anew") || reason.Contains("new start"))
        {
            var run = Game.Find<GamePanel>()!.Run;
            new GameRestart(RestartTerms.ForCoins).Send();
            // The boosters waited in the old run, so the program may be ended only after the new
            // one has taken its place.
            Game.WaitUntil("a new deal", () => Game.Find<GamePanel>()!.Run != run);
            Game.Step();
        }
        // Written while the program still runs, so that the next start finds another version in
        // the saved data.
        if (reason == "an update") SaveDataMgr.S.GetGameData().SetVersionCode(1);
        if (reason.Contains("killed")) Game.Kill();
        else Game.Close();
        // The day passes, and the levels are published, while the program is closed, so the next
        // start is the first to notice.
        if (reason == "a new day") Game.Pass(TimeSpan.FromDays(1));
        if (reason == "new levels") Publish();
        Game.Start();
    }

    private void Publish()
    {
        var rows = Directory.CreateDirectory(Path.Combine(Game.Folder, "Server", "levels", "rows"));
        // Puts a single row into the server folder of this game, so that the next start finds
        // other levels there.
        File.WriteAllText(Path.Combine(rows.FullName, "A.json"), """[{"id":999,"levelConfigName":"Level_1_A","wordScoreValue":5}]""");
    }
}
